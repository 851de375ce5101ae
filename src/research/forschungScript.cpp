/*
 * Registers the research component, which has no behaviour of its own here.
 */
#include "research/forschungScript.hpp"

static const auto known = component<forschungScript>();
