/*
 * Registers the component and names CharacterEntlassen as its callable method.
 */
#include "company/logicScript.hpp"

static const auto known = component<logicScript>().calls<&logicScript::CharacterEntlassen>();
