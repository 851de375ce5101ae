/*
 * Reviews games whose points are set by hand and checks how polish, concept, predecessors and weak
 * parts move the scores. The fixture adds a fixed difficulty and month, and points() turns a
 * wanted score into the points that yield it. A test then changes one circumstance and calls
 * CalcReview, which fills in the scores once and keeps them on later calls. The remaining tests
 * set scores or fields directly and check what follows from them: complaints, verdicts and
 * experience.
 */
#include "games/gameStage.hpp"

namespace {

struct Press : GameStage {
    Press() {
        company.schwierigkeit = Difficulty::NORMAL;
        company.monat = 12;
    }
    // All four kinds of points that give a score when nothing else matters.
    static void points(gameScript& game, float score, float perScore = 11 * 0.55f) {
        // At 11 * 0.55 = 6.05 points for each point of score, a 50 takes 302.5 of each kind.
        game.pointsGameplay = game.pointsGrafik = game.pointsSound = game.pointsTechnik = score * perScore;
    }
};

TEST_F(Press, WhatMovesTheScores) {
    // The predecessors that the sequels below refer to by ID. There is no game 99, which makes it
    // the one that is gone.
    game(85).wertungGesamt = 85;
    game(25).wertungGesamt = 25;
    const struct {
        const char* what;
        void (*change)(gameScript&);
        // The last three default to 50, so a case lists them only up to the one that moves.
        float gesamt, gameplay, grafik = 50, sound = 50, steuerung = 50;
    } cases[] = {
        {"nothing", [](gameScript&) {}, 50, 50},
        {"bugs", [](gameScript& g) { g.pointsBugs = 60; }, 48.5f, 47},
        {"unpolished gameplay", [](gameScript& g) { g.impGameplay = {}; }, 46.4f, 46.4f, 50, 50, 48.8f},
        {"unpolished sound", [](gameScript& g) { g.impSound = {}; }, 48.5f, 48.5f, 50, 47},
        {"unpolished graphics", [](gameScript& g) { g.impGrafik = {}; }, 48.5f, 48.5f, 47},
        {"no motion capture, which nobody knows yet", [](gameScript& g) { g.impMotionCapture = {}; }, 50, 50},
        {"genres that go together", [](gameScript& g) { g.guteGenreKombie = 1; }, 55, 55},
        {"a topic that doesn't suit", [](gameScript& g) { g.thema = 2; }, 47, 47},
        {"no second topic", [](gameScript& g) { g.subthema = -1; }, 49, 48},
        {"a wrong concept", [](gameScript& g) { g.coregamer_casual = 0, g.story_spiellaenge = 7; }, 43, 43},
        {"five languages",
         [](gameScript& g) {
             g.sprache = {true, true, true, true, true};
         },
         50, 49},
        {"the sequel of a good game", [](gameScript& g) { g.nachfolgerID = 85; }, 52, 52},
        {"the sequel of a bad game", [](gameScript& g) { g.nachfolgerID = 25; }, 48, 46},
        {"the sequel of a game that is gone", [](gameScript& g) { g.nachfolgerID = 99; }, 50, 50},
    };
    // Starts above the IDs in use and above 99, which has to stay free.
    int id = 100;
    for (const auto& c : cases) {
        gameScript& reviewed = game(id++);
        points(reviewed, 50);
        c.change(reviewed);
        reviewed.CalcReview();
        EXPECT_NEAR(reviewed.wertungGesamt, c.gesamt, 0.01) << c.what;
        EXPECT_NEAR(reviewed.wertungGameplay, c.gameplay, 0.01) << c.what;
        EXPECT_NEAR(reviewed.wertungGrafik, c.grafik, 0.01) << c.what;
        EXPECT_NEAR(reviewed.wertungSound, c.sound, 0.01) << c.what;
        EXPECT_NEAR(reviewed.wertungSteuerung, c.steuerung, 0.01) << c.what;
    }
    // Reviewing the sequel has also marked its predecessor as continued.
    EXPECT_TRUE(world.find<gameScript>(85)->hasNachfolger);
}

TEST_F(Press, TheFirstGamesOfTheWorldAreForgivenMuch) {
    company.jahr = 1;
    gameScript& first = game();
    first.impGameplay = first.impSound = {};
    // In the first year 2 * 0.55 = 1.1 points are enough for each point of score, so 20 means 22
    // of each kind. Even that, without polish, gives a 50.
    points(first, 20, 2 * 0.55f);
    first.CalcReview();
    EXPECT_NEAR(first.wertungGesamt, 50, 0.01);
    points(first, 40, 2 * 0.55f);
    first.CalcReview();
    EXPECT_NEAR(first.wertungGesamt, 50, 0.01) << "a game is reviewed once";
}

TEST_F(Press, AnOutstandingGameHasNoWeakPart) {
    // Only gameplay counts, and it stands at 90, so what the overall score lacks comes from the
    // weak parts. It doesn't rise steadily with the sound: at 45, level with graphics and
    // technology, it is 88, at 55 only 78.
    rules.genres[0].weights = {1, 0, 0, 0};
    const std::pair<float, float> cases[] = {{9.9f, 58}, {10.1f, 60}, {25, 63}, {35, 68}, {45, 88},
                                             {55, 78},   {65, 83},    {75, 86}, {85, 87}};
    int id = 0;
    for (auto [sound, gesamt] : cases) {
        gameScript& reviewed = game(++id);
        points(reviewed, 45);
        reviewed.pointsGameplay *= 2;
        reviewed.pointsSound = sound * 11 * 0.55f;
        reviewed.CalcReview();
        EXPECT_NEAR(reviewed.wertungGesamt, gesamt, 0.01) << "with a sound of " << sound;
        // A result of 83 still names the weak part, 86 no longer does.
        EXPECT_EQ(reviewed.weakSpot, gesamt < 86) << "which the review names if it has cost a lot";
    }
}

TEST_F(Press, ScoresStayWithinTheirScale) {
    // The ID serves as the pattern: years 1 to 50, four difficulties, rivals' games every third
    // time, no sound every fifth, 5000 bugs every seventh, no polish for odd ones, genres from -1
    // to 16. The lowest score is 1, not 0.
    for (int id = 1; id <= 400; ++id) {
        gameScript& any = game(id);
        company.jahr = 1 + id % 50;
        company.schwierigkeit = id % 4;
        any.playerGame = id % 3;
        any.pointsGameplay = RndF(0, 9000);
        any.pointsGrafik = RndF(0, 9000);
        any.pointsSound = id % 5 ? 9000 : 0;
        any.pointsBugs = id % 7 ? 0 : 5000;
        if (id % 2) any.impGameplay = any.impGrafik = any.impSound = any.impMotionCapture = {};
        any.maingenre = id % 18 - 1;
        any.CalcReview();
        for (float score : {any.wertungGesamt, any.wertungGameplay, any.wertungGrafik, any.wertungSound,
                            any.wertungSteuerung}) {
            EXPECT_GE(score, 1);
            EXPECT_LE(score, 100);
        }
    }
}

TEST_F(Press, ExpectsTheStudiosPolishFromTheSecondYearOn) {
    gameScript& plain = game();
    // In the second year polished gameplay is enough by itself; by the fifteenth it isn't, as the
    // rest is still missing.
    plain.impGameplay = plain.impGrafik = plain.impSound = plain.impMotionCapture = {};
    for (auto [year, gameplayMade, lacks] :
         {std::tuple(1, false, false), {2, false, true}, {2, true, false}, {15, true, true}}) {
        plain.jahr = year;
        plain.impGameplay.fill(gameplayMade);
        EXPECT_EQ(plain.LacksPolish(), lacks) << year;
    }
}

TEST_F(Press, VerdictsFollowTheScores) {
    textScript& texts = *main.get<textScript>();
    // The lines are named after their index. Below 20 the first one is used, 20 brings the second,
    // and 100 shares the last with 90.
    texts.bewertung_Gesamt.replace({"0", "1", "2", "3", "4", "5", "6", "7", "8"});
    texts.bewertung_GesamtF2P.replace({"free"});
    gameScript& judged = game();
    for (auto [score, line] :
         {std::pair(1.0f, "0"), {19.9f, "0"}, {20.0f, "1"}, {90.0f, "8"}, {100.0f, "8"}}) {
        judged.wertungGesamt = score;
        EXPECT_EQ(judged.GetBewertungstext(Aspect::overall), line) << score;
    }
    judged.typ = GameType::f2p;
    judged.wertungGesamt = 10;
    EXPECT_EQ(judged.GetBewertungstext(Aspect::overall), "free");
}

TEST_F(Press, TheStudioLearnsUpToThreeStars) {
    company.stars_Genre[Genre::geschick] = 3;
    gameScript& released = game();
    released.CheckXP();
    EXPECT_EQ(platform.stars, 1);
    EXPECT_EQ(released.xp_platform[0], 1);
    EXPECT_EQ(company.stars_Genre[Genre::geschick], 3);
    // -1 says that the genre taught nothing, since it already had its three stars. Platform and
    // topics still gain theirs.
    EXPECT_EQ(released.xp_maingenre, -1);
    EXPECT_EQ(company.stars_Themen[0] + company.stars_Themen[1], 2);

    released.npcID = 4;
    released.CheckXP();
    EXPECT_EQ(platform.stars, 1) << "from rivals it learns nothing";
}

} // namespace
