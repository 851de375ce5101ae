#include "interface/scrollTextureScript.hpp"
#include "engine/view/modelView.hpp"

static const auto known =
    component<scrollTextureScript>().data<&scrollTextureScript::speedX, &scrollTextureScript::speedY>();

void scrollTextureScript::step(float seconds) {
    Ref<ModelView> view = object().get<ModelView>();
    if (view && view->seen()) view->offset(view->offset() + glm::vec2(speedX, speedY) * seconds);
}
