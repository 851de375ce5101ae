#pragma once
#include "engine/draw/picture.hpp"
#include "engine/ui/widget.hpp"

// A step of the start-up: one picture, or a film of many, that comes and goes on its widget, with a sound.
// The pictures are numbered from 0: "Film/0", "Film/1" ...
class Splash : public Component {
public:
    std::string pictures;
    int count = 1;
    float fps = 20;
    float fadeInDuration = 0.3f, stayDuration = 1, fadeOutDuration = 0.3f; // a film stays as long as it lasts
    std::string sound;

    void StartSplash();
    void Skip() { ended_ = true; }
    bool ended() const { return ended_; }

    void start() override;
    void step(float seconds) override;

private:
    float timer_ = 0;
    bool ended_ = false;
};
