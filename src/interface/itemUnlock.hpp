#pragma once
#include "engine/draw/picture.hpp"
#include "engine/scene/world.hpp"

class mainScript;

// An entry in the list of unlocks: its picture says whether the studio has come that far.
class itemUnlock : public Component {
public:
    int id = 0; // UnlockIndex
    Picture iconTrue, iconFalse;

    void step(float seconds) override;

private:
    Main<mainScript> mS_;
};
