/*
 * Lifts its object by one unit at the start and by about 3 more in 1.5 seconds, then destroys it.
 */
#include "interface/flyingMoneyScript.hpp"
#include "company/mainScript.hpp"
#include "company/templates.hpp"
#include "interface/flyingMoneyUI.hpp"

static const auto known = component<flyingMoneyScript>().data<&flyingMoneyScript::amount>();

void flyingMoneyScript::start() {
    object().place(object().position() + glm::vec3(0, 1, 0));
    Object& text = mS_->prefabsGUI.at(PrefabGUI::costLabel).make(&mS_->CanvasOverlays->object());
    // The label reads amount and position through this, and removes itself once this object is
    // gone.
    text.get<flyingMoneyUI>()->fmS_ = this;
}

void flyingMoneyScript::step(float seconds) {
    constexpr float speed = 2; // units a second
    object().place(object().position() + glm::vec3(0, speed * seconds, 0));
    left_ -= seconds;
    if (left_ <= 0) object().destroy();
}
