#include "interface/canvasScript.hpp"
#include "company/mainScript.hpp"
#include "engine/input/screen.hpp"
#include "engine/ui/canvas.hpp"
#include <utility>

static const auto known = component<canvasScript>().data<&canvasScript::dialogs>();

void canvasScript::start() {
    if (dialogs) upperBar_ = dialogs->padding.top + Widget::of(&object())->padding.top;
    step(0);
}

void canvasScript::step(float) {
    constexpr float leastWidth = 1024, usualShape = 16 / 9.f;
    const float shape = float(screen().width) / float(std::max(screen().height, 1));
    // A wider screen shows everything as large as one of the usual shape and the same height.
    const float width = (leastWidth + float(mS_->guiSize)) * std::max(1.f, shape / usualShape);
    const float excess = Excess({width, width / shape});
    object().get<Canvas>()->width = width * excess;
    if (!dialogs) return;
    const float top = upperBar_ * excess - Widget::of(&object())->padding.top;
    if (std::exchange(dialogs->padding.top, top) != top) dialogs->changed();
}

// How many times too large the open dialog is. It is shown smaller then, as far as it stays easy to read.
float canvasScript::Excess(glm::vec2 room) const {
    constexpr float most = 1.35f;
    const menuScript* dialog = dialogs ? PanelOf(mS_->menuState) : nullptr;
    if (!dialog) return 1;
    Widget& panel = *Widget::of(&dialog->object());
    const Edges& edges = Widget::of(&object())->padding;
    const float width = widthOf(panel).wish;
    const float across = (width + edges.across()) / room.x;
    const float upright =
        dialog->whole ? (heightOf(panel, width).wish + edges.bottom) / (room.y - upperBar_) : 1;
    return std::clamp(std::max(across, upright), 1.f, most);
}

Rect AreaOn(const Canvas& canvas, Widget& widget) {
    const Rect& area = widget.area();
    const float size = canvas.unitsPerPixel() / widget.canvas()->unitsPerPixel();
    return {area.at * size, area.size * size};
}
