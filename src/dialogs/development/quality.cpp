/*
 * Picks games for bug fixing and for reports, and shows the reports that exist. The first two
 * lists hand the clicked game to the selected room and close; the third keeps it in
 * showSpielberichtGameScript_ and opens the report. That page compares the game's topics, target
 * group and sliders with what suits its main genre, and when reached from the wizard it can copy
 * the report into a new concept.
 */
#include "development/quality.hpp"
#include "company/states/concept.hpp"
#include "company/states/development.hpp"
#include "company/states/statistics.hpp"
#include "dialogs/family.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/thingRows.hpp"
#include "games/newGameScript.hpp"
#include "text/loadTextFiles.hpp"

using namespace MenuState;

// Bug fixing, and reports: having them written and reading them.
class alphaTestScript : public Family {
public:
    void GUI_SelectAlphaTest_Init() {
        MyGames(Page()["List"])
            .where([](const gameScript& game) { return !game.veroeffentlicht; })
            .click([this](const gameScript& game) {
                SetAlphaTest(mS_->selectedRoomID, game);
                Close();
            })
            .show(ShowGame);
    }

    void GUI_SelectSpielbericht_Init() {
        ResetRepeats();
        Pinned(AllGames(Page()["List"])
                   .where(LacksReport)
                   .newest()
                   .by(&gameScript::pin_bericht)
                   .click([this](const gameScript& game) {
                       // The tick at Automatic is read at the moment of the click, so it has to be
                       // set before a game is chosen.
                       SetSpielbericht(mS_->selectedRoomID, game, Page()["Automatic"].checked());
                       Close();
                   }),
               &gameScript::pin_bericht);
    }

    void GUI_SelectSpielberichtAlt_Init() {
        using G = gameScript;
        Pinned(AllGames(Page()["List"])
                   .where([](const G& game) { return MayHaveReport(game) && game.hasSpielbericht; })
                   .newest()
                   .by(filterSpielbericht, {{"NAME", ByName},
                                            {"DATUM", &G::jahr},
                                            {"GENRE", &G::maingenre},
                                            {"QUALI", ByScore},
                                            {"SORT", &G::pin_bericht}})
                   .click([this](G& game) {
                       showSpielberichtGameScript_ = game;
                       Open(report);
                   }),
               &G::pin_bericht);
    }

    void GUI_ShowSpielbericht_Init() {
        // A game has to be chosen in the list of reports before, as the reference is used without
        // a test.
        const gameScript& game = *showSpielberichtGameScript_;
        const Page page;
        const int genre = game.maingenre;
        ShowGame(page["Game"], game);
        page["COPY"].show(In(reportFromWizard));

        Main<loadTextFiles> ltS_;
        Verdict("Topic", tS_->themen[game.thema], ltS_->IsThemaPassend(game.thema, genre));
        Verdict("Subtopic", game.subthema < 0 ? "---" : tS_->themen[game.subthema],
                ltS_->IsThemaPassend(game.subthema, genre));
        // Without a subtopic there is nothing to judge. Verdict() has just set a picture, so it
        // has to be cleared after that call, not before.
        if (game.subthema < 0) page["Subtopic Fit"].picture({});
        Verdict("Group", TargetGroupName(game.zielgruppe), game.GetZielgruppe(genre, game.zielgruppe));
        // The bound is <= because TargetGroup::all is a group with a sign of its own. Signs other
        // than that of the game's group are faded.
        for (int group = 0; group <= TargetGroup::all; ++group) {
            Widget& sign = page[Numbered("Group", group)];
            sign.picture(TargetGroupPicture(group));
            sign.tooltip(TargetGroupName(group));
            Fade(sign, group != game.zielgruppe);
        }

        const Qualities weights = game.GetPrioritaet(genre);
        const float shares[] = {weights.gameplay, weights.grafik, weights.sound, weights.technik};
        // The weights are fractions of one, shown as percentages: 0.25 becomes 25. Their order in
        // shares decides the field: number 0 is gameplay, number 3 technik.
        for (size_t i = 0; i < std::size(shares); ++i)
            ShowMeter(page, Numbered("Weight", i), shares[i] * 100);
        for (int i = 0; i < ConceptSlider::count; ++i) {
            page[Numbered("Slider", i)].value(game.*conceptSliders[i]);
            // A slider fits on the exact value for the genre alone: with 5 wanted, 5 fits, but 4
            // and 6 don't.
            page[Numbered("Fit", i)].picture(
                FitPicture(game.*conceptSliders[i] == float(game.GetEinstellung(i, genre))));
        }
        Ranked(page["Partners"], Numbers(Genre::count))
            .where([&](int partner) { return game.GetGenreKombination(genre, partner); })
            .show([this](Row row, int partner) {
                row->picture(mS_->spriteGenres[partner]);
                row->tooltip(tS_->genres[partner]);
            });
    }

    void GUI_ShowSpielbericht(Word word) {
        const gameScript& game = *showSpielberichtGameScript_;
        if (word == "COPY") {
            Main<newGameScript>()->CopySpielbericht(game, game.GetPrioritaet(game.maingenre));
            // The concept is opened directly, as Back() would lead to the list of reports.
            Open(wizardConcept);
        }
        Leave(word);
    }

private:
    // A verdict needs two widgets with matching names: "Topic" holds the text and "Topic Fit" the
    // picture.
    void Verdict(const std::string& name, std::string_view text, bool fits) const {
        Page()[name].text(text);
        Page()[name + " Fit"].picture(FitPicture(fits));
    }

    // Counted from 0 in the order of the headings: NAME is 0 and SORT is 4, so moving a heading
    // means changing this number.
    int filterSpielbericht = 4; // the heading that sorts the reports: pinned ones first
    Ref<gameScript> showSpielberichtGameScript_;
};

using S = alphaTestScript;
static const auto known =
    family<S>()
        .list<&S::GUI_SelectAlphaTest_Init>({{bugFixGames}})
        .menu({{reportMenu}})
        .list<&S::GUI_SelectSpielbericht_Init>({{reportGames, reportMenu}})
        .list<&S::GUI_SelectSpielberichtAlt_Init>(
            {{reports, reportMenu}, {reportsFromWizard, wizardConcept}, {reportsFromStatistics, myGamesMenu}})
        .dialog<&S::GUI_ShowSpielbericht, &S::GUI_ShowSpielbericht_Init>(
            {{report, reports},
             {reportFromWizard, reportsFromWizard},
             {reportFromStatistics, reportsFromStatistics}});
