#include "interface/flyingMoneyUI.hpp"
#include "company/mainScript.hpp"
#include "company/states/building.hpp"
#include "engine/ui/widget.hpp"
#include "interface/flyingMoneyScript.hpp"

static const auto known = component<flyingMoneyUI>();

void flyingMoneyUI::start() {
    Write();
    step(0);
    since_ = world().frames();
    if (!fmS_ || !JoinOther()) return;
    fmS_->object().destroy();
    object().destroy();
}

void flyingMoneyUI::Write() {
    if (fmS_) object().get<Widget>()->text("- $" + mS_->GetMoney(fmS_->amount));
}

// Adds its amount to that of one nearby that came in the same frame. False if there is none.
bool flyingMoneyUI::JoinOther() {
    constexpr float near = 24; // canvas units: they all evade the same signs
    Widget& own = *object().get<Widget>();
    if (!own.visible()) return false;
    const Rect reach = PlacedArea(own).inset(-near);
    for (const Object* child : object().parent()->children()) {
        const Ref<flyingMoneyUI> other = child->get<flyingMoneyUI>();
        if (!other || other == this || other->since_ != since_ || !other->fmS_) continue;
        Widget& label = *Widget::of(child);
        if (!label.visible() || PlacedArea(label).common(reach).empty()) continue;
        other->fmS_->amount += fmS_->amount;
        other->Write();
        return true;
    }
    return false;
}

void flyingMoneyUI::step(float) {
    if (!fmS_) return object().destroy();
    Widget& label = *object().get<Widget>();
    // Whoever places a piece of furniture sees at once what it costs.
    const bool placing = mS_->menuState == MenuState::placingObject;
    const bool shown = placing || mS_->ShowsOverlays();
    label.scale(shown && PlaceOver(label, fmS_->object().worldPosition(), Way::around) ? 1 : 0);
}
