/*
 * Takes a game through one week. `UpdateVerkauf` settles age and price, asks for the demand,
 * limits it to the stock, lets online games update their players, and then hands the final number
 * of copies to the studio, the player and the platforms. The weekly and total figures move last,
 * so the earlier steps still see last week's copies and the total before this week.
 */
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "games/demand.hpp"
#include "games/gameScript.hpp"
#include "market/hype.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
#include "market/publisherScript.hpp"
#include "research/engineScript.hpp"
#include <algorithm>

// A game's week on the market: what it sells, and who earns from it.

void gameScript::UpdateVerkauf() {
    // Runs before the returns below, because the parts of a bundle have left the market.
    if (playerGame && bundleSperre > 0) --bundleSperre;
    if (!veroeffentlicht) return;
    ++wochenSeitVeroeffentlichung;
    if (verkaufEnde) return;

    if (autoPreis) preis = PriceByAge();
    if (wochen_bis_veroeffentlicht > 0) {
        // The week that brings this to 0 still sells nothing.
        --wochen_bis_veroeffentlicht;
        return;
    }
    ++wochenImVerkauf;

    if (playerGame) TireBuyers();
    int sold = WeeklyDemand(*this);
    FadeHype(marketing);
    // Games with a publisher and free ones don't draw on the stock.
    if (publisherID == -1 && typ != GameType::f2p) sold = Deliver(sold);

    int64_t inApp = 0;
    if (typ == GameType::abo) UpdateAbos(sold);
    if (typ == GameType::f2p) {
        // Replaces the demand, so that the figures below use the free game's own count.
        sold = UpdateF2P(sold);
        inApp = BuyInGame();
    }
    if (!IsOwn()) PayStudio(sold, inApp);
    if (playerGame) {
        UpdateFans(sold);
        PayPlayer(sold, inApp);
    }
    if (wertungGesamt > 70) LiftPlatforms(sold);

    // Last week's figure is filed before it is overwritten; in the first week there is none.
    if (playerGame && wochenImVerkauf > 1) verkauftArray.push_back(float(verkauftDieseWoche));
    if (verkauftArray.size() > 16) verkauftArray.erase(verkauftArray.begin());
    verkauftDieseWoche = sold;
    verkauftDieseWoche_Show = 0;
    // Taken before the addition, so it holds the total without this week.
    verkauftInsgesamt_Show = float(verkauftInsgesamt);
    verkauftInsgesamt += sold;
    if (!playerGame) return;
    AchieveWithSales();
}

void gameScript::UpdateAuftragsspiel() {
    // Once this is below zero, `DeliveryOf` counts the order as late.
    if (auftrag) --auftrag_wochen;
}

int gameScript::GetWIV() const {
    // Add-ons make a game younger: week 30 with an `addonValue` of 12 counts as 18.
    return std::max(wochenImVerkauf - std::max(addonValue, 0), 0);
}

int64_t gameScript::GetGewinn() const {
    return income + income_abos + income_inApp - DevelopmentPaid() - ausgaben_produktion -
           ausgaben_marketing - ausgaben_server - engineabgabe - publishingAbgaben;
}

int64_t gameScript::DevelopmentPaid() const {
    return devKosten - studioKosten;
}

bool gameScript::MonthCloses() const {
    return mS_->woche == 5;
}

int gameScript::PriceByAge() const {
    constexpr int everyFiveWeeks[] = {49, 49, 45, 39, 35, 29, 25, 19, 18, 17, 16};
    // Week 12 falls into step 2 and costs 45; from week 50 on it is 16.
    int price = everyFiveWeeks[std::clamp(wochenImVerkauf / 5, 0, 10)];
    if (wochenImVerkauf >= 40 && verkauftDieseWoche > 10000) price = 19; // while it sells that well
    if (Whose() == Owner::partner) price = std::min(price + produktionskosten, 49);
    return budgetGame ? std::min(price, 19) : price;
}

// A game that has earned its money loses buyers every week, the faster the worse it is.
void gameScript::TireBuyers() {
    if (GetGewinn() < 1) return;
    // At difficulty 1 and a score of 75, a week costs 0.02 + 4 * 0.003 = 0.032.
    wochenImGewinnProzentAbzug -= 0.01f * float(mS_->schwierigkeit + 1);
    for (float score : {5, 10, 20, 30, 40, 50, 70, 80, 90, 95, 97})
        if (wertungGesamt < score) wochenImGewinnProzentAbzug -= 0.003f;
    wochenImGewinnProzentAbzug = std::max(wochenImGewinnProzentAbzug, typ == GameType::retail ? 0.1f : 0.5f);
}

// Who finds no copy waits for the next ones, but not for ever.
int gameScript::Deliver(int wanted) {
    // With 500 in stock, 100 waiting and 700 wanted, 500 are sold and 300 go short; if `GetWIV()`
    // is 5, 270 - 50 = 220 wait on.
    const int64_t orders = int64_t(warteliste) + wanted;
    const int stock = lagerbestand;
    if (orders <= stock) {
        lagerbestand -= int(orders);
        warteliste = 0;
        return int(orders);
    }
    lagerbestand = 0;
    warteliste = std::max(Whole(double(orders - stock) * 0.9 - GetWIV() * 10), 0);
    return stock;
}

