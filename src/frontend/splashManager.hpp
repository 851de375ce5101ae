#pragma once
#include "engine/scene/world.hpp"
#include <vector>

class Splash;
class Widget;

// Shows the steps of the start-up one after the other; a click skips one that has been seen for a moment.
// Then it shows the loading panel for half a second, makes the title behind it, and removes its own object.
class SplashManager : public Component {
public:
    std::vector<Ref<Splash>> splash;
    Ref<Widget> LoadingScreen;
    float minimum_seconds_to_skip = 1.5f;
    std::string titleMusic; // which begins with the title

    void start() override;
    void step(float seconds) override;

private:
    Routine ShowAll();

    Ref<Splash> running_;
    float timer_ = 0; // since the running step began, or the loading
};
