#pragma once
#include "company/state/unlocks.hpp"
#include <string_view>

// What the studio must achieve before it gets this; empty if it has it, or if there is nothing to unlock.
std::string_view Condition(bool Unlocks::*unlock);
