#pragma once
#include "engine/draw/color.hpp"
#include "engine/scene/component.hpp"
#include "engine/view/listed.hpp"

struct Daylight {
    Color color{1, 0.95f, 0.86f};
    float intensity = 1;
    Color sky{0.93f, 0.93f, 0.9f}; // what lies behind everything
};

// The daylight of the scene; it falls along its object's z axis. Weather changes its values.
class Sun : public Component, public Listed<Sun>, public Daylight {
public:
    static const Sun* current(); // the oldest active one, or none
};
