/*
 * Leads a game from its release date through the packaging page, and deals with orders that are
 * lost when its price goes up later. The packaging page serves four states, told apart by In(): a
 * first release, a price change, a budget edition and a bundle. GUI_Packung writes ticks and price
 * straight into the game, so the page first copies the sales data into before, and CANCEL puts
 * that copy back. After a price rise, ScaresOff leaves the number of cancelled orders in gmS_ for
 * GUI_Stornieren.
 */
#include "company/numbers.hpp"
#include "company/states/contracts.hpp"
#include "company/states/release.hpp"
#include "dialogs/release/aboutGame.hpp"
#include "games/box.hpp"
#include "games/demand.hpp"
#include "research/engineScript.hpp"

using namespace MenuState;

// A game that the studio sells by itself: when it comes out, what is in the box, and what it costs.
class packagingScript : public AboutGame {
public:
    void GUI_VeroeffentlichungsDatum(Word word) {
        gameScript& game = Game();
        TakeDelay();
        if (word == "CANCEL") TakeBack(game);
        if (word != "JA") return;
        // The fee for a partner's game is booked with the confirmed date, so going back with
        // CANCEL before that books nothing here. It also becomes the game's development cost.
        if (game.Whose() == Owner::partner) {
            game.devKosten = gameMenuScripts::GetAngebotsPreis(game);
            mS_->AddMoney(AusgabenSonstiges, game.devKosten);
        }
        Open(packaging);
    }

    // A new game finds the box as the last one left it.
    void GUI_Packung_Objects_Init() {
        gameScript& game = Game();
        const Page page;
        // These games already have a box of their own, so their flags replace the ticks left over
        // in the array.
        if (In(priceChange) || game.lagerbestand > 0) {
            for (size_t i = 0; i < boxExtras.size(); ++i)
                extras[i] = game.*boxExtras[i].chosen;
        }
        // Copies just the GameSales part, and must do so before GUI_Packung first writes to the
        // game. A change outside that part would survive CANCEL.
        before = game;
        // Another studio has been paid for its game with the release date.
        ShowWayBack(!In(packaging) || game.Whose() != Owner::partner);
        if (In(priceChange)) {
            // Sets own along with the slider, as TakePrice returns to own when the automatic price
            // is switched off.
            page["Asked Slider"].value(own = float(game.preis));
            page["Automatic"].check(game.autoPreis);
        }
        ShowCard();
        page["Title"].text(Caption(In(budgetPackaging)   ? "Budget edition"
                                   : In(bundlePackaging) ? "Game bundle"
                                                         : "Packaging and price"));
        page["Asked Caption"].text(Caption(game.budgetGame ? "Budget price" : "Price"));
        page["Medium"].picture(Picture(mS_->jahr <= 11 ? "Icons/diskette" : "Icons/production"));
        // Copies in stock are boxed already, so a price change may not alter their contents, and
        // the rows below are locked.
        const bool packed = In(priceChange) && game.lagerbestand > 0;
        page["Packed"].show(packed);
        Ranked(page["List"], Numbers(int(boxExtras.size())))
            .click([this](int extra) {
                extras[extra] ^= true;
                if (extras[0] && extras[1]) extras[0] = extras[1] = false; // nobody reads two manuals
            })
            .live()
            .show([this, packed](Row row, int extra) {
                ShowOffer(row, "Extras", extra, Caption(boxExtras[extra].name),
                          Dollars(boxExtras[extra].cost), extras[extra]);
                row->interactable(!packed);
            });
    }

    void GUI_Packung(Word word) {
        gameScript& game = Game();
        for (size_t i = 0; i < boxExtras.size(); ++i) {
            game.*boxExtras[i].chosen = extras[i];
            Page()[Numbered("Extra", i)].show(extras[i]);
        }
        // The order matters: the ticks are in the game before its cost is worked out, and
        // ShowMargin needs both the new cost and the new price.
        game.produktionskosten = CostOfCopy(game);
        TakePrice(game);
        ShowMargin(game);

        if (word == "CANCEL") {
            // This also undoes what the lines above have just written in the same call.
            static_cast<GameSales&>(game) = before;
            Back();
        }
        if (word != "JA") return;
        // ScaresOff does more than answer: it stores the number that the cancellations page shows
        // and subtracts.
        if (In(priceChange)) return Open(ScaresOff(game) ? cancellations : priceGames);
        if (!In(packaging)) return Close();
        gmS_->BringOut();
    }

