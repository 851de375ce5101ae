#include "games/newGameScript.hpp"
#include "engine/scene/type.hpp"

static const auto known = component<newGameScript>().data<&newGameScript::mmoAddonDevCosts>();
