#pragma once
#include "engine/scene/component.hpp"

// Lets the picture on its model run on while the player can see it.
class scrollTextureScript : public Component {
public:
    float speedX = 0, speedY = 0; // picture widths and heights in a second

    void step(float seconds) override;
};
