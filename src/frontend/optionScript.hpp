#pragma once
#include "company/options.hpp"
#include "engine/scene/world.hpp"

class mainScript;

// On a switch or slider of the options: names the setting that it shows. It shows the stored value whenever
// its page opens, but not on the way back from a list that the page has opened. What the player changed
// counts once the page is accepted.
class optionScript : public Component {
public:
    const Option* setting = nullptr;
    bool atOnce = false; // takes effect as soon as the player lets go of it

    // Gives the game what the widget shows.
    void Take();

    void start() override { Show(); }
    void switchedOn() override;
    void step(float seconds) override;

private:
    void Show();

    Main<mainScript> mS_;
};
