#pragma once

class gameScript;

// A game that a publisher has ordered: what it brings when it is delivered, and what giving it up costs.

struct Delivery {
    bool inTime = false, good = false; // good enough for the client
    int pay = 0;

    bool Succeeds() const { return inTime && good; }
};
Delivery DeliveryOf(const gameScript& game);
void BookDelivery(const gameScript& game); // the pay, and what it does for the company's reputation

int PenaltyForGivingUp(const gameScript& game);
void GiveUp(gameScript& game);
