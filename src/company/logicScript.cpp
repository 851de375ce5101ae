#include "company/logicScript.hpp"
#include "company/mainScript.hpp"

static const auto known = component<logicScript>().calls<&logicScript::CharacterEntlassen>();
