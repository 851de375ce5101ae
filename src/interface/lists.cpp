/*
 * Destroys all children of a list, from the last to the first.
 */
#include "interface/lists.hpp"
#include "engine/ui/widget.hpp"

void RemoveAllChilds(Widget& list) {
    for (size_t left = list.object().children().size(); left > 0; --left)
        list.object().children()[left - 1]->destroy();
}
