#include "engine/view/modelView.hpp"

// Takes the shadows from parts of a model: from all objects below it that are called "Cube".
class fixScript : public Component {
public:
    bool fixCubeShadow = false;

    void start() override {
        if (!fixCubeShadow) return;
        object().each<ModelView>([](ModelView& part) {
            if (part.object().name() == "Cube") part.leaveOutShadows();
        });
    }
};

static const auto known = component<fixScript>().data<&fixScript::fixCubeShadow>();
