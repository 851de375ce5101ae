/*
 * Holds the terms and the course of a contract: what it pays, who takes it, and how it ends.
 * Accept ties it to a room, and Settle later closes it with success or a penalty; Settle returning
 * true means that it is over. Pay and penalty are drawn from a base amount before reputation
 * raises the pay.
 */
#include "business/contract.hpp"
#include "business/produktionScript.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "company/monatsScript.hpp"
#include "rooms/roomScript.hpp"
#include <algorithm>

int PayByReputation(int pay) {
    // `auftragsFame` runs from 0 to 100, so the pay is raised up to threefold: 1000 at a fame of
    // 25 becomes 1500.
    return int(float(pay) + float(pay) * (Main<mainScript>()->auftragsFame / 50));
}

float Contract::GetFortschritt() const {
    // A contract whose work isn't set yet would divide by zero.
    return auftragspunkteMax < 1 ? 0 : 100.0f / float(auftragspunkteMax) * float(auftragspunkte);
}

void Contract::Accept(int room, bool followOn) {
    roomID = room;
    automatic = followOn;
    roomScript& place = *world().find<roomScript>("ROOM_", room);
    // The room must hold the ID before its jobs are linked.
    place.*slot_ = ID;
    place.LinkJobs();
    Main<monatsScript>()->CalcAmountAuftraege();
}

void Contract::GiveUp() {
    Fine();
    roomID = -1;
    // The next taker starts from nothing, with a new deadline.
    auftragspunkte = 0;
    wochen = Rnd(4, 21);
}

void Contract::Fine() const {
    mS_->AddMoney(AusgabenSonstiges, strafe);
    Main<produktionScript>()->strafzahlungBuffer = strafe;
    mS_->menuState = penaltyState_;
}

void Contract::AddFame(float change) const {
    mS_->auftragsFame = std::clamp(mS_->auftragsFame + change, 0.f, 100.f);
}

bool Contract::Settle() {
    constexpr float fame = 0.25f;
    // Waits while a menu is open. A fine opens one itself, so the next contract is settled after
    // that is closed.
    if (mS_->menuState != MenuState::none) return false;
    if (!fertig) {
        if (roomID == -1 || wochen >= 0) return false;
        Fine();
        mS_->PlaySound("SoundGameRemove");
        AddFame(-fame);
        return true;
    }
    if (!world().find("ROOM_", roomID)) return true;
    mS_->PlaySound("SoundFanfare");
    Complete();
    AddFame(fame);
    // The follow-up is accepted as automatic too, which keeps the chain going.
    if (Contract* next = automatic ? NextOffer() : nullptr) next->Accept(roomID, true);
    return true;
}

int Contract::GetGehalt(const PayRates& rates) const {
    // Grows by 0.3 with each `jahr` up to 40: 3 at 10, and 12 from 40 on.
    const float growth = float(std::min(mS_->jahr, 40)) * 0.3f;
    return int(float(Rnd(10, 50) * rates[size_t(mS_->schwierigkeit)]) * growth);
}

void Contract::SetPay(int basePay) {
    // Between a tenth and half of the base pay, so a good reputation doesn't raise the penalty.
    strafe = int(float(basePay) * RndF(0.1f, 0.5f));
    gehalt = PayByReputation(basePay);
}
