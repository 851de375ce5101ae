/*
 * Loads the texts of a language into tables and lets code look up captions by their English words.
 * LoadText lays the English files down first and the chosen language over them, so gaps stay
 * English. What is derived from the tables follows: the counts of topics and contract work, the
 * joined list fText, and last the captions, which pair English lines with the finished tables.
 * Files that aren't translated, such as credits, rival games and licences, are read apart from
 * these. Caption then serves all who ask for a text by its English words.
 */
#include "text/textScript.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "text/textFiles.hpp"
#include <algorithm>

static const auto known = component<textScript>();

// A language's number is its position here, so the order must hold. English has to stay first: it
// is the base of each load and the fallback for unknown devices.
const std::vector<Language> languages = {
    {"EN", "en", "English", "en"},     {"GER", "de", "Deutsch", "de"},
    {"IT", "it", "Italiano", "it"},    {"TU", "", "Türkçe", "tr"},
    {"FR", "fr", "Français", "fr"},    {"CZ", "", "Čeština", "cs"},
    {"PL", "", "Polski", "pl"},        {"RU", "", "Русский", "ru"},
    {"PT", "", "Português", "pt_PT"},  {"JA", "", "日本語", "ja"},
    {"ES", "es", "Español", "es"},     {"CN", "", "简体中文", "zh_Hans"},
    {"HU", "", "Magyar", "hu"},        {"NL", "nl", "Nederlands", "nl"},
    {"KO", "", "한국어", "ko"},        {"BR", "", "Português (Brasil)", "pt_BR"},
    {"CT", "", "繁體中文", "zh_Hant"}, {"BG", "", "Български", "bg"}};

int DeviceLanguage(std::string_view device) {
    // Languages without a device code have an empty one. Without the check an empty device would
    // match the first of these, Turkish, instead of falling back to English.
    for (size_t id = 0; id < languages.size(); ++id)
        if (!device.empty() && languages[id].device == device) return int(id);
    return 0;
}

// ---- Tables

namespace {
struct Kind {
    std::string_view file, label; // the kind of file, and how labels name its table
    // A pointer to member, so that one loop can fill all the tables and Table() can find one by
    // its label.
    TextTable textScript::*table;
    bool whole = false; // as long as the file of the language shown
};

// The labels "text", "hints" and "event" must stay, as LoadCaptions uses their rows without a
// check for null.
const Kind kinds[] = {
    {"GameTyp", "gameTyp", &textScript::gameTyp},
    {"GameNotes", "gameHinweis", &textScript::gameHinweis},
    {"StaffNote", "mitarbeiterHinweis", &textScript::mitarbeiterHinweis},
    {"Marketing", "marketing", &textScript::marketing},
    {"Training", "training", &textScript::training},
    {"Property", "immobilie", &textScript::immobilie},
    {"FanCampaign", "fanAktion", &textScript::fanAktion},
    {"ContractWork", "auftragsarbeit", &textScript::auftragsarbeit},
    {"Ups", "ups", &textScript::ups},
    {"Widgets", "widgets", &textScript::widgets},
    {"ReviewTotal", "bewertung_Gesamt", &textScript::bewertung_Gesamt},
    {"ReviewTotalMMOAddon", "bewertung_GesamtMMOAddon", &textScript::bewertung_GesamtMMOAddon},
    {"ReviewTotalF2P", "bewertung_GesamtF2P", &textScript::bewertung_GesamtF2P},
    {"ReviewGameplay", "bewertung_Gameplay", &textScript::bewertung_Gameplay},
    {"ReviewGraphic", "bewertung_Grafik", &textScript::bewertung_Grafik},
    {"ReviewSound", "bewertung_Sound", &textScript::bewertung_Sound},
    {"ReviewControls", "bewertung_Steuerung", &textScript::bewertung_Steuerung},
    {"UnlockTitle", "freischaltung_Title", &textScript::freischaltung_Title},
    {"UnlockShort", "freischaltung_Short", &textScript::freischaltung_Short},
    {"UnlockText", "freischaltung_Text", &textScript::freischaltung_Text},
    {"Tooltip", "hints", &textScript::hints},
    {"Features", "features", &textScript::features},
    {"FeaturesTooltip", "hints_features", &textScript::hints_features},
    {"Rooms", "rooms", &textScript::rooms},
    {"RoomsTooltip", "roomHints", &textScript::roomHints},
    {"Objects", "objects", &textScript::objects},
    {"ObjectsTooltip", "objectHints", &textScript::objectHints},
    {"Genres", "genres", &textScript::genres},
    {"GenresTooltip", "hints_genres", &textScript::hints_genres},
    {"Text", "text", &textScript::text},
    {"Countrys", "land", &textScript::land},
    {"Languages", "languages", &textScript::sprache},
    {"Themes", "themen", &textScript::themen},
    {"Events", "event", &textScript::event},
    {"Addons", "addons", &textScript::addons},
    {"Engines", "engines", &textScript::engines},
    {"Employee", "mitarbeiter", &textScript::mitarbeiter},
    {"CopyProtect", "kopierschutz", &textScript::kopierschutz},
    {"NpcCompanies", "npcStudios", &textScript::npcStudios},
    {"Quotes", "quotes", &textScript::quotes, true},
    {"Publisher", "publisher", &textScript::publisher},
    {"GameSize", "gameSize", &textScript::gameSize},
    {"OthersTooltip", "hints_others", &textScript::hints_others},
    {"ImpGameplay", "impGameplay", &textScript::impGameplay},
    {"ImpSound", "impSound", &textScript::impSound},
    {"ImpGraphics", "impGrafik", &textScript::impGrafik},
    {"ImpMotion", "impMotion", &textScript::impMotion},
    {"Tutorial", "tutorial", &textScript::tutorial},
    {"GameEvents", "gameEvents", &textScript::gameEvents},
    {"AddonMMO", "addonsMMO", &textScript::addonsMMO},
    {"Res_Console", "resKonsole", &textScript::resKonsole},
    {"F2P", "f2p", &textScript::f2p},
};

// The code names both the folder and the end of the file: "Text" with "GER" gives "GER/Text_GER".
std::string FileOf(const Kind& kind, std::string_view code) {
    std::string name(code);
    return name.append("/").append(kind.file).append("_").append(code);
}

const Kind* KindOf(std::string_view label) {
    for (const Kind& kind : kinds)
        if (kind.label == label) return &kind;
    return nullptr;
}
} // namespace

