#pragma once
#include "engine/ui/content.hpp"

// A switch at the left of its widget; the widget's padding keeps room for it. A click anywhere on the widget
// flips it and then does what the widget's calls say.
class Toggle : public Content {
public:
    bool on = false;

    float height(float) const override { return 32; }
    void draw(const Rect& area, const Rect& whole, const Brush& brush) const override;
    bool clickable() const override { return true; }
    void click() override { on = !on; }
};
