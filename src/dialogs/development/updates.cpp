/*
 * Takes the player from a list of games to the settings of an add-on, a patch or a translation,
 * and starts the work on it. A click in a list stores the game, empties the drafts of add-on and
 * languages, and opens the next dialog. Clicks there change a draft and redraw, so that prices and
 * previews follow; a patch has no draft and is read from its slider. Once the money suffices, all
 * three go through the same Start().
 */
#include "development/updates.hpp"
#include "company/numbers.hpp"
#include "company/states/development.hpp"
#include "company/states/refusals.hpp"
#include "dialogs/family.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/thingRows.hpp"

using namespace MenuState;

// Add-ons, patches and new languages for a game on sale.
class updateScript : public Family {
public:
    void GUI_Update_Menue_Init() { LockUntil(Page()["MMOADDON"], &Unlocks::freischaltungRoomServerRaum); }

    // ---- Add-on
    void GUI_NewGame_SelectGameAddon_Init() {
        Games(addon).show([](Row row, const gameScript& game) {
            ShowGame(row, game);
            row["Updates"].text(Amount(game.addons));
        });
    }

    void GUI_SelectAddon_Init() {
        ShowGame(Page()["Game"], *game_);
        // Takes the bug fixes out of the draft when the game has no bugs. This has to come before
        // the gains, the extent and the price are worked out below.
        addon_.inhalt[Addon::bugFixes] &= game_->pointsBugs > 0;
        Ranked(Page()["List"], Numbers(Addon::parts))
            .click([this](int part) {
                addon_.inhalt[part] ^= true;
                Redraw();
            })
            .show([this](Row row, int part) {
                ShowOffer(row, "AddonParts", part, tS_->addons[part], Dollars(Addon::Price(*game_, part)),
                          addon_.inhalt[part]);
                row->interactable(part != Addon::bugFixes || game_->pointsBugs > 0);
            });

        const Qualities gains = addon_.Gains(*game_);
        // The position in this array is the number of the "Points" label, so the order has to
        // match the dialog. Fixed bugs are negated because they lower their figure.
        const std::pair<float, float> previews[] = {{game_->pointsGameplay, gains.gameplay},
                                                    {game_->pointsGrafik, gains.grafik},
                                                    {game_->pointsSound, gains.sound},
                                                    {game_->pointsTechnik, gains.technik},
                                                    {game_->pointsBugs, -addon_.BugsFixed(*game_)}};
        for (size_t i = 0; const auto& [points, change] : previews) {
            // Only a gain needs its sign added: 3 gives " +3", while a negative number brings its
            // own minus.
            const std::string more = change == 0 ? "" : (change > 0 ? " +" : " ") + NumberText(change);
            Page()[Numbered("Points", i++)].text(Amount(int64_t(RoundEven(points))) + more);
        }
        // Adding 4 makes the whole-number division round up: an extent of 0 gives no star, 1 to 5
        // give one, and 6 gives two.
        Page()["Extent"].picture(Stars((addon_.Umfang() + 4) / 5, 5));
        Page()["Costs"].text(Dollars(addon_.Price(*game_)));
    }

    void GUI_SelectAddon(Word word) {
        if (word == "ALLE")
            AllOrNone(addon_.inhalt, [this](bool on) {
                addon_.inhalt.fill(on);
                // Without this, a game free of bugs would get a tick here that the refill removes,
                // and AllOrNone would see a change at each press and never clear.
                addon_.inhalt[Addon::bugFixes] &= game_->pointsBugs > 0;
            });
        // Returns before the money is looked at, so an empty add-on is refused for that reason
        // alone. The draft stays as it is.
        if (word == "JA" && !addon_.HasContent()) return Open(emptyAddon);
        if (word == "JA" && CanPay(addon_.Price(*game_))) Start(addon_);
        Leave(word);
    }

    // ---- Patch
    void GUI_NewGame_SelectGamePatch_Init() {
        Games(patch).where([](const gameScript& game) { return game.pointsBugs > 0; }).show(ShowGame);
    }

