/*
 * Converts between places in the building, pixels and canvas units. PlaceOver projects a place,
 * scales the pixel to the canvas, and has roomSigns push the widget clear of signs and panels.
 */
#include "interface/overWorld.hpp"
#include "engine/input/input.hpp"
#include "engine/input/screen.hpp"
#include "engine/ui/canvas.hpp"
#include "engine/ui/widget.hpp"
#include "engine/view/camera.hpp"

std::optional<glm::vec2> PixelOf(const glm::vec3& place) {
    const Camera* camera = Camera::current();
    if (!camera) return {};
    const glm::vec2 pixel = camera->project(place), size(screen().width, screen().height);
    // A pixel that clamping leaves alone is on the screen, edges included.
    return glm::clamp(pixel, glm::vec2(0), size) == pixel ? std::optional(pixel) : std::nullopt;
}

bool PlaceOver(Widget& widget, const glm::vec3& place, Way way, glm::vec2 shift) {
    const std::optional<glm::vec2> pixel = PixelOf(place);
    if (!pixel) return false;
    const glm::vec2 home = *pixel * widget.canvas()->unitsPerPixel() + shift;
    // The size is worked out afresh, since the widget may not have been laid out at its new place
    // yet.
    widget.at(home + Main<roomSigns>()->Past(widget.areaAt(home, SizeOf(widget)), way));
    return true;
}

Rect PlacedArea(Widget& widget) {
    return widget.areaAt(widget.position(), SizeOf(widget));
}

glm::vec2 SizeOf(Widget& widget) {
    const float width = widthOf(widget).wish;
    return {width, heightOf(widget, width).wish};
}

glm::vec3 FloorAt(glm::vec2 pixel) {
    const Ray ray = Camera::current()->ray(pixel);
    // Follows the ray to height 0. From a height of 10 with along.y at -0.5 that is 20 times
    // along. The ray must not run level with the floor.
    return ray.from - ray.along * (ray.from.y / ray.along.y);
}

glm::vec3 PointedFloor() {
    return FloorAt(input().pointer());
}
