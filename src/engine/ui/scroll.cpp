/*
 * Keeps how far a list is scrolled, and draws and drags its bar. offset_ is what shows now, goal_
 * is where gliding leads, and wanted_ is a place given as a share of the way, which fit() applies
 * anew at each call until to() clears it. Scrolling goes through to(), which keeps the offset
 * between 0 and most().
 */
#include "engine/ui/scroll.hpp"
#include "engine/ui/canvas.hpp"

namespace {
constexpr float barWidth = 6, barReach = 28, shortestBar = 44; // it is grabbed well beside it, too
constexpr float emptiest = 0.4f;   // of its usual height, for a list with hardly any rows
constexpr float usualScreen = 800; // canvas units; what a screen has beyond that goes to long lists
} // namespace

Scroll* Scroll::of(const Widget& widget) {
    Content* content = widget.content();
    return content && &content->type() == &typeOf<Scroll>() ? static_cast<Scroll*>(content) : nullptr;
}

void Scroll::to(float offset) {
    offset = std::clamp(offset, 0.f, most());
    goal_ = offset;
    wanted_.reset();
    if (offset == offset_) return;
    offset_ = offset;
    widget().changed();
}

void Scroll::glide(float by) {
    goal_ = std::clamp(goal_ + by, 0.f, most());
}

bool Scroll::moveOn(float seconds) {
    float goal = goal_, way = goal - offset_;
    bool arrives = std::abs(way) < 1;
    // to() also overwrites goal_ with the step it takes, so the goal is kept aside and put back
    // below. From 0 towards 100, 0.05 seconds cover 0.05 * 14 = 0.7 of the way, which is 70. Less
    // than one unit counts as arrived, or the steps would shrink without end.
    to(arrives ? goal : offset_ + way * std::min(1.f, seconds * 14));
    goal_ = std::min(goal, most());
    return !arrives;
}

void Scroll::value(float to) {
    wanted_ = std::clamp(to, 0.f, 1.f);
    widget().changed();
}

float Scroll::wish(float rows) {
    if (usualHeight <= 0) return rows;
    const Canvas* canvas = widget().canvas();
    const float spare = canvas ? std::max(0.f, canvas->area().size.y - usualScreen) : 0;
    // With a usual height of 300 on a canvas 1000 high, the rows get between 300 * 0.4 = 120 and
    // 300 + 200 = 500.
    return wished_ = std::max(wished_, std::clamp(rows, usualHeight * emptiest, usualHeight + spare));
}

void Scroll::fit(float inside, float view) {
    inside_ = inside;
    view_ = view;
    if (wanted_) goal_ = offset_ = (1 - *wanted_) * most();
    offset_ = std::min(offset_, most());
    goal_ = std::min(goal_, most());
}

Rect Scroll::bar(const Rect& whole) const {
    // This divides by most(), so the list must scroll. A view of 400 on rows of 1600 gives a place
    // 400 high a bar of 100; at offset 600 of 1200 its top is 300 * 600 / 1200 = 150 down.
    float length = std::max(shortestBar, whole.size.y * view_ / inside_);
    float top = whole.top() - (whole.size.y - length) * offset_ / most();
    return {{whole.right() - barWidth, top - length}, {barWidth, length}};
}

void Scroll::drawBar(const Rect& whole, const Brush& brush) const {
    if (!scrolls()) return;
    brush.painter.box(bar(whole), {.fill = brush.ink.faded(0.3f), .radius = barWidth / 2});
}

bool Scroll::grab(glm::vec2 point) {
    const Rect& whole = widget().placing.area;
    if (barLocked || !scrolls() || point.x < whole.right() - barReach) return false;
    const Rect bar = this->bar(whole);
    // Beside the bar it jumps there.
    bool on = point.y >= bar.bottom() && point.y <= bar.top();
    grabbedAt_ = on ? bar.top() - point.y : bar.size.y / 2;
    return true;
}

void Scroll::drag(glm::vec2 point) {
    const Rect& whole = widget().placing.area;
    float way = whole.size.y - bar(whole).size.y;
    // The reverse of bar(): grabbedAt_ is taken off so that the bar stays under the pointer where
    // it was grabbed.
    if (way > 0) to((whole.top() - point.y - grabbedAt_) / way * most());
}

static const auto scroll = component<Scroll>().data<&Scroll::usualHeight, &Scroll::keepsBarRoom>();
