/*
 * Plays out the world's history as the calendar advances. start() merges the fixed history with
 * the platforms from the text files into one sorted timetable, and Events() walks it with next_,
 * handing each entry whose month has come to Happen(), which picks the method for its kind. Those
 * methods return early if their change is already there, so a walk from the beginning after
 * loading repeats nothing. Otherwise they change the world and pass the news to Announce(), which
 * drops it if the event lies in the past.
 */
#include "events/eventScript.hpp"
#include "company/chance.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "contracts/auftragsspielScript.hpp"
#include "events/rivalGames.hpp"
#include "interface/newsScript.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
#include "research/engineScript.hpp"
#include "text/loadTextFiles.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"
#include <algorithm>
#include <tuple>

static const auto known = component<eventScript>();

// ---- The timetable

void eventScript::start() {
    timetable_ = mS_->history;
    for (size_t i = 0; i < ltS_->modPlatform.size(); ++i) {
        const ModPlatform& record = ltS_->modPlatform[i];
        timetable_.push_back({{record.Year, record.Month}, HistoryEvent::Platform, int(i)});
        // An EndYear below 1 means that the platform is never given up. Both entries carry the
        // same index into modPlatform, so that list must keep its order afterwards.
        if (record.EndYear >= 1)
            timetable_.push_back({{record.EndYear, record.EndMonth}, HistoryEvent::PlatformEnd, int(i)});
    }
    // Events() stops at the first date still to come, so the list has to be in order. Within a
    // month the kinds follow their enum order, and entries of one kind stay as they were added.
    std::ranges::stable_sort(timetable_, {},
                             [](const HistoryEvent& e) { return std::tuple(e.date, e.kind); });
}

// The menu state is asked again before each entry: if one event opens a menu, the rest wait for a
// later call. next_ has already moved on when Happen() runs, so no entry comes twice in a scene.
void eventScript::Events() {
    const Month today{mS_->jahr, mS_->monat};
    while (next_ < timetable_.size() && timetable_[next_].date <= today && mS_->menuState == MenuState::none)
        Happen(timetable_[next_++]);
}

void eventScript::Happen(const HistoryEvent& event) {
    switch (event.kind) {
    case HistoryEvent::Feature:
    case HistoryEvent::Genre:
    case HistoryEvent::ConsolePart:
        return AddForschung(event);
    case HistoryEvent::CopyProtection:
        return AddKopierschutz(event);
    case HistoryEvent::Engine:
        return AddEngine(event);
    case HistoryEvent::Platform:
        return CreateModPlatform(event);
    case HistoryEvent::PlatformEnd:
        return RemovePlatform(event);
    }
}

bool eventScript::IsToday(const HistoryEvent& event) const {
    return event.date == Month{mS_->jahr, mS_->monat};
}

// When nothing is news yet.
bool eventScript::IsFirstWeek() const {
    return mS_->jahr == 1 && mS_->monat == 1 && mS_->woche == 1;
}

int eventScript::YearsSince(const HistoryEvent& event) const {
    return mS_->jahr - event.date.jahr;
}

// The line in the company's history is written even in the first week or when the player refuses
// such messages; only the message itself is held back then. The table is indexed by event.kind, so
// its order must match the enum.
void eventScript::Announce(const HistoryEvent& event, const News& news) {
    // By HistoryEvent::Kind: the setting with which the player refuses the message.
    static constexpr bool GameOptions::*refused[] = {
        &GameOptions::researchMessages,    &GameOptions::researchMessages, &GameOptions::researchMessages,
        &GameOptions::copyprotectMessages, &GameOptions::engineMessages,   &GameOptions::plattformMessages,
        &GameOptions::plattformMessages};
    if (!IsToday(event)) return;
    lS_->AddHistory(news.line);
    if (!IsFirstWeek() && !((*mS_).*refused[event.kind]))
        newsS_->AddNachricht(news.title, news.text, news.picture);
}

// ---- Inventions

void eventScript::AddForschung(const HistoryEvent& event) {
    // Also indexed by event.kind: the rows must stand in the order of Feature, Genre and
    // ConsolePart, and these must remain the first three kinds.
    const struct {
        std::vector<bool> Research::*onOffer;
        std::string headline;
        TextTable textScript::*names;
        PictureSet Pictures::*pictures;
    } kinds[] = {
        {&Research::forschung_FeaturesExist, Caption("New feature"), &textScript::features,
         &Pictures::spriteFeatures},
        {&Research::forschung_GenreExist, Caption("New genre"), &textScript::genres, &Pictures::spriteGenres},
        {&Research::forschung_KonsolenExist, Caption("New console part"), &textScript::resKonsole,
         &Pictures::spriteKonsolenForschung}};
    const auto& kind = kinds[event.kind];
    std::vector<bool>& onOffer = (*mS_).*kind.onOffer;
    const size_t item = size_t(event.index);
    // An index beyond the list is skipped, and so is an item already on offer, which keeps its
    // state of research after loading.
    if (item >= onOffer.size() || onOffer[item]) return;
    onOffer[item] = true;

    // What everybody has used for years needs no research.
    if (event.kind == HistoryEvent::Feature && !IsToday(event)) mS_->forschung_Features[item] = 1;
    const std::string& name = ((*tS_).*kind.names)[event.index];
    Announce(event,
             {Labelled(kind.headline, name), kind.headline, name, ((*mS_).*kind.pictures)[event.index]});
}

