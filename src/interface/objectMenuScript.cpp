/*
 * Opens and closes a window by its show flag. Cancel only clears the flag, and the next step does
 * the hiding; SetActive does it at once.
 */
#include "interface/objectMenuScript.hpp"
#include "company/mainScript.hpp"
#include "interface/firstFocus.hpp"
#include "interface/menuScript.hpp"

using M = objectMenuScript;
static const auto known =
    component<M>().data<&M::show, &M::animate, &M::alwaysRender>().calls<&M::Open, &M::Cancel>();

void objectMenuScript::step(float seconds) {
    if (!show && !alwaysRender) return SetActive(false);
    // Only the first step after a hiding finds isActive_ false, so the focus is set once per
    // opening and the player can then move it.
    if (!std::exchange(isActive_, true)) SelectFirstFocus(object());
    GrowPanel(*object().get<Widget>(), seconds, !animate || mS_->windowAnim);
}

void objectMenuScript::SetActive(bool on) {
    Widget& window = *object().get<Widget>();
    show = on;
    window.show(on);
    window.interactable(on);
    if (on) return;
    // Together with the zeros below this prepares the next opening: the focus is chosen anew and
    // the window grows from nothing.
    isActive_ = false;
    window.alpha(0);
    window.scale(0);
}