// A rival studio grows with its games. If it belongs to the player, he gets a fifth of what they bring: all
// that is bought in a free one, and 5 dollars for each copy of the others.
void gameScript::PayStudio(int sold, int64_t inApp) {
    Ref<npcScript> studio = world().find<npcScript>(npcID);
    if (!studio) return;
    const bool isFree = typ == GameType::f2p;
    const int difficulty = mS_->schwierigkeit;
    if (Whose() == Owner::rival && !isFree) income += int64_t(5 - difficulty) * sold;
    // At difficulty 2 a copy adds 60 to the studio's worth; the clamp below keeps the sum within
    // an int.
    const int64_t growth = isFree ? inApp * 5 : int64_t(20 * difficulty + 20) * sold;
    studio->firmenwert = int(std::clamp<int64_t>(studio->firmenwert + growth, 0, 2000000000));

    if (!studio->IsTochterfirma()) return;
    const int64_t share = isFree ? inApp / 5 : sold;
    mS_->AddMoney(UmsatzTochterfirmen, share);
    tochterfirmaAnteil += share;
    studio->umsatzbeteiligung.back() = Whole(double(studio->umsatzbeteiligung.back()) + double(share));
}

void gameScript::UpdateFans(int sold) {
    // A score of 10 loses up to 30 fans; from 40 on, 45000 copies win up to 200.
    if (wertungGesamt < 40)
        mS_->fans = Whole(double(mS_->fans) - RndF(0, 40 - wertungGesamt));
    else
        mS_->fans += Rnd(0, sold / 225);
    mS_->fans = std::max(mS_->fans, 0);
}

void gameScript::PayPlayer(int sold, int64_t inApp) {
    // A publisher that is named but not found brings no income from copies.
    Ref<publisherScript> publisher = world().find<publisherScript>(publisherID);
    if (typ == GameType::f2p && publisherID == -1)
        mS_->AddMoney(UmsatzVerkauf, inApp);
    else if (publisher || publisherID == -1) {
        const double revenue = double(sold) * (publisher ? publisher->anteil : float(preis));
        const bool shared = Whose() == Owner::partner; // with the studio that made it
        const double fee = shared ? 0 : revenue * EngineShare() / 100;
        const double own = shared ? revenue * publisherAnteil / 100 : revenue - fee;
        // With 1001 earned and 15 % for the engine, 850 are paid out and 151 withheld, which add
        // up again.
        const int64_t withheld = int64_t(revenue) - int64_t(own); // with the cents, so that the books agree
        income += int64_t(revenue);
        if (shared)
            publishingAbgaben += withheld;
        else
            engineabgabe = Whole(double(engineabgabe + withheld));
        mS_->AddMoney(UmsatzVerkauf, int64_t(own));
    }
    // Comes on top of the copies, and after `UpdateAbos` has settled the month's subscribers.
    if (typ == GameType::abo && MonthCloses() && abopreis >= 1) {
        const int64_t paid = int64_t(abos) * abopreis;
        income_abos += paid;
        mS_->AddMoney(UmsatzAbos, paid);
    }
}

// Percent of the income for whoever made the engine; nothing for an own one.
float gameScript::EngineShare() const {
    Ref<engineScript> used = world().find<engineScript>(engine);
    // If the lookup fails, the engine with ID 0 sets the rate.
    if (!used) used = world().find<engineScript>(0);
    return used && !used->eigenproduktion ? std::max(used->lizenzabgaben, 0.0f) : 0;
}

// People buy a platform for its good games.
void gameScript::LiftPlatforms(int sold) {
    // Tested before adding, so that the sold units stay far below what an int holds.
    constexpr int most = 499999999;
    // Not split among the platforms: 100000 copies on two of them lift both by 3000.
    const int units = Times(sold, 0.03f);
    for (int id : platform) {
        Ref<platformScript> lifted = world().find<platformScript>(id);
        if (!lifted || lifted->removed) continue;
        if (lifted->player) {
            if (lifted->complete) lifted->bonus += units;
        } else if (lifted->verkauftInsgesamt <= most && lifted->verkaufteEinheitenOriginal <= most) {
            lifted->verkauftInsgesamt += units;
            lifted->verkaufteEinheitenOriginal += units;
        }
    }
}

// Runs once the week's copies are in the total; 10 million earn the first two.
void gameScript::AchieveWithSales() const {
    for (auto [copies, key] :
         {std::pair(1000000, "ACH_1MIL"), {10000000, "ACH_10MIL"}, {30000000, "ACH_30MIL"}})
        if (verkauftInsgesamt >= copies && typ != GameType::f2p) mS_->Achieve(key);
    if (budgetGame) mS_->Achieve("ACH_BUDGET");
    if (bundle) mS_->Achieve("ACH_BUNDLE");
}
