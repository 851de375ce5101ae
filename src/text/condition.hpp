#pragma once
#include "company/state/unlocks.hpp"
#include <string>
#include <string_view>

// What the studio must achieve before it gets this; empty if it has it, or if there is nothing to unlock.
std::string Condition(bool Unlocks::*unlock);
// Such a condition as the tooltip of a locked button gives it; empty if there is none.
std::string HowToUnlock(std::string_view condition);
