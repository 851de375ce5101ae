#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/canvas.hpp"
#include <algorithm>

// Beside the pointer and below it; above it at the lower edge, where it would cover the bar that it explains.
void logicScript::Tooltip(std::string_view text) {
    if (!mS_->tooltipMain) return;
    Widget& panel = *mS_->tooltipMain;
    panel.show(true);
    mS_->tooltipText->text(text);
    const float units = panel.canvas()->unitsPerPixel();
    const glm::vec2 screen = panel.canvas()->area().size, size = panel.area().size;
    const glm::vec2 pointer = input().pointer() * units;
    constexpr float away = 50;
    glm::vec2 place = pointer + glm::vec2(48, -away - size.y);
    place.x = std::min(place.x, screen.x - 30 * units - size.x);
    if (place.y < 2) place.y = pointer.y + away;
    panel.at(place);
}
