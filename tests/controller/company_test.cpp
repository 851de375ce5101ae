/*
 * Follows a company as a whole: its founding, saving and loading, failures of the disk, the pace
 * of the clock, the end of a year and forty years of play. The tests begin on the title and go
 * through the same menus and scenes as a player. Loading changes the scene, so people and rooms
 * are looked up again afterwards. Where something is meant to go wrong, a test checks the dialog,
 * the state the player is left in, and the number of problems reported, and then clears them.
 */
#include "building/buildRoomScript.hpp"
#include "company/monatsScript.hpp"
#include "company/states/refusals.hpp"
#include "company/states/title.hpp"
#include "contracts/auftragScript.hpp"
#include "interface/menuScript.hpp"
#include "player.hpp"
#include "robot/grown.hpp"
#include "rooms/roomScript.hpp"
#include "saved.hpp"
#include "staff/freePersonalScript.hpp"
#include "staff/neuesPersonalScript.hpp"

namespace {

struct Company : testing::Test {
    std::string Date() { return player.mS->GetDatum(player.mS->jahr, player.mS->monat, player.mS->woche); }

    Player player;
};

TEST_F(Company, IsFoundedOnTheTitleAndWaitsInTheFirstBuilding) {
    player.found("Moonbase", "Hard", "1990");
    EXPECT_EQ(player.world.scene(), "scene002");
    EXPECT_EQ(player.mS->companyName, "Moonbase");
    // What a company gets on "Hard" in 1990. The one founded in 1980 on "Normal" further down
    // starts with 100,000.
    EXPECT_EQ(player.mS->money, 500'000);
    EXPECT_EQ(Date(), "Y1990 M1 W1");
    Ref<characterScript> boss = player.world.find<characterScript>(1);
    ASSERT_TRUE(boss);
    EXPECT_EQ(boss->gamedesign, 60);
    EXPECT_EQ(boss->gehalt, 0);
    EXPECT_TRUE(player.world.find("PLATFORM_17")) << "the PC is on sale from the first day";
}

TEST_F(Company, IsFoundAgainAsItWasLeft) {
    player.found("Moonbase");
    // A month has four weeks, so 24 of them lead from January to the first week of July.
    player.weeks(24);
    player.wait(0.5f); // the games of the week get their reviews
    player.mS->gameSpeedOrg = 0;
    // Changes a value of the boss and the name of the room, so that the file holds more than what
    // a new company starts with.
    player.world.find<characterScript>(1)->xp_sound = 3;
    Ref<roomScript> office = player.world.find<roomScript>(1);
    office->roomName = "Headquarters";
    player.save("Slot 1");
    // These two run on while the game is loaded again. They are kept here to be put back before
    // the second saving, or the comparison would find differences that mean nothing.
    const float time = player.mS->dateTimer, grumbling = player.mS->mitarbeiterBeschwerde;
    const SavedCompany before = Saved(1);

    player.escape();
    player.press("Back to the title");
    player.press("Yes");
    player.untilLoaded();
    EXPECT_EQ(player.world.scene(), "sceneMain");
    player.load("Slot 1");
    ASSERT_EQ(player.world.scene(), "scene002");
    EXPECT_EQ(player.mS->menuState, MenuState::none);
    EXPECT_EQ(Date(), "Y1980 M7 W1");
    // One room and one person, so loading hasn't added the saved ones to those of a fresh
    // building.
    EXPECT_EQ(player.world.all<roomScript>().size(), 1u);
    EXPECT_EQ(player.world.find<roomScript>(1)->roomName, "Headquarters");
    EXPECT_EQ(player.world.all<characterScript>().size(), 1u);

    // Written once more, every value of the company is the same.
    player.mS->gameSpeedOrg = player.mS->gameSpeed = 0;
    player.mS->dateTimer = time;
    player.mS->mitarbeiterBeschwerde = grumbling;
    EXPECT_SAME(Saved(1), before);
}

TEST_F(Company, StaysWhereItIsWhenTheDiskOrAFileFails) {
    // The title passes the new company to the building through this save, so founding fails if it
    // can't be written. The failure doesn't last: the same button works later without any repair.
    FillDisk(saveScript::handOver);
    player.mS->tutorialDeaktivieren = player.mS->allesFreischalten = true;
    player.press("New game");
    player.press("Next");
    player.slide("Game design", 6);
    for (const char* choice : {"Next", "Normal", "1980", "Normal"})
        player.press(choice);
    EXPECT_EQ(player.mS->menuState, MenuState::notFounded);
    EXPECT_FALSE(player.mS->freischaltungLizenz) << "the player may still want to earn it";
    player.mS->allesFreischalten = false;
    player.press("OK");
    player.press("Normal"); // the page is still there, and now the disk has room
    player.untilLoaded();
    EXPECT_EQ(player.mS->money, 100'000);
    player.press("OK");

    player.weeks(2);
    FillDisk(0);
    player.save("Slot 1");
    EXPECT_EQ(player.mS->menuState, MenuState::notSaved);
    player.press("OK");
    // Slots are counted from 0 here, so "Slot 1" on the screen is 0 and "Slot 3" is 2.
    EXPECT_FALSE(SaveSlot::Look(0).exists);

    // A file that isn't a saved company is turned down before the running one is given up, which
    // is why the date below is still the third week.
    replaceFile(SaveSlot::File(2), "no company");
    player.load("Slot 3");
    EXPECT_EQ(player.mS->menuState, MenuState::saveOutdated);
    player.press("OK");
    player.escape();
    player.escape();
    EXPECT_EQ(player.mS->menuState, MenuState::none);
    EXPECT_EQ(Date(), "Y1980 M1 W3");
    EXPECT_EQ(player.problems.size(), 2u);
    player.problems.clear();
}

// Each time something can't be made again, early or late.
TEST_F(Company, ComesBackWholeOrNotAtAll) {
    Grow(player, Growth::staff);
    SitThrough(player);
    player.save("Slot 1");
    int look = 0;
    // Ends with the look of the last person, whose template is taken away below.
    for (const characterScript& person : player.world.all<characterScript>())
        look = person.slot;
    // Each row removes one thing that loading needs.
    const struct {
        const char* what;
        std::function<void()> lose;
    } cases[] = {
        {"contracts", [] { Main<mainScript>()->prefabs.at(auftragScript::prefab) = {}; }},
        {"the research room", [] { Main<buildRoomScript>()->roomTemplates.at(RoomType::research) = {}; }},
        {"the last employee", [=] { Main<neuesPersonalScript>()->employeeTemplates.at(look) = {}; }},
        {"applicants", [] { Main<mainScript>()->prefabs.at(freePersonalScript::prefab) = {}; }},
        {"the books", [] { Main<monatsScript>()->remove(); }},
    };
    const auto open = player.world.maker;
    for (const auto& test : cases) {
        SCOPED_TRACE(test.what);
        // Makes the scene as usual and takes the thing away only in a building, so the title can
        // still be opened after the failure. The function refers to `open` and `test`, so it has
        // to be replaced before they go.
        player.world.maker = [&](World& world, const std::string& scene) {
            open(world, scene);
            if (player.mS->InBuilding()) test.lose();
        };
        player.load("Slot 1");
        EXPECT_EQ(player.world.scene(), "sceneMain");
        EXPECT_EQ(player.mS->menuState, MenuState::saveCorrupted);
        player.press("OK");
        EXPECT_EQ(player.mS->menuState, MenuState::title);
        EXPECT_EQ(player.problems.size(), 1u);
        // Cleared for each case, so that the next one again counts exactly one.
        player.problems.clear();
    }
    // With nothing missing the same file loads, so the failed attempts haven't harmed it.
    player.world.maker = open;
    player.load("Slot 1");
    EXPECT_TRUE(player.mS->InBuilding());
}

// A state that the building has no panel for holds nobody.
TEST_F(Company, NoDialogIsATrap) {
    player.found("Moonbase");
    for (const auto [state, name] : MenuState::All()) {
        if (!MenuState::IsDialog(state) || HasPanel(state)) continue;
        player.open(state);
        EXPECT_EQ(player.mS->menuState, MenuState::none) << name;
    }
}

// However long the frames are, a week takes its time, and a long frame is never more than one week.
TEST_F(Company, WeeksPassAtTheSpeedOfTheClock) {
    player.found("Moonbase");
    player.mS->spielgeschwindigkeit = 1;
    const struct {
        float frame;
        int speed, frames;
    } cases[] = {{0.02f, 1, 101}, {0.1f, 1, 21}, {0.1f, 4, 6}, {9, 4, 6}, {0.1f, 0, 0}};
    // At speed 1 a week takes two seconds: 100 frames of 0.02, or 20 of 0.1, and one more. At
    // speed 4 it takes half a second, five frames of 0.1 and one more. A frame of 9 seconds needs
    // as many, so it counts no more than one of 0.1.
    for (const auto& one : cases) {
        player.mS->gameSpeedOrg = player.mS->gameSpeed = one.speed;
        player.mS->dateTimer = 0;
        const int week = player.mS->woche;
        int frames = 0;
        // At speed 0 the week never ends, so the loop stops at 200 frames, and 200 % 200 gives the
        // 0 in the table.
        while (frames < 200 && player.mS->woche == week)
            player.frame(one.frame), ++frames;
        EXPECT_NEAR(frames % 200, one.frames, 1) << one.frame << " at speed " << one.speed;
    }
}

TEST_F(Company, AYearEndsWithTheBooksClosedAndTheCompanySaved) {
    player.found("Moonbase");
    // The year has 48 weeks, so this is its last one, and nothing may be closed or saved yet.
    player.weeks(47);
    EXPECT_EQ(Date(), "Y1980 M12 W4");
    EXPECT_TRUE(player.mS->bilanzArray.empty());
    EXPECT_FALSE(SaveSlot::Look(saveScript::autosave).exists);
    // Something must be in the balances, or their being empty after the change of year would prove
    // nothing.
    player.mS->AddMoney(UmsatzVerkauf, 1000);
    player.weeks(1);
    EXPECT_EQ(Date(), "Y1981 M1 W1");
    EXPECT_EQ(player.mS->bilanzArray.size(), 1u);
    EXPECT_EQ(player.mS->jb[UmsatzVerkauf], 0);
    EXPECT_EQ(player.mS->mb[UmsatzVerkauf], 0);
    // The automatic save is looked at one frame after the year has changed, and must hold the new
    // date.
    player.frame();
    const SaveSlot& saved = SaveSlot::Look(saveScript::autosave);
    EXPECT_EQ(player.mS->GetDatum(saved.jahr, saved.monat, saved.woche), "Y1981 M1 W1");
}

TEST_F(Company, LivesForFortyYears) {
    player.found("Moonbase");
    // Faster than usual, to get through 40 times 48 weeks. Each year must still leave its own line
    // in the books.
    player.mS->spielgeschwindigkeit = 3; // two frames a week
    player.years(40);
    EXPECT_EQ(Date(), "Y2020 M1 W1");
    EXPECT_EQ(player.mS->bilanzArray.size(), 40u);
    EXPECT_GT(player.world.all<gameScript>().size(), 100u) << "rivals release games";
}

} // namespace
