#pragma once
#include "engine/draw/color.hpp"
#include "engine/scene/component.hpp"

// Lets the sun on the same object swing between two colours. Not for scenes with weather, which has a hand on
// the light too.
class dayNightScript : public Component {
public:
    Color color0, color1; // by day and by night
    float duration = 50;  // seconds from one to the other

    void step(float seconds) override;
};
