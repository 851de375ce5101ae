#include "engine/scene/world.hpp"
#include "engine/view/modelView.hpp"

// The actor on a motion-capture stage, who rehearses one of twelve moves for good.
class motionCaptureCharScript : public Component {
public:
    void start() override {
        constexpr int moves = 12;
        object().get<ModelView>()->play("Anim" + std::to_string(world().effects.whole(1, moves + 1)));
    }
};

static const auto known = component<motionCaptureCharScript>();
