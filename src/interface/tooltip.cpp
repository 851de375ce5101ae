#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/canvas.hpp"
#include <algorithm>

// Below and beside the pointer, as far as the screen allows.
void logicScript::Tooltip(std::string_view text) {
    if (!mS_->tooltipMain) return;
    Widget& panel = *mS_->tooltipMain;
    panel.show(true);
    mS_->tooltipText->text(text);
    float units = panel.canvas()->unitsPerPixel();
    glm::vec2 screen = panel.canvas()->area().size, size = panel.area().size;
    glm::vec2 place = input().pointer() * units + glm::vec2(48, -50 - size.y);
    place.x = std::min(place.x, screen.x - 30 * units - size.x);
    panel.at({place.x, std::max(place.y, 2.0f)});
}
