/*
 * Fits the root widget to the screen, measured in canvas units.
 */
#include "engine/ui/canvas.hpp"
#include "engine/input/screen.hpp"
#include "engine/ui/ui.hpp"

float Canvas::unitsPerPixel() const {
    // The max avoids a division by zero; 1324 units across 2648 pixels make 0.5.
    return width / float(std::max(1, screen().width));
}

Rect Canvas::area() const {
    return {{0, 0}, {width, float(screen().height) * unitsPerPixel()}};
}

void Canvas::layout() {
    place(*object().get<Widget>(), area());
}

void Canvas::made() {
    if (!object().get<Widget>()) object().add<Widget>();
    ui().enter(*this);
}

static const auto canvas = component<Canvas>().data<&Canvas::width, &Canvas::order, &Canvas::sheer>();
