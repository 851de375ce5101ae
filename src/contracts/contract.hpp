#pragma once
#include "engine/scene/world.hpp"
#include "rooms/roomJobs.hpp"
#include <array>
#include <string>

class mainScript;

// Publishers pay more to a company that they have heard good things of.
int PayByReputation(int pay);
void AddFame(float change);

// What contract work and orders for copies have in common: a publisher pays for so much in so many weeks.
struct Contract {
    virtual ~Contract() = default;

    int ID = 0;      // 0: its terms aren't drawn yet
    int roomID = -1; // the room that does it; -1: an offer that nobody has taken
    std::string auftraggeber;
    int gehalt = 0, strafe = 0;                    // pay, and what it costs to be late
    int auftragspunkteMax = 0, auftragspunkte = 0; // work or copies, needed and done
    int wochen = 0;                                // left; below 0 it is late
    bool fertig = false;
    bool automatic = false; // the room takes the next offer by itself

    float GetFortschritt() const; // percent
    bool IsOffer() const { return ID != 0 && roomID == -1; }
    void Accept(int room, bool followOn); // it stays on offer if there is no such room
    void GiveUp();                        // costs the penalty, and it is on offer again

protected:
    // Its slot in a room, and the notice of its penalty.
    Contract(JobSlot slot, int penaltyState) : slot_(slot), penaltyState_(penaltyState) {}

    // A frame. `Complete` runs once it is done; true when it is over, one way or the other.
    bool Settle();
    virtual void Complete() = 0;
    virtual Contract* NextOffer() const = 0;
    template <class Kind> static Contract* FirstOffer(const Name& tag) {
        for (Kind& contract : world().tagged<Kind>(tag))
            if (contract.IsOffer()) return &contract;
        return nullptr;
    }

    using PayRates = std::array<int, 4>; // by difficulty

    // The pay before the company's reputation raises it; what is to be done depends on it.
    int GetGehalt(const PayRates& rates) const;
    void SetPay(int basePay); // and the penalty
    void DrawWeeks();

    Main<mainScript> mS_;

private:
    void Deliver();
    void Fail() const;
    void Fine() const;

    JobSlot slot_;
    int penaltyState_;
};
