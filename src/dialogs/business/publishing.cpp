/*
 * Lists games that seek a publisher, sortable by score, share, genre or guarantee. A click opens
 * the offer through gmS_, and "Remove" has the game released alone. Reviews are calculated before
 * the list is built, because both the sorting by score and the stars depend on them.
 */
#include "company/monatsScript.hpp"
#include "company/states/office.hpp"
#include "company/states/release.hpp"
#include "dialogs/release/aboutGame.hpp"
#include "events/offers.hpp"

// Finished games of other studios that look for a publisher.
class publishingScript : public AboutGame {
public:
    void GUI_PublishingAngebote_Liste_Init() {
        using G = gameScript;
        for (G& game : world().all<G>())
            if (game.SeeksPublisher()) game.CalcReview(); // older companies have some without stars
        AllGames(Page()["List"])
            .where(&G::SeeksPublisher)
            .by(filterPubAngebot, {{"QUALI", ByScore},
                                   {"GEWINN", &G::publisherAnteil},
                                   {"GENRE", &G::maingenre},
                                   {"GARANTIE", &G::devKosten}})
            .click([this](G& game) { gmS_->OpenFor(game, MenuState::publishingOffer); })
            .click("Remove",
                   [this](G& game) {
                       // The release comes first, so that the recount and the redrawn list work
                       // with its result.
                       ReleaseAlone(game);
                       Main<monatsScript>()->CalcAmountAuftraege();
                       Redraw();
                   })
            .show([](Row row, const G& game) {
                ShowGame(row, game);
                row["Stars"].picture(Stars(StarsOf(game), 5));
                row["Share"].text(Percent(game.publisherAnteil));
                row["Fee"].text(Dollars(gameMenuScripts::GetAngebotsPreis(game)));
            });
    }

private:
    // The heading that sorts the offers, counted from 0, so the list starts with QUALI.
    int filterPubAngebot = 0;
};

static const auto known =
    family<publishingScript>().list<&publishingScript::GUI_PublishingAngebote_Liste_Init>(
        {{MenuState::publishingOffers}});