    void GUI_Stornieren(Word word) {
        Page()["Lost"].text("-" + Amount(gmS_->anzStornierungen) + " " + Caption("orders cancelled"));
        if (word != "JA") return;
        // Kept at zero or above: with 30 orders waiting and 40 cancelled, none are left.
        Game().warteliste = std::max(Game().warteliste - gmS_->anzStornierungen, 0);
        Back();
    }

private:
    static void ShowWayBack(bool offered) {
        Widget& cross = Page()["CANCEL"];
        cross.interactable(offered);
        cross.alpha(offered ? 1 : 0);
    }

    void TakeBack(gameScript& game) const {
        game.wochen_bis_veroeffentlicht = 0;
        // An own game returns to the page it came from. Another studio's game loses the flags that
        // TakeOver set and becomes an offer again.
        if (game.IsOwn()) return Open(game.Whose() == Owner::player ? releaseHub : subsidiaryFinished);
        game.playerGame = game.veroeffentlicht = false;
        Open(publishingOffer);
    }

    // The slider also shows the automatic price, and goes back to the player's own one after it.
    void TakePrice(gameScript& game) {
        constexpr float dearestBudget = 19;
        Widget& slider = Page()["Asked Slider"];
        // A locked slider shows the automatic price, which must not overwrite the player's. Say
        // the player chose 45 and the price by age is 30: ticking the box saves 45 and shows 30,
        // and unticking it finds the slider still locked, keeps 45 and shows that again.
        if (slider.interactable()) own = slider.value();
        game.autoPreis = Page()["Automatic"].checked();
        slider.interactable(!game.autoPreis);
        slider.value(game.autoPreis ? float(game.PriceByAge()) : own);
        // The limit holds for the automatic price as well: 25 becomes 19.
        if (game.budgetGame) slider.value(std::min(slider.value(), dearestBudget));
        game.preis = int(slider.value());
    }

    void ShowMargin(const gameScript& game) const {
        const Page page;
        const auto take = [&](const char* name, const char* caption, float percent) {
            const int amount = std::max(int(RoundEven(percent * float(game.preis) / 100)), 0);
            page[std::string(name) + " Caption"].text(Caption(caption) + " (" +
                                                      (percent > 0 ? Percent(percent, 1) : "--") + ")");
            page[name].text(Dollars(amount));
            return amount;
        };
        const Ref<engineScript> engine = world().find<engineScript>(game.engine);
        // A partner's game never counts as licensed here, and the developer's share is due only
        // for a partner's game, so at most one of the two shares is above zero. With
        // publisherAnteil at 70 and a price of 50, the developer gets 30 percent, or 15.
        const bool licensed =
            engine && !engine->eigenproduktion && !game.bundle && game.Whose() != Owner::partner;
        const int shares = take("Licence", "Engine licence per copy", licensed ? engine->lizenzabgaben : 0) +
                           take("Cut", "Developer's share",
                                game.Whose() == Owner::partner ? float(100 - game.publisherAnteil) : 0);
        page["Asked"].text(Dollars(game.preis));
        page["Copy"].text(Dollars(game.produktionskosten));
        ShowProfit(page["Margin"], game.preis - shares - game.produktionskosten);
    }

    // Only a price that the player has set himself.
    bool ScaresOff(const gameScript& game) const {
        // Measured against the price on entering the page: from 40 to 45 is a rise of 5. A lower
        // price or an empty waiting list costs no orders.
        const int rise = game.preis - before.preis;
        if (game.autoPreis || rise < 1 || game.warteliste < 1) return false;
        gmS_->anzStornierungen = CancelledOrders(game, rise);
        return true;
    }

    std::array<bool, boxExtras.size()> extras{}; // those that are ticked
    float own = 0;                               // the price that the player chose last
    GameSales before;                            // what the way back restores
};

using S = packagingScript;
static const auto known =
    family<S>()
        .dialog<&S::GUI_VeroeffentlichungsDatum, &S::ShowCard>({{releaseDate, releaseHub}})
        .dialog<&S::GUI_Packung, &S::GUI_Packung_Objects_Init>({{packaging, releaseDate},
                                                                {priceChange, priceGames},
                                                                {budgetPackaging, budgetReleaseDate},
                                                                {bundlePackaging, bundleReleaseDate}})
        .dialog<&S::GUI_Stornieren, &S::ShowCard>({{cancellations, priceGames}});
