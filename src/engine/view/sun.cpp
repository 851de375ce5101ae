#include "engine/view/sun.hpp"
#include "engine/scene/type.hpp"

static const auto known = component<Sun>().data<&Sun::color, &Sun::intensity, &Sun::sky>();

Daylight Sun::now() {
    const Sun* sun = oldest([](const Sun&) { return true; });
    if (!sun) return {};
    return {sun->color, sun->intensity, sun->sky, glm::normalize(glm::vec3(sun->object().toWorld()[2]))};
}
