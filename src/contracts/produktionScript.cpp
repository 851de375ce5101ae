/*
 * Makes the component that keeps the buffered penalty known to the engine.
 */
#include "contracts/produktionScript.hpp"

static const auto known = component<produktionScript>();
