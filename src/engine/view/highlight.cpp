/*
 * Registers the highlight's colours as data, finds the one in force and moves whole object trees
 * to a layer.
 */
#include "engine/view/highlight.hpp"
#include "engine/scene/type.hpp"

static const auto known = component<Highlight>().data<&Highlight::color, &Highlight::warning>();

Highlight* Highlight::current() {
    return oldest([](const Highlight&) { return true; });
}

void setLayer(Object& object, int layer) {
    object.layer = layer;
    // Overwrites whatever layers the children had.
    for (Object* child : object.children())
        setLayer(*child, layer);
}
