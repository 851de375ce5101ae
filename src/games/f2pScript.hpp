#pragma once
#include "engine/scene/component.hpp"
#include <vector>

class gameScript;

// What players can buy in free-to-play games.
class f2pScript : public Component {
public:
    // What all offers of a game together put players off, and bring in from each who buys.
    int GetUnbeliebt(const gameScript& game) const;
    float GetUmsatz(const gameScript& game) const;

    // A subscription game becomes one, also if its sales had ended, and the player chooses its offers.
    void WandleMMOzuF2P(gameScript& game);

    int selectedF2PGame = -1; // ID of the game whose offers the player chooses; whoever opens that says which

    // By offer.
    std::vector<int> f2p_unbeliebtheit;
    std::vector<float> f2p_umsatz;
};
