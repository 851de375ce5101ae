#pragma once
#include "engine/scene/world.hpp"

// Leads a new player through the first company.
class tutorialScript : public Component {
public:
    int step = 0; // 1 to 26 while it runs

    void NextStep(); // the player has done what this one asks for
};
