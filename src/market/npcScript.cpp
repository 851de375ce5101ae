/*
 * Sets up the rival studios from their templates, gives them name and logo, and lets the player
 * trade their shares and pay for their stars. Loading makes no studios but fills those already in
 * the world, found by ID. Prices follow from a studio's current value or stars, and both ways of
 * trading use the same block price.
 */
#include "market/npcScript.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "record/record.hpp"
#include "text/textScript.hpp"

using N = npcScript;
static const auto known = component<N>().data<&N::ID, &N::bmpLogoID, &N::firmenwert, &N::stars>();

// Every building has the same studios, so a company only brings back what became of them.
static const auto saved =
    records<N>()
        .packed("npc_anzahl", "npc_")
        .ints<&N::ID, &N::entwickelteSpiele, &N::firmenwert, Within{&N::aktien, 0, 100}, &N::stars,
              &N::bmpLogoID, Clamped{&N::ceo_topic, -1, [] { return Main<mainScript>()->anzThemen - 1; }},
              &N::ceo_maingenre>(8)
        .texts<&N::npcName>(1)
        .bools<&N::closed, &N::automatic, &N::onlyOwnKonsole>(3)
        .fields<&N::umsatzbeteiligung>()
        .later()
        .valid([](const N& studio) {
            return studio.stars >= 0 && studio.stars <= 5 && studio.ceo_maingenre >= Genre::none &&
                   studio.ceo_maingenre < Genre::count;
        })
        .make([](const N& stored) { return world().find<N>(stored.ID); })
        .finish([](N& studio) {
            studio.TakeName();
            studio.SetLogo();
        });

void npcScript::made() {
    TakeName();
    SetLogo();
}

// A stored or given name is kept. IDs start at 1, so studio 1 reads entry 0.
void npcScript::TakeName() {
    if (npcName.empty()) npcName = tS_->npcStudios[ID - 1];
}

void npcScript::SetLogo() {
    spriteLogo = mS_->spriteFirmenLogo[bmpLogoID - 1];
}

// Half a percent of its value: 5,000,000 costs 25,000 a month.
int npcScript::GetMonatskosten() const {
    return closed ? 0 : int(RoundEven(float(firmenwert) * 0.005f));
}

int npcScript::BlockPrice() const {
    return int(float(firmenwert) * 0.25f);
}

void npcScript::BuyBlock() {
    mS_->AddMoney(AusgabenSonstiges, BlockPrice());
    aktien += block;
    if (IsTochterfirma() && mS_->schwierigkeit >= Difficulty::SCHWER) mS_->Achieve("ACH_BUY1DEV");
    // A single studio short of 100 percent is enough to miss this one.
    for (const npcScript& studio : world().all<npcScript>())
        if (!studio.IsTochterfirma()) return;
    mS_->Achieve("ACH_DEV");
}

void npcScript::SellBlock() {
    mS_->AddMoney(UmsatzSonstiges, BlockPrice());
    aktien = std::max(aktien - block, 0);
    // With 75 percent left the studio is no subsidiary, so the order to stay closed ends.
    closed = false;
}

int npcScript::FinancePrice() const {
    constexpr int millions[mostStars + 1] = {1, 2, 4, 8, 15, 0};
    return millions[stars] * 1'000'000;
}

void npcScript::Finance() {
    // Booked first, as the price depends on the stars: from 2 to 3 it is 4 million, after the
    // increase it would read 8.
    mS_->AddMoney(AusgabenSonstiges, FinancePrice());
    ++stars;
}

void CreateNPCs() {
    for (const Template& studio : Main<mainScript>()->prefabNPCs)
        if (studio) studio.make();
}
