/*
 * Makes bueroScript known as a component, with no template data.
 */
#include "business/bueroScript.hpp"

static const auto known = component<bueroScript>();
