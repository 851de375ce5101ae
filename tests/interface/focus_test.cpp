/*
 * Drives menus and lists by keyboard, gamepad and pointer, and checks where the focus begins,
 * where it goes and how a list scrolls after it. One fixture plays in a founded company with its
 * first dialogs closed; the other builds a bare scrolling list to which the tests attach one
 * helper component or another. The tests send input, let frames pass so that it takes effect, and
 * then read the selected widget, the menu state or the scroll offset.
 */
#include "company/states/contracts.hpp"
#include "company/states/office.hpp"
#include "company/states/staff.hpp"
#include "company/states/statistics.hpp"
#include "engine/draw/window.hpp"
#include "engine/uiStage.hpp"
#include "interface/listHelpers.hpp"
#include "interface/listScript.hpp"
#include "interface/objectMenuScript.hpp"
#include "offscreen.hpp"
#include "player.hpp"
#include <SDL.h>

namespace {

// Being a Player itself, the fixture lets the tests call open(), key() and frame() directly.
struct KeyFocus : testing::Test, Player {
    KeyFocus() {
        found("Moonbase", "Easy", "2010");
        while (mS->menuState != MenuState::none) // what is unlocked from the start
            escape();
    }
};

TEST_F(KeyFocus, LetsTheReturnKeyAnswerOneDialogAtATime) {
    open(MenuState::contractPenalty);
    key(SDLK_RETURN);
    EXPECT_EQ(mS->menuState, MenuState::none);
    // The second press finds no dialog and must not open one either.
    key(SDLK_RETURN);
    EXPECT_EQ(mS->menuState, MenuState::none);

    open(MenuState::devKits);
    key(SDLK_RETURN);
    EXPECT_EQ(mS->menuState, MenuState::devKits) << "nobody has seen yet which row has the focus";
    // Buying takes three presses: the first only shows the focus, the second moves it from the row
    // to "JA" without spending anything, the third pays.
    const int64_t money = mS->money;
    key(SDLK_RETURN);
    EXPECT_EQ(ui.selected(), &widget("JA"));
    EXPECT_EQ(mS->money, money);
    key(SDLK_RETURN);
    EXPECT_LT(mS->money, money);
}

TEST_F(KeyFocus, BeginsWhereAMenuLeads) {
    for (const auto& [menu, first] : {std::pair(MenuState::staffMenu, MenuState::applicants),
                                      {MenuState::statistics, MenuState::chartsMenu}}) {
        open(menu);
        // Presses whatever the menu selected on opening. No key comes before it, so this tests the
        // starting focus alone.
        ui.selected()->press();
        EXPECT_EQ(mS->menuState, first) << "not on the cross, even if nobody has seen the menu before";
    }
}

TEST_F(KeyFocus, BeginsInTheFieldThatIsAllAQuestionAsksFor) {
    for (const auto& [answer, name] : {std::pair(SDLK_RETURN, "Nebula"), {SDLK_ESCAPE, "Moonbase"}}) {
        // Set again for each round, because the Return round leaves "Nebula" behind. Nothing is
        // clicked before typing, and the text has to replace the old name, not follow it.
        mS->companyName = "Moonbase";
        open(MenuState::companyName);
        input.type("Nebula");
        key(answer);
        EXPECT_EQ(mS->companyName, name);
        EXPECT_NE(mS->menuState, MenuState::companyName);
    }
}

TEST_F(KeyFocus, FollowsAGamepadThroughAList) {
    drawOffscreen();
    // SDL drops joystick events while no window of the program has the keyboard focus, unless this
    // hint is set.
    SDL_SetHint(SDL_HINT_JOYSTICK_ALLOW_BACKGROUND_EVENTS, "1");
    Window window("test");
    // A virtual device with 6 axes, all controller buttons and no hats. Attaching returns a device
    // index, or -1 on failure, in which case opening it gives null and the assertion below ends
    // the test.
    const int device =
        SDL_JoystickAttachVirtual(SDL_JOYSTICK_TYPE_GAMECONTROLLER, 6, SDL_CONTROLLER_BUTTON_MAX, 0);
    SDL_Joystick* gamepad = SDL_JoystickOpen(device);
    ASSERT_TRUE(gamepad) << SDL_GetError();
    window.readEvents();
    const auto push = [&](SDL_GameControllerButton button) {
        // Down and up are read and played in separate frames, since a press and release within one
        // frame could go unnoticed.
        for (const bool down : {true, false}) {
            SDL_JoystickSetVirtualButton(gamepad, button, down);
            window.readEvents();
            frame(0.1f);
        }
    };

    open(MenuState::devKits);
    const std::string last = column("Name").back();
    Widget& list = *widget("List").object().get<listScript>()->rows;
    // This pushes once more than there are rows, and the focus still has to end on the last one.
    for (size_t i = 0; i <= rows(); ++i)
        push(SDL_CONTROLLER_BUTTON_DPAD_DOWN);
    ASSERT_TRUE(ui.selected());
    EXPECT_EQ(ui.selected()->part("Name").text(), last);
    EXPECT_TRUE(Scroll::of(list)->scrolls() && list.area().contains(ui.selected()->area().middle()));

    push(SDL_CONTROLLER_BUTTON_A);
    EXPECT_EQ(widget("Name").text(), last);
    push(SDL_CONTROLLER_BUTTON_B);
    EXPECT_EQ(mS->menuState, MenuState::devKits);
    SDL_JoystickClose(gamepad);
    SDL_JoystickDetachVirtual(device);
}

TEST_F(KeyFocus, AWindowWithAFlagOfItsOwnComesBackOnlyWhenItIsCalled) {
    Widget& window = world.make("Window", &mS->CanvasUI->object()).add<Widget>();
    Widget& button = world.make("Button", &window.object()).add<Widget>();
    objectMenuScript& menu = window.object().add<objectMenuScript>();
    button.onClick([&] { menu.Cancel(); });
    wait(0.1f);
    // Setting the flag directly must not bring the window up; SetActive() below does.
    menu.show = true;
    wait(0.1f);
    EXPECT_FALSE(window.visible());

    menu.SetActive(true);
    // A frame of zero seconds comes first, so the scale of 0.5 is what the next 0.1 seconds of
    // opening give.
    frame(0);
    frame(0.1f);
    EXPECT_FLOAT_EQ(window.scale(), 0.5f);
    EXPECT_EQ(ui.selected(), &button);
    button.press();
    frame();
    EXPECT_FALSE(window.visible());
}

// Twenty rows of 50 in a view of 300, so it scrolls by 700.
struct ListHelpers : UiStage {
    ListHelpers() {
        list.flow = Flow::Grid;
        list.columns = 1;
        for (int i = 0; i < 20; ++i)
            box(list, 0, 50).onClick([] {});
        frame();
    }
    // Where the list comes to rest with the focus on a row.
    float offsetAt(size_t row) {
        ui.select(Widget::of(list.object().children()[row]));
        input.key(SDLK_LEFT, true); // leads nowhere, but shows the focus
        // A hundred frames let the movement settle, and rounding removes what is left of it, so
        // the results can be compared exactly.
        for (int i = 0; i < 100; ++i)
            frame();
        input.key(SDLK_LEFT, false);
        return std::round(scroll.offset());
    }

