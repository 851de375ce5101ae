// The pages of startmenuScript that follow the company: the boss and the conditions.
#include "company/chance.hpp"
#include "company/states/refusals.hpp"
#include "company/states/title.hpp"
#include "dialogs/thingRows.hpp"
#include "engine/store/preferences.hpp"
#include "frontend/startmenuScript.hpp"
#include "text/placeholders.hpp"
#include <algorithm>

namespace {

// What the boss can do, by the name of its slider. The preferences hand the values over to the building.
struct Skill {
    // The name finds the widgets on the page, such as "Sound" and "Sound Points"; the key is the
    // one in the preferences.
    std::string name, key;
    int NewGameSetup::*value;
    // The slider can't stay below this, and its points count as given out from the beginning.
    int least;
};
const Skill skills[] = {
    {"Game design", "charSkill_gamedesign", &NewGameSetup::charSkill_gamedesign, 1},
    {"Programming", "charSkill_programmierung", &NewGameSetup::charSkill_programmierung, 1},
    {"Graphics", "charSkill_grafik", &NewGameSetup::charSkill_grafik, 1},
    {"Sound", "charSkill_sound", &NewGameSetup::charSkill_sound, 1},
    {"Office", "charSkill_office", &NewGameSetup::charSkill_office, 1},
    {"Speed", "charSkill_speed", &NewGameSetup::charSkill_speed, 3},
    {"Stamina", "charSkill_ausdauer", &NewGameSetup::charSkill_ausdauer, 5},
};
// leastSum is the sum of the least values above, 5 x 1 + 3 + 5 = 13, and has to change along with
// them. Otherwise the boss would get too many or too few points to give out.
constexpr int leastSum = 13, mostPointsShown = 5;

// The switches of the start conditions: "Condition 0" and so on.
constexpr bool mainScript::*conditions[] = {
    &mainScript::beschleunigterStart,  &mainScript::platformZufall, &mainScript::allesFreischalten,
    &mainScript::tutorialDeaktivieren, &mainScript::keinZufall,     &mainScript::randomGenreKombi,
    &mainScript::randomKonzeptSettings};

constexpr std::pair<std::string_view, float> paces[] = {
    {"LANGSAM", 0.05f}, {"NORMAL", 0.1f}, {"SCHNELL", 0.15f}, {"SEHR_SCHNELL", 0.2f}};

// What the world knows already when the company is founded.
struct StartYear {
    std::string_view word;
    // Counted from 1 for 1980, so 1990 is 11.
    int jahr;
    int moneyFactor;
    bool unlocks, servers;
    // The topics are a number of draws; genres and misc count from the start of their lists and
    // must not exceed the length of these.
    int topics, genres, misc; // researched: random topics, and the first genres and items
};
constexpr StartYear startYears[] = {
    {"1980", 1, 1, false, false, 3, 3, 1},
    {"1990", 11, 10, true, false, 6, 6, 3},
    {"2000", 21, 20, true, true, 9, 9, 4},
    {"2010", 31, 30, true, true, 12, 12, 5},
};

constexpr std::pair<std::string_view, int> difficulties[] = {{"LEICHT", Difficulty::LEICHT},
                                                             {"NORMAL", Difficulty::NORMAL},
                                                             {"SCHWER", Difficulty::SCHWER},
                                                             {"LEGEND", Difficulty::LEGEND}};

// Of a special genre or feature: when the world invents it. The boss can't use it in a game before.
void ShowInvention(Row row, HistoryEvent::Kind kind, int index) {
    // The row's date is switched on or off each time, so a row without an event doesn't keep a
    // date from before.
    const std::vector<HistoryEvent>& history = Main<mainScript>()->history;
    const auto event = std::ranges::find_if(
        history, [&](const HistoryEvent& one) { return one.kind == kind && one.index == index; });
    row["Date"].show(event != history.end());
    if (event == history.end()) return; // everybody has always known it
    // The event's day plays no part: the date is always built with the first of the month.
    const std::string date = Date(event->date.jahr, event->date.monat, 1);
    row["Date"].text(Filled(Caption("From <date>"), "<date>", date));
}

} // namespace

// The place in `conditions` is the number in the switch's name, here and when reading back.
// Whoever reorders the table has to rename the switches as well.
void startmenuScript::GUI_Spielstart_Bedingungen_Init() {
    for (size_t i = 0; i < std::size(conditions); ++i)
        GUI_Spielstart_Bedingungen_Objects[Numbered("Condition", i)].check((*mS_).*conditions[i]);
}

// The fields change only with "OK"; until then the choice lives in the switches alone.
void startmenuScript::GUI_Spielstart_Bedingungen(Word button) {
    if (button != "OK") return;
    for (size_t i = 0; i < std::size(conditions); ++i)
        (*mS_).*conditions[i] = GUI_Spielstart_Bedingungen_Objects[Numbered("Condition", i)].checked();
    Back();
}

// ---- The boss

