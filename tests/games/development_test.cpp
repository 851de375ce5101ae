/*
 * Follows a game in development on the company of GameStage: which features it may hold together,
 * what it costs, how work turns into progress and points, and which events interrupt it. The tests
 * set plain fields on project and company, call one method of the game and compare the fields it
 * leaves. Tables of cases reuse the same project, so what a round needs clean is reset by hand.
 */
#include "company/states/release.hpp"
#include "games/developmentEvents.hpp"
#include "games/gameStage.hpp"

namespace {

struct Development : GameStage {
    gameScript& project = game();
    // Lists the features in ascending order, so the expected lists have to be sorted too.
    std::vector<int> features() {
        std::vector<int> on;
        for (int i = 0; i < Feature::count; ++i)
            if (project.features[size_t(i)]) on.push_back(i);
        return on;
    }
};

TEST_F(Development, FeaturesThatDoTheSameReplaceEachOther) {
    const struct {
        int typ;
        std::vector<int> before;
        // The sign picks between SetFeature and KillFeature, so feature 0 can't be put out in this
        // table.
        int change; // below 0: is put out
        std::vector<int> after;
    } cases[] = {
        {GameType::retail, {20, 30}, 21, {21, 30}},      {GameType::retail, {3, 9, 20}, 19, {19, 20}},
        {GameType::retail, {21, 30}, -21, {20, 30}},     {GameType::retail, {20, 39}, -39, {20, 30}},
        {GameType::retail, {16, 20, 30}, -16, {20, 30}}, {GameType::abo, {16, 20, 30}, -16, {16, 20, 30}},
        {GameType::retail, {20, 30}, -30, {20, 30}},
    };
    for (const auto& c : cases) {
        project.typ = c.typ;
        project.features.fill(false);
        for (int feature : c.before)
            project.features[size_t(feature)] = true;
        // Asked before the change, because the answer is about the features as they stand and
        // KillFeature alters them. A feature that must stay leaves the whole list as it was.
        const bool stays = c.change < 0 && project.MustHave(-c.change);
        c.change < 0 ? project.KillFeature(-c.change) : project.SetFeature(c.change);
        EXPECT_EQ(features(), c.after) << "after " << c.change;
        EXPECT_EQ(stays, c.after == c.before) << "without " << -c.change;
    }
}

TEST_F(Development, ANewGameTakesTheBestOfItsEngine) {
    engineScript& engine = add<engineScript>(0);
    engine.features[20] = engine.features[22] = engine.features[30] = engine.features[2] = true;
    project.engine = 0;
    project.InitNewGame();
    EXPECT_EQ(features(), (std::vector<int>{2, 22, 30}));
    EXPECT_EQ(world.find<gameScript>(project.ID), &project);

    // The same game starts over: 2 and 22 from the last call are gone, and 20 and 30 are set
    // although no engine offers them.
    project.engine = 99;
    project.InitNewGame();
    EXPECT_EQ(features(), (std::vector<int>{20, 30})) << "without an engine";
}

TEST_F(Development, Costs) {
    company.firmenStandort = 2; // speaks language 1
    company.kopierschutz_devKosten[3] = 700;
    platform.devKosten = 50;
    project.features[20] = project.features[30] = true;
    // The short list also clears the other languages that game() switched on. The company speaks
    // one of these two, so the 5000 are paid once.
    project.sprache = {true, true};
    const struct {
        const char* what;
        void (*change)(gameScript&);
        // Difficulty 2 triples the costs of type and size, 1000 to 3000 and 2000 to 6000, but not
        // those of platform, features and language.
        int difficulty, cost;
    } cases[] = {
        {"a small game", [](gameScript&) {}, 0, 1000 + 50 + 200 + 2000 + 5000},
        {"in a hard company", [](gameScript&) {}, 2, 3000 + 50 + 200 + 6000 + 5000},
        {"larger, protected", [](gameScript& g) { g.gameSize = 1, g.kopierschutz = 3; }, 0,
         1000 + 50 + 200 + 4000 + 5000 + 700},
        {"a remaster", [](gameScript& g) { g.remaster = true, g.gameSize = 0, g.kopierschutz = -1; }, 0,
         1000 + 50 + 200 + 1000 + 5000},
        {"an add-on of two parts",
         [](gameScript& g) {
             g.remaster = false, g.mmoAddon = true, g.impMMOAddon = {true, false, true};
         },
         1, 2000 + 50 + 50 + 2000 + 450000 + 1 + 3 + 5000},
    };
    // The changes pile up on one project, so the order matters: the remaster takes back the size
    // and protection of the case before it, and the add-on takes back the remaster.
    for (const auto& c : cases) {
        company.schwierigkeit = c.difficulty;
        c.change(project);
        project.CalculateDevCosts();
        EXPECT_EQ(project.devKosten, c.cost) << c.what;
    }
}

TEST_F(Development, FeatureByFeatureUntilItIsFinished) {
    project.features[20] = project.features[30] = true;
    project.devKosten = 300;
    project.marketing = 100;
    project.lizenz = 5;
    company.lizenz[5] = 2;
    project.Entwicklung(100);
    EXPECT_EQ(project.aktFortschritt, 0) << "no work before the start";
    EXPECT_EQ(project.GetFortschritt(), 0);

    project.StartDevelopment();
    EXPECT_EQ(company.money, -300);
    EXPECT_EQ(company.lizenz[5], 1);
    project.Entwicklung(8);
    // With two features a finished one is worth 50 percent, so 8 of 10 points in the first make
    // 40.
    EXPECT_EQ(project.GetFortschritt(), 40);
    project.Entwicklung(8); // 10 are needed, the rest is lost
    EXPECT_EQ(project.aktFeature, 30);
    EXPECT_EQ(project.GetFortschritt(), 50);
    project.Entwicklung(10);
    EXPECT_TRUE(project.fertig);
    EXPECT_EQ(project.GetFortschritt(), 100);
    EXPECT_LT(project.marketing, 100) << "who has to wait forgets it";

    company.monat = 11;
    project.Entwicklung(10); // somebody was still at it
    // Work on a finished game adds nothing: the two features gave 4 points each, and the month
    // stays 10 although the company is in 11.
    EXPECT_EQ(project.pointsTechnik, 2 * 4);
    EXPECT_EQ(project.monat, 10);
}

TEST_F(Development, AddonsAndRemastersAreQuicker) {
    const struct {
        bool remaster;
        size_t parts;
        // An add-on gains less from the same work the more parts it has, 7 with one part and 2
        // with six.
        float progress;
    } cases[] = {{false, 0, 1}, {true, 0, 2}, {false, 1, 7}, {false, 6, 2}};
    project.startDevelopment = true;
    project.needPoints = 100;
    for (const auto& c : cases) {
        project.remaster = c.remaster;
        project.mmoAddon = c.parts > 0;
        for (size_t part = 0; part < 6; ++part)
            project.impMMOAddon[part] = part < c.parts;
        project.aktFortschritt = 0;
        project.Entwicklung(1);
        EXPECT_EQ(project.aktFortschritt, c.progress) << c.parts << " parts";
    }
}

TEST_F(Development, SomethingHappensNowAndThen) {
    project.pointsGameplay = project.pointsGrafik = project.pointsSound = project.pointsTechnik = 100;
    std::set<int> seen;
    for (int week = 0; week < 10000; ++week) {
        project.RandomEvent();
        if (company.menuState == MenuState::none) continue;
        EXPECT_EQ(company.menuState, MenuState::developmentEvent);
        EXPECT_GT(project.randomAmount, 0);
        seen.insert(project.randomTyp);
        // Left as it is, the state would make the following quiet weeks look like events.
        company.menuState = MenuState::none;
    }
    EXPECT_GE(project.pointsBugs, 0);
    EXPECT_GE(project.marketing, 0);
    EXPECT_EQ(seen.size(), developmentEvents.size());
}

} // namespace
