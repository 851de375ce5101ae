#include "interface/soundScript.hpp"
#include "company/mainScript.hpp"
#include "engine/input/screen.hpp"
#include "engine/sound/sounds.hpp"
#include "engine/view/camera.hpp"

static const auto known =
    component<soundScript>().data<&soundScript::sound>().calls<&soundScript::StopSound>();

void soundScript::step(float) {
    constexpr float faint = 0.1f; // below it nothing is heard, so nothing need be played
    const Camera* camera = Camera::current();
    const glm::vec3 at = camera ? camera->project(object().worldPosition()) : glm::vec3(-1);
    const bool inView = at.x >= 0 && at.y >= 0 && at.z >= 0 && at.x <= float(screen().width) &&
                        at.y <= float(screen().height);
    if (!inView || mS_->volumeObjects < faint) return StopSound();
    if (playing_ < 0 || !sounds().playing(playing_))
        playing_ = sounds().play(sound, mS_->volumeObjects, true);
    else
        sounds().volume(playing_, mS_->volumeObjects);
}

void soundScript::StopSound() {
    if (playing_ >= 0) sounds().stop(std::exchange(playing_, -1));
}
