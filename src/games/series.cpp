/*
 * Tells which games may get a sequel or a remaster, how long a remaster has to wait, and with what
 * hype either starts. Both permissions rest on IsOwnOriginal, both hypes on one curve with
 * different steps.
 */
#include "games/series.hpp"
#include "games/gameScript.hpp"
#include <algorithm>

namespace {

constexpr int remasterAge = 100; // weeks after the release

bool IsOwnOriginal(const gameScript& game) {
    return game.playerGame && game.veroeffentlicht && !game.budgetGame && !game.bundle && !game.mmoAddon &&
           !game.remaster;
}

// Each ten points above 50 bring one `step` more than the ten before.
float Hype(float score, float step) {
    float hype = score * 50;
    // At step 1000 a score of 75 gives 3750, then 1000, 2000 and 3000 for passing 50, 60 and 70:
    // 9750. Exactly 50 adds nothing.
    for (int tens = 1; tens <= 5; ++tens)
        if (score > float(40 + 10 * tens)) hype += step * float(tens);
    return hype;
}

} // namespace

bool MayHaveSequel(const gameScript& game) {
    return IsOwnOriginal(game) && !game.hasNachfolger;
}

// Doesn't look at the age, which WeeksUntilRemaster counts down to 0.
bool MayBeRemastered(const gameScript& game) {
    return IsOwnOriginal(game) && game.typ == GameType::retail;
}

int WeeksUntilRemaster(const gameScript& game) {
    return std::max(remasterAge - game.wochenSeitVeroeffentlichung, 0);
}

float SequelHype(const gameScript& predecessor) {
    return Hype(predecessor.wertungGesamt, 1000);
}

float RemasterHype(const gameScript& original) {
    return Hype(original.wertungGesamt, 600);
}
