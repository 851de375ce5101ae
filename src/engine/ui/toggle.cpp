/*
 * Draws a switch of fixed size at the left of its place, halfway up; its colour and the side of
 * its knob show whether it is on.
 */
#include "engine/ui/toggle.hpp"

void Toggle::draw(const Rect&, const Rect& whole, const Brush& brush) const {
    const glm::vec2 size{48, 28};
    Rect track{{whole.left(), whole.middle().y - size.y / 2}, size};
    float fade = brush.usable ? 1 : 0.45f;
    Color fill = on ? theme().accent : theme().track;
    brush.painter.box(track, {.fill = fill.faded(fade), .radius = size.y / 2});
    // When on, the knob begins 48 - 28 = 20 further right, at the other end of the track.
    Rect knob = Rect{track.at + glm::vec2(on ? size.x - size.y : 0, 0), {size.y, size.y}}.inset(3);
    brush.painter.shadow(knob.moved({0, -1}), knob.size.y / 2, 4, theme().shadow.faded(fade));
    brush.painter.box(knob, {.fill = Color(), .radius = knob.size.y / 2});
}

static const auto toggle = component<Toggle>().data<&Toggle::on>();
