#pragma once
#include "engine/scene/world.hpp"
#include <string>
#include <vector>

class mainScript;

// Plays one piece of music after the other, in no order.
class musicScript : public Component {
public:
    std::vector<std::string> musicList;
    std::string first; // the piece that the scene begins with; none: any

    void step(float seconds) override;

private:
    int playing_ = -1;
    Main<mainScript> mS_;
};
