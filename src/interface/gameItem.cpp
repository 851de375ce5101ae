/*
 * Registers the list row, which has no behaviour of its own.
 */
#include "interface/gameItem.hpp"
#include "engine/scene/type.hpp"

static const auto known = component<gameItem>();
