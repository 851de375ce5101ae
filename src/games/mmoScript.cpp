/*
 * Registers mmoScript as a component, with no fields read from data.
 */
#include "games/mmoScript.hpp"
#include "engine/scene/type.hpp"

static const auto known = component<mmoScript>();
