#include "hud/workIcon.hpp"
#include "company/mainScript.hpp"
#include "engine/input/input.hpp"
#include "interface/cameraScript.hpp"
#include "rooms/roomScript.hpp"

static const auto known = component<workIcon>().calls<&workIcon::Action>();

void workIcon::step(float seconds) {
    constexpr float longest = 120;
    const bool dialog = mS_->menuState != MenuState::none;
    if (!dialog) shown_ += seconds;
    const bool dismissed = !dialog && input().mouseReleased(1) && object().get<Widget>()->hovered();
    if (dismissed || shown_ > longest || !rS_) object().destroy();
}

void workIcon::Action() {
    if (mS_->menuState != MenuState::none || !rS_) return;
    cameraScript::GlideTo(rS_->Centre());
    rS_->KlickOnMainButton();
    object().destroy();
}
