#pragma once
#include "engine/scene/component.hpp"

// Removes its object after some seconds.
class destroyTimeScript : public Component {
public:
    float time = 1;

    void step(float seconds) override;

private:
    float aktTime_ = 0;
};
