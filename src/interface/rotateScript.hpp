#pragma once
#include "engine/scene/component.hpp"

// Turns its object while the player can see it: a fan, a globe.
class rotateScript : public Component {
public:
    glm::vec3 rot{0};         // degrees in a second
    bool deaktiviert = false; // the player wants the furniture to stand still

    void step(float seconds) override;
};
