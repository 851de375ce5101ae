// The pages of startmenuScript that follow the company: the boss and the conditions.
#include "company/chance.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "dialogs/thingRows.hpp"
#include "engine/store/preferences.hpp"
#include "frontend/startmenuScript.hpp"
#include "interface/listScript.hpp"
#include "text/textScript.hpp"
#include <algorithm>

namespace {

// What the boss can do. The sliders stand at positions 1 to 7 of the page, in this order, and the figures
// beside them from `firstFigure` on. The preferences hand the values over to the building.
struct Skill {
    std::string_view key;
    int NewGameSetup::*value;
    int least;
};
constexpr Skill skills[] = {
    {"charSkill_gamedesign", &NewGameSetup::charSkill_gamedesign, 1},
    {"charSkill_programmierung", &NewGameSetup::charSkill_programmierung, 1},
    {"charSkill_grafik", &NewGameSetup::charSkill_grafik, 1},
    {"charSkill_sound", &NewGameSetup::charSkill_sound, 1},
    {"charSkill_office", &NewGameSetup::charSkill_office, 1},
    {"charSkill_speed", &NewGameSetup::charSkill_speed, 3},
    {"charSkill_ausdauer", &NewGameSetup::charSkill_ausdauer, 5},
};
constexpr int leastSum = 13, mostPointsShown = 5;
enum {
    BossName,
    firstSlider,
    PointsLeft = 8,
    Portrait,
    FeatureIcon,
    FeatureName,
    GenreIcon,
    GenreName,
    firstFigure
};

// The switches of the start conditions, by their position on the page.
constexpr bool mainScript::*conditions[] = {
    &mainScript::beschleunigterStart,  &mainScript::platformZufall, &mainScript::allesFreischalten,
    &mainScript::tutorialDeaktivieren, &mainScript::keinZufall,     &mainScript::randomGenreKombi,
    &mainScript::randomKonzeptSettings};

constexpr std::pair<std::string_view, float> paces[] = {
    {"LANGSAM", 0.05f}, {"NORMAL", 0.1f}, {"SCHNELL", 0.15f}, {"SEHR_SCHNELL", 0.2f}};

// What the world knows already when the company is founded.
struct StartYear {
    std::string_view word;
    int jahr;
    int money; // a factor; the difficulty makes money of it
    bool unlocks, servers;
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

} // namespace

void startmenuScript::GUI_Spielstart_Bedingungen(Word button) {
    for (size_t i = 0; i < std::size(conditions); ++i) {
        bool& condition = (*mS_).*conditions[i];
        if (button == "SHOW") GUI_Spielstart_Bedingungen_Objects[i].check(condition);
        if (button == "OK") condition = GUI_Spielstart_Bedingungen_Objects[i].checked();
    }
    if (button == "OK") SetMenuState(MenuState::newCompany);
}

// ---- The boss

void startmenuScript::GUI_Characterwerte(Word button) {
    const WidgetList& page = GUI_Characterwerte_Objects;
    int points = mS_->charSkills + leastSum;
    for (size_t i = 0; i < std::size(skills); ++i) {
        Widget& slider = page[firstSlider + i];
        points -= int(slider.value());
        slider.value(std::max(slider.value(), float(skills[i].least)));
    }
    // Whoever gives out too much loses a little everywhere, frame by frame, until it fits.
    for (size_t i = 0; i < std::size(skills); ++i) {
        Widget& slider = page[firstSlider + i];
        if (points < 0 && slider.value() > float(skills[i].least)) slider.value(slider.value() - 1);
        page[firstFigure + i].text(std::to_string(int(slider.value())));
    }
    points = std::clamp(points, 0, mostPointsShown);

    page[BossName].text(mS_->playerName);
    page[PointsLeft].text(std::to_string(points));
    page[Portrait].picture(BossPicture());
    page[FeatureIcon].picture(mS_->spriteFeatures[mS_->charSkill_spezialfeature]);
    page[FeatureName].text(tS_->features[mS_->charSkill_spezialfeature]);
    page[GenreIcon].picture(mS_->spriteGenres[mS_->charSkill_spezialgenre]);
    page[GenreName].text(tS_->genres[mS_->charSkill_spezialgenre]);

    if (button == "SPEZIALFEATURE") SetMenuState(MenuState::specialFeature);
    if (button == "SPEZIALGENRE") SetMenuState(MenuState::specialGenre);
    if (button != "OK") return;
    for (size_t i = 0; i < std::size(skills); ++i)
        (*mS_).*skills[i].value = int(page[firstSlider + i].value());
    if (points != 0) return SetMenuState(MenuState::skillPointsLeft);
    for (const Skill& skill : skills)
        preferences().set(skill.key, (*mS_).*skill.value);
    preferences().set("charSkill_spezialgenre", mS_->charSkill_spezialgenre);
    preferences().set("charSkill_spezialfeature", mS_->charSkill_spezialfeature);
    SetMenuState(MenuState::pace);
}

void startmenuScript::FillSpezialfeatures() {
    RemoveAllChilds(*spezialfeatureContentPanel);
    constexpr int groups = 3;
    for (int group = 0; group < groups; ++group)
        for (int feature = 0; feature < mS_->anzFeatures; ++feature) {
            if (mS_->features_typ[size_t(feature)] != group) continue;
            Widget& row = *rowSpezialfeature.make(&spezialfeatureContentPanel->object()).get<Widget>();
            row.part("Image").picture(mS_->spriteFeatures[feature]);
            row.part("Image_Typ").picture(FeatureGroupPicture(group));
            row.part("Text").text(tS_->features[feature]);
            row.tooltip(tS_->hints_features[feature]);
            row.onClick([this, feature] {
                mS_->charSkill_spezialfeature = feature;
                SetMenuState(MenuState::bossSkills);
            });
        }
}

void startmenuScript::FillSpezialgenres() {
    RemoveAllChilds(*spezialgenreContentPanel);
    for (int genre = 0; genre < mS_->anzGenres; ++genre) {
        Widget& row = *rowSpezialgenre.make(&spezialgenreContentPanel->object()).get<Widget>();
        row.part("Image").picture(mS_->spriteGenres[genre]);
        row.part("Text").text(tS_->genres[genre]);
        row.tooltip(tS_->hints_genres[genre]);
        row.onClick([this, genre] {
            mS_->charSkill_spezialgenre = genre;
            SetMenuState(MenuState::bossSkills);
        });
    }
}

// ---- The world

void startmenuScript::GUI_Speed(Word button) {
    for (const auto& [word, pace] : paces) {
        if (button != word) continue;
        mS_->spielgeschwindigkeit = pace;
        SetMenuState(MenuState::startYear);
    }
}

void startmenuScript::GUI_Startjahr(Word button) {
    for (const StartYear& year : startYears) {
        if (button != year.word) continue;
        mS_->jahr = year.jahr;
        mS_->money = year.money;
        mS_->freischaltungRoomMarketing = mS_->freischaltungEngine = mS_->freischaltungUntergenre =
            year.unlocks;
        mS_->freischaltungRoomServerRaum = year.servers;

        auto research = [](std::vector<int>& list, int count, int first) {
            list.assign(size_t(count), 0);
            std::fill_n(list.begin(), first, 1);
        };
        research(mS_->forschung_themen, mS_->anzThemen, 0);
        research(mS_->forschung_Genre, mS_->anzGenres, year.genres);
        research(mS_->forschung_Sonstiges, mS_->anzSonstiges, year.misc);
        // The same topic may come twice: some companies begin with fewer ideas.
        for (int i = 0; i < year.topics && mS_->anzThemen > 0; ++i)
            mS_->forschung_themen[size_t(Rnd(0, mS_->anzThemen))] = 1;
        SetMenuState(MenuState::difficulty);
    }
}

void startmenuScript::GUI_Schwierigkeit(Word button) {
    for (const auto& [word, difficulty] : difficulties)
        if (button == word) run(lS_->LoadNewGame(difficulty));
}
