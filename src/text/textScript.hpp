#pragma once
#include "engine/scene/world.hpp"
#include <map>
#include <string>
#include <string_view>
#include <vector>

class mainScript;
class logicScript;

// The lines of one kind of text. An entry that no file has is empty.
class TextTable {
public:
    const std::string& operator[](int index) const;
    int size() const { return int(lines_.size()); }
    // Takes the lines of a file; where it has none or an empty one, the table stays as it was.
    void overlay(const std::vector<std::string>& lines);
    void replace(std::vector<std::string> lines) { lines_ = std::move(lines); }
    // Where a line stands, or -1.
    int find(std::string_view line) const;

private:
    std::vector<std::string> lines_;
};

// Every text that the player sees, by table and index; the index is the line in the file that filled the
// table.
class textScript : public Component {
public:
    TextTable text, hints, rooms, roomHints, objects, objectHints, themen, genres, hints_genres, features,
        hints_features, lizenz, kopierschutz, event, freischaltung_Title, freischaltung_Short,
        freischaltung_Text, bewertung_Gameplay, bewertung_Grafik, bewertung_Sound, bewertung_Steuerung,
        bewertung_Gesamt, bewertung_GesamtMMOAddon, bewertung_GesamtF2P, ups, auftragsarbeit, land, sprache,
        games, widgets, fanAktion, immobilie, credits, training, marketing, mitarbeiterHinweis, gameHinweis,
        gameTyp, addons, engines, mitarbeiter, npcStudios, quotes, publisher, gameSize, hints_others,
        impGameplay, impSound, impGrafik, impMotion, tutorial, gameEvents, addonsMMO, resKonsole, f2p;

    // The misc items of research: sizes of games, then the improvements of gameplay, graphics, sound and
    // motion.
    TextTable fText;

    // How many games of the world have taken each name of `games` so far; the next one gets a number.
    std::vector<int> gamesNr = std::vector<int>(2000);

    // English, and over it the language with this place in `languages`; false if there is none.
    bool LoadText(int language);

    // The table that a label or a tooltip names, or none.
    const TextTable* Table(std::string_view name) const;
    // An English caption in the language shown; none in English, and where nobody has translated it.
    const std::string* Translation(std::string_view english) const;

private:
    void LoadTextRAW(std::string_view code);
    void MussNichtUebersetztWerden();
    void LoadThemes();
    void LoadCaptions(int language);
    void CreateTextArray();
    void LoadLizenzen();

    Main<mainScript> mS_;
    Main<logicScript> lS_;
    std::map<std::string, std::string, std::less<>> captions_; // by their English words
};

// English words in the player's language: a line of data/Text/*/Captions, or of the tables `text`, `hints`
// and `event`.
std::string Caption(std::string_view english);

// Settings and data know a language by its place here. `code` is that of its files, `device` the device's
// name for it, `name` its own for itself.
struct Language {
    std::string_view code, device, name;
    const char* locale; // for the order of names and the look of Han characters
};
extern const std::vector<Language> languages;
// The language of a device, by its two letters; English for those that aren't looked for.
int DeviceLanguage(std::string_view device);
