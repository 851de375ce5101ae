/*
 * Shows the rankings of released games and the studio's bundles, concepts and fan letters.
 * GUI_Rangliste_Init serves eight menu states from one table, rankings, whose rows give the
 * filter, the sort key and the page that a click opens. Clicks leave their choice in shared state
 * before the next page opens: a bundle in selectedBundle, a game picked for its concept or letters
 * in gmS_->selGameS_. GUI_Rangliste changes the filter and redraws, while GUI_Show_GameKonzepte
 * can copy an old concept into the new game.
 */
#include "company/states/concept.hpp"
#include "company/states/release.hpp"
#include "company/states/statistics.hpp"
#include "dialogs/release/aboutGame.hpp"
#include "games/newGameScript.hpp"
#include "games/rerelease.hpp"
#include "market/npcScript.hpp"

using namespace MenuState;

namespace {

using G = gameScript;
using Test = bool (*)(const G&);

// Leaves out budget editions and bundles even when they are the studio's own. The revenue ranking
// tests playerGame instead, so they can appear there.
bool Mine(const G& game) {
    return game.Whose() != Owner::rival && !game.budgetGame && !game.bundle;
}

// The reference is empty when no studio has this npcID, so it is tested before IsTochterfirma is
// asked.
bool OfSubsidiary(const G& game) {
    const Ref<npcScript> studio = world().find<npcScript>(game.npcID);
    return game.Whose() == Owner::rival && studio && studio->IsTochterfirma();
}

// The rankings of released games: who takes part, by what, and where a click leads.
const struct Ranking {
    int state;
    Test takesPart;
    Ranked<G>::Key key;
    int next = review;
    bool everybody = false; // the player's games stand out among the others
} rankings[] = {
    {weeklyCharts, [](const G& game) { return !game.verkaufEnde && game.typ != GameType::f2p; },
     &G::verkauftDieseWoche, review, true},
    {downloadCharts, [](const G& game) { return game.typ == GameType::f2p; }, BySales, review, true},
    {subscriberCharts, [](const G& game) { return !game.verkaufEnde && game.typ == GameType::abo; }, &G::abos,
     review, true},
    {allTimeCharts, [](const G& game) { return game.typ != GameType::f2p; }, BySales, review, true},
    {myGames, Mine, ByScore},
    {myGamesRevenue, [](const G& game) { return game.playerGame; }, ByProfit, revenue},
    {subsidiaryGames, OfSubsidiary, &G::income},
    {bundles, [](const G& game) { return game.playerGame && game.bundle; }, &G::income, bundleView},
};

// The position in this array is the number after FILTER, and filterAlltimeCharts stores it:
// FILTER1 picks the second test, retail games that are no special edition. Moving or adding an
// entry must go together with the page's buttons.
constexpr Test allTimeFilters[] = {
    [](const G&) { return true; },
    [](const G& game) {
        return game.typ == GameType::retail && !game.bundle && !game.budgetGame && !game.remaster &&
               !game.mmoAddon;
    },
    [](const G& game) { return game.typ == GameType::abo; },
    [](const G& game) { return game.bundle; },
    [](const G& game) { return game.budgetGame; },
    [](const G& game) { return game.remaster; },
    [](const G& game) { return game.mmoAddon; },
};

} // namespace