const std::string& TextTable::operator[](int index) const {
    // Static, because a reference is returned. An index out of range therefore reads as an empty
    // line, which CreateTextArray relies on.
    static const std::string none;
    return index >= 0 && index < size() ? lines_[size_t(index)] : none;
}

void TextTable::overlay(const std::vector<std::string>& lines) {
    // Grows but never shrinks, and empty lines don't overwrite: "A", "B", "C" overlaid with "X"
    // and an empty line become "X", "B", "C".
    if (lines_.size() < lines.size()) lines_.resize(lines.size());
    for (size_t i = 0; i < lines.size(); ++i)
        if (!lines[i].empty()) lines_[i] = lines[i];
}

// The first of several equal lines wins; -1 if there is none.
int TextTable::find(std::string_view line) const {
    auto found = std::find(lines_.begin(), lines_.end(), line);
    return found == lines_.end() ? -1 : int(found - lines_.begin());
}

const TextTable* textScript::Table(std::string_view name) const {
    const Kind* kind = KindOf(name);
    // Points into this textScript, so it sees later loads but must not outlive the object.
    return kind ? &(this->*kind->table) : nullptr;
}

const std::string* textScript::Translation(std::string_view english) const {
    const auto found = captions_.find(english);
    // The pointer holds only until LoadCaptions clears the map for the next load; Caption
    // therefore returns a copy.
    return found == captions_.end() ? nullptr : &found->second;
}

std::string Caption(std::string_view english) {
    Main<textScript> tS_;
    // Without a textScript, or without an entry, the English words themselves are the caption. In
    // English the map is empty, so this is the usual way there.
    const std::string* translated = tS_ ? tS_->Translation(english) : nullptr;
    return translated ? *translated : std::string(english);
}

// ---- Loading

bool textScript::LoadText(int language) {
    // Refused before anything is touched, so the texts shown so far remain.
    if (language < 0 || language >= int(languages.size())) return false;
    MussNichtUebersetztWerden();
    // Needed on a change of language too: it overwrites what the former language left, wherever
    // English has a line.
    LoadTextRAW(languages[0].code);
    if (language != 0) LoadTextRAW(languages[size_t(language)].code);
    // From here on the tables must be complete. The topics are counted, game sizes and
    // improvements copied, and the captions paired with their translations.
    LoadThemes();
    CreateTextArray();
    LoadCaptions(language);
    return true;
}

