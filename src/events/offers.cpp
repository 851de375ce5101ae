#include "events/offers.hpp"
#include "company/chance.hpp"
#include "company/fromPrefab.hpp"
#include "company/mainScript.hpp"
#include "company/monatsScript.hpp"
#include "contracts/auftragScript.hpp"
#include "contracts/auftragsspielScript.hpp"
#include "contracts/produktionsAuftragScript.hpp"
#include "games/gameScript.hpp"
#include "market/publisherScript.hpp"

// ---- Contracts: work, games and copies that publishers order

namespace {

constexpr size_t most = 20; // contracts of a kind, offered or taken

template <class Kind> bool IsOffer(const Kind& contract) {
    return contract.roomID == -1;
}
bool IsOffer(const auftragsspielScript&) {
    return true; // once it is taken, it is a game
}

// A month on the market for one kind of contract. A good reputation brings more offers; now and then one that
// nobody wants is withdrawn. Forced, there is an offer for certain, unless there is no work at all.
template <class Kind> void Trade(bool force) {
    const Main<mainScript> mS_;
    const Walk<Kind> contracts = world().all<Kind>();
    if (mS_->auftragsflaute <= 0)
        for (int tries = 1 + int(mS_->auftragsFame / 10); tries > 0; --tries)
            if (force || (Chance(40) && contracts.size() < most)) FromPrefab<Kind>();
    if (force) return;
    for (Kind& old : contracts)
        if (IsOffer(old) && Chance(10)) return old.object().destroy();
}

template <class Kind> int CountOffers() {
    int offers = 0;
    for (const Kind& contract : world().all<Kind>())
        offers += IsOffer(contract);
    return offers;
}

} // namespace

void Auftrag(bool force) {
    Trade<auftragScript>(force);
}

void Auftragsspiele(bool force) {
    Trade<auftragsspielScript>(force);
}

void Produktionsauftrag() {
    Trade<produktionsAuftragScript>(false);
}

// ---- Games that look for a publisher

void ReleaseAlone(gameScript& offer) {
    offer.veroeffentlicht = true;
    if (offer.publisherID != -1) return;
    // The player had nearly published it. Nobody else would sell a copy.
    if (Ref<publisherScript> publisher = RndOf<publisherScript>()) offer.publisherID = publisher->ID;
}

void RemovePublishingAngebote() {
    const Main<mainScript> mS_;
    const int now = WeekOf(mS_->jahr, mS_->monat, mS_->woche);
    for (gameScript& game : world().all<gameScript>()) {
        if (!game.SeeksPublisher()) continue;
        if (WeekOf(game.jahr, game.monat, game.woche) == now) continue; // nobody could have taken it yet
        if (mS_->jahr - game.jahr > 1 || Chance(9)) ReleaseAlone(game);
    }
}

// ---- The badges of the HUD

void monatsScript::CalcAmountAuftraege() {
    amountAuftraegeProgrammierung = CountOffers<auftragScript>();
    amountAuftragsSpiele = CountOffers<auftragsspielScript>();
    amountAuftraegeProduktion = amountAuftraegePublishingAngebote = 0;
    if (!mS_->freischaltungRoomProduktion) return; // nobody could make the copies
    amountAuftraegeProduktion = CountOffers<produktionsAuftragScript>();
    for (const gameScript& game : world().all<gameScript>())
        amountAuftraegePublishingAngebote += game.SeeksPublisher();
}
