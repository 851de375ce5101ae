#include "interface/soundScript.hpp"
#include "company/mainScript.hpp"
#include "interface/overWorld.hpp"

static const auto known =
    component<soundScript>().data<&soundScript::sound>().calls<&soundScript::StopSound>();

void soundScript::step(float) {
    constexpr float faint = 0.1f; // below it nothing is heard, so nothing need be played
    if (PixelOf(object().worldPosition()) && mS_->volumeObjects >= faint)
        playing_.keep(sound, mS_->volumeObjects);
    else
        StopSound();
}

void soundScript::StopSound() {
    playing_.stop();
}
