#include "games/engines.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "games/gameScript.hpp"
#include "research/engineScript.hpp"

bool CheckIsEngineInUse(int engineID) {
    for (const gameScript& game : world().all<gameScript>())
        if (game.engine == engineID && !(game.fertig && game.verkaufEnde)) return true;
    return false;
}

int64_t EngineShare(const gameScript& game) {
    return int64_t(float(game.engine_lizenzabgabe) / 100 * float(game.income));
}

void BookEngineShare(const gameScript& game) {
    const int64_t share = EngineShare(game);
    Main<mainScript>()->AddMoney(UmsatzEngines, share);
    world().find<engineScript>(game.engine)->einnahmen += share;
}

// They fall back on the basic engine.
void logicScript::LeaveEngine(int id) {
    for (gameScript& game : world().all<gameScript>())
        if (game.engine == id) game.engine = game.engineabgabe = 0;
}

void logicScript::UpdateEngine(int id, int update) {
    for (gameScript& game : world().all<gameScript>()) {
        // What rivals no longer sell must not gain features after the fact.
        if (game.engine == id && !game.playerGame && game.verkaufEnde) {
            game.engine = 0;
            game.myES_ = nullptr;
        }
        if (game.engine == update) game.engine = id; // begun while the fanfare waited for a dialog
    }
}
