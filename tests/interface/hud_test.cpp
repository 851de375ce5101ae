/*
 * Plays a building scene through its HUD by keys, clicks and direct calls, and reads the outcome
 * from the main script: the menu state, the speed, the chosen room or a view switch. The fixture
 * opens the scene, sets the screen size and lets some frames pass with no menu open. Tests often
 * write menuState themselves to open or close a dialog, and run a frame where the HUD has to take
 * notice before the next input.
 */
#include "controller/mainScript.hpp"
#include "controller/monatsScript.hpp"
#include "engine/data/scenes.hpp"
#include "engine/store/preferences.hpp"
#include "engine/ui/press.hpp"
#include "engine/ui_stage.hpp"
#include "interface/hud.hpp"
#include "interface/interfaceScript.hpp"
#include "rooms/roomScript.hpp"
#include "text/textScript.hpp"

namespace {

// A building with its HUD, on a screen of 1324 × 745 pixels, one canvas unit each.
struct HudTest : UiStage {
    // The Main members are constructed before this body runs, but they are used only after
    // openScene() has filled the world.
    HudTest() {
        openScenes(world);
        world.openScene("scene002");
        screen.width = 1324;
        screen.height = 745;
        tS->LoadText(0);
        mS->windowAnim = true;
        mS->menuState = MenuState::none;
        pass(0.2f);
    }

    Widget& at(size_t position) { return hud->interface_Objects[position]; }
    // Counts 0.02 seconds for a frame, so 0.2 seconds are about ten frames.
    void pass(float seconds) {
        for (; seconds > 0; seconds -= 0.02f) frame();
    }
    // Press and release get a frame each, so that the HUD sees both.
    void key(SDL_Keycode code) {
        input.key(code, true);
        frame();
        input.key(code, false);
        frame();
    }
    void clickOn(Widget& widget) {
        // The middle is in canvas units. It can serve as a mouse position only because a unit is
        // one pixel at this screen size.
        const glm::vec2 middle = widget.area().middle();
        click(middle.x, middle.y);
    }
    int room(int type, int work = -1) {
        // Static, so the numbers run on from 101 through all tests of the process and no two rooms
        // share one. A room with work -1 is free.
        static int id = 100;
        Object& made = world.make("room");
        made.retag("Room");
        roomScript& room = made.add<roomScript>();
        room.ID = ++id;
        room.typ = type;
        room.workID = work;
        return id;
    }

