#pragma once
#include "engine/draw/picture.hpp"
#include "engine/scene/component.hpp"
#include <vector>

// A television: now a programme, now noise that rolls over the screen.
class tvScript : public Component {
public:
    std::vector<Picture> bmpTextures; // programmes
    Picture bmpRauschen;              // noise
    bool deaktiviert = false;         // the player wants furniture to stand still

    void step(float seconds) override;

private:
    void ScrollTexture(float seconds);

    float timer_ = 0;       // seconds until the next noise
    float rauschTimer_ = 0; // seconds of noise that are left
};
