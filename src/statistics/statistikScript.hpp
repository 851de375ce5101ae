#pragma once
#include "engine/scene/world.hpp"

// Statistics, and the lists of saved games.
class statistikScript : public Component {
public:
    // Will read what stands on each slot: company, date, or why it can't be loaded.
    void LoadSlotStrings() {}
};
