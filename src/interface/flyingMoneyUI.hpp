#pragma once
#include "company/places.hpp"

class flyingMoneyScript;
class mainScript;

// The figure that one sees of flying money: it follows it on the screen.
class flyingMoneyUI : public Component {
public:
    static constexpr int place = Place::panel; // after all that moves

    Ref<flyingMoneyScript> fmS_;

    void start() override;
    void step(float seconds) override;

private:
    Main<mainScript> mS_;
};
