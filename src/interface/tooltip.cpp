#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/ui.hpp"
#include "interface/canvasScript.hpp"
#include "interface/firstFocus.hpp"
#include <algorithm>
#include <limits>

namespace {

// Looks for a place near the pointer that hides no button, least of all the one that is the point of its
// panel and those beside the one that it explains: they are likely to be pressed next.
struct PlaceOfTooltip {
    const Canvas& canvas;
    const Widget* explained;
    glm::vec2 size, pointer;
    glm::vec2 best{0};
    float least = std::numeric_limits<float>::max();

    // Below an area, above it and at its sides.
    void Beside(const Rect& area) {
        constexpr float gap = 10, edge = 2;
        const glm::vec2 slack = glm::max((area.size - size) / 2.f, glm::vec2(0));
        const glm::vec2 nearest = area.middle() + glm::clamp(pointer - area.middle(), -slack, slack);
        for (const glm::vec2 way : {glm::vec2(0, -1), {0, 1}, {1, 0}, {-1, 0}}) {
            const glm::vec2 outside = area.middle() + way * ((area.size + size) / 2.f + gap);
            const glm::vec2 corner = glm::mix(nearest, outside, glm::abs(way)) - size / 2.f;
            Consider({glm::clamp(corner, glm::vec2(edge), canvas.area().size - size - edge), size});
        }
    }

private:
    void Consider(const Rect& place) {
        constexpr float air = 8;
        if (place.inset(-air).contains(pointer)) return;
        const glm::vec2 closest = glm::clamp(pointer, place.at, place.at + place.size);
        float cost = glm::distance(pointer, closest);
        constexpr glm::ivec2 points(9, 5);
        for (int i = 0; i < points.x * points.y && cost < least; ++i) {
            const glm::vec2 share = glm::vec2(i % points.x, i / points.x) / glm::vec2(points - 1);
            cost += Hides(place.at + place.size * share);
        }
        if (cost >= least) return;
        least = cost;
        best = place.at;
    }

    // What it costs to lie on this point: so many canvas units farther away would be as good.
    float Hides(glm::vec2 point) const {
        const Widget* button = ui().buttonAt(point / canvas.unitsPerPixel());
        if (!button) return 0;
        if (button->object().get<firstFocus>()) return 1000;
        return explained && button->object().parent() == explained->object().parent() ? 40 : 8;
    }
};

} // namespace

void logicScript::Tooltip(std::string_view text) {
    if (!mS_->tooltipMain) return;
    Widget& panel = *mS_->tooltipMain;
    const bool opens = !panel.shown();
    if (opens) panel.object().toFront(); // the tutorial's note lies here too
    panel.show(true);
    mS_->tooltipText->text(text);

    constexpr float hand = 40;
    const Canvas& canvas = *panel.canvas();
    const glm::vec2 pointer = input().pointer() * canvas.unitsPerPixel();
    const int third = int(world().seconds() * 3); // of a second: a dialog may have opened under it
    const std::tuple wanted(Ref(ui().explained()), pointer, panel.area().size, third);
    if (std::exchange(tooltipFor_, wanted) == wanted && !opens) return;
    PlaceOfTooltip place{canvas, ui().explained(), panel.area().size, pointer};
    place.Beside({pointer - hand, glm::vec2(2 * hand)});
    for (Widget* around = ui().explained(); around; around = Widget::of(around->object().parent()))
        place.Beside(AreaOn(canvas, *around));
    panel.at(place.best);
}
