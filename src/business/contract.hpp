#pragma once
#include "engine/scene/world.hpp"
#include <array>
#include <string>

class mainScript;

// Publishers pay more to a company that they have heard good things of.
int PayByReputation(int pay);

// What contract work and orders for copies have in common: a publisher pays for so much in so many weeks.
struct Contract {
    int ID = 0;      // 0: its terms aren't drawn yet
    int roomID = -1; // the room that does it; -1: an offer that nobody has taken
    std::string auftraggeber;
    int gehalt = 0, strafe = 0;                    // pay, and what it costs to be late
    int auftragspunkteMax = 0, auftragspunkte = 0; // work or copies, needed and done
    int wochen = 0;                                // left; below 0 it is late
    bool fertig = false;
    bool automatic = false; // the room takes the next offer by itself

    float GetFortschritt() const; // percent
    void GiveUp();                // costs the penalty, and it is on offer again

protected:
    using PayRates = std::array<int, 4>; // by difficulty

    // The pay before the company's reputation raises it; what is to be done depends on it.
    int GetGehalt(const PayRates& rates) const;
    void SetPay(int basePay);

    Main<mainScript> mS_;
};
