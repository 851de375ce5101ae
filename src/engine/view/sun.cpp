#include "engine/view/sun.hpp"
#include "engine/scene/type.hpp"
#include <cmath>

static const auto known = component<Sun>().data<&Sun::color, &Sun::intensity, &Sun::sky>();

static Color times(const Color& a, const Color& b) {
    return {a.r * b.r, a.g * b.g, a.b * b.b, a.a * b.a};
}

void Sun::fade(const Color& to, float share, float seconds) {
    const float left = std::pow(1 - share, 60 * seconds);
    for (float Color::*part : {&Color::r, &Color::g, &Color::b}) tint.*part = to.*part + (tint.*part - to.*part) * left;
}

Daylight Sun::now() {
    const Sun* sun = oldest([](const Sun&) { return true; });
    if (!sun) return {};
    return {times(sun->color, sun->tint), sun->intensity, times(sun->sky, sun->tint), glm::normalize(glm::vec3(sun->object().toWorld()[2]))};
}
