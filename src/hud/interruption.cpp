#include "hud/interruption.hpp"
#include "company/mainScript.hpp"
#include "engine/scene/standstill.hpp"
#include "hud/interfaceScript.hpp"
#include "interface/menuScript.hpp"
#include <utility>

namespace {

// On the panel of the question: what was open, and the back key, since the interface waits like everything
// else.
class interruption : public Component {
public:
    static constexpr int place = Place::interface;

    int menuState = MenuState::none, filledState = MenuState::none;

    void step(float) override { ifS_->ReadBackKey(); }

private:
    Main<interfaceScript> ifS_;
};

} // namespace

void Interrupt(int state) {
    Main<mainScript> mS_;
    Object& panel = PanelOf(state)->object();
    interruption& begun = panel.add<interruption>();
    begun.menuState = std::exchange(mS_->menuState, state);
    begun.filledState = std::exchange(mS_->filledState, state); // so that no fill runs on the way back
    if (mS_->tooltipMain) mS_->tooltipMain->show(false);
    Standstill::except = panel;
}

bool EndInterruption() {
    Main<mainScript> mS_;
    const menuScript* panel = PanelOf(mS_->menuState);
    const Ref<interruption> ended = panel ? panel->object().get<interruption>() : nullptr;
    if (!ended) return false;
    mS_->menuState = ended->menuState;
    mS_->filledState = ended->filledState;
    ended->remove();
    Standstill::except = nullptr;
    return true;
}
