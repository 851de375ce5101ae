/*
 * Holds the rules that contracts share: taking, cancelling and settling them, and working out pay,
 * penalty and deadline. Settle sends finished work to Deliver and late work to Fail, and tells its
 * caller whether the contract is over. Either way fame changes, and fame in turn raises the pay of
 * later offers.
 */
#include "contracts/contract.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "company/monatsScript.hpp"
#include "rooms/jobStatus.hpp"
#include "rooms/roomScript.hpp"
#include "text/figures.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"
#include <algorithm>

static constexpr float fameAtStake = 0.25f;

int PayByReputation(int pay) {
    // Fame of 25 turns 1000 into 1500, and full fame of 100 triples the pay.
    return int(float(pay) + float(pay) * (Main<mainScript>()->auftragsFame / 50));
}

void AddFame(float change) {
    float& fame = Main<mainScript>()->auftragsFame;
    fame = std::clamp(fame + change, 0.f, 100.f);
}

float Contract::GetFortschritt() const {
    return auftragspunkteMax < 1 ? 0 : 100.0f / float(auftragspunkteMax) * float(auftragspunkte);
}

void Contract::Accept(int room, bool followOn) {
    if (!world().find<roomScript>(room)) return;
    automatic = followOn;
    EnterRoom(room);
    Main<monatsScript>()->CalcAmountAuftraege();
}

// The contract becomes an open offer again, with no work done and a new deadline, but with the
// same pay and penalty.
void Contract::Cancel() {
    Fine();
    LeaveRoom();
    roomID = -1;
    auftragspunkte = 0;
    DrawWeeks();
}

void Contract::Fine() const {
    mS_->AddMoney(AusgabenSonstiges, strafe);
    mS_->strafzahlung = strafe;
    mS_->menuState = penaltyState_;
}

// Work that is done in the very week in which it is late counts as done.
bool Contract::Settle() {
    // Fine opens a page through menuState, so a second late contract waits until the player has
    // closed the first one's page.
    if (mS_->menuState != MenuState::none) return false;
    const bool late = roomID != -1 && wochen < 0;
    if (fertig)
        Deliver();
    else if (late)
        Fail();
    return fertig || late;
}

void Contract::Deliver() {
    if (!Room()) return;
    mS_->PlaySound("SoundFanfare");
    LeaveRoom();
    Complete();
    AddFame(fameAtStake);

    // A project that was waiting for a room may have been quicker.
    Contract* next = automatic && !Room()->IsOnWork() ? NextOffer() : nullptr;
    if (!next) return;
    // Passing true keeps the chain going: the next job will look for a successor as well.
    next->Accept(roomID, true);
    for (roomScript& helper : Rooms())
        if (helper.suppDev == roomID) Room()->SupportDevelopment(helper);
}

void Contract::Fail() const {
    Fine();
    mS_->PlaySound("SoundGameRemove");
    AddFame(-fameAtStake);
}

void Contract::ShowDeadline(JobStatus& status) const {
    status.stage = Labelled(Caption("Deadline"), Weeks(wochen));
    status.late = wochen < 0;
}

int Contract::GetGehalt(const PayRates& rates) const {
    // Pay grows until year 40 and then stays level. In year 10 growth is 3, so a draw of 20 at a
    // rate of 1250 gives 75000.
    const float growth = float(std::min(mS_->jahr, 40)) * 0.3f;
    return int(float(Rnd(10, 50) * rates[size_t(mS_->schwierigkeit)]) * growth);
}

void Contract::SetPay(int basePay) {
    // Taken from the base pay, so fame doesn't make failure dearer.
    strafe = int(float(basePay) * RndF(0.1f, 0.5f));
    gehalt = PayByReputation(basePay);
}

void Contract::DrawWeeks() {
    constexpr int fewest = 4, most = 20;
    wochen = Rnd(fewest, most + 1);
}
