#pragma once
#include "engine/scene/world.hpp"
#include <string>

class mainScript;

// Makes its object sound as long as it is on the screen.
class soundScript : public Component {
public:
    std::string sound;

    void StopSound();

    void step(float seconds) override;
    void switchedOff() override { StopSound(); }

private:
    int playing_ = -1;
    Main<mainScript> mS_;
};
