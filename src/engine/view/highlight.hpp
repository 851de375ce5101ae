#pragma once
#include "engine/draw/color.hpp"
#include "engine/scene/component.hpp"
#include "engine/view/listed.hpp"

// Makes the models on one layer stand out: they get a rim, which also shows through whatever hides them.
//
//     setLayer(*desk.child("GFX"), Highlight::layer);
//     Highlight::current()->red = true;
class Highlight : public Component, public Listed<Highlight> {
public:
    static constexpr int layer = 22;

    Color color, warning; // of the rim, and of the rim and all within it while `red`
    bool red = false;     // what stands out is in the way, or can't stand where it is

    float glow = 0; // 0 to 1: how much more of its colour lies on all within the rim

    // The oldest active one; in a scene without one nothing stands out.
    static Highlight* current();
};

// Puts an object and all below it on a layer.
void setLayer(Object& object, int layer);
