#include "dialogs/release/aboutGame.hpp"
#include "rooms/roomScript.hpp"

using enum MenuState::Named;

// The games that the studio sells by itself: having copies made, their price, the stock, and the end of
// sales.
class copiesScript : public AboutGame {
public:
    void GUI_SelectProduktion_Init() { Boxed(productionAmount); }
    void GUI_SelectPreis_Init() { Boxed(priceChange); }

    void GUI_Wieviel_Produzieren(Word word) {
        constexpr int fewest = 1000, most = 999'999'999;
        const Page page;
        if (const int preset = word.numberAfter("N"); preset > 0) page["Typed"].text(std::to_string(preset));
        const int copies = Typed(page["Typed"].text(), fewest, most).value_or(std::max(amount, fewest));
        page["Costs"].text(Dollars(int64_t(copies) * Game().produktionskosten));
        page["Space"].text(Amount(lS_->GetRestlicherLagerplatz()));
        if (word == "OK") {
            SelectedRoom()->SetProduktion(Game(), amount = copies, page["Again"].checked());
            mS_->Achieve("ACH_PRODUCE");
            Close();
        }
        Leave(word);
    }

    void GUI_Lagerraum_SelectGame_Init() {
        const size_t games =
            Choose(InStock, sellStock).by(&gameScript::jahr).show([this](Row row, const gameScript& game) {
                ShowGame(row, game);
                row["Removed"].text(game.verkaufEnde ? tS_->text[708] : "");
            });
        Page()["SELLALL"].interactable(games > 0);
    }

    void GUI_Lagerraum_SelectGame(Word word) {
        if (word == "SELLALL") {
            gmS_->selGameS_ = nullptr;
            Open(sellStock);
        }
        Leave(word);
    }

    // Of the chosen game, or else of all. A dealer pays a dollar and a half for each copy.
    void GUI_Wirklich_Lagerbestand_verkaufen(Word word) {
        const Ref<gameScript> chosen = gmS_->selGameS_;
        const bool sold = word == "JA";
        int64_t copies = 0;
        for (gameScript& game : world().tagged<gameScript>("Game")) {
            if (!InStock(game) || (chosen && chosen.get() != &game)) continue;
            copies += game.lagerbestand;
            if (sold) game.lagerbestand = 0;
        }
        const int64_t value = copies * 3 / 2;
        Page()["Name"].text(chosen ? chosen->gameName : tS_->text[272]);
        Page()["Copies"].text(Amount(copies));
        Page()["Value"].text(Dollars(value));
        if (sold) mS_->AddMoney(UmsatzVerkauf, value);
        if (sold || word == "NEIN") Back();
    }

    void GUI_Spiel_vom_Markt_nehmen_Init() {
        Choose(SelfSold, withdrawGame)
            .where(OnSale)
            .by(&gameScript::jahr)
            .show([](Row row, const gameScript& game) {
                ShowGame(row, game);
                row["Stock"].show(game.typ != GameType::f2p);
            });
    }

    void GUI_Wirklich_Spiel_vom_Markt_nehmen(Word word) {
        if (word == "NEIN") Back();
        if (word != "JA") return;
        Game().verkaufEnde = true;
        Open(salesEnded);
    }

private:
    static bool SelfSold(const gameScript& game) {
        return game.playerGame && game.veroeffentlicht && game.publisherID == -1;
    }
    static bool InStock(const gameScript& game) { return SelfSold(game) && game.lagerbestand > 0; }

    Ranked<gameScript> Choose(bool (*qualifies)(const gameScript&), int next) const {
        return MyGames(Page()["List"]).where(qualifies).click([this, next](gameScript& game) {
            gmS_->OpenFor(game, next);
        });
    }

    void Boxed(int next) const {
        Choose(SelfSold, next)
            .where([](const gameScript& game) { return OnSale(game) && game.typ != GameType::f2p; })
            .by(&gameScript::lagerbestand)
            .show(ShowGame);
    }

    int amount = 0; // of the last order
};

using S = copiesScript;
static const auto known =
    family<S>()
        .list<&S::GUI_SelectProduktion_Init>({{productionGames}})
        .list<&S::GUI_SelectPreis_Init>({{priceGames}})
        .dialog<&S::GUI_Wieviel_Produzieren, &S::ShowCard>({{productionAmount, productionGames}})
        .dialog<&S::GUI_Lagerraum_SelectGame, &S::GUI_Lagerraum_SelectGame_Init>({{stockGames}})
        .dialog<&S::GUI_Wirklich_Lagerbestand_verkaufen>({{sellStock, stockGames}})
        .list<&S::GUI_Spiel_vom_Markt_nehmen_Init>({{withdrawGames}})
        .dialog<&S::GUI_Wirklich_Spiel_vom_Markt_nehmen, &S::ShowCard>({{withdrawGame, withdrawGames}});
