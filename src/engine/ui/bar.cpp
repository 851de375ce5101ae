#include "engine/ui/bar.hpp"

void Bar::draw(const Rect& area, const Rect&, const Brush& brush) const {
    const float radius = area.size.y / 2;
    brush.painter.box(area, {.fill = theme().track, .radius = radius});
    if (share <= 0) return;
    // Never shorter than it is high, so that its ends stay round.
    Rect full{area.at, {std::max(area.size.y, area.size.x * share), area.size.y}};
    brush.painter.box(full, {.fill = color.value_or(theme().accent), .radius = radius});
}

static const auto bar = component<Bar>().data<&Bar::share, &Bar::color>();
