#pragma once
#include "company/places.hpp"

// Small components that data puts on whatever scrolls.

// ---- Three ways to keep the focused row in view. They rest while the player uses the pointer.

// Holds it in the middle of the view. Every `list` has one.
class ScrollRectEnsureVisible : public Component {
public:
    static constexpr int place = Place::panel; // before its list makes the rows that come into view
    bool Snap = false;                         // without it nothing moves

    void step(float seconds) override;
};

// Scrolls in proportion to the row's place, for a list that is about a thousand units long.
class ScrollToSelected : public Component {
public:
    static constexpr int place = Place::panel;
    float scrollSpeed = 10;

    // Glides only as far as it takes to see the whole row; to be called in every frame, in place of the step.
    void UpdateScrollToSelected(float seconds);

    void step(float seconds) override;
};

class Widget;

// Glides until the row is the first in view, in a scene that has an object "JOYPAD".
class SnapTo : public Component {
public:
    static constexpr int place = Place::panel;
    float yPos = 0; // so much further

    void SnapToDirect(const Widget& row);

    void start() override { joypad_ = bool(world().find("JOYPAD")); }
    void step(float seconds) override;

private:
    bool joypad_ = false;
};

// ---- The bar

// It can't be dragged.
class scrollbarJoypad : public Component {
public:
    void start() override;
};

// It runs from top to bottom in a hundred seconds, again and again.
class scrollingBar : public Component {
public:
    void step(float seconds) override;
};

// On a row or panel: all in it is switched off while it lies above or below the screen.
class hideGuiScript : public Component {
public:
    void step(float seconds) override;

private:
    bool isActiv_ = false;
};
