#pragma once
#include "engine/scene/component.hpp"

// The plain start-up, for a scene "start" without a SplashManager: leads to the title at once.
class splashScript : public Component {
public:
    void step(float seconds) override;

private:
    float timer_ = 0;
};
