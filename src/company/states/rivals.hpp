#pragma once
#include "company/states.hpp"

// The fair, the awards and rival studios.
STATE(fair, 119)
STATE(fairStand, 120)
STATE(fairGames, 121)
STATE(fairConsoles, 288)
STATE(fairResult, 122)
STATE(awards, 87)
STATE(rivals, 110)
STATE(rival, 111)
STATE(rivalGames, 115)
STATE(financeSubsidiary, 116)
STATE(subsidiary, 177)
STATE(subsidiaryName, 178)
STATE(subsidiaryLogo, 179)
STATE(subsidiaryTopic, 180)
STATE(subsidiaryGenre, 181)
STATE(subsidiaryRevenue, 302)
