/*
 * Checks that AskToQuit ends the title at once but asks first inside a building, and that NEIN
 * brings back exactly what was open. thinkAgain does one such round and is called in the middle of
 * several actions.
 */
#include "company/states/building.hpp"
#include "company/states/options.hpp"
#include "company/states/title.hpp"
#include "frontend/quitting.hpp"
#include "player.hpp"
#include "robot/moves.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"
#include "text/textScript.hpp"

namespace {

using namespace MenuState;

// Somebody who presses the cross of the window, and then thinks again.
struct Quitting : testing::Test, Player {
    // Remembers the open menu, since the question takes its place in menuState and NEIN has to
    // restore it.
    void thinkAgain() {
        const int open = mS->menuState;
        AskToQuit();
        wait(0.5f);
        EXPECT_EQ(mS->menuState, quitGame);
        EXPECT_TRUE(widget("JA").visible());
        press("NEIN");
        EXPECT_EQ(mS->menuState, open);
        EXPECT_FALSE(screen.quit);
    }
};

TEST_F(Quitting, EndsTheTitleAtOnceSinceNothingCanBeLost) {
    for (const int state : {title, newCompany, difficulty, loadList, options, graphicsOptions}) {
        open(state);
        // The flag stays set once a state has ended the game, so without this every later state
        // would pass unchecked.
        screen.quit = false;
        AskToQuit();
        EXPECT_TRUE(screen.quit) << NameOf(state);
    }
}

TEST_F(Quitting, LeavesTheBuildingAsItWas) {
    found("Moonbase");
    escape();
    pressAll({"Graphics", "No rain, no snow"});
    thinkAgain();
    // The change was never accepted, so it exists only in the open page and would be lost if that
    // were built anew.
    EXPECT_TRUE(widget("disableRain").checked());
    pressAll({"Cancel", "EXIT"});

    pressAll({"RAUM", "Furnish"});
    press(Main<textScript>()->rooms[RoomType::development]);
    drag({4, 0, 3}, {8, 0, 7});
    thinkAgain();
    // With the question gone, JA belongs to the planned room again and leads on to its door.
    press("JA");
    EXPECT_EQ(mS->menuState, placingDoor);
    thinkAgain();
    // A point on the edge z = 3 of the dragged room, between its corners at x = 4 and 8, where a
    // door can go.
    click({5, 0, 3});
    EXPECT_EQ(mS->menuState, none);
    EXPECT_TRUE(RoomOf(RoomType::development).placed);

    characterScript& boss = *world.all<characterScript>().begin();
    boss.PickUp();
    wait(0.1f);
    thinkAgain();
    EXPECT_TRUE(boss.grabbed);
    // Still lifted to height 2, so the question hasn't dropped him.
    EXPECT_EQ(boss.object().position().y, 2);
}

TEST_F(Quitting, TakesOnlyTheButtonForAnAnswer) {
    found("Moonbase");
    AskToQuit();
    wait(0.5f);
    // Pressing the cross a second time while the question is open is not a yes.
    AskToQuit();
    wait(0.5f);
    EXPECT_FALSE(screen.quit);
    press("JA");
    EXPECT_TRUE(screen.quit);
}

} // namespace
