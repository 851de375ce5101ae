#include "interface/ambienceSoundScript.hpp"
#include "company/mainScript.hpp"
#include "engine/sound/sounds.hpp"

static const auto known = component<ambienceSoundScript>().data<&ambienceSoundScript::sound>();

void ambienceSoundScript::step(float seconds) {
    constexpr float usualPause = 42; // seconds
    if (world().effects.real(0, usualPause) > seconds || !mS_->InBuilding()) return;
    if (sound == "SoundAmbiencePhone" && mS_->telefonDisabled) return;
    if (sound == "SoundAmbienceBird" && mS_->birdDisabled) return;
    sounds().play(sound, mS_->volumeAmbience);
}
