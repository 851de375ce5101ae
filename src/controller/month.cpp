/*
 * Does the accounts when a month or a year ends. Calendar calls MonatsUpdate after the fourth week
 * and NeuesJahr after the twelfth month. Pay, upkeep, studios and interest are charged in the
 * monthly round, which also brings new offers. The bank's rules for limit, interest and bankruptcy
 * depend on the difficulty, which serves as an index from 0 to 3.
 */
#include "building/objectScript.hpp"
#include "business/immobilienScript.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/monatsScript.hpp"
#include "company/states/office.hpp"
#include "events/offers.hpp"
#include "events/upkeep.hpp"
#include "events/worldEvents.hpp"
#include "market/npcScript.hpp"
#include "research/trainingScript.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"
#include "staff/jobMarket.hpp"
#include <algorithm>

// Calendar has already raised monat but not yet jahr, so at the turn of the year this runs with
// month 13 of the old year.
void monatsScript::MonatsUpdate() {
    NeuesPersonal(false);
    Kopierschutz();
    Lizenzen();
    Gehalt();
    Auftrag(false);
    Auftragsspiele(false);
    Produktionsauftrag();
    RemovePublishingAngebote();
    CalcAmountAuftraege();
    Instandhaltung();
    TochterfirmenMonatskosten();
    Main<immobilienScript>()->BerechneMonatskosten();
    Kreditlimit();
    KreditZinsen();
    FanVerlauf();
    UpdatePublisher();
    UpdateZufall();
}

void monatsScript::Gehalt() {
    mS_->PlaySound("SoundCoin");
    for (characterScript& employee : world().all<characterScript>())
        employee.Gehalt();
}

void monatsScript::Instandhaltung() {
    mS_->PlaySound("SoundCoin");
    for (objectScript& object : world().all<objectScript>())
        object.Monatskosten_Objekte();
    for (roomScript& room : Rooms())
        room.Monatskosten_Room();
}

void monatsScript::TochterfirmenMonatskosten() {
    for (npcScript& studio : world().all<npcScript>()) {
        if (!studio.IsTochterfirma()) continue;
        mS_->AddMoney(AusgabenSonstiges, studio.GetMonatskosten());
        // Their shares of the last twelve months, the running one last.
        std::rotate(studio.umsatzbeteiligung.begin(), studio.umsatzbeteiligung.begin() + 1,
                    studio.umsatzbeteiligung.end());
        // The rotation has brought the oldest share to the end, where the new month starts from 0:
        // 5, 7, 9 becomes 7, 9, 0. The list must not be empty.
        studio.umsatzbeteiligung.back() = 0;
    }
}

// ---- The bank

namespace {
constexpr int creditByYear[] = {1000000, 750000, 500000, 250000}; // by difficulty
constexpr float interest[] = {0.00256f, 0.00756f, 0.01556f, 0.02856f};
} // namespace

void monatsScript::Kreditlimit() {
    // Computed from the year and not added up, so it can be called at any time: 1500000 in year 3
    // at difficulty 2.
    mS_->kreditLimit = creditByYear[mS_->schwierigkeit] * mS_->jahr;
}

int logicScript::GetZinsen() const {
    // Cut to whole money before a bank crisis triples it: a loan of 90000 at difficulty 0 costs
    // 230 a month, and 690 in a crisis.
    int month = int(float(mS_->kredit) * interest[mS_->schwierigkeit]);
    return mS_->bankenkrise > 0 ? month * 3 : month;
}

void monatsScript::KreditZinsen() {
    mS_->AddMoney(AusgabenSonstiges, lS_->GetZinsen());
}

void logicScript::CheckBankrott() {
    // An open dialog isn't replaced. The clock asks again in later frames, so the bankruptcy comes
    // once it is closed.
    if (mS_->menuState == MenuState::none && mS_->money < Ledger::bankruptcy)
        mS_->menuState = MenuState::bankrupt;
}

void monatsScript::FanVerlauf() {
    auto& history = mS_->fanEntwicklung;
    history.push_back(mS_->fans);
    // One value comes in a month, so dropping one is enough to keep the last 100.
    if (history.size() > 100) history.erase(history.begin());
}

// ---- The year

void logicScript::NeuesJahr() {
    Main<monatsScript> monS_;
    // Read before ResetJahresBilanz clears them. Calendar raises jahr afterwards, so the line
    // carries the year that ended: 500 earned and 300 spent in year 1 give 1980 500 300 200.
    const int64_t income = monS_->GetJahresbilanzResult(0), expenses = monS_->GetJahresbilanzResult(1);
    AddJahresbilanz(std::to_string(mS_->jahr + 1979) + " " + std::to_string(income) + " " +
                    std::to_string(expenses) + " " + std::to_string(income - expenses));
    monS_->ResetJahresBilanz();
    // Skipped where the scene has no trainingScript.
    if (Main<trainingScript> trainS_; trainS_)
        std::ranges::fill(trainS_->training_projahr, trainingScript::usesPerYear);
    for (characterScript& employee : world().all<characterScript>())
        employee.CalcGehalt();
    mS_->RemoveLastGenre();
}
