#include "interface/flyingMoneyUI.hpp"
#include "company/mainScript.hpp"
#include "company/states/building.hpp"
#include "interface/flyingMoneyScript.hpp"
#include "interface/overWorld.hpp"

static const auto known = component<flyingMoneyUI>();

void flyingMoneyUI::start() {
    if (fmS_) object().get<Widget>()->text("- $" + mS_->GetMoney(fmS_->amount));
    step(0);
}

void flyingMoneyUI::step(float) {
    if (!fmS_) return object().destroy();
    Widget& label = *object().get<Widget>();
    // Whoever places a piece of furniture sees at once what it costs.
    const bool placing = mS_->menuState == MenuState::placingObject;
    const bool shown = placing || mS_->ShowsOverlays();
    label.scale(shown && PlaceOver(label, fmS_->object().worldPosition()) ? 1 : 0);
}
