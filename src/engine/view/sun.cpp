/*
 * Picks the daylight of the oldest sun and eases its tint.
 */
#include "engine/view/sun.hpp"
#include "engine/scene/type.hpp"
#include <cmath>

static const auto known = component<Sun>().data<&Sun::color, &Sun::intensity, &Sun::sky>();

void Sun::fade(const Color& to, float share, float seconds) {
    // Independent of the frame rate: a share of 0.1 over a thirtieth of a second leaves 0.9
    // squared, 0.81 of the gap.
    const float left = std::pow(1 - share, 60 * seconds);
    for (float Color::*part : {&Color::r, &Color::g, &Color::b})
        tint.*part = to.*part + (tint.*part - to.*part) * left;
}

Daylight Sun::now() {
    const Sun* sun = oldest([](const Sun&) { return true; });
    if (!sun) return {};
    return {sun->color.tinted(sun->tint), sun->intensity, sun->sky.tinted(sun->tint),
            glm::normalize(glm::vec3(sun->object().toWorld()[2]))};
}
