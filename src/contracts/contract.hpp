#pragma once
#include "rooms/job.hpp"
#include <array>
#include <string>

class mainScript;

// Publishers pay more to a company that they have heard good things of.
int PayByReputation(int pay);
void AddFame(float change);

// What contract work and orders for copies have in common: a publisher pays for so much in so many weeks.
// Without an ID its terms aren't drawn yet; without a room it is an offer that nobody has taken.
class Contract : public Job {
public:
    std::string auftraggeber;
    int gehalt = 0, strafe = 0;                    // pay, and what it costs to be late
    int auftragspunkteMax = 0, auftragspunkte = 0; // work or copies, needed and done
    int wochen = 0;                                // left; below 0 it is late
    bool fertig = false;

    float GetFortschritt() const; // percent
    bool IsOffer() const { return ID != 0 && roomID == -1; }
    void Accept(int room, bool followOn); // it stays on offer if there is no such room
    void Cancel() override;               // costs the penalty, and it is on offer again
    bool NeedsWork() const override { return !fertig; }

protected:
    // Its slot in a room, and the notice of its penalty.
    Contract(int RoomJobs::*slot, int penaltyState) : Job(slot), penaltyState_(penaltyState) {}

    void ShowDeadline(JobStatus& status) const;

    // A frame. `Complete` runs once it is done; true when it is over, one way or the other.
    bool Settle();
    virtual void Complete() = 0;
    virtual Contract* NextOffer() const = 0;
    template <class Kind> static Contract* FirstOffer() {
        for (Kind& contract : world().all<Kind>())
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

    int penaltyState_;
};
