/*
 * Plays the start of the program frame by frame, with its splash pictures, loading panel and
 * stored window size, and then two-finger gestures and the keeping of achievements. Tests on
 * StartTest let time go by through pass and click and then look at the world, so what they expect
 * depends on the frames run before. Several set preferences, constants or the language first and
 * only then make what reads them.
 */
#include "company/constants.hpp"
#include "engine/data/scenes.hpp"
#include "engine/store/files.hpp"
#include "engine/store/preferences.hpp"
#include "engine/ui/pictureBox.hpp"
#include "engine/uiStage.hpp"
#include "frontend/splash.hpp"
#include "frontend/splashManager.hpp"
#include "frontend/splashScript.hpp"
#include "hud/achievements.hpp"
#include "hud/storeArc.hpp"
#include "interface/touchAssistant.hpp"
#include "program.hpp"
#include <fstream>

namespace {

struct StartTest : UiStage {
    // Runs one frame for each 0.02 seconds. Starting half a step in keeps float rounding from
    // adding or losing a frame: pass(1) counts 0.01, 0.03 up to 0.99, which is 50 frames.
    void pass(float seconds) {
        for (float passed = 0.01f; passed < seconds; passed += 0.02f)
            frame();
    }
    void click() {
        input.mouseButton(0, true);
        frame();
        input.mouseButton(0, false);
        frame();
    }
};

TEST_F(StartTest, PicturesCanBeSkippedOnceTheyWereSeen) {
    auto& manager = world.make("start").add<SplashManager>();
    // The first step would stay for 3 seconds, so its end after about 1.7 can only come from the
    // second click.
    for (float seconds : {3.f, 9.f}) {
        Splash& step = content<PictureBox>(*root).object().add<Splash>();
        step.pictures = "Flags";
        step.stayDuration = seconds;
        manager.splash.push_back(step);
    }
    pass(1);
    click();
    EXPECT_FALSE(manager.splash[0]->ended());
    pass(0.6f);
    click();
    EXPECT_TRUE(manager.splash[0]->ended());
    pass(1);
    click(); // each step has its own time
    EXPECT_FALSE(manager.splash[1]->ended());
    // About 1 second of the second step has gone by. 7.5 more stay below its 9, and another 1.5 go
    // beyond them.
    pass(7.5f);
    EXPECT_NE(world.scene(), "sceneMain");
    pass(1.5f);
    EXPECT_EQ(world.scene(), "sceneMain");
}

TEST_F(StartTest, AStepWaitsItsDelayAndTakesItsSoundAlong) {
    for (const bool skipped : {true, false}) {
        Splash& step = box(*root).object().add<Splash>();
        Object& companion = world.make("companion");
        companion.activate(false);
        step.m_ActivateObjectsOnPlay = {companion};
        step.sound = "MusicTitle"; // one that lasts
        step.m_DelayOnStartSeconds = 1;
        step.m_FadeOutSeconds = 2;
        frame();
        step.StartSplash();
        pass(0.9f);
        EXPECT_FALSE(step.sounding() || companion.active() || step.object().get<Widget>()->visible());
        pass(0.3f);
        EXPECT_TRUE(step.sounding() && companion.active() && step.object().get<Widget>()->visible());

        // Either way the picture is hidden once the step has ended. The sound outlives a step that
        // ran its course by 0.3 to 0.6 seconds, but is gone within 0.3 after a skip.
        if (skipped) step.Skip();
        while (!step.ended())
            frame();
        EXPECT_FALSE(step.object().get<Widget>()->visible());
        pass(0.3f);
        EXPECT_EQ(step.sounding(), !skipped);
        pass(0.3f);
        EXPECT_FALSE(step.sounding());
    }
}

TEST_F(StartTest, MakesTheTitleBehindALoadingPanelInTheLanguageOfTheDevice) {
    const std::pair<const char*, const char*> devices[] = {{"es", "Cargado ..."}, {"pt", "Loading ..."}};
    openScenes(world);
    for (const auto& [language, text] : devices) {
        screen.language = language;
        world.openScene("start");
        for (int frames = 0; frames < 10 && !world.loading(); ++frames)
            frame();
        const Widget& label = *world.find("Loading Text")->get<Widget>();
        EXPECT_TRUE(label.visible());
        EXPECT_EQ(label.text(), text);
        pass(0.6f);
        EXPECT_EQ(world.scene(), "sceneMain");
        EXPECT_FALSE(world.find("Start"));
    }
}

TEST_F(StartTest, ThePlainRunnerWaitsOnlyInADevelopersBuild) {
    for (const bool debug : {true, false}) {
        // The constant is shared by the whole program, so its old value is kept and put back at
        // the end of the round, which an ASSERT in between could leave too early.
        const bool built = std::exchange(Constants::Debug, debug);
        world.openScene("start");
        world.make("Start").add<splashScript>();
        pass(0.06f);
        EXPECT_EQ(world.loading(), !debug);
        Constants::Debug = built;
    }
}

TEST(StoredScreen, IsAsThePlayerChoseItOrASmallWindow) {
    preferences().set("fullscreen", 1);
    for (const auto& [chosen, expected] : {std::pair(glm::ivec2(1600, 900), glm::ivec2(1600, 900)),
                                           {{0, 900}, {1024, 768}}, // a damaged file
                                           {{-5, -5}, {1024, 768}}}) {
        preferences().set("screenX", chosen.x);
        preferences().set("screenY", chosen.y);
        const Program::StoredScreen screen;
        EXPECT_EQ(glm::ivec2(screen.width, screen.height), expected);
        // Fullscreen stays stored as 1 throughout but counts only with a usable size: {0, 900} has
        // one bad side and loses both numbers and fullscreen.
        EXPECT_EQ(screen.fullscreen, chosen == expected);
    }
}

struct GestureTest : StartTest {
    GestureTest() {
        screen.dotsPerInch = 25.4f; // a centimetre is ten dots
        frame();
    }
    // Two fingers, in shares of the screen.
    void fingers(glm::vec2 one, glm::vec2 other) {
        const glm::vec2 size(screen.width, screen.height);
        input.touch(1, one * size, true);
        input.touch(2, other * size, true);
        frame();
    }
    void land(glm::vec2 one, glm::vec2 other) {
        fingers(one, other);
        frame(); // they come down one after the other
        frame();
    }
    TouchAssistant& hands = world.make("TouchAssistant").add<TouchAssistant>();
};

TEST_F(GestureTest, AreOneThingUntilAFingerLeaves) {
    land({0.4f, 0.5f}, {0.6f, 0.5f});
    // The gap grows from 0.2 to 0.4 of the width, hence a pinch value of 2.
    fingers({0.3f, 0.5f}, {0.7f, 0.5f});
    EXPECT_GT(hands.GetDeltaPinch(), 0);
    EXPECT_NEAR(hands.GetPinchValue(), 2, 0.01);
    fingers({0.4f, 0.7f}, {0.6f, 0.7f}); // closes them, and moves both
    EXPECT_LT(hands.GetDeltaPinch(), 0);
    // Both fingers also moved by 0.2 in y, but a gesture that began as a pinch reports no
    // movement.
    EXPECT_EQ(hands.GetDeltaMovement(), glm::vec2(0));

    input.touch(2, {0, 0}, false);
    frame();
    frame();
    EXPECT_EQ(hands.GetDeltaPinch(), 0);
    land({0.4f, 0.5f}, {0.6f, 0.5f});
    fingers({0.5f, 0.5f}, {0.7f, 0.5f});
    EXPECT_GT(hands.GetDeltaMovement().x, 0);
}

TEST_F(StartTest, AchievementsAreKeptOnceTheyAreWritten) {
    const std::filesystem::path folder = userFolder() / "kept", file = folder / "achievements.txt";
    // The temporary stream closes at the end of the statement, so the file is in the way before
    // the achievements try to write.
    std::ofstream(folder) << "a file where the folder should be";
    Achievements kept(file);
    EXPECT_FALSE(kept.set("ACH_SPORT"));
    EXPECT_FALSE(kept.has("ACH_SPORT"));
    EXPECT_EQ(problems.size(), 1u);
    problems.clear();
    std::filesystem::remove(folder);
    EXPECT_TRUE(kept.set("ACH_SPORT"));
    EXPECT_TRUE(Achievements(file).has("ACH_SPORT"));
}

TEST_F(StartTest, AchievementsOfThisRunAreHandedOver) {
    preferences().set("ACH_KONSOLE_50", 1); // left over from an earlier run
    Object& bridge = world.make("Achievements");
    bridge.retag("StoreArc");
    bridge.add<StoreArc>();
    pass(0.1f);
    // Set after StoreArc has run its first frames, so it counts for this run, unlike the one that
    // was there before.
    preferences().set("ACH_FANS", 1);
    pass(5.2f);
    EXPECT_TRUE(achievements().has("ACH_FANS"));
    EXPECT_FALSE(achievements().has("ACH_KONSOLE_50"));
}

} // namespace
