/*
 * Handles finished games by other studios: an offer that the player may publish, and a
 * subsidiary's game that the player may take over or leave alone. TakeOver clears the publisher
 * and makes the game the player's before the next page opens. LeaveToStudio does the reverse and
 * releases the game through ReleaseAlone, either on the player's word or without showing the page
 * at all.
 */
#include "company/states/office.hpp"
#include "company/states/online.hpp"
#include "company/states/release.hpp"
#include "dialogs/release/aboutGame.hpp"
#include "events/offers.hpp"
#include "games/f2pScript.hpp"
#include "market/npcScript.hpp"

using namespace MenuState;

// A finished game of another studio, which the player may bring out.
class otherStudiosScript : public AboutGame {
public:
    void GUI_PublishingAngebot_Init() {
        ShowCard();
        Page()["Text"].text(Filled(Caption("<name> is looking for a publisher for this game."), "<name>",
                                   Studio() ? Studio()->npcName : ""));
        Page()["Fee"].text(Dollars(gameMenuScripts::GetAngebotsPreis(Game())));
        ShowNeeds();
    }

    // It is paid for with its release date.
    void GUI_PublishingAngebot(Word word) {
        if (word == "NEIN") Back();
        if (word != "JA" || !CanPay(gameMenuScripts::GetAngebotsPreis(Game()))) return;
        // The game counts as released while its date is still open. If the player backs out there,
        // TakeBack in packagingScript clears both flags again.
        TakeOver(true);
        Open(releaseDate);
    }

    void GUI_GameVonTochterfirmerFertig_Init() {
        gameScript& game = Game();
        game.CalcReview();
        const int stars = StarsOf(game);
        // With a minimum of 3, a game of 2 stars goes out without a question, while one of 3 stars
        // is shown. The test for a studio comes first because the next one reads from it.
        if (!Studio() || Studio()->automatic || stars < mS_->minStarsTochterfirma) return LeaveToStudio();
        ShowCard();
        Page()["Typed"].text(game.gameName);
        Page()["Text"].text(
            Filled(Caption("Your subsidiary <name> has finished a game."), "<name>", Studio()->npcName));
        Page()["Stars"].picture(Stars(stars, 5));
        const bool locked = game.typ != GameType::f2p && !mS_->freischaltungRoomProduktion;
        Page()["SELBST"].interactable(!locked);
        Page()["No Production"].show(locked);
        ShowNeeds();
    }

    void GUI_GameVonTochterfirmerFertig(Word word) {
        // Stored before the word is handled, so the typed name stays with the game whoever
        // releases it.
        Game().gameName = Page()["Typed"].text();
        if (word == "TOCHTER") LeaveToStudio();
        if (word == "SELBST") {
            TakeOver(false); // it announces itself like any finished game
            Game().studioKosten = Game().devKosten;
            // GUI_F2P_Init looks the game up by this ID, so it has to be set before that page
            // opens.
            Main<f2pScript>()->selectedF2PGame = Game().ID;
            Open(Game().typ == GameType::f2p ? f2pFeatures : none);
        }
    }

private:
    Ref<npcScript> Studio() const { return world().find<npcScript>(Game().npcID); }

    void TakeOver(bool released) const {
        Game().publisherID = -1;
        Game().playerGame = true;
        Game().veroeffentlicht = released;
    }

    void LeaveToStudio() const {
        // Ownership is settled first, so that ReleaseAlone gets a game that is no longer the
        // player's.
        Game().playerGame = false;
        Game().publisherID = -1;
        ReleaseAlone(Game());
        Close();
    }
};

using S = otherStudiosScript;
static const auto known =
    family<S>()
        .dialog<&S::GUI_PublishingAngebot, &S::GUI_PublishingAngebot_Init>(
            {{publishingOffer, publishingOffers}})
        .dialog<&S::GUI_GameVonTochterfirmerFertig, &S::GUI_GameVonTochterfirmerFertig_Init>(
            {{subsidiaryFinished}});
