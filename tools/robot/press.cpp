/*
 * Finds a widget by its object's name, a text argument of its calls or the text of a label,
 * anywhere in the tree below a root, and presses it.
 */
#include "robot/press.hpp"
#include "engine/ui/label.hpp"

static bool says(const Object& object, std::string_view word) {
    if (object.name() == word) return true;
    if (const Widget* widget = Widget::of(&object))
        for (const Call& call : widget->calls.list())
            if (call.argument.kind == Argument::Text && call.argument.text == word) return true;
    if (Ref<Label> label = object.get<Label>(); label && label->text == word) return true;
    for (Object* child : object.children())
        if (says(*child, word)) return true;
    return false;
}

bool press(const Object& root, std::string_view word) {
    // Children go first, so the innermost widget wins over a container that merely holds the word.
    // A press that is refused lets the search go on.
    for (Object* child : root.children())
        if (press(*child, word)) return true;
    Widget* widget = Widget::of(&root);
    return widget && widget->clickable() && says(root, word) && widget->press();
}
