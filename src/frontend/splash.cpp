/*
 * Plays a series of pictures with a sound, fading in and out. start leaves it disabled and
 * transparent; step then counts the time, waits out the delay, wakes the companions, starts the
 * sound and lets Show pick picture and opacity. After the end or a skip, ended_ stops any further
 * step.
 */
#include "frontend/splash.hpp"
#include "engine/scene/type.hpp"
#include "engine/sound/sounds.hpp"
#include <algorithm>

static const auto known =
    component<Splash>()
        .data<&Splash::pictures, &Splash::count, &Splash::fps, &Splash::fadeInDuration, &Splash::stayDuration,
              &Splash::fadeOutDuration, &Splash::m_DelayOnStartSeconds, &Splash::m_ActivateObjectsOnPlay,
              &Splash::sound, &Splash::m_FadeOutSeconds>()
        .calls<&Splash::StartAudioFadeOut>();

void Splash::start() {
    enable(false);
    object().get<Widget>()->alpha(0);
}

void Splash::step(float seconds) {
    if (ended_) return;
    timer_ += seconds;
    if (timer_ < m_DelayOnStartSeconds) return;
    for (const Ref<Object>& companion : m_ActivateObjectsOnPlay)
        companion->activate(true);
    // In the first moments of the game the sound may not be loaded yet.
    if (ticket_ < 0 && !sound.empty()) ticket_ = sounds().play(sound);
    Show(timer_ - m_DelayOnStartSeconds);
}

void Splash::Show(float played) {
    // The middle part grows if the pictures need longer: 50 at 25 a second take 2 seconds, even if
    // stayDuration is 1.
    const float end = fadeInDuration + std::max(stayDuration, float(count) / fps) + fadeOutDuration;
    if (played >= end) {
        StartAudioFadeOut();
        return End();
    }
    Widget& screen = *object().get<Widget>();
    if (count > 0)
        screen.picture(Picture(pictures + "/" + std::to_string(std::min(int(played * fps), count - 1))));
    // A fade of no length counts as complete, which avoids dividing by zero.
    const float coming = fadeInDuration > 0 ? played / fadeInDuration : 1;
    const float going = fadeOutDuration > 0 ? (end - played) / fadeOutDuration : 1;
    screen.alpha(std::min({coming, going, 1.f}));
}

// Cuts the sound off, whereas the regular end lets it fade.
void Splash::Skip() {
    if (ticket_ >= 0) sounds().stop(ticket_);
    End();
}

void Splash::End() {
    ended_ = true;
    object().get<Widget>()->alpha(0);
}

bool Splash::sounding() const {
    // A negative ticket means that no sound has started yet.
    return ticket_ >= 0 && sounds().playing(ticket_);
}

void Splash::StartAudioFadeOut() {
    if (m_FadeOutSeconds > 0 && sounding()) run(FadeAudio());
}

Routine Splash::FadeAudio() {
    constexpr float pause = 0.1f;
    for (float volume = 1; (volume -= pause * m_FadeOutSeconds) > 0.001f;) {
        sounds().volume(ticket_, volume);
        co_await Seconds{pause};
    }
    sounds().stop(ticket_);
}
