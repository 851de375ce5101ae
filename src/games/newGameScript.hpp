#pragma once
#include "engine/scene/component.hpp"
#include <vector>

// The dialogs in which the player designs a game, or finds work to do for others.
class newGameScript : public Component {
public:
    std::vector<int> mmoAddonDevCosts; // of each part of an add-on for a subscription game
};
