#include "company/mainScript.hpp"
#include "engine/sound/sounds.hpp"
#include "engine/view/modelView.hpp"
#include "engine/view/sun.hpp"
#include <algorithm>

// Showers of half a minute or a little more, with dry spells between them; in winter also snow, which covers
// the ground while it falls. The timers go on while the player has switched the weather off.

namespace {
// Whole seconds that something lasts, from `low` to `high` - 1.
float Spell(int low, int high) {
    return float(world().effects.whole(low, high));
}

// Starts or ends when its time has come.
void Turn(bool& on, float& timer, float seconds, std::pair<int, int> dry) {
    timer -= seconds;
    if (timer >= 0) return;
    on = !on;
    timer = on ? Spell(30, 60) : Spell(dry.first, dry.second);
}
} // namespace

void mainScript::StartWeather() {
    rain = snow = false;
    rainTimer = Spell(0, 240);
    snowTimer = Spell(0, 240);
    snowAlpha = 0;
    SetConeLight(false);
    for (Material& ground : matMisc)
        ground.blend(0);
}

void mainScript::UpdateRain(float seconds) {
    Turn(rain, rainTimer, seconds, {180, 360});
    if (background || disableRain) rain = false;
    Ref<Object> drops = world().find("Rain"), light = world().find("Sun");
    if (!drops || !light) return;

    constexpr Color gray{0.62f, 0.65f, 0.7f}, white{};
    light->get<Sun>()->fade(rain ? gray : white, 0.05f, seconds);
    rain ? soundRain.keep("SoundRain", volumeAmbience) : soundRain.stop();
    if (drops->activeSelf() == rain) return;
    drops->activate(rain);
    SetConeLight(rain);
}

void mainScript::UpdateSnow(float seconds) {
    const bool standsStill = menuState != MenuState::none || gameSpeed == 0, fell = snow;
    Turn(snow, snowTimer, seconds, {60, 120});
    const bool winter = monat == 12 || monat <= 2, possible = winter && !background && !disableRain;
    if (!possible || (standsStill && !fell)) snow = false;
    if (Ref<Object> flakes = world().find("Snow"); flakes && flakes->activeSelf() != snow)
        flakes->activate(snow);
    if (standsStill && possible) return; // the land keeps its season until time goes on

    const float cover = std::clamp(snowAlpha + (snow ? seconds : -seconds), 0.f, 1.f);
    if (cover == snowAlpha) return;
    snowAlpha = cover;
    for (Material& ground : matMisc)
        ground.blend(cover);
}

void mainScript::SetConeLight(bool on) {
    for (ModelView& cone : world().tagged<ModelView>("lightCone"))
        cone.enable(on);
}
