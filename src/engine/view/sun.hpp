#pragma once
#include "engine/draw/color.hpp"
#include "engine/scene/component.hpp"
#include "engine/view/listed.hpp"

// The daylight of the scene; it falls along its object's z axis. Weather changes the colour.
class Sun : public Component, public Listed<Sun> {
public:
    Color color{1, 0.96f, 0.88f};
    float intensity = 1;
    Color sky{0.93f, 0.93f, 0.9f}; // what lies behind everything

    static const Sun* current(); // the oldest active one, or none
};
