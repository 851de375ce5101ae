/*
 * Takes a game through the steps of its release and works out figures for the dialogs around it.
 * The release steps work on selGameS_ without testing it, so it must be set first, by OpenFor or
 * directly. Release leads on to the hub, while CompleteAuftragsspiel and BringOut end in the
 * experience dialog. Anger about repeated genres is only noted on the game here; gameScript::step
 * tells the player later.
 */
#include "games/gameMenuScripts.hpp"
#include "company/chance.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "company/states/release.hpp"
#include "games/gameScript.hpp"
#include "interface/newsScript.hpp"
#include "market/publisherScript.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"
#include <algorithm>

static const auto known = component<gameMenuScripts>();

void gameMenuScripts::OpenFor(gameScript& game, int state) {
    selGameS_ = game;
    // Must be kept before the next line overwrites it.
    reviewMenuState = mS_->menuState;
    mS_->menuState = state;
}

void gameMenuScripts::Release() {
    selGameS_->veroeffentlicht = true;
    selGameS_->LeaveRoom();
    lS_->AddHistory(Labelled(Caption("Finished"), selGameS_->gameName));
    mS_->menuState = MenuState::releaseHub;
}

void gameMenuScripts::CompleteAuftragsspiel() {
    gameScript& game = *selGameS_;
    game.publisherID = game.auftrag_publisher;
    game.CalcReview();
    // From here on gameScript::step neither lists the game among those on sale nor opens a review
    // dialog for it. It still counts as the client's, since Whose tests auftrag first.
    game.playerGame = false;
    game.veroeffentlicht = true;
    game.GameFertigStellen(); // which dates it today
    game.LeaveRoom();
    game.CheckXP();
    mS_->menuState = MenuState::experience;

    if (const auto client = world().find<publisherScript>(game.publisherID))
        Main<newsScript>()->TellOfRelease(game.gameName, client->publisherName);
}

void gameMenuScripts::BringOut() {
    gameScript& game = *selGameS_;
    game.CheckXP();
    mS_->menuState = MenuState::experience;
    // A game from another studio stops here: it neither wears out a genre nor sets records.
    if (!game.IsMadeHere()) return;
    SetGenreList();
    const auto raise = [](int& record, float points) { record = std::max(record, Whole(points)); };
    raise(mS_->rekord_pointsGameplay, game.pointsGameplay);
    raise(mS_->rekord_pointsGrafik, game.pointsGrafik);
    raise(mS_->rekord_pointsTechnik, game.pointsTechnik);
    raise(mS_->rekord_pointsSound, game.pointsSound);
}

// The same genre and topic again sells less. Overdo it, and some fans leave instead.
void gameMenuScripts::SetGenreList() {
    gameScript& game = *selGameS_;
    // A sequel is exempt, and its genre and topic aren't passed to SetNewGenre either.
    if (game.nachfolgerID != -1) return;
    game.genreAbzug = mS_->GetGenreAbzug(game.maingenre, game.thema);
    mS_->SetNewGenre(game.maingenre, game.thema);
    // Above 0.6 the figure stands. At 0.5 it stands on a roll of 3 or more, and at 0.4 or less
    // never. Otherwise it is lifted to 0.9 and 5 to 10 percent of the fans are to leave: 500 to
    // 1000 out of 10000.
    if (game.genreAbzug > 0.6f || (Rnd(0, 10) >= 3 && game.genreAbzug > 0.4f)) return;
    game.fansSauer = true;
    game.genreAbzug = 0.9f;
    fansAbzug = RndF(float(mS_->fans) * 0.05f, float(mS_->fans) * 0.1f);
}

// 10000 points give 25 percent; 40000 and more give 100.
float gameMenuScripts::GetHype(float points) {
    constexpr float full = 40000;
    return std::clamp(points / full * 100, 0.f, 100.f);
}

int gameMenuScripts::GetAngebotsPreis(const gameScript& offer) {
    constexpr int base = 35000, step = 500;
    // The integer division rounds down to a full step: costs of 100900 give 45405 + 35000 = 80405,
    // so the price is 80000.
    return (Times(offer.devKosten, 0.45f) + base) / step * step;
}

// More than one, since a game may already count that is being made just now.
template <class Test> static bool madeSeveral(int npc, Test test) {
    int games = 0;
    for (const gameScript& game : world().all<gameScript>())
        if (game.Whose() == Owner::rival && game.npcID == npc && test(game) && ++games > 1) return true;
    return false;
}

// One game with this engine isn't enough; the second makes it true and ends the search.
bool gameMenuScripts::HasPublisherMyEngine(int engine, int npc) const {
    return madeSeveral(npc, [&](const gameScript& game) { return game.engine == engine; });
}

bool gameMenuScripts::HasEntwicklerMyKonsole(int konsole, int npc) const {
    return madeSeveral(
        npc, [&](const gameScript& game) { return std::ranges::count(game.platform, konsole) > 0; });
}
