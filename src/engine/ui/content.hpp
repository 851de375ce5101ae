#pragma once
#include "engine/ui/widget.hpp"

class Painter;

// What a widget is drawn with, handed down from the surfaces around it.
struct Brush {
    Painter& painter;
    Color ink;          // of letters
    bool usable = true; // false where something isn't interactable
    float over = 0;     // how far the button that this belongs to has lit up under the mouse
    bool pressed = false;
};

// What a widget shows beside its surface and its parts: a text, a picture, a slider. Sits on the same object.
class Content : public Component {
public:
    Widget& widget() const { return *object().get<Widget>(); }

    virtual Want width() const { return {}; }
    virtual float height([[maybe_unused]] float width) const { return 0; }
    // `area` lies within the widget's padding, `whole` is the widget itself.
    virtual void draw(const Rect& area, const Rect& whole, const Brush& brush) const = 0;

    // A click does something to the content itself: flips a toggle, puts a caret.
    virtual bool clickable() const { return false; }
    virtual void click() {}
    // The pointer went down at a point of the canvas; true if it wants to be dragged from there.
    virtual bool grab([[maybe_unused]] glm::vec2 point) { return false; }
    virtual void drag([[maybe_unused]] glm::vec2 point) {}

    void made() override;
};
