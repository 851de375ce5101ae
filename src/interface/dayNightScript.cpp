#include "engine/scene/world.hpp"
#include "engine/view/sun.hpp"
#include <cmath>

// Lets the sun on the same object swing between two colours. Not for scenes with weather, which has a hand on
// the light too.
class dayNightScript : public Component {
public:
    Color color0, color1; // by day and by night
    float duration = 50;  // seconds from one to the other

    void step(float seconds) override {
        const double time = std::fmod(world().seconds(), 2.0 * duration);
        const bool day = time < 0.5 * duration || time > 1.5 * duration;
        object().get<Sun>()->fade(day ? color0 : color1, 0.01f, seconds);
    }
};

static const auto known =
    component<dayNightScript>()
        .data<&dayNightScript::color0, &dayNightScript::color1, &dayNightScript::duration>();
