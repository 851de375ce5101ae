#pragma once
#include "engine/ui/content.hpp"

// A value between two others. Only the player's hand sends its widget's calls, never a value set by code.
class Slider : public Content {
public:
    float low = 0, high = 1, value = 0;
    bool whole = false;   // whole numbers only
    bool balance = false; // weighs two sides: it is filled from its middle, and shows its notches

    void set(float to);

    Want width() const override { return {260, 120}; }
    float height(float) const override { return 44; }
    void draw(const Rect& area, const Rect& whole, const Brush& brush) const override;
    bool clickable() const override { return true; }
    bool grab(glm::vec2 point) override;
    void drag(glm::vec2 point) override;

private:
    Rect track(const Rect& area) const;
    void follow(glm::vec2 point);

    float pointedAt_ = 0; // a finger that rests changes nothing, so that code may take a value back
};
