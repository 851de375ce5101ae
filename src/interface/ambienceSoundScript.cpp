#include "company/mainScript.hpp"

// A sound that is heard now and then in a building: somebody's telephone, a bird.
class ambienceSoundScript : public Component {
public:
    std::string sound;

    void step(float seconds) override {
        constexpr float usualPause = 42; // seconds
        if (world().effects.real(0, usualPause) > seconds || !mS_->InBuilding()) return;
        if (sound == "SoundAmbiencePhone" && mS_->telefonDisabled) return;
        if (sound == "SoundAmbienceBird" && mS_->birdDisabled) return;
        sounds().play(sound, mS_->volumeAmbience);
    }

private:
    Main<mainScript> mS_;
};

static const auto known = component<ambienceSoundScript>().data<&ambienceSoundScript::sound>();
