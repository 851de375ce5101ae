/*
 * Lists the studio's own published games and carries out what the player orders for them: new
 * copies, the sale of leftover stock, or the end of sales. `Choose` is common to the lists: it
 * filters the games, and a click passes the chosen one to `gmS_->OpenFor`, which leads to the next
 * dialog. That dialog reads it through `selGameS_` or `Game()`. Selling off can also take the
 * whole stock; then `sellsAll` stands in for the choice, and `Cleared` turns either case into a
 * list of games.
 */
#include "business/machines.hpp"
#include "business/warehouse.hpp"
#include "company/states/contracts.hpp"
#include "company/states/release.hpp"
#include "dialogs/release/aboutGame.hpp"
#include "dialogs/thingRows.hpp"
#include "rooms/roomScript.hpp"

using namespace MenuState;

// The games that the studio sells by itself: having copies made, their price, the stock, and the end of
// sales.
class copiesScript : public AboutGame {
public:
    void GUI_SelectProduktion_Init() { ListBoxedGames(productionAmount); }
    void GUI_SelectPreis_Init() { ListBoxedGames(priceChange); }

    void GUI_Wieviel_Produzieren(Word word) {
        constexpr int fewest = 1000, most = 999'999'999;
        // Without a chosen game there is neither a price nor anything to produce.
        if (!gmS_->selGameS_) return Back();
        const Page page;
        // A preset button carries its number in its word, such as N5000 for 5,000 copies. It is
        // written into the field first, so that the next line reads it like a typed number.
        if (const int preset = word.numberAfter("N"); preset > 0) page["Typed"].text(std::to_string(preset));
        const int copies = Entered(page["Typed"], fewest, most, amount);
        // Widened before it is multiplied, because the product can exceed an int: 999,999,999
        // copies at 5 each cost almost 5 billion.
        const int64_t costs = int64_t(copies) * Game().produktionskosten;
        page["Costs"].text(Dollars(costs));
        // Only a warning; OK takes the order whether or not the money suffices.
        Warn(page["Costs"], costs > mS_->money);
        page["Space"].text(Amount(GetRestlicherLagerplatz()));
        if (SelectedRoom()) page["Output"].text(Amount(CopiesAWeek(*SelectedRoom())));
        if (word == "OK") {
            // Kept only once the order is confirmed, and before `SetProduktion`, which reads it
            // from the member.
            amount = copies;
            SetProduktion(page["Again"].checked());
            Close();
        }
        Leave(word);
    }

    void GUI_Lagerraum_SelectGame_Init() {
        // Cleared whenever the list opens. Otherwise a single game chosen after an abandoned "sell
        // all" would take the whole stock with it.
        sellsAll = false;
        const size_t games =
            Choose(InStock, sellStock).by(&gameScript::jahr).show([](Row row, const gameScript& game) {
                ShowGame(row, game);
                row["Removed"].text(game.verkaufEnde ? Caption("Off the market") : "");
            });
        Page()["SELLALL"].interactable(games > 0);
    }

    void GUI_Lagerraum_SelectGame(Word word) {
        if (word == "SELLALL") {
            sellsAll = true;
            Open(sellStock);
        }
        Leave(word);
    }

    void GUI_Wirklich_Lagerbestand_verkaufen_Init() {
        // Only the sale of a single game needs a chosen one.
        if (!sellsAll && !gmS_->selGameS_) return Back();
        std::vector<gameScript*> games = Cleared();
        const int64_t copies = CopiesOf(games);
        Page()["Name"].text(sellsAll ? Caption("All games") : Game().gameName);
        Page()["Copies"].text(Amount(copies));
        Page()["Value"].text(Dollars(ClearanceValue(copies)));
        // Has to follow the totals above, since it cuts down the same list to the games still on
        // sale. With 300 copies of those and 200 of withdrawn games, 500 are sold off and 300 are
        // shown as missed.
        std::erase_if(games, [](const gameScript* game) { return !OnSale(*game); });
        Page()["On Sale"].show(!games.empty());
        Page()["Missed"].text(Amount(CopiesOf(games)));
    }

