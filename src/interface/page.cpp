/*
 * Finds the widgets of dialogs and rows by name. A missing one is logged with the line that asked
 * for it and ends the call by throwing Gone, so callers get a valid reference or don't go on.
 */
#include "interface/page.hpp"
#include "company/hue.hpp"
#include "company/mainScript.hpp"
#include "engine/log.hpp"
#include "interface/menuScript.hpp"

[[noreturn]] static void Lacks(std::string_view who, const PartName& part) {
    logProblem(part.place, "\"" + std::string(who) + "\" has no widget \"" + std::string(part.name) + "\"");
    throw Gone();
}

Widget& Page::operator[](PartName part) const {
    // Without a state of its own the page looks up the open dialog at each access, so one Page can
    // serve several panels.
    const int state = state_.value_or(Main<mainScript>()->menuState);
    menuScript* panel = PanelOf(state);
    if (Widget* found = panel ? panel->Find(part.name) : nullptr) return *found;
    Lacks(MenuState::NameOf(state), part);
}

Widget& Row::operator[](PartName part) const {
    if (Widget* found = Widget::of(widget_->object().below(part.name).get())) return *found;
    Lacks(widget_->object().name(), part);
}

void Warn(Widget& label, bool on) {
    label.textColor(on ? Main<mainScript>()->colors.at(Hue::bad) : theme().ink);
}
