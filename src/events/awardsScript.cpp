/*
 * Chooses each year's award winners and pays the player for them. CheckGameAwards() does its work
 * in week 2 of month 12: FindBestGames() fills `winners`, from which Reward() changes the fans and
 * unlocks achievements. A winner's fans are zero unless the award is the player's, and this is
 * what Reward() goes by.
 */
#include "events/awardsScript.hpp"
#include "company/mainScript.hpp"
#include "company/states/rivals.hpp"
#include "games/gameScript.hpp"
#include "market/npcScript.hpp"

static const auto known = component<awardsScript>();

namespace {

// The rows are indexed by award number, so their order must match the constants in awardsScript.
constexpr struct {
    int fans;
    const char* achievement;
    float (*merit)(const gameScript&);
} awards[awardsScript::count] = {
    {1000, nullptr, [](const gameScript& game) { return game.wertungSound; }},
    {1500, nullptr, [](const gameScript& game) { return game.wertungGrafik; }},
    {3500, "ACH_STUDIO",
     [](const gameScript& game) {
         return std::trunc(game.pointsGrafik + game.pointsSound + game.pointsTechnik + game.pointsGameplay);
     }},
    {5000, "ACH_GAME", [](const gameScript& game) { return game.wertungGesamt; }},
    {-2500, "ACH_WORST", [](const gameScript& game) { return game.wertungGesamt; }},
};

// The jury only remembers the whole part of the score to beat.
const gameScript* Judge(int award, int year) {
    const bool worst = award == awardsScript::badGame;
    const gameScript* winner = nullptr;
    float toBeat = worst ? 9999 : 0;
    for (const gameScript& game : world().all<gameScript>()) {
        if (game.jahr != year || !game.veroeffentlicht || game.bundle || game.budgetGame ||
            game.wertungGesamt <= 0)
            continue;
        const float merit = awards[award].merit(game);
        // After 80.4 the mark is 80, so a later 80.2 still wins; for the worst game 20.7 leaves
        // 20, and 20.3 is refused.
        if (worst ? merit >= toBeat : merit <= toBeat) continue;
        winner = &game;
        toBeat = std::trunc(merit);
    }
    return winner;
}

} // namespace

void awardsScript::CheckGameAwards() {
    if (mS_->monat != 12 || mS_->woche != 2) return;
    FindBestGames();
    if (!mS_->quarvelAwards) {
        mS_->menuState = MenuState::awards;
        return;
    }
    mS_->PlaySound("SoundFanfare");
    Reward();
}

void awardsScript::FindBestGames() {
    for (int award = 0; award < count; ++award) {
        const gameScript* game = Judge(award, mS_->jahr);
        // A year's only game would be both best and worst; it is spared the second.
        if (award == badGame && game == Judge(bestGame, mS_->jahr)) game = nullptr;
        winners[award] = {game ? game->gameName : "", game && game->playerGame ? awards[award].fans : 0};
        if (award != bestStudio) continue;
        // It is the player's unless a rival has earned it.
        const Ref<npcScript> rival =
            game && game->Whose() == Owner::rival ? world().find<npcScript>(game->npcID) : nullptr;
        winners[award] = rival ? Winner{rival->npcName} : Winner{mS_->companyName, awards[award].fans};
    }
}

void awardsScript::Reward() const {
    for (int award = 0; award < count; ++award) {
        if (winners[award].fans == 0) continue;
        // Fans stop at zero: 1000 less 2500 leaves 0.
        mS_->fans = std::max(mS_->fans + winners[award].fans, 0);
        if (awards[award].achievement) mS_->Achieve(awards[award].achievement);
    }
}

int awardsScript::WochenBisAward() const {
    const bool over = mS_->monat == 12 && mS_->woche >= 2;
    // Counts 48 weeks to a year: week 1 of month 12 gives 1, week 2 already gives 48.
    return (over ? 98 : 50) - 4 * mS_->monat - mS_->woche;
}
