#include "engine/view/camera.hpp"
#include "engine/view/modelView.hpp"

// Hides the model of a little thing while the camera is so far away that nobody would see it.
class lodScript : public Component {
public:
    float maxCameraOrtho = 20; // the largest size of the camera at which it is shown

    void step(float seconds) override {
        timer_ += seconds;
        if (timer_ < 0.5f) return; // hundreds of desks may have one
        timer_ = 0;
        if (const Camera* camera = Camera::current())
            object().get<ModelView>()->enable(camera->size <= maxCameraOrtho);
    }

private:
    float timer_ = 0; // seconds since it last looked
};

static const auto known = component<lodScript>().data<&lodScript::maxCameraOrtho>();
