#pragma once
#include "engine/ui/canvas.hpp"
#include "engine/ui/content.hpp"
#include "engine/ui/scroll.hpp"

// Brings the player's hands to the widgets and the widgets to the screen. A frame is
//
//     ui.events();
//     world.frame(seconds);
//     ui.layout();
//     ui.draw(painter);   // only with a window
//     input.endFrame();
class Ui {
public:
    Ui();
    ~Ui();

    // Clicks, drags, wheel and keys since the last frame, against the layout that was drawn last.
    void events();
    void layout();
    void draw(Painter& painter);
    const std::vector<Ref<Canvas>>& canvases() const { return canvases_; } // those behind come first

    // Whether the pointer is over a widget, or dragging one: the same answer for the whole frame. The world
    // ignores the pointer then.
    bool pointerOver() const { return pointerOver_; }
    // One release of the pointer does one thing in the world. True for the first who asks in the frame in
    // which it happened, unless it was over a widget or ends a gesture of several fingers.
    bool claimRelease();

    // The widget that the pointer is over, if it catches the pointer.
    Widget* under() const { return under_.get(); }
    // The tooltip that is wanted now, empty if none: that widget's, or the nearest around it. After a click
    // of the mouse it would only cover what has changed, until the pointer has been elsewhere.
    const std::string& tooltip() const;

    // The text input that has the keyboard; the game's own keys should do nothing meanwhile.
    Widget* focused() const { return focused_.get(); }
    void focus(Widget* widget);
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

    void enter(Canvas& canvas);
    void findPointer();
    void pressBegan();
    void pressMoved();
    void pressEnded();
    void turnWheel();
    void lightUp();
    Widget* tooltipSource() const;
    void steer();
    void passKeys();
    void drawWidget(Widget& widget, const Drawing& around);

    std::vector<Ref<Canvas>> canvases_;
    Ref<Widget> under_, pressed_, focused_, selected_;
    Ref<Widget> lit_;     // the button under the pointer
    Ref<Widget> clicked_; // whose tooltip a click has put away
    float highlight_ = 0;
    bool obvious_ = false, steered_ = false;
    Ref<Content> held_;                // what is being dragged: a slider, a scroll bar
    Ref<Scroll> pulled_, gliding_;     // a list under a finger, and one that still moves
    float pulledFrom_ = 0, speed_ = 0; // of the finger, in canvas units
    bool pointerOver_ = false, onWidget_ = false, released_ = false;
    bool gesture_ = false; // a second finger has joined the first
    double repeatKeyAt_ = 0;
    double lastSeconds_ = 0;
};

Ui& ui();
