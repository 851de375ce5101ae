#pragma once
#include "company/states.hpp"

// Online games.
STATE(subscriptionPrices, 92)
STATE(subscriptionPrice, 99)
STATE(f2pFeatures, 307)
STATE(f2pFeaturesOnSale, 311)
STATE(f2pGames, 310)
STATE(mmoToF2pGames, 321)
STATE(confirmMmoToF2p, 322)
