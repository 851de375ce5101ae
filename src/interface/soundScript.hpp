#pragma once
#include "engine/scene/world.hpp"
#include "engine/sound/sounds.hpp"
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
    LoopingSound playing_;
    Main<mainScript> mS_;
};
