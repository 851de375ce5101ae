#pragma once
#include "company/places.hpp"
#include "engine/scene/world.hpp"

class interfaceScript;

// On the button of a panel that the back key presses.
class cancelScript : public Component {
public:
    static constexpr int place = Place::panel;

    void step(float seconds) override;

private:
    Main<interfaceScript> ifS_;
};
