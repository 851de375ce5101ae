/*
 * Remembers the game a menu is opened for, works out figures for games, and tells whether an
 * `npcID` has several games with a given engine or platform.
 */
#include "release/gameMenuScripts.hpp"
#include "company/mainScript.hpp"
#include "games/figures.hpp"
#include "games/gameScript.hpp"
#include <algorithm>

static const auto known = component<gameMenuScripts>();

void gameMenuScripts::OpenFor(gameScript& game, int state) {
    selGameS_ = game;
    // Must come before the next line, which overwrites the state kept here.
    reviewMenuState = mS_->menuState;
    mS_->menuState = state;
}

float gameMenuScripts::GetHype(float points) {
    constexpr float full = 40000;
    // 10000 points give 25; from 40000 on it stays at 100, and negative points give 0.
    return std::clamp(points / full * 100, 0.f, 100.f);
}

int gameMenuScripts::GetAngebotsPreis(const gameScript& offer) {
    constexpr int base = 35000, step = 500;
    return (Times(offer.devKosten, 0.45f) + base) / step * step;
}

void gameMenuScripts::GUI_GameVonTochterfirmerFertig_Init() {
    selGameS_->CalcReview(); // the owner sees its stars
}

// More than one, since a game may already count that is being made just now.
template <class Test> static bool madeSeveral(int npc, Test test) {
    int games = 0;
    for (const gameScript& game : world().tagged<gameScript>("Game"))
        if (!game.playerGame && game.npcID == npc && test(game) && ++games > 1) return true;
    // Reached with one match or none; a second match has already ended the search. Games with
    // `playerGame` set don't count.
    return false;
}

bool gameMenuScripts::HasPublisherMyEngine(int engine, int npc) const {
    return madeSeveral(npc, [&](const gameScript& game) { return game.engine == engine; });
}

bool gameMenuScripts::HasEntwicklerMyKonsole(int konsole, int npc) const {
    return madeSeveral(
        npc, [&](const gameScript& game) { return std::ranges::count(game.platform, konsole) > 0; });
}
