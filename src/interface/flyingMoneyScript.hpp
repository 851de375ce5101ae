#pragma once
#include "engine/scene/world.hpp"

class mainScript;

// Money that was just spent, rising from the place in the building where it went. Whoever makes one sets the
// amount.
class flyingMoneyScript : public Component {
public:
    int amount = 0;

    void start() override;
    void step(float seconds) override;

private:
    float left_ = 1.5f; // seconds
    Main<mainScript> mS_;
};