// The charts, and all that there is to look back on in the studio's own games.
class gameStatisticsScript : public AboutGame {
public:
    void GUI_Rangliste_Init() {
        // The search must succeed, as its result is used at once: a state added to the dialog's
        // registration below also needs a row in rankings.
        const Ranking& ranking = *std::ranges::find(rankings, mS_->menuState, &Ranking::state);
        auto list = AllGames(Page()["List"]).where(&G::veroeffentlicht).where(ranking.takesPart);
        if (In(allTimeCharts)) list.where(allTimeFilters[filterAlltimeCharts]);
        if (In(subsidiaryGames) && Page()["TOGGLE"].checked()) list.where(OnSale);
        list.by(ranking.key)
            .click([this, next = ranking.next](G& game) {
                // Remembered before OpenFor, because GUI_MeineGames_Show_Bundle_Init reads
                // selectedBundle.
                if (next == bundleView) selectedBundle = game;
                // A bundle in a ranking that leads to the review ignores clicks: with next ==
                // review and game.bundle true, both halves are false. In the revenue and bundle
                // rankings next is another page, so bundles open there.
                if (next != review || !game.bundle) gmS_->OpenFor(game, next);
            })
            .show(ranking.everybody ? ShowAmongAll : ShowGame);
        for (size_t i = 0; In(allTimeCharts) && i < std::size(allTimeFilters); ++i)
            Page()["FILTER" + std::to_string(i)].chosen(int(i) == filterAlltimeCharts);
    }

    void GUI_Rangliste(Word word) {
        const int filter = word.numberAfter("FILTER");
        // Stored before Redraw, for GUI_Rangliste_Init reads it both to filter the games and to
        // mark the chosen button. A negative number means that the word was no filter, and the
        // choice stays.
        if (filter >= 0) filterAlltimeCharts = filter;
        if (filter < 0 && word != "TOGGLE") return Leave(word);
        Redraw();
        Page()["List"].part("Rows").value(1); // another ranking is read from its top
    }

    void GUI_MeineGames_Show_Bundle_Init() {
        // Slots may be empty. BundleStars gets all of them, empty ones included, while the list
        // below is given only those that refer to a game.
        BundleParts parts;
        for (size_t slot = 0; slot < parts.size(); ++slot)
            parts[slot] = world().find<G>(selectedBundle->bundleGames[slot]);
        ShowGame(Page()["Game"], *selectedBundle);
        Page()["Stars"].picture(Stars(BundleStars(parts, true), 5));
        std::vector<Ref<G>> found;
        std::ranges::copy_if(parts, std::back_inserter(found), [](const Ref<G>& part) { return bool(part); });
        Reviewed(Ranked(Page()["List"], found)).show(ShowGame);
    }

    // ---- Concepts
    void GUI_MeineGames_Konzepte_Init() {
        Pinned(AllGames(Page()["List"])
                   .where([](const G& game) { return game.veroeffentlicht && Mine(game) && !game.mmoAddon; })
                   .newest()
                   .by(filterKonzepte, {{"NAME", ByName},
                                        {"DATUM", &G::jahr},
                                        {"GENRE", &G::maingenre},
                                        {"QUALI", ByScore},
                                        {"SORT", &G::pin}})
                   .click([this](G& game) { View(game, conceptView); }),
               &G::pin);
    }

    void GUI_Show_GameKonzepte_Init() {
        const G& game = Game();
        const Page page;
        ShowCard();
        ShowWork(game);
        ShowLanguages(page["Flags"], game.sprache);
        page["Group"].picture(TargetGroupPicture(game.zielgruppe));
        page["Group"].tooltip(TargetGroupName(game.zielgruppe));
        // A negative number stands for no licence and must not reach the name table as an index.
        // The copy protection below works the same way.
        page["Licence"].text(game.lizenz < 0 ? "---" : tS_->lizenz[game.lizenz]);
        page["Protection"].text(game.kopierschutz < 0 ? "---" : tS_->kopierschutz[game.kopierschutz]);
        page["COPY"].show(In(conceptViewFromWizard));
        for (size_t i = 0; i < conceptSliders.size(); ++i)
            page[Numbered("Slider", i)].value(game.*conceptSliders[i]);
        // Weights become percentages of focusPoints: half the points give 50. In whole numbers the
        // multiplication has to come first, as dividing first would turn any smaller weight into
        // 0.
        for (size_t i = 0; i < focusWeights.size(); ++i)
            ShowMeter(page, Numbered("Weight", i), game.*focusWeights[i] * 100 / focusPoints);
        // The negated type turns the order round: types 0 and 2 get the keys 0 and -2, so with
        // high keys first the list begins with type 0.
        Ranked(page["List"], Numbers(Feature::count))
            .where([&](int feature) { return game.features[feature]; })
            .by([this](int feature) { return -mS_->features_typ[feature]; })
            .show([this](Row row, int feature) {
                ShowOption(row, mS_->spriteFeatures[feature], tS_->features[feature]);
                row["Kind"].picture(FeatureGroupPicture(mS_->features_typ[feature]));
            });
    }

