#include "company/mainScript.hpp"
#include "engine/ui/canvas.hpp"
#include "interface/canvasScript.hpp"

namespace {

// On a part of the HUD: it is gone while the open dialog or the options of a room would share its place.
class givesWay : public Component {
public:
    static constexpr int place = canvasScript::place + 1;

    void step(float) override {
        constexpr float air = 4; // canvas units; nearer than this, the two look like one
        Widget& own = *object().get<Widget>();
        Widget* open = Open();
        own.alpha(!open || AreaOn(*own.canvas(), *open).inset(-air).common(own.area()).empty());
    }

private:
    Widget* Open() const {
        if (mS_->showRoomOptions) return Widget::of(world().find("Room Options").get());
        const menuScript* dialog = mS_->menuState == MenuState::none ? nullptr : PanelOf(mS_->menuState);
        return dialog ? Widget::of(&dialog->object()) : nullptr;
    }

    Main<mainScript> mS_;
};

const auto known = component<givesWay>();

} // namespace
