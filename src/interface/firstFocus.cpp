#include "interface/firstFocus.hpp"
#include "engine/scene/type.hpp"
#include "engine/ui/slider.hpp"
#include "engine/ui/textInput.hpp"
#include "engine/ui/ui.hpp"

static const auto known = component<firstFocus>();

namespace {

bool IsMarked(const Object& button) {
    return bool(button.get<firstFocus>());
}

bool IsRow(const Object& button) {
    const Widget* list = Widget::of(button.parent());
    return list && Scroll::of(*list) && list->flow == Flow::Grid;
}

bool IsPlainButton(const Object& button) {
    return !button.get<Slider>() && !button.get<TextInput>();
}

Widget* FirstButton(const Object& object, bool (*fits)(const Object&)) {
    if (!object.active()) return nullptr;
    if (Widget* widget = Widget::of(&object); widget && widget->clickable() && fits(object)) return widget;
    for (const Object* child : object.children())
        if (Widget* found = FirstButton(*child, fits)) return found;
    return nullptr;
}

} // namespace

void SelectFirstFocus(const Object& panel) {
    for (const auto fits : {IsMarked, IsRow, IsPlainButton})
        if (Widget* button = FirstButton(panel, fits)) return ui().select(button, fits == IsMarked);
}
