#pragma once
#include "engine/scene/world.hpp"

class mainScript;

// A row of the graphics qualities; its part "Mark" shows which one is set.
class qualityButton : public Component {
public:
    int quality = 0;

    void step(float seconds) override;

private:
    Main<mainScript> mS_;
};
