/*
 * Takes a finished game to its release: it is reported as finished, passes through the hub and
 * goes to a publisher, to the player's own sale or out as free-to-play. It can also be put off or
 * discarded. All pages work on the one game that Game() returns, and gmS_ carries out the
 * releases. Games made to order and those of subsidiaries leave this path early.
 */
#include "company/states/refusals.hpp"
#include "company/states/release.hpp"
#include "development/studios.hpp"
#include "dialogs/release/aboutGame.hpp"
#include "games/gameTask.hpp"
#include "market/publisherScript.hpp"

using namespace MenuState;

// The game before a discarded sequel may be continued after all, unless another one has been reviewed.
static void FreePredecessor(const gameScript& sequel) {
    // A sequel's nachfolgerID holds the ID of the game before it.
    const Ref<gameScript> before = world().find<gameScript>(sequel.nachfolgerID);
    if (!before) return;
    before->hasNachfolger = false;
    // The discarded sequel still exists at this point and has to be skipped, or its own score
    // could keep the mark set. A sequel with no score yet doesn't count.
    for (const gameScript& other : world().all<gameScript>())
        if (&other != &sequel && other.nachfolgerID == before->ID && other.wertungGesamt > 0)
            before->hasNachfolger = true;
}

// By other rooms, whose work ends with its release.
static bool IsBeingImproved(const gameScript& game) {
    // Either open bug fixing or a task for this game in one of the studios is enough.
    return game.CheckBugfixing() || std::ranges::any_of(studios, [&](const Studio& studio) {
               return GameTask::AnyFor(studio.job, game.ID);
           });
}

// From the last line of code to the question of who sells the game.
class finishingScript : public AboutGame {
public:
    void GUI_Fertig_Init() {
        // A subsidiary's game skips the question and the hub. Only one that isn't free-to-play
        // still gets a page, the one for its release date.
        if (Game().Whose() == Owner::subsidiary) { // it has been through all this
            gmS_->Release();
            return Game().typ == GameType::f2p ? gmS_->BringOut() : Open(releaseDate);
        }
        ShowQuestion();
        ShowWork(Game());
        Page()["Title"].text(
            Caption(Game().mmoAddon ? "Your add-on is finished!" : "Your game is finished!"));
    }

    void GUI_Fertig(Word word) {
        // Puts the game off without a further dialog; the mark set in Wait remains on it.
        if (word == "NEIN") Wait(none);
        if (word != "JA") return;
        // Tested first, so a game made to order is handed over here whether or not one of its
        // platforms is on the market.
        if (Game().auftrag) return gmS_->CompleteAuftragsspiel();
        if (!Game().EinePlatformBereitsAufMarkt()) return Wait(platformsNotOut);
        gmS_->Release();
    }

    void ShowQuestion() {
        ShowCard();
        Page()["Unfinished"].show(IsBeingImproved(Game()));
    }

    void GUI_Wirklich_Spiel_veroeffentlichen(Word word) {
        // Comes before the look at the word, so the refusal replaces this question even without a
        // click.
        if (!Game().EinePlatformBereitsAufMarkt()) return Open(platformsNotOut);
        if (word != "JA") return;
        Game().GameFertigStellen(); // which dates it today
        Game().auftrag ? gmS_->CompleteAuftragsspiel() : gmS_->Release();
    }

    // ---- The hub has no way out but a choice.
    void GUI_GameFertig_Init() {
        const gameScript& game = Game();
        const Page page;
        const bool free = game.typ == GameType::f2p;
        ShowCard();
        ShowWork(game);
        page["Title"].text(Caption(free            ? "Free-to-play game ready for release"
                                   : game.mmoAddon ? "Add-on ready for release"
                                                   : "Ready for release"));
        // A record must be beaten, not just equalled. The order matters, as each position is the
        // number of a Record part on the page.
        const bool records[] = {game.pointsGameplay > float(mS_->rekord_pointsGameplay),
                                game.pointsGrafik > float(mS_->rekord_pointsGrafik),
                                game.pointsSound > float(mS_->rekord_pointsSound),
                                game.pointsTechnik > float(mS_->rekord_pointsTechnik)};
        for (size_t i = 0; i < std::size(records); ++i)
            page[Numbered("Record", i)].show(records[i]);
        page["F2P"].show(free);
        page["PUBLISHER"].show(!free);
        page["VERTRIEB"].show(!free);
        // Own sale stays visible but locked until production is unlocked, and the note below it
        // appears under the same condition. Free-to-play games show neither.
        Lock(page["VERTRIEB"], !mS_->freischaltungRoomProduktion);
        page["No Production"].show(!free && !mS_->freischaltungRoomProduktion);
        ShowNeeds();
    }

    void GUI_GameFertig(Word word) {
        if (word == "VERWERFEN") Open(discardGame);
        if (word == "VERTRIEB") Open(releaseDate);
        if (word == "PUBLISHER") {
            Open(publisherSearch);
            Game().CalcReview(); // publishers want to know what they get
        }
        if (word == "F2P") gmS_->BringOut();
    }

    void GUI_Wirklich_Game_verwerfen(Word word) {
        if (word != "JA") return;
        // Must come before the game is destroyed, since it reads the game's ID of its predecessor
        // and compares against the game itself.
        FreePredecessor(Game());
        Game().object().destroy();
        Close();
    }

    void GUI_PublisherSuchen_Init() {
        using P = publisherScript;
        const auto takes = [this](const P& publisher) {
            // Each step of a good relationship lowers the demand by 5 points: a publisher that
            // asks for 60 takes a game with 50 at a relationship of 2.
            return Game().wertungGesamt >= float(publisher.mindestSpielspass - 5 * publisher.beziehung);
        };
        const auto publishers = world().all<P>();
        ShowCard();
        const auto willing = std::count_if(publishers.begin(), publishers.end(), takes);
        // Shown only when some publishers are willing and others not. If all or none are, it stays
        // hidden.
        Page()["Choosy"].show(willing > 0 && size_t(willing) < publishers.size());
        Ranked(Page()["List"], publishers)
            .where(takes)
            .by(filter, PublisherHeadings())
            .click([this](P& publisher) { Sign(publisher); })
            .show(ShowPublisher);
    }

    void GUI_PublisherSuchen(Word word) { Leave(word); }

private:
    // Marks the game as waiting before the next state opens.
    void Wait(int state) const {
        Game().warteAufAbschluss = true;
        Open(state);
    }

    void Sign(publisherScript& publisher) const {
        // The publisher is entered before BringOut, so the game is already signed when it comes
        // out.
        Game().publisherID = publisher.ID;
        // The relationship stops at 3, so a signing lowers the demand by 15 points at most.
        publisher.beziehung = std::min(publisher.beziehung + 1, 3);
        gmS_->BringOut();
    }

    // Ranked takes this by reference and uses it as an index, so it must stay within the headings
    // that PublisherHeadings gives.
    int filter = 0; // the heading that sorts the publishers
};

using S = finishingScript;
static const auto known =
    family<S>()
        .dialog<&S::GUI_Fertig, &S::GUI_Fertig_Init>({{gameFinished}})
        .question<&S::GUI_Wirklich_Spiel_veroeffentlichen, &S::ShowQuestion>({{confirmRelease}})
        .dialog<&S::GUI_GameFertig, &S::GUI_GameFertig_Init>({{releaseHub}})
        .question<&S::GUI_Wirklich_Game_verwerfen, &S::ShowCard>({{discardGame, releaseHub}})
        .dialog<&S::GUI_PublisherSuchen, &S::GUI_PublisherSuchen_Init>({{publisherSearch, releaseHub}});
