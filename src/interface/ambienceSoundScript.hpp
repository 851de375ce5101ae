#pragma once
#include "engine/scene/world.hpp"
#include <string>

class mainScript;

// A sound that is heard now and then in a building: somebody's telephone, a bird.
class ambienceSoundScript : public Component {
public:
    std::string sound;

    void step(float seconds) override;

private:
    Main<mainScript> mS_;
};
