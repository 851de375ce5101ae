#include "engine/view/camera.hpp"
#include "engine/input/screen.hpp"
#include "engine/scene/type.hpp"

static const auto known = component<Camera>().data<&Camera::size, &Camera::draws>();

namespace {
constexpr float behind = 200; // where rays begin
} // namespace

const Camera* Camera::current() {
    return oldest([](const Camera& camera) { return camera.draws; });
}

glm::vec2 Camera::extent() const {
    return {size * float(screen().width) / float(std::max(screen().height, 1)), size};
}

glm::mat4 Camera::fromWorld() const {
    glm::mat4 place = object().toWorld();
    for (int axis = 0; axis < 3; ++axis)
        place[axis] = glm::vec4(glm::normalize(glm::vec3(place[axis])), 0);
    return glm::inverse(place);
}

glm::vec3 Camera::project(const glm::vec3& point) const {
    glm::vec3 seen = fromWorld() * glm::vec4(point, 1);
    glm::vec2 half = glm::vec2(screen().width, screen().height) * 0.5f;
    return {half + glm::vec2(seen) / extent() * half, seen.z};
}

glm::vec3 Camera::pointAt(glm::vec2 pixel, float distance) const {
    glm::vec2 half = glm::vec2(screen().width, screen().height) * 0.5f;
    glm::vec2 seen = (pixel - half) / half * extent();
    return glm::inverse(fromWorld()) * glm::vec4(seen, distance, 1);
}

Ray Camera::ray(glm::vec2 pixel) const {
    glm::vec3 along = glm::normalize(glm::vec3(object().toWorld()[2]));
    return {pointAt(pixel, -behind), along};
}

bool Camera::sees(const Box& box) const {
    if (box.empty()) return false;
    Box seen = box.moved(fromWorld());
    glm::vec2 half = extent();
    return seen.low.x < half.x && seen.high.x > -half.x && seen.low.y < half.y && seen.high.y > -half.y;
}
