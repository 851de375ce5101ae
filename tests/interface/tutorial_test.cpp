/*
 * Plays the tutorial in newly founded companies and checks that pressing what it highlights is
 * enough to get from the first step to the farewell. A Pupil founds a company with the tutorial
 * on, and FollowTo presses highlights until a given step is reached. The tests then do something
 * at that step, such as ending the tutorial, undoing a choice or acting at random, and look
 * whether there is still a way on. Steps are compared as numbers, so a test with one Pupil has to
 * visit them in rising order.
 */
#include "company/states/concept.hpp"
#include "engine/store/preferences.hpp"
#include "engine/ui/canvas.hpp"
#include "games/gameScript.hpp"
#include "games/newGameScript.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "hud/tutorialGuide.hpp"
#include "interface/canvasScript.hpp"
#include "player.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"
#include "robot/inspect.hpp"
#include "robot/randomPlayer.hpp"
#include "staff/characterScript.hpp"
#include "text/textScript.hpp"

namespace {

namespace M = MenuState;
using T = tutorialScript;

struct Pupil : Player {
    explicit Pupil(const char* difficulty = "Normal", const char* year = "1980", uint64_t seed = 1)
        : Player(seed) {
        // Set before found(), so that the company is already founded as a tutored one.
        tutored = true;
        found("Moonbase", difficulty, year);
    }

    // False if it gets no further.
    bool FollowTo(int step) {
        // The 150 moves bound one call, so a highlight that leads in a circle gives a failed test
        // and not an endless one. A step that is already reached or passed costs no move and
        // returns true.
        for (int moves = 0; moves < 150 && tutorial->Runs() && tutorial->stepNumber < step; ++moves)
            FollowHighlight(*this);
        return tutorial->stepNumber >= step;
    }

