#pragma once
#include "engine/draw/color.hpp"
#include "engine/scene/component.hpp"
#include "engine/view/listed.hpp"

// The last touch to the colours of the world; these values leave them as they are.
struct Grade {
    float saturation = 1, contrast = 1;
    Color shade, light; // tints of what is dark and of what is bright

    bool operator==(const Grade&) const = default;
};

// Grades what its camera shows, while it is switched on.
class ColorGrading : public Component, public Grade, public Listed<ColorGrading> {
public:
    // As the oldest active one has it.
    static Grade now();
};
