#include "frontend/splash.hpp"
#include "engine/sound/sounds.hpp"
#include <algorithm>

static const auto known = component<Splash>()
                              .data<&Splash::pictures, &Splash::count, &Splash::fps, &Splash::fadeInDuration,
                                    &Splash::stayDuration, &Splash::fadeOutDuration, &Splash::sound>();

void Splash::start() {
    enable(false);
    object().get<Widget>()->alpha(0);
}

void Splash::StartSplash() {
    enable(true);
    if (!sound.empty()) sounds().play(sound);
}

void Splash::step(float seconds) {
    timer_ += seconds;
    const float end = fadeInDuration + std::max(stayDuration, float(count) / fps) + fadeOutDuration;
    ended_ = ended_ || timer_ >= end;
    Widget& screen = *object().get<Widget>();
    screen.picture(Picture(pictures + "/" + std::to_string(std::min(int(timer_ * fps), count - 1))));
    const float coming = fadeInDuration > 0 ? timer_ / fadeInDuration : 1;
    const float going = fadeOutDuration > 0 ? (end - timer_) / fadeOutDuration : 1;
    screen.alpha(ended_ ? 0 : std::clamp(std::min(coming, going), 0.f, 1.f));
    if (ended_) enable(false);
}
