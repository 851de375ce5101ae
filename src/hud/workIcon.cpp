#include "hud/workIcon.hpp"
#include "company/mainScript.hpp"
#include "engine/input/input.hpp"
#include "hud/tutorialScript.hpp"
#include "interface/cameraScript.hpp"
#include "rooms/roomScript.hpp"
#include <algorithm>

static const auto known = component<workIcon>().calls<&workIcon::Action>();

// The first stands at the left and others join on its right. In a full row the oldest makes room where it is:
// so none ever moves away from under the pointer when another comes.
workIcon* workIcon::Next(Object& row, const Template& icon, const Ref<roomScript>& room, bool repeats) {
    constexpr size_t most = 8;
    const std::vector<Object*>& icons = row.children();
    const auto age = [](const Object* one) { return one->get<workIcon>()->shown_; };
    const auto isLast = [&](const Object* one) {
        return repeats && one->get<workIcon>()->repeats_ && one->get<workIcon>()->rS_ == room;
    };
    auto place = std::ranges::find_if(icons, isLast);
    if (place == icons.end() && icons.size() >= most) {
        if (repeats) return nullptr;
        place = std::ranges::max_element(icons, {}, age);
    }
    workIcon& next = *(place == icons.end() ? icon.make(&row) : **place).get<workIcon>();
    next.rS_ = room;
    next.repeats_ = repeats;
    next.shown_ = 0;
    return &next;
}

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
    if (!Main<tutorialScript>()->Runs()) rS_->KlickOnMainButton();
    object().destroy();
}
