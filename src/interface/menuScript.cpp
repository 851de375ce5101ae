#include "interface/menuScript.hpp"
#include "controller/mainScript.hpp"
#include <algorithm>

static const auto known =
    component<menuScript>().data<&menuScript::states, &menuScript::animate, &menuScript::alwaysRender>();

bool menuScript::IsMenuState(int state) const {
    return alwaysRender || std::find(states.begin(), states.end(), state) != states.end();
}

bool HasPanel(int state) {
    const auto& panels = Main<mainScript>()->panels;
    return std::any_of(panels.begin(), panels.end(), [state](const Ref<menuScript>& panel) {
        return panel && !panel->alwaysRender && panel->IsMenuState(state);
    });
}

void menuScript::start() {
    mS_->panels.push_back(*this);
    SetActive(false);
}

void menuScript::step(float seconds) {
    if (IsMenuState(mS_->menuState) != isActive_) SetActive(!isActive_);
    Widget& panel = *object().get<Widget>();
    if (!isActive_ || panel.alpha() >= 1) return;
    const bool atOnce = !animate || mS_->windowAnim;
    const float size = atOnce ? 1 : std::min(panel.alpha() + 5 * seconds, 1.f);
    panel.alpha(size);
    panel.scale(size);
}

// The panel itself stays active, since it watches the state; all that is in it rests while it is hidden.
void menuScript::SetActive(bool on) {
    isActive_ = on;
    Widget& panel = *object().get<Widget>();
    panel.interactable(on);
    for (Object* child : object().children())
        child->activate(on);
    if (on) return object().toFront();
    panel.alpha(0);
    panel.scale(0);
}
