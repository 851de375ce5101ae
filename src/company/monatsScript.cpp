/*
 * Registers the component without naming fields or methods for it.
 */
#include "company/monatsScript.hpp"

static const auto known = component<monatsScript>();
