#include "company/constants.hpp"

bool Constants::Debug = SWITCH_DEBUG;
bool Constants::Cheats = SWITCH_CHEATS;
bool Constants::AdvertisingOn = SWITCH_ADVERTISING;