// The strength depends on calendar years alone. A system of year 3 that is added in year 5 starts
// at 100 - 24 = 76; after nine years the sum would be negative, and the 1 holds.
void eventScript::AddKopierschutz(const HistoryEvent& event) {
    const size_t system = size_t(event.index);
    if (system >= mS_->kopierschutz_exist.size() || mS_->kopierschutz_exist[system]) return;
    mS_->kopierschutz_exist[system] = 1;
    // It loses a percent each month, also before the company was founded.
    mS_->kopierschutz_leistung[system] = std::max(100 - 12 * YearsSince(event), 1);
    constexpr int firstSystem = 128; // in the texts of events: what each does to the player
    const std::string& name = tS_->kopierschutz[event.index];
    Announce(event, {Labelled(name, tS_->event[firstSystem + event.index]), Caption("New copy protection"),
                     name, Picture("Icons/copy_protection")});
}

void eventScript::AddEngine(const HistoryEvent& event) {
    const Template& engine = mS_->prefabsEngines[size_t(event.index)];
    // The ID is read from the template, so nothing has to be made just to find out that the engine
    // exists. The event's index picks the template, but the name goes by this ID.
    const int id = engine.peek<engineScript>()->ID;
    if (world().find<engineScript>(id)) return;
    engineScript& made = *engine.make().get<engineScript>();
    made.jahr = event.date.jahr;
    made.monat = event.date.monat;
    made.SetzeFeaturesFuerFremdEngine();
    const std::string& name = tS_->engines[id];
    Announce(event, {name + " - " + Caption("a new engine on the market"),
                     Caption("New engine on the market"), name, Picture("Icons/engine")});
}

// ---- Platforms

static std::string WithNames(const std::string& text, const ModPlatform& record) {
    return Filled(Filled(text, "<firma>", record.Manufacturer), "<platform>", record.Name);
}

// Fills a new platform from its record. Only the PC belongs to the player from the start. The
// units set here are a first value, which CreateModPlatform() may replace before it simulates any
// sales.
static platformScript& Build(const ModPlatform& record) {
    platformScript& platform = platformScript::Create(record.ID);
    platform.platformName = record.Name;
    platform.jahr = record.Year;
    platform.monat = record.Month;
    platform.maxSize = record.Size;
    platform.devKosten = record.Costs;
    platform.devKitPreis = record.Devkit;
    platform.verkaufteEinheitenOriginal = record.Units;
    platform.imBesitz = record.ID == platformScript::PC;
    platform.complete = true;
    platform.SetHistory(record);
    return platform;
}

void eventScript::CreateModPlatform(const HistoryEvent& event) {
    const ModPlatform& record = ltS_->modPlatform[size_t(event.index)];
    if (world().find<platformScript>(record.ID)) return;
    platformScript& platform = Build(record);
    platform.woche = mS_->woche;
    if (mS_->platformZufall) platform.verkaufteEinheitenOriginal = Rnd(1, 200) * 1'000'000;
    // Of the years before 1980 nobody has kept the sales.
    const int missedYears = record.Year >= 1 ? YearsSince(event) : 0;
    // Twelve months of sales for each calendar year missed: a platform of year 3 that is added in
    // year 5 gets 24 updates. Months of the current year don't count, and a record from before
    // year 1 gets none.
    for (int i = 0; i < 12 * missedYears; ++i)
        platform.UpdateVerkauf(true);
    // Only now, as the shares should rest on the sales just caught up with.
    lS_->UpdateMarketshares();

    // The player's own consoles look old beside it.
    for (int own : {mS_->myPlatform, mS_->myHandheld})
        if (Ref<platformScript> console = world().find<platformScript>(own))
            console->qualitaet = std::max(console->qualitaet - float(Rnd(2, 8)), 0.0f);
    Announce(event, {WithNames(Caption("<firma> brings a new platform to the shops: <platform>."), record),
                     Caption("New platform"), record.Name, platform.pic_sprite});
    // Platforms that are merely caught up with bring no game; otherwise a late start would release
    // one for each of them at once.
    if (IsToday(event) && !IsFirstWeek()) ReleaseFirstGame(record.ID);
}

// Takes the first studio that is no subsidiary and stops there. A subsidiary bound to the player's
// own consoles would ignore platformID when it chooses its platforms.
void eventScript::ReleaseFirstGame(int platformID) {
    for (npcScript& studio : world().all<npcScript>())
        if (!studio.IsTochterfirma()) return CreateNPCGame(studio.ID, platformID);
}

void eventScript::RemovePlatform(const HistoryEvent& event) {
    const ModPlatform& record = ltS_->modPlatform[size_t(event.index)];
    Ref<platformScript> platform = world().find<platformScript>(record.ID);
    if (!platform || platform->removed) return;
    // The platform is marked, not destroyed. CreateModPlatform() still finds its ID and doesn't
    // build it anew when the timetable is walked again, and the check above keeps the end from
    // being told twice.
    platform->removed = true;
    Announce(event,
             {WithNames(Caption("<firma> stops selling <platform>. Somewhere a child is crying."), record),
              Caption("Platform discontinued"), record.Name, platform->pic_sprite});
    // Whoever wanted a game for it now wants one for the PC.
    for (auftragsspielScript& offer : world().all<auftragsspielScript>())
        if (offer.platform == record.ID) offer.platform = platformScript::PC;
    lS_->UpdateMarketshares();
}
