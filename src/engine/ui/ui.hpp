#pragma once
#include "engine/current.hpp"
#include "engine/ui/canvas.hpp"
#include "engine/ui/content.hpp"
#include "engine/ui/scroll.hpp"

// Brings the player's hands to the widgets and the widgets to the screen. A frame is
//
//     ui.events(seconds);
//     world.frame(seconds);
//     ui.layout();
//     ui.draw(painter);   // only with a window
//     input.endFrame();
class Ui : public Current<Ui> {
public:
    Ui();

    // Clicks, drags, wheel and keys of the seconds since the last frame, against the layout that was drawn
    // last.
    void events(float passed);
    void layout();
    void draw(Painter& painter);
    const std::vector<Ref<Canvas>>& canvases() const { return canvases_; } // those behind come first

    // Whether the pointer is over a widget, or dragging one: the same answer for the whole frame. The world
    // ignores the pointer then.
    bool pointerOver() const { return pointerOver_; }
    // One release of the pointer does one thing in the world. True for the first who asks in the frame in
    // which it happened, unless it began or ended over a widget, or a button was clicked there just before.
    bool claimRelease();

    // The widget that the pointer is over, if it catches the pointer.
    Widget* under() const { return under_.get(); }
    // Whose tooltip is wanted now: that widget's, or the nearest around it that has one. None after a click
    // of the mouse, where it would only cover what has changed, until the pointer has been elsewhere; but a
    // text input keeps it, which tells what can be typed.
    Widget* explained() const;
    // The button that a click at this pixel would be on, or none.
    Widget* buttonAt(glm::vec2 pixel) const;

    // The text input that has the keyboard; the game's own keys should do nothing meanwhile.
    Widget* focused() const { return focused_.get(); }
    // One that is only `lent` the keyboard, since nobody has clicked it, leaves return and escape to its
    // panel.
    void focus(Widget* widget, bool lent = false);
    // Told where the focused text input lies, in pixels from the lower left, or nothing when there is none:
    // the window shows its means of writing there.
    std::function<void(const Rect* pixels)> typing;

    // The button that has the focus of keyboard and gamepad, or none. The return key presses it, and where it
    // is a row of a list, the arrows move on to its neighbours.
    Widget* selected() const { return selected_ && selected_->visible() ? selected_.get() : nullptr; }
    // Only what is `obvious` is pressed before the player has seen that it has the focus.
    void select(Widget* widget, bool obvious = false);
    // Keys were used last, not the pointer: the focus is drawn, and lists follow it.
    bool steered() const { return steered_; }

    // How far the button under the mouse has lit up, 0 to 1.
    float highlight() const { return highlight_; }

    // Whether the widget would take a click now: it and all around it show and are interactable, their gates
    // are open, and the scene isn't being left.
    bool takesClick(const Widget& widget) const;

private:
    friend class Canvas;
    struct Drawing;
    // What the pointer took hold of where it went down.
    struct Hold {
        Ref<Widget> button;      // clicked if the pointer is still on it when it goes up
        Ref<Content> dragged;    // a slider, a scroll bar
        Ref<Scroll> list;        // pulled by the finger
        float at = 0, speed = 0; // of that finger, in canvas units
    };

    struct Click {
        Ref<Widget> button, panel; // none in the world
        std::string words;         // on the button: "Next" after "Next" is meant, on whatever page
        glm::vec2 at{0};           // in pixels
        double seconds = -1;       // on the clock of the hands
    };

    void enter(Canvas& canvas);
    Widget* foremostAt(glm::vec2 pixel) const;
    bool repeats() const; // a click now would follow another one quickly
    void takeHold();
    void pull();
    void letGo();
    void turnWheel();
    void lightUp();
    Widget* tooltipSource() const;
    void steer();
    void passKeys();
    void drawWidget(Widget& widget, const Drawing& around);

    std::vector<Ref<Canvas>> canvases_;
    Ref<Widget> under_, focused_, selected_;
    Hold hold_;
    Click last_;
    Ref<Widget> lit_;     // the button under the pointer
    Ref<Widget> clicked_; // whose tooltip a click has put away
    float highlight_ = 0;
    bool obvious_ = false, steered_ = false, lent_ = false;
    Ref<Scroll> gliding_;    // a list that still moves
    bool beganOver_ = false; // a widget, and so the press that is under way belongs to the widgets
    // It is one of several quick clicks, on something that the first has opened or uncovered. So it was meant
    // for what the first was on, and does nothing.
    bool stray_ = false;
    bool pointerOver_ = false, released_ = false;
    double clock_ = 0; // of the hands, which goes on while the world stands still
    double repeatKeyAt_ = 0;
    double lastSeconds_ = 0;
};

Ui& ui();
