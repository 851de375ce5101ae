#include "engine/view/sun.hpp"
#include "engine/scene/type.hpp"

static const auto known = component<Sun>().data<&Sun::color, &Sun::intensity, &Sun::sky>();

const Sun* Sun::current() {
    return oldest([](const Sun&) { return true; });
}
