#include "games/gameScript.hpp"
#include "interface/tutorialScript.hpp"
#include "player.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"
#include "robot/randomPlayer.hpp"

namespace {

using M = MenuState::Named;

struct Pupil : Player {
    explicit Pupil(const char* difficulty = "Normal", const char* year = "1980", uint64_t seed = 1)
        : Player(seed) {
        tutored = true;
        found("Moonbase", difficulty, year);
    }

    // False if it gets no further.
    bool FollowTo(int step) {
        for (int moves = 0; moves < 150 && tutorial->Runs() && tutorial->stepNumber < step; ++moves)
            FollowHighlight(*this);
        return tutorial->stepNumber >= step;
    }

    Main<tutorialScript> tutorial;
};

struct Tutorial : testing::TestWithParam<std::pair<const char*, const char*>> {};

TEST_P(Tutorial, LeadsToTheFirstReviewByItsHighlightsAlone) {
    Pupil pupil(GetParam().first, GetParam().second);
    for (int step = 0; step <= tutorialScript::farewell; ++step) {
        ASSERT_TRUE(pupil.FollowTo(step))
            << "stuck at " << pupil.tutorial->stepNumber << " in " << MenuState::NameOf(pupil.mS->menuState);
        pupil.wait(0.3f);
        if (const Ref<Widget> target = pupil.tutorial->target.widget;
            target && step < tutorialScript::farewell) {
            const Rect one = target->area(), text = pupil.tutorial->tutorialObject->area();
            EXPECT_TRUE(one.top() < text.bottom() || one.left() > text.right() || one.right() < text.left())
                << "covered at " << step;
        }
        if (const char* folder = std::getenv("PICTURES"))
            pupil.picture(std::string(folder) + "/" + std::to_string(step) + ".png");
    }
    EXPECT_TRUE(GameNamed("Game 1").review);
    EXPECT_EQ(pupil.mS->kredit, pupil.mS->kreditLimit);

    FollowHighlight(pupil);
    EXPECT_FALSE(pupil.tutorial->Runs());
    SitThrough(pupil);
    ChooseOption(pupil, RoomOf(RoomType::development), "Game");
    EXPECT_EQ(pupil.mS->menuState, M::wizardIdea);
}

INSTANTIATE_TEST_SUITE_P(Starts, Tutorial,
                         testing::Values(std::pair("Easy", "1980"), std::pair("Normal", "1990"),
                                         std::pair("Hard", "2000"), std::pair("Legendary", "2010"),
                                         std::pair("Legendary", "1980")));

TEST(TutorialPath, HoldsTheDialogsAndTheClockAndCanBeEnded) {
    Pupil pupil;
    PressAll(pupil, {"PERSONAL"});
    pupil.key(SDLK_4);
    EXPECT_EQ(pupil.mS->menuState, M::none);
    EXPECT_EQ(pupil.mS->gameSpeedOrg, 0);

    ASSERT_TRUE(pupil.FollowTo(16));
    pupil.press("CANCEL");
    EXPECT_EQ(pupil.mS->menuState, M::wizardPlatforms);
    pupil.pressAll({"JA", "OK"});
    EXPECT_EQ(pupil.tutorial->stepNumber, 16) << "no platform was chosen";

    pupil.pressAll({"End Tutorial", "CANCEL"});
    EXPECT_EQ(pupil.mS->menuState, M::none);
    EXPECT_FALSE(RoomOf(RoomType::development).IsOnWork());
}

// Whatever the player does in between, there is a way on, or the tutorial has let go.
TEST(TutorialPath, HasNoDeadEnd) {
    for (int step = 1; step < 20; step += 2) {
        Pupil pupil("Legendary", "1980", uint64_t(step));
        ASSERT_TRUE(pupil.FollowTo(step));
        RandomPlayer fool(pupil, uint64_t(step));
        for (int i = 0; i < 25; ++i)
            fool.act();
        EXPECT_TRUE(!pupil.mS->InBuilding() || pupil.FollowTo(20) || !pupil.tutorial->Runs())
            << "from " << step << ", stuck at " << pupil.tutorial->stepNumber << " in "
            << MenuState::NameOf(pupil.mS->menuState);
    }
}

} // namespace
