#pragma once
#include "engine/draw/picture.hpp"
#include "engine/scene/world.hpp"

class mainScript;

// A monitor on a desk: it shines while somebody works there, and their lines run over it.
class screenScript : public Component {
public:
    Picture matOn; // what it shows then; without one it only shines
    bool scrolling = true;
    float speedX = 0, speedY = 0; // picture widths and heights in a second

    void start() override { Switch(false); }
    void step(float seconds) override;

private:
    void Switch(bool on);

    Main<mainScript> mS_;
    bool state_ = false; // it is on
    float timer_ = 0;    // seconds since it last looked for its employee
};
