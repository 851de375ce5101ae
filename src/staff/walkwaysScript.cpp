/*
 * Registers walkwaysScript as a component when the program starts.
 */
#include "staff/walkwaysScript.hpp"

static const auto known = component<walkwaysScript>();
