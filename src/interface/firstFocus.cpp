#include "company/places.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/ui.hpp"

// The button of a panel that the return key presses, and a gamepad's first button. A text input comes first.
class firstFocus : public Component {
public:
    static constexpr int place = Place::panel - 1; // so the key that opened its panel is no longer down

    void step(float) override {
        const bool confirmed = input().pressed(SDLK_RETURN) || input().pressed(SDLK_KP_ENTER);
        if (confirmed && !ui().focused()) object().get<Widget>()->press();
    }
};

static const auto known = component<firstFocus>();
