#include "company/mainScript.hpp"
#include "interface/menuScript.hpp"

namespace {

// On a part of the HUD: it is gone while the open dialog would cover a piece of it.
class givesWay : public Component {
public:
    static constexpr int place = menuScript::place + 1;

    void step(float) override {
        constexpr float air = 4; // canvas units; nearer than this, the two look like one
        Widget& own = *object().get<Widget>();
        const menuScript* dialog = mS_->menuState == MenuState::none ? nullptr : PanelOf(mS_->menuState);
        own.alpha(!dialog || Widget::of(&dialog->object())->area().inset(-air).common(own.area()).empty());
    }

private:
    Main<mainScript> mS_;
};

const auto known = component<givesWay>();

} // namespace
