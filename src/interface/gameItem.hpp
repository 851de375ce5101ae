#pragma once
#include "engine/scene/component.hpp"

class gameScript;

// A row of the list of the player's games on sale.
class gameItem : public Component {
public:
    Ref<gameScript> gS_;
};
