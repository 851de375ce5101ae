#pragma once
#include "engine/draw/picture.hpp"
#include "engine/ui/widget.hpp"

// A step of the start-up: its widget comes and goes, with a sound. That is a logo, or a film if it names
// pictures, which are numbered from 0: "Film/0", "Film/1" ...
class Splash : public Component {
public:
    std::string pictures;
    int count = 0; // of the pictures
    float fps = 20;
    float fadeInDuration = 0.3f, stayDuration = 1, fadeOutDuration = 0.3f; // a film stays as long as it lasts
    float m_DelayOnStartSeconds = 0;
    std::vector<Ref<Object>> m_ActivateObjectsOnPlay;
    std::string sound;
    float m_FadeOutSeconds = 0; // a speed: 2 takes half a second over what is left of the sound at the end

    void StartSplash() { enable(true); }
    // Ends it at once, and its sound too.
    void Skip();
    void StartAudioFadeOut();
    bool ended() const { return ended_; }
    bool sounding() const;

    void start() override;
    void step(float seconds) override;

private:
    void Show(float played);
    void End();
    Routine FadeAudio();

    float timer_ = 0;
    bool ended_ = false;
    int ticket_ = -1; // of the sound
};
