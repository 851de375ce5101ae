#include "interface/canvasScript.hpp"
#include "company/mainScript.hpp"
#include "engine/ui/canvas.hpp"

static const auto known = component<canvasScript>();

void canvasScript::step(float) {
    constexpr int leastWidth = 1024;
    object().get<Canvas>()->width = float(mS_->guiSize + leastWidth);
}
