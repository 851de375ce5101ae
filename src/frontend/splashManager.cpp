/*
 * Plays the start-up as one coroutine, launched by start(), while step() runs beside it. They
 * share running_ and timer_: ShowAll() puts a splash in running_ and zeroes the clock, step()
 * advances that clock and may skip the splash, and ShowAll() moves on once ended() is true.
 */
#include "frontend/splashManager.hpp"
#include "company/options.hpp"
#include "engine/sound/sounds.hpp"
#include "engine/ui/widget.hpp"
#include "frontend/splash.hpp"
#include "interface/controlsBridge.hpp"
#include <chrono>

using Time = std::chrono::steady_clock;

static const auto known = component<SplashManager>()
                              .data<&SplashManager::splash, &SplashManager::LoadingScreen,
                                    &SplashManager::minimum_seconds_to_skip, &SplashManager::titleMusic>();

void SplashManager::start() {
    GameOptions stored;
    ReadOptions(stored);
    sounds().volume(stored.volume);
    sounds().want(titleMusic);
    run(ShowAll());
}

Routine SplashManager::ShowAll() {
    co_await NextFrame{}; // the steps have started too
    for (size_t i = 0; i < splash.size(); ++i) {
        running_ = splash[i];
        timer_ = 0;
        running_->StartSplash();
        co_await Until{[this] { return running_->ended(); }};
    }
    // From here on a click finds nothing to skip.
    running_ = nullptr;
    if (LoadingScreen) LoadingScreen->show(true);
    // Set before the scene changes, so that the object and this coroutine outlast it and can watch
    // the loading end.
    object().staysOnLoad = true;
    world().loadScene("sceneMain");
    // The long frame in which the title is made counts for little in the world's time, so the clock is asked
    // too.
    constexpr std::chrono::duration<double> least(0.5);
    const auto due = Time::now() + least;
    // The wait needs the loading done and either clock at half a second: if loading took 0.8
    // seconds, it ends at once.
    for (timer_ = 0; world().loading() || (timer_ < least.count() && Time::now() < due);)
        co_await NextFrame{};
    object().destroy();
}

void SplashManager::step(float seconds) {
    timer_ += seconds;
    if (running_ && ControlsBridge::GetLeftClickPressed() && timer_ >= minimum_seconds_to_skip)
        running_->Skip();
}