// A file that a language lacks leaves the English lines standing.
void textScript::LoadTextRAW(std::string_view code) {
    for (const Kind& kind : kinds) {
        std::string file = FileOf(kind, code);
        // Asked first because languages may lack files, and GetLinesByName would log each one as a
        // problem.
        if (!HasLines(file)) continue;
        // Quotes are replaced as a whole. With 50 quotes in English and 30 in the language shown,
        // an overlay would leave 20 English ones at the end.
        TextTable& table = this->*kind.table;
        if (kind.whole)
            table.replace(GetLinesByName(file));
        else
            table.overlay(GetLinesByName(file));
    }
}

// Where the same English words stand twice, the files of captions hold, then the first line of the tables.
void textScript::LoadCaptions(int language) {
    // Has to happen for English as well, or the captions of the former language would stay.
    captions_.clear();
    if (language == 0) return;
    constexpr std::string_view between = " | ";
    // FilesIn sorts the files, and emplace keeps the first entry for a key, so of two files with
    // the same words the alphabetically first one decides. Lines without the separator are
    // skipped; a line is split at its first one.
    for (const std::string& file : FilesIn(std::string(languages[size_t(language)].code) + "/Captions"))
        for (const std::string& line : GetLinesByName(file))
            if (const size_t at = line.find(between); at != line.npos)
                captions_.emplace(line.substr(0, at), line.substr(at + between.size()));
    for (const Kind* kind : {KindOf("text"), KindOf("hints"), KindOf("event")}) {
        const auto& english = GetLinesByName(FileOf(*kind, "EN"));
        for (size_t i = 0; i < english.size(); ++i)
            if (!english[i].empty()) captions_.emplace(english[i], (this->*kind->table)[int(i)]);
    }
}

void textScript::CreateTextArray() {
    std::vector<std::string> names;
    // A fixed number of places in each block keeps the positions that follow steady; a missing
    // line leaves an empty string in its place.
    for (int size = 0; size < 5; ++size)
        names.push_back(gameSize[size]);
    for (const TextTable* improvements : {&impGameplay, &impGrafik, &impSound, &impMotion})
        for (int i = 0; i < 6; ++i)
            names.push_back((*improvements)[i]);
    fText.replace(std::move(names));
}

void textScript::MussNichtUebersetztWerden() {
    credits.replace(GetLinesByName("Credits"));
    games.replace(GetLinesByName("NPCGames"));
    // Only ever enlarged, so the counts of names already taken survive a change of language.
    if (gamesNr.size() < size_t(games.size())) gamesNr.resize(size_t(games.size()));
    LoadLizenzen();
}

void textScript::LoadLizenzen() {
    // The position is the kind stored in lizenz_art: "<movie>" is 0, "<esport>" is 3.
    const char* const markers[] = {"<movie>", "<book>", "<sport>", "<esport>"};
    std::vector<std::string> names;
    // Until its name is added, names.size() is the index of the current licence, so the kind must
    // be stored before the push. A third line with "<sport>" sets lizenz_art[2] to 2. If a line
    // has several of the markers, the last in the array wins; with none, the old kind stays.
    for (const TaggedLine& line : GetTaggedLines("License")) {
        for (int art = 0; mS_ && art < 4 && names.size() < Licences::count; ++art)
            if (line.has(markers[art])) mS_->lizenz_art[names.size()] = art;
        // Added even beyond Licences::count or without mS_; only the kind is left out then.
        names.push_back(line.name);
    }
    lizenz.replace(std::move(names));
}

// How many topics and kinds of contract work there are is decided by their files. Research that fits the
// number of topics stays.
void textScript::LoadThemes() {
    if (!mS_) return;
    // The size of the table, which is that of the longest topics file laid into it.
    mS_->anzThemen = themen.size();
    mS_->anzAuftragsarbeiten = auftragsarbeit.size();
    std::vector<std::vector<int>*> lists = {&mS_->forschung_themen, &mS_->stars_Themen};
    if (lS_) lists.push_back(&lS_->konkurrenz_Themen);
    // A list of another length is reset to zeros entirely, not stretched: 200 entries against 210
    // topics become 210 zeros.
    for (std::vector<int>* list : lists)
        if (int(list->size()) != themen.size()) list->assign(size_t(themen.size()), 0);
}
