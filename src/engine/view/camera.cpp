/*
 * Turns world points into pixels and back, and tests what is on the screen. All of it goes through
 * sight(), which keeps the inverse of the object's place until moved() drops it. The extent is
 * worked out on each call, so a new screen size or zoom takes effect at once.
 */
#include "engine/view/camera.hpp"
#include "engine/input/screen.hpp"
#include "engine/scene/type.hpp"
#include <glm/gtc/matrix_inverse.hpp>

static const auto known = component<Camera>().data<&Camera::size, &Camera::draws>();

namespace {
constexpr float behind = 200; // where rays begin
} // namespace

const Camera* Camera::current() {
    return oldest([](const Camera& camera) { return camera.draws; });
}

Sight Camera::sight() const {
    if (!std::exchange(known_, true)) {
        glm::mat4 place = object().toWorld();
        // Takes the object's scale out of the axes, so that only `size` zooms.
        for (int axis = 0; axis < 3; ++axis)
            place[axis] = glm::vec4(glm::normalize(glm::vec3(place[axis])), 0);
        fromWorld_ = glm::affineInverse(place);
    }
    float shape = float(screen().width) / float(std::max(screen().height, 1));
    return {fromWorld_, {size * shape, size}};
}

glm::vec3 Camera::project(const glm::vec3& point) const {
    Sight sight = this->sight();
    glm::vec3 seen = sight.fromWorld * glm::vec4(point, 1);
    glm::vec2 half = glm::vec2(screen().width, screen().height) * 0.5f;
    // At a width of 800 and an extent of 10, x = 5 lands on pixel 400 + 0.5 * 400 = 600.
    return {half + glm::vec2(seen) / sight.extent * half, seen.z};
}

glm::vec3 Camera::pointAt(glm::vec2 pixel, float distance) const {
    Sight sight = this->sight();
    glm::vec2 half = glm::vec2(screen().width, screen().height) * 0.5f;
    return glm::inverse(sight.fromWorld) * glm::vec4((pixel - half) / half * sight.extent, distance, 1);
}

Ray Camera::ray(glm::vec2 pixel) const {
    // Distances along this ray count from 200 units behind the camera's plane, not from the
    // camera.
    return {pointAt(pixel, -behind), sight().way()};
}

bool Camera::sees(const Box& box) const {
    if (box.empty()) return false;
    Sight sight = this->sight();
    // This is a box around the turned box, so one just outside a corner of the screen may still
    // count as seen. Depth isn't tested.
    Box seen = box.moved(sight.fromWorld);
    return seen.low.x < sight.extent.x && seen.high.x > -sight.extent.x && seen.low.y < sight.extent.y &&
           seen.high.y > -sight.extent.y;
}
