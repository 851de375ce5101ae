/*
 * Drives a game frame by frame from its completion to the end of its sales, and tells whose it is,
 * on which many of these steps depend. While no dialog is open, step announces a finished game,
 * has a released one reviewed, passes on news and ends sales that have dried up. Dialogs open
 * through OpenAbout, which puts the game into gameMenuScripts and sets the shared menu state. One
 * game's dialog therefore also holds up the steps of the others.
 */
#include "games/gameScript.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/states/release.hpp"
#include "games/gameMenuScripts.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
#include "research/engineScript.hpp"
#include "rooms/roomType.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"
#include <algorithm>
#include <cmath>

static const auto known = component<gameScript>().data<&gameScript::engine>();

gameScript::gameScript() : Job(&RoomJobs::workID) {}

// A game that nobody has named is called by its number.
void gameScript::start() {
    if (gameName.empty())
        gameName = bundle ? Caption("Game bundle") : Caption("Game ") + std::to_string(mS_->gameNummer);
}

// The order of the tests counts: a game made to order stays the client's even after its delivery
// has cleared playerGame. With playerGame set and a studio in npcID, a share for the publisher
// makes it a partner's game, and no share a subsidiary's.
Owner gameScript::Whose() const {
    if (auftrag) return Owner::client;
    if (!playerGame) return Owner::rival;
    if (npcID == -1) return Owner::player;
    return publisherAnteil > 0 ? Owner::partner : Owner::subsidiary;
}

bool gameScript::IsOwn() const {
    return Whose() == Owner::player || Whose() == Owner::subsidiary;
}

bool gameScript::IsMadeHere() const {
    return Whose() == Owner::player || Whose() == Owner::client;
}

bool gameScript::SeeksPublisher() const {
    return Whose() == Owner::rival && publisherAnteil > 0 && fertig && !veroeffentlicht && !warteAufAbschluss;
}

// ---- A frame

void gameScript::step(float seconds) {
    if (verkaufEnde && !playerGame) return; // most games of the world
    // Looked up on demand and tried again next frame if the engine isn't found. EndSales relies on
    // it.
    if (!myES_ && engine >= 0 && !verkaufEnde) myES_ = world().find<engineScript>(engine);
    if (mS_->menuState > MenuState::none) return;
    if (gameName.empty()) start(); // the player has erased it

    // Only one dialog opens in a frame; whatever else there is to say waits for the next free one.
    if (playerGame) CreatePanelItem();
    if (!veroeffentlicht) {
        if (IsMadeHere() && roomID == -1) FindRoom(RoomType::development);
        if (fertig && !warteAufAbschluss && AnnounceFinished()) return;
    } else if (!review) {
        // Set at once, so that this branch runs only once for a game.
        review = true;
        CalcReview();
        lS_->UpdateGamesForPlatforms();
        if (playerGame) {
            // Replaces whatever an earlier OpenFor left there, so this review leads back to no
            // dialog.
            gmS_->reviewMenuState = MenuState::none;
            return OpenAbout(MenuState::review);
        }
    }
    if (playerGame && review && TellNews()) return;
    // An add-on leaves with its main game, however badly it sells itself.
    if (mmoAddon)
        LeaveWithMMO();
    else
        EndSales();
    if (playerGame && veroeffentlicht && !verkaufEnde) ShowSales(seconds);
}

void gameScript::OpenAbout(int state) {
    gmS_->selGameS_ = *this;
    mS_->menuState = state;
}

bool gameScript::AnnounceFinished() {
    if (playerGame) {
        mS_->PlaySound("SoundFanfare");
        OpenAbout(MenuState::gameFinished);
        return true;
    }
    // A game on offer to publishers stays silent, and false lets the frame go on.
    if (SeeksPublisher()) return false;
    OpenAbout(MenuState::subsidiaryFinished);
    return true;
}

bool gameScript::TellNews() {
    // In jahr 5 it takes more than 500000 copies. The 64-bit product can't overflow.
    if (setNewTrend && !newTrend && veroeffentlicht && verkauftInsgesamt > int64_t(mS_->jahr) * 100000) {
        newTrend = true;
        mS_->Achieve("ACH_TREND");
        OpenAbout(MenuState::newTrend);
        return true;
    }
    if (fansSauer) {
        // Cleared before the dialog opens, or it would come up again in the next free frame.
        fansSauer = false;
        OpenAbout(MenuState::angryFans);
        return true;
    }
    return false;
}