    void GUI_Show_GameKonzepte(Word word) {
        Leave(word);
        if (word != "COPY") return;
        Main<newGameScript> ngS_;
        // The costs come last, after both the concept and the languages have been copied, so that
        // they are figured from the new values.
        ngS_->CopyKonzept(Game());
        ngS_->gS_->sprache = Game().sprache;
        ngS_->gS_->CalculateDevCosts();
        Open(wizardConcept);
    }

    // ---- Letters
    void GUI_MeineGames_Fanbriefe_Init() {
        MyGames(Page()["List"])
            .where([](const G& game) {
                return game.veroeffentlicht && Mine(game) && game.AmountFanbriefe() > 0;
            })
            .by(&G::AmountFanbriefe)
            .click([this](G& game) { View(game, fanLetters); })
            .show([](Row row, const G& game) {
                ShowGame(row, game);
                row["Letters"].text(Amount(game.AmountFanbriefe()));
            });
    }

    void GUI_Show_GameFanbriefe_Init() {
        Page()["Title"].text(Game().gameName);
        // The position in gameNotes is the letter's number, and the same number picks its wording
        // in gameHinweis. Only letters whose entry is set are listed.
        Ranked(Page()["List"], Numbers(int(Game().gameNotes.size())))
            .where([this](int letter) { return Game().gameNotes[letter]; })
            .show([this](Row row, int letter) {
                row["Text"].text(Filled(tS_->gameHinweis[letter], "<name>", Game().gameName));
            });
    }

private:
    // Selects the game before opening the viewer, so that the new page finds it in place.
    void View(G& game, int viewer) const {
        gmS_->selGameS_ = game;
        Open(viewer);
    }

    Ref<G> selectedBundle;
    // Filter 0 lets every game pass, so the all-time charts begin unfiltered.
    int filterAlltimeCharts = 0, filterKonzepte = 4;
};

using S = gameStatisticsScript;
static const auto known =
    family<S>()
        .dialog<&S::GUI_Rangliste, &S::GUI_Rangliste_Init>({{weeklyCharts, chartsMenu},
                                                            {downloadCharts, chartsMenu},
                                                            {subscriberCharts, chartsMenu},
                                                            {allTimeCharts, chartsMenu},
                                                            {myGames, myGamesMenu},
                                                            {myGamesRevenue, myGamesMenu},
                                                            {subsidiaryGames, myGamesMenu},
                                                            {bundles, myGamesMenu}})
        .list<&S::GUI_MeineGames_Show_Bundle_Init>({{bundleView, bundles}})
        .list<&S::GUI_MeineGames_Konzepte_Init>(
            {{concepts, myGamesMenu}, {conceptsFromWizard, wizardConcept}})
        .dialog<&S::GUI_Show_GameKonzepte, &S::GUI_Show_GameKonzepte_Init>(
            {{conceptView, concepts}, {conceptViewFromWizard, conceptsFromWizard}})
        .list<&S::GUI_MeineGames_Fanbriefe_Init>(
            {{fanLetterGames, myGamesMenu}, {fanLetterGamesFromWizard, wizardConcept}})
        .list<&S::GUI_Show_GameFanbriefe_Init>(
            {{fanLetters, fanLetterGames}, {fanLettersFromWizard, fanLetterGamesFromWizard}});
