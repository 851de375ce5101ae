/*
 * Adds rot times the frame's seconds to the object's angles; an object without a ModelView counts
 * as seen.
 */
#include "interface/rotateScript.hpp"
#include "engine/view/modelView.hpp"

static const auto known = component<rotateScript>().data<&rotateScript::rot>();

void rotateScript::step(float seconds) {
    Ref<ModelView> view = object().get<ModelView>();
    if (deaktiviert || (view && !view->seen())) return;
    object().turn(object().angles() + rot * seconds);
}
