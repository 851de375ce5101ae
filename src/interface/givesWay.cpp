#include "company/mainScript.hpp"
#include "engine/ui/canvas.hpp"
#include "interface/canvasScript.hpp"

namespace {

// On a part of the HUD: it is gone while the open dialog, the options of a room or the widget `to` would
// share its place.
class givesWay : public Component {
public:
    static constexpr int place = canvasScript::place + 1;

    Ref<Widget> to; // none: only the others

    void step(float) override {
        constexpr float air = 4; // canvas units; nearer than this, the two look like one
        Widget& own = *object().get<Widget>();
        const auto free = [&own](Widget* other) {
            return !other || AreaOn(*own.canvas(), *other).inset(-air).common(own.area()).empty();
        };
        own.alpha(free(Open()) && free(to && to->shown() ? &*to : nullptr));
    }

private:
    Widget* Open() const {
        if (mS_->showRoomOptions) return Widget::of(world().find("Room Options").get());
        const menuScript* dialog = mS_->menuState == MenuState::none ? nullptr : PanelOf(mS_->menuState);
        return dialog ? Widget::of(&dialog->object()) : nullptr;
    }

    Main<mainScript> mS_;
};

const auto known = component<givesWay>().data<&givesWay::to>();

} // namespace
