/*
 * Plays the player's hand: pointer, fingers, keys and typed text go into the input, frames run,
 * and then clicks, values and texts are compared. A click needs its press and its release on the
 * same widget, one release does one thing, in the interface or in the world, and a quick second
 * click belongs to what the first one was on. EventsTest adds counting buttons to the stage, and
 * InputTest builds on it with a text field that already has the keyboard. What is put straight
 * into input reaches the widgets with the next frame(), so several events before one frame stand
 * for a slow one.
 */
#include "engine/ui/slider.hpp"
#include "engine/ui/textInput.hpp"
#include "engine/ui/toggle.hpp"
#include "uiStage.hpp"

namespace {

// Something in the world that wants the click.
struct Asker : Component {
    // The test sets this before the first frame, as step writes through it. The answers stand in
    // the order in which the askers were stepped.
    std::string* got;
    void step(float) override { *got += ui().claimRelease() ? "yes " : "no "; }
};

struct EventsTest : UiStage {
    // A button that counts its clicks.
    Widget& counting(Widget& parent, int& clicks, float width = 100, float height = 50) {
        // With the usual size and this anchor the button covers 0 to 100 by 0 to 50, so (50, 25)
        // is its middle. The counter is held by reference and must outlive the button's last
        // click.
        Widget& made = box(parent, width, height);
        made.anchor = {0, 0};
        made.onClick([&clicks] { ++clicks; });
        return made;
    }
};

TEST_F(EventsTest, AClickGoesDownAndUpOnOneButton) {
    int clicks = 0, others = 0;
    Widget& button = counting(*root, clicks);
    counting(*root, others).anchor = {1, 0};
    content<Label>(button).write("Labels let the pointer through");
    frame();
    click(50, 25);
    EXPECT_EQ(clicks, 1);
    mouse(50, 25);
    mouseButton(true);
    mouse(350, 25);
    mouseButton(false);
    EXPECT_EQ(clicks, 1) << "let go elsewhere";
    EXPECT_EQ(others, 0) << "went down elsewhere";
}

TEST_F(EventsTest, ClicksOfOneSlowFrameCountWhereTheyWereMade) {
    int clicks = 0, others = 0;
    counting(*root, clicks);
    counting(*root, others).anchor = {1, 0};
    frame();
    for (const bool byFinger : {false, true}) {
        clicks = others = 0;
        // Four clicks before any frame: one on the left button, two on the right one and one
        // between them, which hits neither.
        for (const float x : {50.f, 350.f, 350.f, 200.f})
            for (const bool down : {true, false}) {
                if (byFinger) input.touch(1, {x, 25}, down);
                if (!byFinger) input.mouseMove({x, 25});
                if (!byFinger) input.mouseButton(0, down);
            }
        input.release(); // and then the player went to another window
        // Eight events are waiting, so nine frames are enough even if each frame takes only one of
        // them.
        for (int i = 0; i < 9; ++i)
            frame();
        EXPECT_EQ(clicks, 1);
        EXPECT_EQ(others, 2);
    }
}

TEST_F(EventsTest, APressThatIsCalledOffDoesNothing) {
    int clicks = 0, rows = 0;
    std::string got;
    world.make("asker").add<Asker>().got = &got;
    counting(*root, clicks);
    Widget& list = box(*root, 200, 100);
    list.anchor = {1, 1};
    Scroll& scroll = list.object().add<Scroll>();
    // Fifty rows of 50 units in a list 100 high leave much to scroll, so an unwanted movement
    // would show in the offset.
    for (int i = 0; i < 50; ++i)
        counting(list, rows, 0, 50);
    frame();

    // One place on a button, one on a row of the list, and one where no widget lies, so that the
    // world would get the click.
    const glm::vec2 button(50, 25), row(250, 250), ground(100, 150);
    const auto finger = [&](long id, glm::vec2 place, bool down) {
        input.touch(id, place, down);
        frame();
    };
    const auto windowGoes = [&] {
        input.release();
        frame();
    };
    const std::pair<const char*, std::function<void(glm::vec2)>> cases[] = {
        {"the first of two fingers leaves first",
         [&](glm::vec2 place) {
             finger(1, place, true);
             finger(2, ground, true);
             finger(1, place, false);
             finger(2, place, false);
         }},
        {"the second leaves first, and the first goes on",
         [&](glm::vec2 place) {
             finger(1, place, true);
             finger(2, ground, true);
             finger(2, ground, false);
             // The first finger moves 20 units after the second has gone. In the list even this
             // must not scroll any more.
             finger(1, place + glm::vec2(0, 20), true);
             finger(1, place, false);
         }},
        {"the window goes while a finger rests",
         [&](glm::vec2 place) {
             finger(1, place, true);
             windowGoes();
             // The finger still rests on the glass and reports a movement. That must not begin a
             // new press after the window has gone.
             input.moveTouch(1, place);
             finger(1, place, false);
         }},
        {"the window goes while the mouse's button is held",
         [&](glm::vec2 place) {
             mouse(place.x, place.y);
             mouseButton(true);
             windowGoes();
             mouseButton(false);
         }},
    };
    for (const auto& [what, press] : cases)
        for (const glm::vec2 place : {button, row, ground}) {
            clicks = rows = 0;
            got.clear();
            press(place);
            frame();
            EXPECT_EQ(clicks + rows, 0) << what;
            EXPECT_EQ(got.find("yes"), std::string::npos) << what;
            EXPECT_EQ(scroll.offset(), 0) << what;
            // An ordinary tap follows each case, to show that the press that was called off leaves
            // nothing behind that blocks the next.
            finger(1, button, true);
            finger(1, button, false);
            EXPECT_EQ(clicks, 1) << "the next one counts, after " << what;
        }
}

TEST_F(EventsTest, WhoTakesNoClick) {
    int clicks = 0;
    Widget& panel = box(*root);
    Widget& button = counting(panel, clicks);
    bool open = true;
    // The gate asks the variable anew each time, so the last case can close and open it by setting
    // open.
    panel.object().add<Gate>().open = [&open] { return open; };
    const struct {
        const char* what;
        std::function<void(bool)> set;
    } cases[] = {
        {"not interactable", [&](bool on) { panel.interactable(!on); }},
        {"invisible", [&](bool on) { panel.alpha(on ? 0 : 1); }},
        {"shrunk to nothing", [&](bool on) { panel.scale(on ? 0 : 1); }},
        {"hidden", [&](bool on) { panel.show(!on); }},
        {"behind a closed gate", [&](bool on) { open = !on; }},
    };
    for (const auto& test : cases) {
        clicks = 0;
        test.set(true);
        frame();
        click(50, 25);
        EXPECT_FALSE(button.press()) << test.what;
        EXPECT_EQ(clicks, 0) << test.what;
        test.set(false);
        frame();
        click(50, 25);
        EXPECT_TRUE(button.press()) << test.what;
        // One click came from the pointer and one from press(), which counts like a click and
        // obeys the same conditions.
        EXPECT_EQ(clicks, 2) << "no longer " << test.what;
    }
    // Once another scene has been asked for, the button refuses as well, though its panel is open
    // again.
    world.loadScene("next");
    EXPECT_FALSE(button.press());
}

TEST_F(EventsTest, TheGateIsAskedOnceAndThenAllCallsRun) {
    int asked = 0;
    bool open = true;
    std::string did;
    Widget& panel = box(*root);
    panel.object().add<Gate>().open = [&] {
        ++asked;
        return open;
    };
    Widget& button = box(panel, 100, 50);
    // The first call closes the gate and destroys the panel with the button in it. The second must
    // run nevertheless, so the calls may depend on neither once the press has begun.
    button.onClick([&] {
        did += "first ";
        open = false;
        panel.object().destroy();
    });
    button.onClick([&] { did += "second"; });
    EXPECT_TRUE(button.press());
    EXPECT_EQ(did, "first second");
    EXPECT_EQ(asked, 1);
}

TEST_F(EventsTest, AListScrollsUnderAFingerWithoutAClick) {
    Widget& list = content<Scroll>(*root).widget();
    int clicks = 0;
    for (int i = 0; i < 50; ++i)
        counting(list, clicks, 0, 50);
    frame();
    auto finger = [&](float y, bool down) {
        input.touch(7, {200, y}, down);
        frame();
    };
    finger(100, true);
    // Four units still count as a tap, while the hundred units below make a drag.
    finger(104, true);
    finger(104, false);
    EXPECT_EQ(clicks, 1) << "a finger may tremble";
    finger(100, true);
    finger(200, true);
    // The list follows the finger one to one: from 100 to 200 gives an offset of 100.
    EXPECT_EQ(Scroll::of(list)->offset(), 100);
    EXPECT_TRUE(ui.pointerOver());
    finger(200, false);
    EXPECT_EQ(clicks, 1);
    frame();
    EXPECT_FALSE(ui.pointerOver()) << "where no finger is there is no pointer";
}

TEST_F(EventsTest, SlidersAndTogglesAnswerToTheHandOnly) {
    Slider& slider = content<Slider>(*root, 226, 40); // its knob's middle moves over 200 units
    slider.widget().anchor = {0, 0};
    slider.high = 10;
    slider.whole = true;
    Toggle& toggle = content<Toggle>(*root, 100, 40);
    toggle.widget().anchor = {1, 1};
    int slid = 0, flipped = 0;
    slider.widget().onClick([&] { ++slid; });
    // Adds 1 only if the toggle is already on when its calls run. Of the two clicks below, the
    // first turns it off and adds nothing.
    toggle.widget().onClick([&] { flipped += toggle.on; });
    frame();
    slider.widget().value(7);
    toggle.widget().check(true);
    // Values set by the program run no calls.
    EXPECT_EQ(slid + flipped, 0);
    click(350, 280);
    EXPECT_FALSE(toggle.widget().checked());
    click(350, 280);
    EXPECT_EQ(flipped, 1) << "its calls see the new state";

    // The knob's middle starts at (226 - 200) / 2 = 13. Sixty units further is 60 / 200 of the
    // way, which makes 3 on a scale up to 10.
    mouse(13 + 60, 20);
    mouseButton(true);
    EXPECT_EQ(slider.widget().value(), 3);
    mouse(399, 200);
    EXPECT_EQ(slider.widget().value(), 10) << "the hand may leave it while it drags";
    EXPECT_TRUE(ui.pointerOver()) << "so the world doesn't act";
    mouseButton(false);
    // Once for the jump to 3 and once for the drag to 10; letting go adds no call.
    EXPECT_EQ(slid, 2);
    EXPECT_FALSE(ui.claimRelease());

    int opened = 0;
    // Lies over the left part of the slider, so that the slider is under the pointer as soon as
    // the button has gone.
    Widget& button = counting(*root, opened);
    button.anchor = {0, 0};
    frame();
    click(20, 20);
    button.object().activate(false);
    click(20, 20);
    EXPECT_EQ(opened, 1);
    EXPECT_EQ(slider.widget().value(), 10) << "the second of two quick clicks was meant for the button";
    for (int i = 0; i < 25; ++i)
        frame();
    click(20, 20);
    // After a pause the same click is meant for the slider: x = 20 is near its left end.
    EXPECT_LT(slider.widget().value(), 10);
}

TEST_F(EventsTest, QuickClicksTurnPageAfterPage) {
    // The two rounds differ only in the words on the buttons. Each click uncovers the same button
    // on the next page. With "Next" all three quick clicks count, but with "×" only the first, so
    // that one click too many doesn't close what lay beneath.
    for (const auto& [words, pages] : {std::pair("Next", 3), {"×", 1}}) {
        int turned = 0;
        Widget* page[] = {&box(*root), &box(*root), &box(*root)};
        for (size_t i = 0; i < 3; ++i) {
            Widget& next = counting(*page[i], turned);
            content<Label>(next).write(words);
            next.onClick([&page, i] { page[i]->show(false); });
        }
        // Long enough that the first click isn't taken for the second of a pair with the last
        // click of the round before.
        for (int i = 0; i < 30; ++i)
            frame();
        for (int clicks = 0; clicks < 3; ++clicks) {
            click(50, 25);
            for (int i = 0; i < 10; ++i)
                frame();
        }
        EXPECT_EQ(turned, pages) << words;
        // The buttons refer to this round's counter and pages, so they have to go with it.
        for (Widget* one : page)
            one->object().destroy();
    }
}

TEST_F(EventsTest, TheSecondOfTwoQuickClicksIsMeantForWhatTheFirstWasOn) {
    int opened = 0, signedFor = 0, others = 0;
    Widget &menu = box(*root), &contract = box(*root);
    Widget& opener = counting(menu, opened);
    counting(contract, signedFor);
    // Covers 200 to 300, away from the opener. The contract's other button lies exactly where the
    // opener is, so a double click on the opener would sign.
    counting(contract, others).at({200, 0});
    opener.onClick([&] { contract.show(true); });
    contract.show(false);
    frame();
    const auto pause = [this](int frames) {
        for (int i = 0; i < frames; ++i)
            frame();
    };
    // Counted in frames: a click 15 frames after the last still belongs to it, one after 25 stands
    // for itself.
    const int third = 15, half = 25; // of a second

    click(50, 25);
    pause(third);
    click(50, 25);
    EXPECT_EQ(std::pair(opened, signedFor), std::pair(1, 0));
    click(250, 25);
    EXPECT_EQ(others, 1) << "who goes elsewhere means it";
    click(250, 25);
    EXPECT_EQ(others, 2) << "its panel was open before";

    contract.show(false);
    pause(half);
    click(50, 25);
    pause(half);
    click(50, 25);
    EXPECT_EQ(std::pair(opened, signedFor), std::pair(2, 1));

    contract.show(false);
    pause(half);
    click(50, 25);
    // Both clicks are waiting before a frame has shown the contract. However long the following
    // frames take, they stay with the opener.
    for (const bool down : {true, false, true, false})
        input.mouseButton(0, down);
    for (int i = 0; i < 5; ++i)
        frame(2);
    EXPECT_EQ(signedFor, 1) << "the clicks were made before anybody saw it";

    contract.show(false);
    pause(half);
    click(50, 200); // in the world
    // Brings the signing button to 190 to 240, under the place that was just clicked. The second
    // click must stay with the world, as the first one was made there.
    contract.at({0, 190});
    contract.show(true);
    frame();
    click(50, 200);
    EXPECT_EQ(signedFor, 1);
}

TEST_F(EventsTest, AClickPutsTheTooltipAway) {
    int clicks = 0;
    Widget& button = counting(*root, clicks);
    button.tooltip("Rings the bell");
    frame();
    mouse(50, 25);
    EXPECT_EQ(ui.explained(), &button);
    click(50, 25);
    // Moving on within the button doesn't bring the tooltip back; the pointer has to leave and
    // return.
    mouse(60, 25);
    EXPECT_FALSE(ui.explained());
    mouse(300, 200);
    mouse(50, 25);
    EXPECT_EQ(ui.explained(), &button);

    // But who types still wants to know the limits.
    Widget& field = content<TextInput>(box(*root, 100, 40)).widget();
    field.tooltip("0 – 500");
    frame();
    const glm::vec2 middle = field.area().middle();
    click(middle.x, middle.y);
    EXPECT_EQ(ui.explained(), &field);
}

TEST_F(EventsTest, OneReleaseDoesOneThingInTheWorld) {
    int clicks = 0;
    Widget& button = counting(*root, clicks);
    button.onClick([&] { button.show(false); });
    std::string got;
    // Two askers show that a release is given away once: the first one stepped gets it and the
    // second goes without.
    for (int i = 0; i < 2; ++i)
        world.make("asker").add<Asker>().got = &got;
    frame();
    mouse(300, 200);
    mouseButton(true);
    // Drops the answers of the frames before, so that only those to the release remain.
    got.clear();
    mouseButton(false);
    EXPECT_EQ(got, "yes no ");
    mouse(50, 25);
    mouseButton(true);
    got.clear();
    mouseButton(false);
    EXPECT_EQ(clicks, 1);
    EXPECT_EQ(got, "no no ") << "the click has closed what was under the pointer, and still counts";
    mouseButton(true);
    got.clear();
    mouseButton(false);
    EXPECT_EQ(got, "no no ") << "the second of two quick clicks was meant for the button";
}

TEST_F(EventsTest, TheForemostCanvasComesFirst) {
    int behind = 0, before = 0;
    Canvas& canvas = world.make("front").add<Canvas>();
    // Twice as many units as the stage is wide, so 100 units cover 50 on the screen. The click at
    // 40 hits the front button, and the one at 60 passes it and reaches the button behind.
    canvas.width = 800;
    canvas.order = 1;
    counting(*canvas.object().get<Widget>(), before, 100, 100); // half as large on the screen
    counting(*root, behind);
    frame();
    click(40, 25);
    click(60, 25);
    EXPECT_EQ(before, 1);
    EXPECT_EQ(behind, 1);
}

// ---- Text inputs

struct InputTest : EventsTest {
    // The click gives the field the keyboard. It lies far to the right, behind the short texts
    // used here, so later clicks at this place put the caret at the end.
    InputTest() : field(content<TextInput>(*root, 300, 40)) {
        field.widget().anchor = {0, 0};
        frame();
        click(250, 20);
    }
    void press(SDL_Keycode key) {
        input.key(key, true);
        frame();
        input.key(key, false);
        frame();
    }
    void type(const char* text) {
        input.type(text);
        frame();
    }
    TextInput& field;
};

TEST_F(InputTest, WritesWholeLettersOfEveryLanguage) {
    type("Größe 東京");
    press(SDLK_BACKSPACE);
    EXPECT_EQ(field.text, "Größe 東");
    press(SDLK_HOME);
    press(SDLK_RIGHT);
    press(SDLK_RIGHT);
    // The caret stands behind "Gr", so this removes the ö, which is one letter but two bytes.
    press(SDLK_DELETE);
    type("ee");
    EXPECT_EQ(field.text, "Greeße 東");
    press(SDLK_LEFT);
    press(SDLK_LEFT);
    press(SDLK_LEFT);
    press(SDLK_LEFT);
    // Four steps lead from behind "Gree" to the start. The fifth must stay there, so that the
    // backspace finds nothing to remove.
    press(SDLK_LEFT);
    press(SDLK_BACKSPACE);
    EXPECT_EQ(field.text, "Greeße 東") << "nothing before the caret";
    // The text has eight letters in eleven bytes, so exactly one more fits: the a is taken and the
    // b is not.
    field.longest = 9;
    type("ab");
    EXPECT_EQ(field.text, "aGreeße 東") << "counted in letters, not bytes";
    type("\n");
    input.key(SDLK_RETURN, true);
    frame();
    EXPECT_TRUE(ui.focused()) << "the game must not see a key of its own";
    input.key(SDLK_RETURN, false);
    frame();
    type("c");
    EXPECT_EQ(field.text, "aGreeße 東") << "it has let go of the keyboard";
}

TEST_F(InputTest, TakesWholeNumbers) {
    field.whole = true;
    // The letter, the second minus and the point are dropped, and the rest closes up.
    type("-1a2-3.5");
    EXPECT_EQ(field.widget().text(), "-1235");
    field.mark();
    // A refused letter must not delete the marked text. It does end the marking, since the 7 below
    // is added and replaces nothing.
    type("x");
    EXPECT_EQ(field.text, "-1235");
    type("7");
    EXPECT_EQ(field.text, "-12357");
}

TEST_F(InputTest, TypingReplacesWhatTheFirstClickMarked) {
    type("Game 1");
    press(SDLK_RETURN);
    // Return has let go of the keyboard. The click that brings it back marks the whole text, so
    // typing replaces it.
    click(250, 20);
    type("Mono");
    EXPECT_EQ(field.text, "Mono");
    press(SDLK_RETURN);
    click(250, 20);
    click(250, 20);
    type("poly");
    EXPECT_EQ(field.text, "Monopoly") << "the second click put the caret there";
    input.key(SDLK_LCTRL, true);
    press(SDLK_a);
    input.key(SDLK_LCTRL, false);
    press(SDLK_BACKSPACE);
    EXPECT_EQ(field.text, "");
}

TEST_F(InputTest, WhoeverWritesRightAfterAClickMeansThatField) {
    press(SDLK_RETURN);
    // The pointer still rests on the field from the constructor's click. The letter must wait
    // until this click has given the field the keyboard again.
    input.mouseButton(0, true); // all in one slow frame
    input.mouseButton(0, false);
    input.key(SDLK_a, true);
    input.type("a");
    input.key(SDLK_a, false);
    for (int i = 0; i < 4; ++i)
        frame();
    EXPECT_EQ(field.text, "a");
}

TEST_F(InputTest, ChordsCountHoweverShort) {
    // Both keys go down and up again without a frame between. They must count as held until the
    // frame ends, or a short chord would go unnoticed.
    for (const bool down : {true, false})
        for (SDL_Keycode key : {SDLK_LCTRL, SDLK_F1})
            input.key(key, down);
    EXPECT_TRUE(input.held(SDLK_LCTRL) && input.held(SDLK_F1));
    input.endFrame();
    EXPECT_FALSE(input.held(SDLK_LCTRL) || input.held(SDLK_F1));
}

TEST_F(InputTest, TabGoesOnToTheNextFieldThatIsOpen) {
    press(SDLK_TAB);
    type("alone");
    TextInput& closed = content<TextInput>(box(*root, 100, 40));
    TextInput& other = content<TextInput>(box(*root, 100, 40));
    closed.widget().interactable(false);
    other.write("before");
    press(SDLK_TAB);
    type("after");
    press(SDLK_TAB);
    type("round");
    // With one field, Tab stays where it is. Later it passes over the closed field, and it marks
    // the text it arrives at: "after" replaces "before", then "round" replaces "alone".
    EXPECT_EQ(field.text + closed.text + other.text, "roundafter");
}

TEST_F(InputTest, AHeldKeyRepeats) {
    field.widget().text("abcdefgh");
    input.key(SDLK_BACKSPACE, true);
    frame();
    frame();
    // The first letter goes at once and the next frame takes none: the repeating starts after a
    // delay, and thirty more frames are enough for it.
    EXPECT_EQ(field.text, "abcdefg");
    for (int i = 0; i < 30; ++i)
        frame();
    EXPECT_LT(field.text.size(), 5u);
}

TEST_F(InputTest, LosesTheKeyboardWithItsPanel) {
    // Only the panel around the field is closed, and the field itself is left alone. It must lose
    // the keyboard all the same.
    root->interactable(false);
    type("x");
    EXPECT_EQ(field.text, "");
    EXPECT_FALSE(ui.focused());
}

} // namespace
