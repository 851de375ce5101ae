/*
 * Designs an add-on for one of the studio's subscription games, from the choice of the game to the
 * start of the work. A click in the list has newGameScript set up the project, the first page
 * collects its name and parts, and the second its focus and languages. Both pages write straight
 * into the project, and nothing is started before "JA" on the second one.
 */
#include "company/states/development.hpp"
#include "company/states/refusals.hpp"
#include "development/updates.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/games/designing.hpp"
#include "rooms/roomScript.hpp"

using namespace MenuState;

// An add-on for a subscription game is a game of its own, designed on two pages.
class mmoAddonScript : public Designing {
public:
    void GUI_Select_MMOAddon_Init() {
        // CANCEL on the second page merely opens this list again, so a half-designed add-on is
        // dropped here.
        ngS_->DropProject();
        MyGames(Page()["List"])
            .where([](const gameScript& game) { return MayBeUpdated(game) && game.typ == GameType::abo; })
            .click([this](const gameScript& game) {
                ngS_->SetMMOAddon(*SelectedRoom(), game);
                // Read right after the project is set up and before a part is chosen, since later
                // calculations include the parts.
                mmoAddon_Grundkosten = Project().devKosten;
                GUI_MMO_Seite1_Objects["Typed"].text(Project().gameName);
            })
            .show(ShowGame);
    }

    void GUI_MMO_Seite1_Init() {
        Project().CalculateDevCosts();
        ShowGame(Page()["Game"], Project());
        Page()["Base"].text(Dollars(mmoAddon_Grundkosten));
        Ranked(Page()["List"], Numbers(int(Project().impMMOAddon.size())))
            .click([this](int part) {
                // Flips the part: a second click takes it out again. Redraw() brings the row and
                // the costs up to date.
                Project().impMMOAddon[part] ^= true;
                Redraw();
            })
            .show([this](Row row, int part) {
                ShowOffer(row, "Expansions", part, tS_->addonsMMO[part],
                          Dollars(ngS_->mmoAddonDevCosts[part]), Project().impMMOAddon[part]);
            });
    }

    void GUI_MMO_Seite1(Word word) {
        auto& parts = Project().impMMOAddon;
        Project().gameName = GUI_MMO_Seite1_Objects["Typed"].text();
        ShowCosts();
        if (word == "ALLES") AllOrNone(parts);
        // An add-on needs at least one part. With none chosen, the refusal opens instead of the
        // second page.
        if (word == "JA") Open(std::ranges::count(parts, true) > 0 ? mmoAddonFocus : emptyMmoAddon);
        Leave(word);
    }

    void GUI_MMO_Seite2_Init() { FocusAndLanguages_Init(); }

    void GUI_MMO_Seite2(Word word) {
        FocusAndLanguages(word);
        ShowCosts();
        if (word == "BACK") Back();
        if (word == "CANCEL") Open(mmoAddonGames);
        // The language is asked for before the money, so the player hears of a missing language
        // first.
        if (word == "JA" && Project().GetSprachen() == 0) return Open(noAddonLanguage);
        if (word == "JA" && CanPay(Project().devKosten)) {
            ngS_->StartProject();
            Close();
        }
    }

private:
    // Its sliders stay where the last add-on left them, and leave those of the wizard alone.
    std::array<int, 4>& Weights() override { return weights_; }

    std::array<int, 4> weights_{5, 5, 5, 5};
    Page GUI_MMO_Seite1_Objects{mmoAddonParts};
    int mmoAddon_Grundkosten = 0; // without any part
};

using S = mmoAddonScript;
static const auto known =
    family<S>()
        .list<&S::GUI_Select_MMOAddon_Init>({{mmoAddonGames, updateMenu}})
        .dialog<&S::GUI_MMO_Seite1, &S::GUI_MMO_Seite1_Init>({{mmoAddonParts, mmoAddonGames}})
        .dialog<&S::GUI_MMO_Seite2, &S::GUI_MMO_Seite2_Init>({{mmoAddonFocus, mmoAddonParts}});
