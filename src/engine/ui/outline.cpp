/*
 * Draws a closed line through the corners: the remainder leads from the last one back to the
 * first, and without corners nothing is drawn.
 */
#include "engine/ui/outline.hpp"
#include "engine/draw/painter.hpp"
#include "engine/scene/type.hpp"

void Outline::draw(const Rect&, const Rect&, const Brush& brush) const {
    for (size_t i = 0; i < corners.size(); ++i)
        brush.painter.line(corners[i], corners[(i + 1) % corners.size()], thickness, color);
}

static const auto known = component<Outline>().data<&Outline::color, &Outline::thickness>();
