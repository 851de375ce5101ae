/*
 * Works out the studio's percentage of a game's income and books it twice, as money and as the
 * engine's earnings.
 */
#include "games/royalties.hpp"
#include "company/mainScript.hpp"
#include "games/gameScript.hpp"
#include "research/engineScript.hpp"

int64_t EngineShare(const gameScript& game) {
    // At 10 %, an income of 250000 brings 25000.
    return int64_t(float(game.engine_lizenzabgabe) / 100 * float(game.income));
}

void BookEngineShare(const gameScript& game) {
    const int64_t share = EngineShare(game);
    Main<mainScript>()->AddMoney(UmsatzEngines, share);
    world().find<engineScript>(game.engine)->einnahmen += share;
}
