#include "interface/canvasScript.hpp"
#include "company/mainScript.hpp"
#include "engine/input/screen.hpp"
#include "engine/ui/canvas.hpp"

static const auto known = component<canvasScript>();

void canvasScript::step(float) {
    constexpr int leastWidth = 1024;
    constexpr float leastHeight = 576; // else the largest sizes leave no room for a dialog on a wide screen
    const float shape = float(screen().width) / float(std::max(screen().height, 1));
    object().get<Canvas>()->width =
        std::max(float(mS_->guiSize + leastWidth), std::round(leastHeight * shape));
}