// An add-on is worth nothing without the game that it extends.
void gameScript::LeaveWithMMO() {
    if (!playerGame || verkaufEnde) return;
    if (!myMMO) myMMO = world().find<gameScript>(mmoID);
    // If the main game can't be found, the add-on stays as it is.
    if (!myMMO || !myMMO->verkaufEnde) return;
    if (veroeffentlicht) return TakeOffMarket();
    if (!IsInRoom()) return;
    // The message needs the room and the name, so it comes before the game is discarded.
    mS_->AddWorkDoneIcon(
        roomID,
        Filled(Caption("Work on <name> has stopped: its main game has left the market."), "<name>", gameName),
        Picture("Icons/cancelled"));
    Discard();
}

void gameScript::EndSales() {
    // The first weeks are spared, so a slow start doesn't end the sales.
    if (!veroeffentlicht || verkaufEnde || wochenImVerkauf < 4) return;
    if (verkauftDieseWoche > 0 || warteliste > 0 || abos > 0) return;
    if (playerGame && publisherID == -1 && mS_->autoRemove) return;
    if (playerGame) return TakeOffMarket();

    verkaufEnde = true;
    Ref<npcScript> studio = world().find<npcScript>(npcID);
    // A rival's game goes quietly, unless an independent studio made it with an engine that has
    // both eigenproduktion and engineVerkaufen set.
    if (Whose() == Owner::rival && studio && !studio->IsTochterfirma() && myES_ && myES_->eigenproduktion &&
        myES_->engineVerkaufen)
        OpenAbout(MenuState::engineIncome);
}

void gameScript::TakeOffMarket() {
    verkaufEnde = true;
    mS_->PlaySound("SoundGameRemove");
    lS_->AddHistory(Labelled(Caption("End of sales"), gameName));
    OpenAbout(MenuState::salesEnded);
}

void gameScript::ShowSales(float seconds) {
    // The share of the gap closed in this frame: 5 percent at 60 frames a second, 9.75 at 30, so
    // the figures run equally fast at either rate.
    const float eased = 1 - std::pow(0.95f, 60 * seconds);
    auto follow = [eased](float& shown, double figure) { shown += (float(figure) - shown) * eased; };
    follow(verkauftDieseWoche_Show, verkauftDieseWoche);
    follow(verkauftInsgesamt_Show, double(verkauftInsgesamt));
    if (typ == GameType::abo) follow(abos_Show, abos);
    if (typ == GameType::f2p) {
        follow(inappkaeufe_Show, inappkaeufe);
        follow(aktivePlayer_Show, aktivePlayer);
    }
}

// ---- Its row in the list of games on sale

void gameScript::CreatePanelItem() {
    // If no row comes back, the flag stays down and the next frame tries again.
    if (panelItemCreated || !veroeffentlicht || verkaufEnde) return;
    myPanel_ = lS_->ListOnSale(*this);
    panelItemCreated = bool(myPanel_);
}

void gameScript::DestroyMyPanelItem() {
    // panelItemCreated stays set, so CreatePanelItem makes no second row.
    if (myPanel_) myPanel_->destroy();
}

// ---- What dialogs ask

const Picture& gameScript::GetScreenshot() const {
    constexpr float better[] = {100,  200,  400,  600,  1000, 1200, 1400, 1600, 1800, 2000,
                                2200, 2500, 2800, 3000, 3200, 3500, 4000, 4500, 5000};
    const int genre = maingenre == Genre::none ? int(Genre::geschick) : maingenre;
    // Counts the thresholds reached: 99 points give picture 0, 100 give 1, 450 give 3, and 5000 or
    // more give 19.
    return mS_->screenshots[size_t(genre)][int(std::ranges::upper_bound(better, pointsGrafik) - better)];
}

int gameScript::AmountFanbriefe() const {
    return int(std::ranges::count(gameNotes, true));
}

bool gameScript::EinePlatformBereitsAufMarkt() const {
    return std::ranges::any_of(platform, [](int id) {
        Ref<platformScript> found = world().find<platformScript>(id);
        // Another maker's console counts as soon as it is found, the player's own only once
        // complete.
        return found && (!found->player || found->complete);
    });
}
