#pragma once
#include "engine/scene/component.hpp"

// What the dialogs about subscription games share.
class mmoScript : public Component {
public:
    int selectedMMOGame = -1; // ID of the new game whose price the player sets; whoever opens that says which
};
