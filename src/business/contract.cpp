#include "business/contract.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include <algorithm>

int PayByReputation(int pay) {
    return int(float(pay) + float(pay) * (Main<mainScript>()->auftragsFame / 50));
}

float Contract::GetFortschritt() const {
    return auftragspunkteMax < 1 ? 0 : 100.0f / float(auftragspunkteMax) * float(auftragspunkte);
}

void Contract::GiveUp() {
    roomID = -1;
    auftragspunkte = 0;
    wochen = Rnd(4, 21);
    mS_->AddMoney(AusgabenSonstiges, strafe);
}

int Contract::GetGehalt(const PayRates& rates) const {
    const float growth = float(std::min(mS_->jahr, 40)) * 0.3f;
    return int(float(Rnd(10, 50) * rates[size_t(mS_->schwierigkeit)]) * growth);
}

void Contract::SetPay(int basePay) {
    strafe = int(float(basePay) * RndF(0.1f, 0.5f));
    gehalt = PayByReputation(basePay);
}