    // Has no fill of its own: each call builds the patch from the slider and writes the texts
    // anew, so the price shown and the patch started come from the same value.
    void GUI_Patch(Word word) {
        const Page page;
        const Patch chosen{int(page["Share Slider"].value())};
        ShowGame(page["Game"], *game_);
        page["Left"].text(Amount(int64_t(game_->pointsBugs)) + " (-" + Amount(chosen.BugsFixed(*game_)) +
                          ")");
        page["Share"].text(Percent(chosen.patchProzente));
        page["Costs"].text(Dollars(chosen.Price(*game_)));
        if (word == "JA" && CanPay(chosen.Price(*game_))) Start(chosen);
        Leave(word);
    }

    // ---- Languages
    void GUI_NewGame_SelectLokalisierung_Init() {
        Games(localisation)
            .where([this](const gameScript& game) { return game.GetSprachen() < mS_->anzSprachen; })
            .show([](Row row, const gameScript& game) {
                ShowGame(row, game);
                ShowLanguages(row, game.sprache);
            });
    }

    void GUI_Lokalisierung_Init() {
        ShowGame(Page()["Game"], *game_);
        Page()["Costs"].text(Dollars(languages_.CalcLokalisierungCosts()));
        // With no language ticked the button is off, so the handler needs no check for an empty
        // choice as the add-on has.
        Page()["JA"].interactable(languages_.Count() > 0);
        Ranked(Page()["Languages"], Numbers(mS_->anzSprachen))
            .click([this](int language) {
                languages_.sprache[language] ^= true;
                Redraw();
            })
            .show([this](Row row, int language) {
                ShowLanguage(row, language);
                row->chosen(languages_.sprache[language]);
                row->interactable(!game_->sprache[language]);
                if (!game_->sprache[language]) return;
                row["Picture"].picture(FitPicture(true));
                row->tooltip(Caption("The game has this language already."));
            });
    }

    void GUI_Lokalisierung(Word word) {
        if (word == "ALLE")
            AllOrNone(languages_.sprache, [this](bool on) {
                for (int language = 0; language < mS_->anzSprachen; ++language)
                    languages_.sprache[language] = on && !game_->sprache[language];
            });
        if (word == "JA" && CanPay(languages_.CalcLokalisierungCosts())) Start(languages_);
        Leave(word);
    }

private:
    Ranked<gameScript> Games(int next) {
        // Empties the drafts before opening the next dialog, so ticks meant for one game are not
        // carried over to another. The fills can therefore keep the drafts at each redraw.
        return MyGames(Page()["List"]).where(MayBeUpdated).click([this, next](gameScript& game) {
            game_ = game;
            addon_ = {};
            languages_ = {};
            Open(next);
        });
    }

    void Start(const auto& update) const {
        update.Start(mS_->selectedRoomID, *game_);
        Close();
    }

    // Set by the click in Games(). The dialogs behind the lists use it without a test, so they
    // have to be reached through a list.
    Ref<gameScript> game_;
    Addon addon_;
    Localisation languages_;
};

using S = updateScript;
static const auto known =
    family<S>()
        .list<&S::GUI_Update_Menue_Init>({{updateMenu}})
        .list<&S::GUI_NewGame_SelectGameAddon_Init>({{addonGames, updateMenu}})
        .dialog<&S::GUI_SelectAddon, &S::GUI_SelectAddon_Init>({{addon, addonGames}})
        .list<&S::GUI_NewGame_SelectGamePatch_Init>({{patchGames, updateMenu}})
        .dialog<&S::GUI_Patch>({{patch, patchGames}})
        .list<&S::GUI_NewGame_SelectLokalisierung_Init>({{localisationGames, updateMenu}})
        .dialog<&S::GUI_Lokalisierung, &S::GUI_Lokalisierung_Init>({{localisation, localisationGames}});