    Main<tutorialScript> tutorial;
};

// Once in each language, which takes it through all sixteen starts as well.
struct Tutorial : testing::TestWithParam<size_t> {};

TEST_P(Tutorial, LeadsToTheFirstReviewByItsHighlightsAlone) {
    constexpr const char *difficulties[] = {"Easy", "Normal", "Hard", "Legendary"},
                         *years[] = {"1980", "1990", "2000", "2010"};
    // The difficulty turns fastest: parameter 6 gives 6 % 4 = 2, "Hard", and 6 / 4 = 1, "1990".
    // The language takes the parameter as it is, so languages needs at least as many entries as
    // there are parameters.
    Pupil pupil(difficulties[GetParam() % 4], years[GetParam() / 4 % 4]);
    pupil.speak(languages[GetParam()].code);
    if (GetParam() % 3 == 0) pupil.mS->guiSize = 0; // the largest, which leaves the note little room
    for (int step = 0; step <= T::farewell; ++step) {
        ASSERT_TRUE(pupil.FollowTo(step))
            << "stuck at " << pupil.tutorial->stepNumber << " in " << MenuState::NameOf(pupil.mS->menuState);
        pupil.wait(0.3f);
        Inspect(pupil);
        if (const Ref<Widget> target = Main<tutorialGuide>()->target.widget; target && step < T::farewell) {
            Widget& note = *Main<tutorialGuide>()->tutorialObject;
            // The target may lie on another canvas than the note, so its area is first taken on
            // the note's canvas; only then do the two have a common measure.
            EXPECT_TRUE(AreaOn(*note.canvas(), *target).common(note.area()).empty()) << "covered at " << step;
        }
        if (const char* folder = std::getenv("PICTURES"))
            pupil.picture(std::string(folder) + "/" + std::to_string(GetParam()) + "-" +
                          std::to_string(step) + ".png");
    }
    EXPECT_TRUE(Main<newGameScript>()->gS_->review);
    EXPECT_EQ(pupil.mS->kredit, pupil.mS->kreditLimit);

    SitThrough(pupil); // the first game may have unlocked something
    EXPECT_EQ(pupil.mS->gameSpeed, 0) << "the studio waits for the farewell";
    pupil.escape();
    EXPECT_FALSE(Main<tutorialGuide>()->lastNote->shown()) << "it would lie on the options";
    pupil.closeDialog();
    pupil.wait(0.1f);
    // Even parameters leave the farewell by its highlight and odd ones by the Return key, which
    // covers both ways without another run.
    if (GetParam() % 2 == 0)
        FollowHighlight(pupil);
    else
        pupil.key(SDLK_RETURN);
    EXPECT_FALSE(pupil.tutorial->Runs());
    SitThrough(pupil);
    ChooseOption(pupil, RoomOf(RoomType::development), "Game");
    EXPECT_EQ(pupil.mS->menuState, M::wizardIdea);
}

// The end is exclusive. 0 to 15 make the sixteen pairs of difficulty and year, and 16 and 17
// repeat "Easy" and "Normal" in 1980 for the remaining languages.
INSTANTIATE_TEST_SUITE_P(Starts, Tutorial, testing::Range<size_t>(0, 18));

TEST(TutorialPath, HoldsTheDialogsAndTheClockAndCanBeEnded) {
    Pupil pupil;
    const WidgetList& hud = Main<interfaceScript>()->interface_Objects;
    EXPECT_TRUE(hud[Hud::firstLocked].interactable()) << "rooms";
    EXPECT_FALSE(hud[Hud::firstLocked + 2].interactable()) << "staff";
    EXPECT_FALSE(hud[Hud::optionsButton].interactable());
    // Keys must not do what the locked buttons refuse: no menu opens and the clock stays at 0.
    pupil.key(SDLK_F3);
    pupil.key(SDLK_4);
    EXPECT_EQ(pupil.mS->menuState, M::none);
    EXPECT_EQ(pupil.mS->gameSpeedOrg, 0);

    const characterScript& boss = *world().find<characterScript>("CHAR_", characterScript::player);
    // A copy of where the boss stands at the start. Both bands and the click that puts the boss
    // down aim at it.
    const glm::vec3 hall = boss.object().position();
    const auto pullBandOverBoss = [&] { pupil.drag(hall - glm::vec3(3, 0, 0), hall + glm::vec3(3, 0, 0)); };
    ASSERT_TRUE(pupil.FollowTo(T::openFurniture));
    pullBandOverBoss();
    EXPECT_FALSE(boss.grabbed);
    ASSERT_TRUE(pupil.FollowTo(T::pickUpBoss));
    // The drag that did nothing at openFurniture now grabs the boss, and this alone moves the
    // tutorial on to putDownBoss, without a highlight being followed.
    pullBandOverBoss();
    EXPECT_TRUE(boss.grabbed);
    EXPECT_EQ(pupil.tutorial->stepNumber, T::putDownBoss);
    pupil.click(hall);
    EXPECT_FALSE(boss.grabbed);
    pupil.mS->grabEmployees = false;

    ASSERT_TRUE(pupil.FollowTo(T::choosePlatform));
    for (const char* way : {"BACK", "CANCEL"})
        EXPECT_FALSE(pupil.widget(way).interactable()) << way;
    for (const char* word : {"JA", "OK"}) {
        pupil.press(word);
        EXPECT_EQ(pupil.tutorial->stepNumber, T::choosePlatform) << "no platform was chosen";
    }

    // CANCEL was locked a moment ago. Ending the tutorial has to free it at once, and leaving the
    // dialog this way must not start any work in the room.
    pupil.pressAll({"End Tutorial", "CANCEL"});
    EXPECT_EQ(pupil.mS->menuState, M::none);
    EXPECT_FALSE(RoomOf(RoomType::development).IsOnWork());
    pupil.frame();
    EXPECT_TRUE(pupil.sees("the bank has lent you"));
}

TEST(TutorialPath, CanBeEndedAtEveryStep) {
    for (int step = 0; step < T::farewell; ++step) {
        // Each step needs a new company, because FollowTo makes no more moves once the tutorial
        // has ended.
        Pupil pupil;
        ASSERT_TRUE(pupil.FollowTo(step));
        pupil.press("End Tutorial");
        EXPECT_FALSE(pupil.tutorial->Runs());
        EXPECT_TRUE(Leave(pupil)) << "at " << step;
    }
}

TEST(TutorialPath, LeadsBackFromTooLittleFocusAndTooManyLanguages) {
    Pupil pupil("Legendary");
    ASSERT_TRUE(pupil.FollowTo(T::setFocus));
    // From here the game can't simply be finished: a weight is at 0, SPRACHE has been pressed
    // twice and the money is down to 30,000. FollowTo has to lead out of it by highlights alone.
    pupil.slide("Weight 2", 0);
    pupil.pressAll({"SPRACHE", "SPRACHE"});
    pupil.mS->money = 30000;
    EXPECT_TRUE(pupil.FollowTo(T::letTimeRun));
    EXPECT_TRUE(GameNamed("Game 1").startDevelopment);
}

// Whatever the player does in between, there is a way on, or the tutorial has let go.
TEST(TutorialPath, HasNoDeadEnd) {
    const Preferences before = preferences(); // the fool presses any option
    for (int step = 1; step < T::farewell; step += 2) {
        // Company and fool are both seeded with the step, so a failure can be repeated from the
        // step it names.
        Pupil pupil("Legendary", "1980", uint64_t(step));
        ASSERT_TRUE(pupil.FollowTo(step));
        RandomPlayer fool(pupil, uint64_t(step));
        for (int i = 0; i < 25; ++i)
            fool.act();
        // Read from left to right: FollowTo is tried only while the player is in the building, and
        // Runs() is asked only after it has failed, so a tutorial that ends on the way counts as
        // having let go.
        EXPECT_TRUE(!pupil.mS->InBuilding() || pupil.FollowTo(T::farewell) || !pupil.tutorial->Runs())
            << "from " << step << ", stuck at " << pupil.tutorial->stepNumber << " in "
            << MenuState::NameOf(pupil.mS->menuState);
    }
    // Puts back the copy taken before the loop, so that options pressed at random don't carry over
    // into tests that run later in the same process.
    preferences() = before;
}

} // namespace
