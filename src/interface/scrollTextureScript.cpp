#include "engine/view/modelView.hpp"

// Lets the picture on its model run on while the player can see it.
class scrollTextureScript : public Component {
public:
    float speedX = 0, speedY = 0; // picture widths and heights in a second

    void step(float seconds) override {
        Ref<ModelView> view = object().get<ModelView>();
        if (view && view->seen()) view->offset(view->offset() + glm::vec2(speedX, speedY) * seconds);
    }
};

static const auto known =
    component<scrollTextureScript>().data<&scrollTextureScript::speedX, &scrollTextureScript::speedY>();
