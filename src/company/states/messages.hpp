#pragma once
#include "company/states.hpp"

// Messages.
STATE(event, 14) // shows `eventString` and `eventPic`
STATE(unlocked, 28)
STATE(worldEvent, 291)
