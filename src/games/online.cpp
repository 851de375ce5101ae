/*
 * Turns a week's copies into players, and players into money or costs. `UpdateVerkauf` calls
 * `UpdateAbos` or `UpdateF2P`, which add newcomers, take away those who leave with age and
 * difficulty, and charge the servers when the month closes. For a free game `BuyInGame` has to
 * follow, since it works on the fresh `aktivePlayer`.
 */
#include "company/chance.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "games/f2pScript.hpp"
#include "games/gameMenuScripts.hpp"
#include "games/gameScript.hpp"
#include <algorithm>

// Who plays a subscription or a free-to-play game from week to week. Monthly figures move in the last week.

int gameScript::GetMMOAddonVerkauf(int ownID) const {
    int sold = 0;
    for (const gameScript& game : world().all<gameScript>())
        if (game.mmoAddon && game.mmoID == ownID && !game.verkaufEnde) sold += game.verkauftDieseWoche;
    return sold;
}

// With a publisher and no subscribers left, add-ons count for nothing.
int gameScript::AddonSales() const {
    return publisherID != -1 && abos <= 0 ? 0 : GetMMOAddonVerkauf(ID);
}

void gameScript::UpdateAbos(int sold) {
    if (MonthCloses()) {
        const float buyers = float(2 * AddonSales() + sold); // before anybody leaves
        const float hype = gameMenuScripts::GetHype(marketing);
        // At price 10, hype 50 and difficulty 1 this is (50 + 50 + 30) * 2 = 260; after 20 weeks,
        // 260 * 20 + 20 = 5220 leave.
        const float unhappy = (float(abopreis * 5) + (100 - hype) + 30) * float(mS_->schwierigkeit + 1);
        abos = Whole(double(abos) - (unhappy * float(GetWIV()) + 20));

        constexpr float perSale[] = {4,    3.5f, 3.4f, 3.3f, 3.2f, 2.8f, 2.5f, 2,
                                     1.8f, 1.7f, 1.6f, 1.5f, 1.4f, 1.3f, 1.2f, 1.1f};
        // At price 3, 1000 buyers bring 1000 to 3300 subscribers; from price 16 up, nobody new
        // comes.
        if (abopreis >= 0 && abopreis < int(std::size(perSale)))
            abos = Whole(double(abos) + RndF(buyers * perSale[abopreis], buyers));
        // The total doesn't hold this week's copies yet.
        abos = int(std::clamp<int64_t>(abos, 0, verkauftInsgesamt));
        PayServers(abos);
    }
    if (playerGame) abos = std::max(Whole(double(abos) - lS_->VerteileAbos(abos)), 0);
}

int gameScript::UpdateF2P(int sold) {
    // The more a game offers for sale, the fewer want to play it.
    constexpr float patience[] = {1,     0.98f, 0.96f, 0.93f, 0.9f,  0.85f, 0.8f,
                                  0.75f, 0.7f,  0.65f, 0.6f,  0.55f, 0.5f};
    const int greed =
        std::clamp(Whose() == Owner::rival ? 3 : f2pS_->GetUnbeliebt(*this), 0, int(std::size(patience)) - 1);
    if (playerGame && sold <= 0) sold = Rnd(2000 - 100 * greed, 3000 - 100 * greed);
    sold = Times(sold, patience[greed]);

    int players = Whole(double(aktivePlayer) + sold * 0.2);
    players = Whole(double(players) + RndF(0, float(sold) * 0.2f));
    // Greed 3, ten weeks and difficulty 1 cost (10 * 175 + 100) * 2 = 3700 players.
    players -= (GetWIV() * (25 * greed + 100) + 100) * (mS_->schwierigkeit + 1);
    if (players <= 0) players = Rnd(200 - 10 * greed, 300 - 10 * greed);
    if (playerGame) players = Whole(double(players) - lS_->VerteileAbos(players));
    aktivePlayer = std::max(players, 0);
    if (MonthCloses()) PayServers(aktivePlayer);
    return sold;
}

int64_t gameScript::BuyInGame() {
    const float perPurchase = Whose() == Owner::rival ? 8 : f2pS_->GetUmsatz(*this);
    // Reset first, so that a game with nothing to sell doesn't keep last week's purchases.
    inappkaeufe = 0;
    if (perPurchase <= 0) return 0;
    // Between 10 and 25 % of the players buy.
    inappkaeufe = Whole(double(aktivePlayer) * 0.1 + RndF(0, float(aktivePlayer) * 0.15f));
    const int64_t paid = int64_t(double(inappkaeufe) * RndF(perPurchase * 0.5f, perPurchase));
    income_inApp += paid;
    return paid;
}

void gameScript::PayServers(int players) {
    ausgaben_server += mS_->strom > 0 ? 2 * int64_t(players) : players;
}
