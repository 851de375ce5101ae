#pragma once
#include "engine/scene/component.hpp"

// A monitor on a desk: it shines while somebody works there.
class screenScript : public Component {
public:
    void start() override;
    void step(float seconds) override;

private:
    float timer_ = 0;
};
