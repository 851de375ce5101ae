/*
 * Adds up the frame times and destroys its object in the first step where the sum exceeds the
 * limit.
 */
#include "engine/scene/type.hpp"

// Removes its object after some seconds.
class destroyTimeScript : public Component {
public:
    float time = 1;

    void step(float seconds) override {
        aktTime_ += seconds;
        if (aktTime_ > time) object().destroy();
    }

private:
    float aktTime_ = 0;
};

static const auto known = component<destroyTimeScript>().data<&destroyTimeScript::time>();
