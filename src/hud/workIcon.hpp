#pragma once
#include "engine/data/template.hpp"
#include "engine/scene/world.hpp"

class mainScript;
class roomScript;

// Says that a room has finished its work. A click leads to the room, a right click puts the icon away.
class workIcon : public Component {
public:
    // One more in the row.
    static workIcon& Next(Object& row, const Template& icon);

    Ref<roomScript> rS_;

    void Action(); // the click

    void step(float seconds) override;

private:
    float shown_ = 0; // seconds without a dialog
    Main<mainScript> mS_;
};
