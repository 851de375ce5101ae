/*
 * Judges an ordered game and settles its money. `DeliveryOf` changes nothing, so the outcome can
 * be asked for beforehand; `BookDelivery` works it out again and books it.
 */
#include "games/orders.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "contracts/auftragsspielScript.hpp"
#include "contracts/contract.hpp"
#include "games/gameScript.hpp"

static constexpr float fameWon = 3, fameLost = 1.5f;

Delivery DeliveryOf(const gameScript& game) {
    // The countdown may stand at 0 and still be in time; -1 is late.
    Delivery delivery{.inTime = game.auftrag_wochen >= 0,
                      .good = RoundEven(game.wertungGesamt) >= game.auftrag_bewertung}; // as it is shown
    // A failed order still brings in a share of the development costs.
    delivery.pay =
        delivery.Succeeds() ? game.auftrag_gehalt : Times(game.devKosten, auftragsspielScript::shareOfCosts);
    return delivery;
}

void BookDelivery(const gameScript& game) {
    const Delivery delivery = DeliveryOf(game);
    const Main<mainScript> mS_;
    mS_->AddMoney(UmsatzAuftrag, delivery.pay);
    AddFame(delivery.Succeeds() ? fameWon : -fameLost);
    if (delivery.Succeeds()) mS_->Achieve("ACH_ASPIEL");
}

int PenaltyForGivingUp(const gameScript& game) {
    return game.auftrag_gehalt / 4;
}

void GiveUp(gameScript& game) {
    // Comes before `Discard`, as the penalty is read from the game.
    Main<mainScript>()->AddMoney(AusgabenSonstiges, PenaltyForGivingUp(game));
    game.Discard();
}
