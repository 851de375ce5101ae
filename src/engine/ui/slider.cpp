/*
 * Draws a value as a knob on a track and sets it from the pointer. Drawing and following the
 * pointer use the same track(), so the place of the knob and the value under the pointer belong
 * together. Both grab() and drag() end in follow(), the one place here that tells the widget of a
 * change.
 */
#include "engine/ui/slider.hpp"
#include <cmath>

namespace {
constexpr float knobSize = 26;
}

void Slider::set(float to) {
    // Rounds first and clamps last, so the limits hold: 2.6 between 0 and 2 becomes 3, then 2.
    value = std::clamp(whole ? std::round(to) : to, low, high);
}

// What the middle of the knob moves along.
Rect Slider::track(const Rect& area) const {
    // Half a knob is left free at both ends, so that the knob stays within the area. The width is
    // at least 1 because follow() divides by it.
    return {{area.left() + knobSize / 2, area.middle().y - 4}, {std::max(1.f, area.size.x - knobSize), 8}};
}

void Slider::draw(const Rect& area, const Rect&, const Brush& brush) const {
    const float share = high > low ? (value - low) / (high - low) : 0, fade = brush.usable ? 1 : 0.45f;
    const Rect track = this->track(area);
    brush.painter.box(track, {.fill = theme().track.faded(fade), .radius = 4});
    const float x = track.left() + track.size.x * share;
    // One notch for each whole step from the lower limit: -2 to 2 gives five.
    for (float notch = low; balance && notch <= high; ++notch) {
        const float at = track.left() + track.size.x * (notch - low) / (high - low);
        brush.painter.box({{at - 1.5f, track.middle().y - 8}, {3, 16}},
                          {.fill = theme().track.faded(fade), .radius = 1.5f});
    }
    const float from = balance ? track.middle().x : track.left();
    // The knob may be on either side of the middle, so the smaller x is the start and the distance
    // is the width.
    brush.painter.box({{std::min(from, x), track.at.y}, {std::abs(x - from), track.size.y}},
                      {.fill = theme().accent.faded(fade), .radius = 4});
    const Rect knob{{x - knobSize / 2, track.middle().y - knobSize / 2}, {knobSize, knobSize}};
    brush.painter.shadow(knob.moved({0, -1}), knobSize / 2, 5, theme().shadow.faded(fade));
    brush.painter.box(knob, {.fill = Color(),
                             .radius = knobSize / 2,
                             .border = theme().accent.faded(fade),
                             .borderWidth = brush.pressed ? 6.f : 4.f});
}

bool Slider::grab(glm::vec2 point) {
    follow(point);
    return true;
}

void Slider::drag(glm::vec2 point) {
    // grab() has already remembered its x, so a pointer that moves only up or down leaves the
    // value as it is.
    if (point.x != pointedAt_) follow(point);
}

void Slider::follow(glm::vec2 point) {
    pointedAt_ = point.x;
    const Edges& edges = widget().padding;
    Rect inner = widget().placing.area;
    inner = {inner.at + glm::vec2(edges.left, 0), inner.size - glm::vec2(edges.across(), 0)};
    const Rect track = this->track(inner);
    const float before = value;
    set(low + (high - low) * (point.x - track.left()) / track.size.x);
    // Compares after rounding and clamping: with whole numbers, a move from 2.1 to 2.3 stays at 2
    // and sends nothing.
    if (value != before) widget().act();
}

static const auto slider =
    component<Slider>().data<&Slider::low, &Slider::high, &Slider::value, &Slider::whole, &Slider::balance>();