void startmenuScript::GUI_Characterwerte(Word button) {
    const Page& page = GUI_Characterwerte_Objects;
    // The least values are added because the loop subtracts whole slider values. With 20 points to
    // give out and all sliders at their least, 33 - 13 leaves 20.
    int points = mS_->charSkills + leastSum;
    for (const Skill& skill : skills) {
        Widget& slider = page[skill.name];
        points -= int(slider.value());
        slider.value(std::max(slider.value(), float(skill.least)));
    }
    // Whoever gives out too much loses a little everywhere, frame by frame, until it fits.
    for (const Skill& skill : skills) {
        Widget& slider = page[skill.name];
        // The points are not counted again within the loop, so every slider above its least loses
        // one per call. At -3 with all seven above it, seven points come off, and the next call
        // finds 4 left.
        if (points < 0 && slider.value() > float(skill.least)) slider.value(slider.value() - 1);
        page[skill.name + " Points"].text(std::to_string(int(slider.value())));
    }
    // With 9 points left the page shows 5. A remainder stays above 0 even so, which is all that
    // the check after "OK" needs.
    points = std::clamp(points, 0, mostPointsShown);

    const int feature = mS_->charSkill_spezialfeature, genre = mS_->charSkill_spezialgenre;
    page["Boss"].text(mS_->playerName);
    page["Portrait"].picture(BossPicture());
    page["Points Left"].text(std::to_string(points));
    ShowField(page["SPEZIALFEATURE"], mS_->spriteFeatures[feature], tS_->features[feature]);
    ShowField(page["SPEZIALGENRE"], mS_->spriteGenres[genre], tS_->genres[genre]);

    if (button == "SPEZIALFEATURE") Open(MenuState::specialFeature);
    if (button == "SPEZIALGENRE") Open(MenuState::specialGenre);
    if (button != "OK") return;
    // The company gets the values even if points are left and the dialog opens; the preferences
    // get them only once there is no remainder.
    for (const Skill& skill : skills)
        (*mS_).*skill.value = int(page[skill.name].value());
    if (points != 0) return Open(MenuState::skillPointsLeft);
    for (const Skill& skill : skills)
        preferences().set(skill.key, (*mS_).*skill.value);
    preferences().set("charSkill_spezialgenre", genre);
    preferences().set("charSkill_spezialfeature", feature);
    Open(MenuState::pace);
}

// Sorted by group for the list only. The sort is stable, so features of one group keep their
// order, and each entry is still the feature's own number, which finds its name, picture and hint.
void startmenuScript::GUI_Spezialfeature_Init() {
    std::vector<int> features = Numbers(Feature::count);
    const auto group = [this](int feature) { return mS_->features_typ[size_t(feature)]; };
    std::ranges::stable_sort(features, {}, group);
    Ranked(Page()["List"], features)
        .click([this](int feature) {
            // Only the choice is kept here; the boss's page reads it again at its next call and
            // shows the new field.
            mS_->charSkill_spezialfeature = feature;
            Back();
        })
        .show([this, group](Row row, int feature) {
            ShowOption(row, mS_->spriteFeatures[feature], tS_->features[feature]);
            ShowInvention(row, HistoryEvent::Feature, feature);
            row["Group"].picture(FeatureGroupPicture(group(feature)));
            row->tooltip(tS_->hints_features[feature]);
        });
}

void startmenuScript::GUI_Spezialgenre_Init() {
    Ranked(Page()["List"], Numbers(Genre::count))
        .click([this](int genre) {
            // Stored in the company first; it reaches the preferences when the boss's page is
            // accepted.
            mS_->charSkill_spezialgenre = genre;
            Back();
        })
        .show([this](Row row, int genre) {
            ShowOption(row, mS_->spriteGenres[genre], tS_->genres[genre]);
            ShowInvention(row, HistoryEvent::Genre, genre);
            row->tooltip(tS_->hints_genres[genre]);
        });
}

// ---- The world

void startmenuScript::GUI_Speed(Word button) {
    for (const auto& [word, pace] : paces) {
        if (button != word) continue;
        // The pace is set before the next page opens. A word that isn't in the table changes
        // nothing.
        mS_->spielgeschwindigkeit = pace;
        Open(MenuState::startYear);
    }
}

// Sets up what the company knows at its founding. "1990", for example, gives year 11, the first
// six genres, the first three items and at most six topics, since draws may coincide.
void startmenuScript::GUI_Startjahr(Word button) {
    for (const StartYear& year : startYears) {
        if (button != year.word) continue;
        mS_->jahr = year.jahr;
        mS_->moneyFactor = year.moneyFactor;
        mS_->freischaltungRoomMarketing = mS_->freischaltungEngine = mS_->freischaltungUntergenre =
            year.unlocks;
        mS_->freischaltungRoomServerRaum = year.servers;

        auto research = [](std::vector<int>& list, int count, int first) {
            // Clears the whole list before filling it, so that going back and choosing an earlier
            // year leaves nothing researched from the later one.
            list.assign(size_t(count), 0);
            std::fill_n(list.begin(), first, 1);
        };
        // No first topics, only an empty list of full length. It has to exist before the draws
        // below write into it; they are skipped if there are no topics to draw from.
        research(mS_->forschung_themen, mS_->anzThemen, 0);
        research(mS_->forschung_Genre, Genre::count, year.genres);
        research(mS_->forschung_Sonstiges, mS_->anzSonstiges, year.misc);
        // The same topic may come twice: some companies begin with fewer ideas.
        for (int i = 0; i < year.topics && mS_->anzThemen > 0; ++i)
            mS_->forschung_themen[size_t(Rnd(0, mS_->anzThemen))] = 1;
        Open(MenuState::difficulty);
    }
}

void startmenuScript::GUI_Schwierigkeit(Word button) {
    // The last step: the difficulty is handed to the loading, while the year, pace and research
    // already stand in the company.
    for (const auto& [word, difficulty] : difficulties)
        if (button == word) run(lS_->LoadNewGame(difficulty));
}
