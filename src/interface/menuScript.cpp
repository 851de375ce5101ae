/*
 * Shows and hides dialog panels by watching the menuState of mainScript. At its start each panel
 * enters itself there under all its states, which is how PanelOf finds it. From then on its step
 * compares the state with isActive_, switches through SetActive when they differ, and lets
 * GrowPanel open it bit by bit. Find gives dialogs the widgets inside by name.
 */
#include "interface/menuScript.hpp"
#include "company/dialogTable.hpp"
#include "company/mainScript.hpp"
#include "engine/ui/ui.hpp"
#include "interface/firstFocus.hpp"
#include "interface/listScript.hpp"
#include <algorithm>

static const auto known = component<menuScript>()
                              .data<&menuScript::states, &menuScript::animate, &menuScript::alwaysRender,
                                    &menuScript::joypad, &menuScript::whole>()
                              .calls<&menuScript::Answer>();

menuScript* PanelOf(int state) {
    const auto& panels = Main<mainScript>()->panels;
    const auto found = panels.find(state);
    return found == panels.end() ? nullptr : found->second.get();
}

bool menuScript::IsMenuState(int state) const {
    return alwaysRender || std::ranges::count(states, state) > 0;
}

void menuScript::Answer(std::string_view word) {
    CallDialog(word);
}

// Goes depth first, and the first match wins. Once a list is met on the way down, its rows and the
// hidden row it copies are skipped with all they hold, since their names repeat.
static Widget* FindBelow(const Object& parent, std::string_view name, Ref<listScript> list) {
    if (!list) list = parent.get<listScript>();
    for (const Object* child : parent.children()) {
        Widget* widget = Widget::of(child);
        if (list && (list->rows == widget || list->row == widget)) continue;
        if (child->name() == name) return widget;
        if (Widget* found = FindBelow(*child, name, list)) return found;
    }
    return nullptr;
}

Widget* menuScript::Find(std::string_view name) {
    const auto known = found_.find(name);
    // Only a hit is taken from the store. A name that found nothing is looked for again, as its
    // widget may have been made since.
    if (known != found_.end() && known->second) return known->second.get();
    return (found_[std::string(name)] = FindBelow(object(), name, nullptr)).get();
}

void menuScript::start() {
    for (int state : states)
        mS_->panels[state] = *this;
    // The second of two quick clicks finds the panel still there, but no longer meant.
    object().add<Gate>().open = [this] { return IsMenuState(mS_->menuState); };
    SetActive(alwaysRender);
}

void menuScript::step(float seconds) {
    if (!isActive_ && IsMenuState(mS_->menuState)) SettleDialog(); // nobody sees it unfilled
    // The state is read again here, so whatever SettleDialog leaves behind counts.
    const bool changes = IsMenuState(mS_->menuState) != isActive_;
    if (changes) SetActive(!isActive_);
    if (!isActive_) return;
    GrowPanel(*object().get<Widget>(), seconds, !animate || mS_->windowAnim);
    // The button that had the focus may have gone since.
    if (joypad && (changes || !ui().selected())) SelectFirstFocus(object());
}

void GrowPanel(Widget& panel, float seconds, bool atOnce) {
    constexpr float perSecond = 5;
    // The alpha itself is the progress, so no timer is needed: from 0 to 1 takes a fifth of a
    // second, or 12 frames at 60 a second.
    const float size = atOnce ? 1 : std::min(panel.alpha() + perSecond * seconds, 1.f);
    panel.alpha(size);
    panel.scale(size);
}

// The panel itself stays active, since it watches the state; all that is in it rests while it is hidden.
void menuScript::SetActive(bool on) {
    isActive_ = on;
    Widget& panel = *object().get<Widget>();
    panel.interactable(on);
    for (Object* child : object().children())
        child->activate(on);
    if (on) return object().toFront();
    // The next opening grows from here; without it the panel would come up at full size at once.
    panel.alpha(0);
    panel.scale(0);
}