    void GUI_Wirklich_Lagerbestand_verkaufen(Word word) {
        // The games are gathered anew, so no pointers are kept from the time the dialog was
        // opened.
        if (word == "JA") SellOff(Cleared());
    }

    void GUI_Spiel_vom_Markt_nehmen_Init() {
        // The second condition adds to the first: the games must be self-sold and still on sale.
        // Free-to-play games belong here too, but have no stock to show.
        Choose(SelfSold, withdrawGame)
            .where(OnSale)
            .by(&gameScript::jahr)
            .show([](Row row, const gameScript& game) {
                ShowGame(row, game);
                row["Stock"].show(game.typ != GameType::f2p);
            });
    }

    void GUI_Wirklich_Spiel_vom_Markt_nehmen_Init() {
        ShowCard();
        const bool free = Game().typ == GameType::f2p;
        Page()["Weekly Caption"].text(Caption(free ? "Downloads a week" : "Copies a week"));
        Page()["Boxes"].show(Game().lagerbestand > 0);
    }

    void GUI_Wirklich_Spiel_vom_Markt_nehmen(Word word) {
        if (!gmS_->selGameS_) return Back();
        if (word != "JA") return;
        // Ends the sales but leaves the stock. `InStock` doesn't ask for this flag, so the
        // remaining copies can still be sold off afterwards.
        Game().verkaufEnde = true;
        Open(salesEnded);
    }

private:
    static bool SelfSold(const gameScript& game) {
        // -1 means that no publisher is involved, so the studio sells the game itself.
        return game.playerGame && game.veroeffentlicht && game.publisherID == -1;
    }
    static bool InStock(const gameScript& game) { return SelfSold(game) && game.lagerbestand > 0; }

    // The games whose stock the player is about to sell.
    std::vector<gameScript*> Cleared() const {
        std::vector<gameScript*> games;
        for (gameScript& game : world().all<gameScript>())
            if (InStock(game) && (sellsAll || &game == gmS_->selGameS_.get())) games.push_back(&game);
        // May be empty, as even the chosen game counts only while it has stock.
        return games;
    }

    void SetProduktion(bool again) const {
        // Without a room there is no order, and no achievement either.
        if (!SelectedRoom()) return;
        SelectedRoom()->SetProduktion(Game(), amount, again);
        mS_->Achieve("ACH_PRODUCE");
    }

    // A list of games, each of which leads to the `next` dialog.
    Ranked<gameScript> Choose(bool (*qualifies)(const gameScript&), int next) const {
        // `next` is copied into the handler, which runs after this function has returned. The list
        // is handed back unfinished, for the caller to add further conditions, an order and the
        // look of its rows.
        return MyGames(Page()["List"]).where(qualifies).click([this, next](gameScript& game) {
            gmS_->OpenFor(game, next);
        });
    }

    // Serves both production and prices, which differ only in the dialog that follows.
    // Free-to-play games are left out, as they have no boxes.
    void ListBoxedGames(int next) const {
        Choose(SelfSold, next)
            .where([](const gameScript& game) { return OnSale(game) && game.typ != GameType::f2p; })
            .by(&gameScript::lagerbestand)
            .show(ShowGame);
    }

    int amount = 0;        // of the last order
    bool sellsAll = false; // the stock of every game, not only of the chosen one
};

using S = copiesScript;
static const auto known =
    family<S>()
        .list<&S::GUI_SelectProduktion_Init>({{productionGames}})
        .list<&S::GUI_SelectPreis_Init>({{priceGames}})
        .dialog<&S::GUI_Wieviel_Produzieren, &S::ShowCard>({{productionAmount, productionGames}})
        .dialog<&S::GUI_Lagerraum_SelectGame, &S::GUI_Lagerraum_SelectGame_Init>({{stockGames}})
        .question<&S::GUI_Wirklich_Lagerbestand_verkaufen, &S::GUI_Wirklich_Lagerbestand_verkaufen_Init>(
            {{sellStock, stockGames}})
        .list<&S::GUI_Spiel_vom_Markt_nehmen_Init>({{withdrawGames}})
        .question<&S::GUI_Wirklich_Spiel_vom_Markt_nehmen, &S::GUI_Wirklich_Spiel_vom_Markt_nehmen_Init>(
            {{withdrawGame, withdrawGames}});
