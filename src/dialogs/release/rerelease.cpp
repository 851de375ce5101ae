/*
 * Makes budget editions and bundles out of the player's games. Either kind is created first and
 * then handed to OpenFor, which opens its release date page. CANCEL on that page has to undo the
 * creation, which is why this class remembers the original game and the parts of the bundle. While
 * a bundle is put together, selectGameNr tells the list of games which slot to fill.
 */
#include "games/rerelease.hpp"
#include "company/states/refusals.hpp"
#include "company/states/release.hpp"
#include "dialogs/release/aboutGame.hpp"

using namespace MenuState;

// Budget editions and bundles of old games.
class rereleaseScript : public AboutGame {
public:
    void GUI_BudgetGame_Init() {
        MyGames(Page()["List"])
            .where(MayHaveBudgetEdition)
            .click([this](gameScript& game) {
                // Remembered before the edition is made, since UndoBudgetEdition needs it if the
                // player cancels.
                original = game;
                gmS_->OpenFor(CreateBudgetEdition(game), budgetReleaseDate);
            })
            .show([](Row row, const gameScript& game) {
                ShowGame(row, game);
                ShowWait(row, WeeksUntilBudgetEdition(game));
            });
    }

    void GUI_Bundle_Init() {
        // Only a fresh visit starts with empty slots and the standard name. On the way back from a
        // page opened here, the parts chosen so far must stay.
        if (!Returned()) {
            b_gameScripts = {};
            Page()["Typed"].text(Caption("Our Best Games"));
        }
        Page()["Stars"].picture(Stars(BundleStars(b_gameScripts), 5));
        Ranked(Page()["List"], Numbers(int(b_gameScripts.size())))
            .click("G",
                   [this](int slot) {
                       // Emptying the slot first lets its old game appear in the list again, as
                       // that leaves out games already in a slot. If the player picks nothing, the
                       // slot stays empty.
                       b_gameScripts[selectGameNr = slot] = nullptr;
                       Open(bundleGames);
                   })
            .click("R",
                   [this](int slot) {
                       b_gameScripts[slot] = nullptr;
                       Redraw();
                   })
            .show([this](Row row, int slot) {
                ShowChosenGame(row["G"], b_gameScripts[slot], false);
                row["R"].interactable(bool(b_gameScripts[slot]));
            });
    }

    void GUI_Bundle(Word word) {
        Leave(word);
        if (word != "JA") return;
        // Empty slots don't count, so a single filled one leads to the bundleOfOne page and no
        // game is created.
        if (std::ranges::count_if(b_gameScripts, [](const auto& part) { return bool(part); }) < 2)
            return Open(bundleOfOne);
        gmS_->OpenFor(CreateBundle(b_gameScripts, Page()["Typed"].text()), bundleReleaseDate);
    }

    void GUI_Bundle_SelectGame_Init() {
        MyGames(Page()["List"])
            .where([this](gameScript& game) {
                // Keeps the same game from filling two slots.
                return MayBeBundled(game) && !std::ranges::count(b_gameScripts, Ref<gameScript>(game));
            })
            .click([this](gameScript& game) {
                b_gameScripts[selectGameNr] = game;
                Back();
            })
            .show([](Row row, const gameScript& game) {
                ShowGame(row, game);
                ShowWait(row, game.bundleSperre);
            });
    }

    void GUI_VeroeffentlichungsDatum_Init() {
        ShowCard();
        if (In(budgetReleaseDate)) Page()["Typed"].text(Game().gameName); // a bundle has its name already
    }

    // The edition has been made by now, and the way back undoes that.
    void GUI_VeroeffentlichungsDatum(Word word) {
        TakeDelay();
        // Comes before the next page opens, so that the packaging page already finds the new name.
        if (In(budgetReleaseDate)) Game().gameName = Page()["Typed"].text();
        if (word == "JA") Open(In(budgetReleaseDate) ? budgetPackaging : bundlePackaging);
        if (word != "CANCEL") return;
        // The undo takes Game(), the edition or bundle just made, and runs before the page is
        // left.
        In(budgetReleaseDate) ? UndoBudgetEdition(Game(), *original) : UndoBundle(Game(), b_gameScripts);
        Back();
    }

private:
    Ref<gameScript> original; // of the new budget edition
    // A slot without a game holds an empty reference, which is what the count and the R button
    // test for.
    BundleParts b_gameScripts;
    int selectGameNr = 0; // the slot that is being filled
};

using S = rereleaseScript;
static const auto known = family<S>()
                              .menu({{rereleaseMenu}})
                              .list<&S::GUI_BudgetGame_Init>({{budgetGames, rereleaseMenu}})
                              .dialog<&S::GUI_Bundle, &S::GUI_Bundle_Init>({{bundle, rereleaseMenu}})
                              .list<&S::GUI_Bundle_SelectGame_Init>({{bundleGames, bundle}})
                              .dialog<&S::GUI_VeroeffentlichungsDatum, &S::GUI_VeroeffentlichungsDatum_Init>(
                                  {{budgetReleaseDate, budgetGames}, {bundleReleaseDate, bundle}});
