#include "interface/errorScript.hpp"
#include "controller/mainScript.hpp"
#include "frontend/errorStates.hpp"

static const auto known = component<errorScript>();

bool errorScript::IsMenuState(int state) const {
    return FindErrorState(state);
}