    Main<mainScript> mS;
    Main<interfaceScript> hud;
    Main<textScript> tS;
};

TEST_F(HudTest, KeysAndButtonsOpenTheLargeDialogs) {
    const struct {
        SDL_Keycode key;
        size_t button;
        int state;
    } cases[] = {{SDLK_F1, Hud::firstLocked, 1},       {SDLK_F2, Hud::firstLocked + 1, 2},
                 {SDLK_F3, Hud::firstLocked + 2, 38},  {SDLK_F4, Hud::firstLocked + 3, 45},
                 {SDLK_F5, Hud::firstLocked + 4, 55},  {SDLK_F6, Hud::firstLocked + 5, 133}};
    for (const auto& one : cases) {
        key(one.key);
        EXPECT_EQ(mS->menuState, one.state);
        EXPECT_FALSE(at(Hud::mainBar).shown());
        mS->menuState = MenuState::none;
        // The main bar is hidden behind a dialog, so it needs a frame to come back before its
        // button can be clicked.
        frame();
        clickOn(at(one.button));
        EXPECT_EQ(mS->menuState, one.state);
        mS->menuState = MenuState::none;
        frame();
    }
    // With Ctrl the same keys call a group of employees.
    input.key(SDLK_LCTRL, true);
    key(SDLK_F3);
    EXPECT_EQ(mS->menuState, MenuState::none);
}

TEST_F(HudTest, EscapeOpensTheOptionsAndLeavesThemClosed) {
    key(SDLK_ESCAPE);
    EXPECT_EQ(mS->menuState, 209);
    pass(0.1f);
    key(SDLK_ESCAPE);
    EXPECT_EQ(mS->menuState, MenuState::none);
    // Time passes after closing, to show that the same key press does not open the options again.
    pass(0.1f);
    EXPECT_EQ(mS->menuState, MenuState::none);
}

TEST_F(HudTest, SpaceGoesOnAtTheSpeedThatItStopped) {
    key(SDLK_4);
    EXPECT_EQ(mS->gameSpeed, 4);
    key(SDLK_SPACE);
    EXPECT_EQ(mS->gameSpeed, 0);
    key(SDLK_SPACE);
    EXPECT_EQ(mS->gameSpeed, 4);
    // After a pause by any other way it goes on at the normal speed.
    clickOn(at(Hud::pause));
    // The 4 from before is not brought back after this pause; Space gives 1.
    EXPECT_EQ(mS->gameSpeedOrg, 0);
    key(SDLK_SPACE);
    EXPECT_EQ(mS->gameSpeed, 1);
    // A dialog has the keys for itself.
    mS->menuState = 45;
    key(SDLK_3);
    EXPECT_EQ(mS->gameSpeedOrg, 1);
}

TEST_F(HudTest, ViewSwitchesWorkInEveryDialogAndAreKept) {
    mS->menuState = 45;
    // The first press is expected to switch off, so the test relies on the switch being on at the
    // start.
    for (bool on : {false, true}) {
        input.key(SDLK_LSHIFT, true);
        key(SDLK_F4);
        input.key(SDLK_LSHIFT, false);
        EXPECT_EQ(mS->invisWalls, on);
        // The default of -1 tells a missing entry from a stored 0.
        EXPECT_EQ(preferences().whole("invisWalls", -1), on);
    }
}

TEST_F(HudTest, HiddenItTakesNoKeyAndNoClick) {
    input.key(SDLK_LALT, true);
    key(SDLK_i);
    input.key(SDLK_LALT, false);
    // Either input would change the speed from 1 if the hidden HUD still took it.
    key(SDLK_4);
    clickOn(at(Hud::speed2));
    EXPECT_EQ(mS->gameSpeedOrg, 1);
}

TEST_F(HudTest, OffersNeedARoomThatIsFree) {
    monatsScript& market = *Main<monatsScript>();
    market.amountAuftraegeProgrammierung = market.amountAuftraegePublishingAngebote = 2;
    // Work 7 makes this room busy, so there are offers but no place for them yet.
    room(RoomType::development, 7);
    hud->GUI_RenderBars("contract_programmierung");
    EXPECT_EQ(mS->menuState, 197); // all are busy
    mS->menuState = MenuState::none;
    const int free = room(RoomType::development);
    frame();
    hud->GUI_RenderBars("contract_programmierung");
    EXPECT_EQ(mS->menuState, 42);
    EXPECT_EQ(mS->selectedRoomID, free);
}

TEST_F(HudTest, MessagesTakeTurns) {
    hud->AddNachricht("First", "1", {});
    hud->AddNachricht("Second", "2", {});
    const WidgetList& news = hud->RenderNachricht_Objects;
    // A message stands for about 4 seconds. After 3.9 the first is still there, the 3 seconds
    // behind the dialog do not count, and the 0.2 after it bring the second.
    pass(3.9f);
    EXPECT_EQ(news[0].text(), "First");
    mS->menuState = 45; // a dialog stops the clock of messages
    pass(3);
    EXPECT_FALSE(news[3].shown());
    mS->menuState = MenuState::none;
    frame();
    EXPECT_EQ(news[0].text(), "First");
    pass(0.2f);
    EXPECT_EQ(news[0].text(), "Second");
    EXPECT_TRUE(news[3].shown());
    pass(4);
    EXPECT_FALSE(news[3].shown());

    mS->beraterHinweise = true; // no advice, but the badge knows what the matter is
    hud->SetMitarbeiterHinweis(3);
    frame();
    EXPECT_FALSE(hud->RenderGameHinweis_Objects[1].shown());
    EXPECT_EQ(mS->mitarbeiterBeschwerdeID, 3);
}

} // namespace
