#include "business/licences.hpp"
#include "company/mainScript.hpp"

void BuyLicence(int licence) {
    const Main<mainScript> mS_;
    mS_->AddMoney(AusgabenSonstiges, mS_->lizenz_preis[licence]);
    mS_->lizenz[licence] = mS_->lizenz_spielanzahl[licence];
    mS_->lizenz_angebot[licence] = 0;
}

int LicenceRefund(int licence) {
    return int(float(Main<mainScript>()->lizenz_preis[licence]) * 0.2f);
}

void SellLicence(int licence) {
    const Main<mainScript> mS_;
    mS_->AddMoney(UmsatzSonstiges, LicenceRefund(licence));
    mS_->lizenz[licence] = 0;
}
