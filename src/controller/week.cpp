#include "company/chance.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "contracts/auftragScript.hpp"
#include "contracts/produktionsAuftragScript.hpp"
#include "events/awardsScript.hpp"
#include "events/messeScript.hpp"
#include "events/rivalGames.hpp"
#include "events/trends.hpp"
#include "games/gameScript.hpp"
#include "interface/newsScript.hpp"
#include "market/platformScript.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"
#include <algorithm>

// The order decides results: a game sells against the platforms of last week, and shares follow from all
// sales.
void logicScript::WochenUpdate(bool spielstart) {
    CalcKonkurrenz(); // games have come and gone since last week
    RemoveAllAbos();
    for (characterScript& employee : world().all<characterScript>()) {
        employee.UpdateKrank();
        employee.UpdateSprechblase();
    }
    for (gameScript& game : world().all<gameScript>()) {
        game.UpdateVerkauf();
        game.UpdateAuftragsspiel();
        PublisherMarketing(game);
    }
    for (platformScript& platform : world().all<platformScript>()) {
        platform.UpdateVerkauf(false);
        platform.SetNewPic();
    }
    for (platformScript& platform : world().all<platformScript>())
        platform.GetMarketshare();
    if (!spielstart) CreateNPCGame(-1, -1);
    UpdateFans();
    UpdateLaufendeAuftraege();
    UpdateLaufendeProduktionsAuftraege();
    Main<awardsScript>()->CheckGameAwards();
    Main<messeScript>()->CheckMesse();
    // Not before the two shows, which would take the place of the dialog that tells about it.
    for (gameScript& game : world().all<gameScript>())
        game.RandomEvent();
    Trends();
    CalcKonkurrenz();
}

// A publisher advertises what still sells well and isn't talked about any more.
void logicScript::PublisherMarketing(gameScript& game) {
    if (!game.playerGame || Rnd(0, 100) < 80) return;
    if (game.publisherID < 0 || !game.veroeffentlicht || game.verkaufEnde) return;
    if (game.marketing > 0 || game.verkauftDieseWoche < 250) return;
    game.marketing = std::max(500.0f, RndF(500, game.wertungGesamt * 50));
    constexpr int posters = 13;
    Main<newsScript>()->SetGameHinweis(posters, game.gameName);
}

namespace {
// Fans leave a studio that doesn't answer them. Each line counts as long as no more than its number of
// support employees are at work, and the lines add up.
struct FanLoss {
    int fans, limit; // with more fans than this, fewer than so many leave
};
constexpr FanLoss fanLosses[] = {{24999, 20},    {49999, 40},    {199999, 60},   {499999, 80},  {999999, 100},
                                 {2499999, 120}, {4999999, 190}, {7499999, 250}, {9999999, 350}};
} // namespace

void logicScript::UpdateFans() {
    int support = 0;
    for (const characterScript& employee : world().all<characterScript>())
        support += employee.rS_ && employee.rS_->typ == RoomType::support && employee.isOnWork;
    mS_->fansHappy = true;
    for (size_t line = size_t(support); line < std::size(fanLosses); ++line) {
        if (mS_->fans <= fanLosses[line].fans) continue;
        mS_->fans -= Rnd(1, fanLosses[line].limit);
        mS_->fansHappy = false;
    }
    mS_->fans = std::max(mS_->fans, 0);
}

namespace {
template <class Contract> void CountDown() {
    for (Contract& contract : world().all<Contract>())
        if (contract.roomID != -1) --contract.wochen;
}
} // namespace

void logicScript::UpdateLaufendeAuftraege() {
    CountDown<auftragScript>();
}

void logicScript::UpdateLaufendeProduktionsAuftraege() {
    CountDown<produktionsAuftragScript>();
}

void logicScript::CalcKonkurrenz() {
    std::fill(konkurrenz_Genres.begin(), konkurrenz_Genres.end(), 0);
    std::fill(konkurrenz_Themen.begin(), konkurrenz_Themen.end(), 0);
    for (const gameScript& game : world().all<gameScript>()) {
        if (!game.fertig || !game.veroeffentlicht || game.verkaufEnde) continue;
        if (game.maingenre != -1) ++konkurrenz_Genres[size_t(game.maingenre)];
        if (game.thema != -1 && size_t(game.thema) < konkurrenz_Themen.size())
            ++konkurrenz_Themen[size_t(game.thema)];
    }
}
