#include "engine/ui/widget.hpp"
#include "hud/interfaceScript.hpp"

// On the button of a panel that the back key presses.
class cancelScript : public Component {
public:
    static constexpr int place = Place::panel;

    // One press closes one panel: whoever takes the key clears it.
    void step(float) override {
        if (ifS_ && ifS_->key_back && object().get<Widget>()->press()) ifS_->key_back = false;
    }

private:
    Main<interfaceScript> ifS_;
};

static const auto known = component<cancelScript>();
