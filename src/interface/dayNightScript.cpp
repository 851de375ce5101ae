#include "interface/dayNightScript.hpp"
#include "engine/scene/world.hpp"
#include "engine/view/sun.hpp"
#include <cmath>

static const auto known =
    component<dayNightScript>()
        .data<&dayNightScript::color0, &dayNightScript::color1, &dayNightScript::duration>();

void dayNightScript::step(float seconds) {
    const double time = std::fmod(world().seconds(), 2.0 * duration);
    const bool day = time < 0.5 * duration || time > 1.5 * duration;
    object().get<Sun>()->fade(day ? color0 : color1, 0.01f, seconds);
}
