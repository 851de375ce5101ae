/*
 * Finds where the focus goes when a panel opens. The panel is searched depth first, once for each
 * test, so a marked button deep inside still wins over a row that comes earlier.
 */
#include "interface/firstFocus.hpp"
#include "engine/scene/type.hpp"
#include "engine/ui/slider.hpp"
#include "engine/ui/textInput.hpp"
#include "engine/ui/ui.hpp"

static const auto known = component<firstFocus>();

namespace {

bool IsMarkedField(const Object& button) {
    return button.get<firstFocus>() && button.get<TextInput>();
}

bool IsMarked(const Object& button) {
    return button.get<firstFocus>() && !button.get<TextInput>();
}

bool IsRow(const Object& button) {
    const Widget* list = Widget::of(button.parent());
    return list && Scroll::of(*list) && list->flow == Flow::Grid;
}

bool IsPlainButton(const Object& button) {
    return !button.get<Slider>() && !button.get<TextInput>();
}

Widget* FirstButton(const Object& object, bool (*fits)(const Object&)) {
    // An inactive object hides everything below it from the search.
    if (!object.active()) return nullptr;
    if (Widget* widget = Widget::of(&object); widget && widget->clickable() && fits(object)) return widget;
    for (const Object* child : object.children())
        if (Widget* found = FirstButton(*child, fits)) return found;
    return nullptr;
}

} // namespace

void SelectFirstFocus(const Object& panel) {
    if (Widget* field = FirstButton(panel, IsMarkedField)) {
        field->object().get<TextInput>()->mark();
        // No return here: a button is selected as well, after the field has the keyboard.
        ui().focus(field, true);
    }
    // The order is the priority. Only a marked button passes true to select.
    for (const auto fits : {IsMarked, IsRow, IsPlainButton})
        if (Widget* button = FirstButton(panel, fits)) return ui().select(button, fits == IsMarked);
}
