/*
 * Registers logicScript, whose methods stand in neighbouring files by subject.
 */
#include "controller/logicScript.hpp"
#include "controller/mainScript.hpp"

static const auto known = component<logicScript>();
