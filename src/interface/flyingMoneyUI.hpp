#pragma once
#include "interface/overWorld.hpp"

class flyingMoneyScript;
class mainScript;

// The figure that one sees of flying money: it follows it on the screen. Those that come together, as on
// payday, and would cover each other are one: their sum.
class flyingMoneyUI : public Component {
public:
    static constexpr int place = roomSigns::after;

    Ref<flyingMoneyScript> fmS_;

    void start() override;
    void step(float seconds) override;

private:
    bool JoinOther();
    void Write();

    uint64_t since_ = 0; // the frame in which it came
    Main<mainScript> mS_;
};
