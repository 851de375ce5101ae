#include "interface/menuScript.hpp"
#include "controller/mainScript.hpp"
#include <algorithm>

static const auto known =
    component<menuScript>().data<&menuScript::states, &menuScript::animate, &menuScript::alwaysRender>();

bool menuScript::IsMenuState() const {
    return alwaysRender || std::find(states.begin(), states.end(), mS_->menuState) != states.end();
}

void menuScript::start() {
    SetActive(false);
}

void menuScript::step(float seconds) {
    if (IsMenuState() != isActive_) SetActive(!isActive_);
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
