#pragma once
#include "engine/data/template.hpp"
#include "engine/scene/world.hpp"

class mainScript;
class roomScript;

// Says that a room has finished its work. A click leads to the room, a right click puts the icon away.
class workIcon : public Component {
public:
    // One more in the row. Work that repeats takes the place of its room's last notice of such work, and has
    // none if the row is full without it.
    static workIcon* Next(Object& row, const Template& icon, const Ref<roomScript>& room, bool repeats);

    void Action(); // the click

    void step(float seconds) override;

private:
    Ref<roomScript> rS_;
    bool repeats_ = false;
    float shown_ = 0; // seconds without a dialog
    Main<mainScript> mS_;
};
