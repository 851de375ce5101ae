#include "interface/flyingMoneyUI.hpp"
#include "company/mainScript.hpp"
#include "engine/ui/canvas.hpp"
#include "engine/view/camera.hpp"
#include "interface/flyingMoneyScript.hpp"
#include "interface/interfaceScript.hpp"

static const auto known = component<flyingMoneyUI>();

void flyingMoneyUI::start() {
    if (fmS_) object().get<Widget>()->text("- $" + mS_->GetMoney(fmS_->amount));
    step(0);
}

void flyingMoneyUI::step(float) {
    const Camera* camera = Camera::current();
    if (!fmS_ || !camera) return object().destroy();
    Widget& label = *object().get<Widget>();
    // Whoever places a piece of furniture sees at once what it costs.
    const bool placing = mS_->menuState == MenuState::placingObject;
    const bool shown = placing || ifS_->ShowsOverlays();
    label.scale(shown ? 1 : 0);
    if (!shown) return;
    const glm::vec3 pixels = camera->project(fmS_->object().worldPosition());
    label.at(glm::vec2(pixels) * label.canvas()->unitsPerPixel());
}