    // The list is taken from the scroll, so the scroll has to be declared first.
    Scroll& scroll = content<Scroll>(*root, 400, 300);
    Widget& list = scroll.widget();
};

TEST_F(ListHelpers, KeepTheFocusedRowInViewEachInItsWay) {
    Object& view = list.object();
    // The offsets follow from rows of 50 in a view of 300. Row 10 begins at 500, which is the
    // offset that puts it at the top; its middle at 525 less half the view gives 375. Row 19 would
    // need 950 or 825 and stops at the limit of 700. The case that makes "JOYPAD" has to stay
    // last, because nothing here removes that object again.
    const struct {
        const char* helper;
        std::function<Component&()> add;
        float atTenth, atLast;
    } cases[] = {
        {"without Snap", [&]() -> Component& { return view.add<ScrollRectEnsureVisible>(); }, 0, 0},
        {"in the middle",
         [&]() -> Component& {
             auto& helper = view.add<ScrollRectEnsureVisible>();
             helper.Snap = true;
             return helper;
         },
         375, 700},
        {"in proportion", [&]() -> Component& { return view.add<ScrollToSelected>(); }, 350, 666},
        {"without a gamepad", [&]() -> Component& { return view.add<SnapTo>(); }, 0, 0},
        {"at the top", [&]() -> Component& { return world.make("JOYPAD"), view.add<SnapTo>(); }, 500, 700},
    };
    for (const auto& one : cases) {
        SCOPED_TRACE(one.helper);
        Component& helper = one.add();
        EXPECT_EQ(offsetAt(10), one.atTenth);
        EXPECT_EQ(offsetAt(19), one.atLast);
        EXPECT_EQ(offsetAt(0), 0);
        // The helper has to go before the next is added, or two of them would act on the same
        // list.
        helper.remove();
        frame();
    }
}

TEST_F(ListHelpers, LeaveTheListToThePointer) {
    list.object().add<ScrollRectEnsureVisible>().Snap = true;
    // Puts the focus on the first row, to which the helper would pull the list back after the
    // wheel has moved it.
    offsetAt(0);
    mouse(100, 100);
    input.turnWheel(-1);
    for (int i = 0; i < 50; ++i)
        frame();
    EXPECT_GT(scroll.offset(), 100);
}

TEST_F(ListHelpers, DriveAndLockTheBar) {
    list.object().add<scrollbarJoypad>();
    frame();
    click(398, 10);
    EXPECT_EQ(scroll.offset(), 0);

    // From just beside the start, the bar has to run to its end within 30 frames without any
    // input.
    scroll.value(0.005f);
    list.object().add<scrollingBar>();
    for (int i = 0; i < 30; ++i)
        frame();
    EXPECT_NEAR(scroll.value(), 1, 0.002);
}

TEST_F(ListHelpers, SwitchOffWhatHasLeftTheScreen) {
    Widget& panel = box(*root, 100, 100);
    const Widget& inside = box(panel);
    panel.object().add<hideGuiScript>();
    // The panel is 100 high, so at -100 its lower edge lies exactly on the upper edge of the
    // screen and still counts as shown; one unit further it does not.
    for (const auto& [y, shown] : {std::pair(0.f, true), {301.f, false}, {-100.f, true}, {-101.f, false}}) {
        panel.at({0, y});
        frame();
        frame();
        EXPECT_EQ(inside.shown(), shown) << y;
    }
}

TEST_F(ListHelpers, ARowLightsUpGraduallyAndTheNextBeginsAnew) {
    mouse(100, 280);
    EXPECT_FLOAT_EQ(ui.highlight(), 0.2f);
    for (int i = 0; i < 20; ++i)
        frame();
    EXPECT_GT(ui.highlight(), 0.99f);
    // The pointer goes from the row between 250 and 300 to the one between 200 and 250, and the
    // light starts again at 0.2 instead of carrying over.
    mouse(100, 220);
    EXPECT_FLOAT_EQ(ui.highlight(), 0.2f);
}

} // namespace
