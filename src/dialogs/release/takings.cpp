/*
 * Shows the accounts of a game in three situations: its costs and income, the studio's share in a
 * game that uses its engine, and the pay for a contract game. The first page only displays figures
 * that the game holds. The other two also book money, through TakeShare and BookDelivery, and
 * close directly afterwards. If engineUmsatzbeteiligung is set, the share is booked at once and
 * its page is never filled.
 */
#include "company/states/release.hpp"
#include "company/states/statistics.hpp"
#include "dialogs/release/aboutGame.hpp"
#include "games/engines.hpp"
#include "games/orders.hpp"
#include "market/publisherScript.hpp"
#include "research/engineScript.hpp"

using namespace MenuState;

// What a game has brought in: one of the studio's, one made to order, and a rival's on the studio's engine.
class takingsScript : public AboutGame {
public:
    void GUI_ShowUmsatz_Init() {
        const gameScript& game = Game();
        const Page page;
        const bool retail = game.typ == GameType::retail, free = game.typ == GameType::f2p;
        ShowCard();
        page["Title"].text(Caption(In(revenue)   ? "Costs and income"
                                   : game.bundle ? "End of bundle sales"
                                                 : "End of sales"));
        // Stock matters only at the end of sales. On the revenue page this stays false even if
        // copies are left.
        const bool leftovers = In(salesEnded) && game.lagerbestand > 0;
        page["Boxes"].show(leftovers);
        if (In(salesEnded))
            page["Farewell"].text(Caption(leftovers ? "Copies in stock can still be sold off in a warehouse."
                                          : game.bundle ? "The last bundle has left the bargain bin."
                                                        : "The last player switches off the light."));
        // A game without a publisher is sold under the studio's own name.
        page["Seller"].text(Publisher() ? Publisher()->publisherName : mS_->companyName);
        page["Units"].text(Caption(free ? "Downloads" : "Copies sold"));

        // Costs are entered as negative amounts, since the sign later decides between the In and
        // Out bars. The casts widen a figure before it is negated. With publisherAnteil at 70, the
        // last caption reads 30 percent.
        const std::vector<Entry> entries = {
            {Caption("Game sales"), game.income, !free},
            {Caption("Subscriptions"), game.income_abos, game.typ == GameType::abo},
            {Caption("In-app income"), game.income_inApp, free},
            {Caption("Development costs"), -game.DevelopmentPaid(), true,
             game.Whose() == Owner::partner
                 ? ""
                 : Caption("Includes all later work and the salaries of everybody who worked on the game.")},
            {Caption("Production costs"), -int64_t(game.ausgaben_produktion),
             game.publisherID == -1 && !free},
            {Caption("Marketing"), -game.ausgaben_marketing, true},
            {Caption("Server costs"), -game.ausgaben_server, !retail},
            {Caption("Engine fees"), -int64_t(game.engineabgabe), true},
            {Caption("Developer's share") + " (" + Percent(100 - game.publisherAnteil) + ")",
             -game.publishingAbgaben, game.Whose() == Owner::partner},
        };
        // Starts at 1 so that the bars can be divided by it even when every amount is zero.
        double largest = 1;
        for (const Entry& entry : entries)
            largest = std::max(largest, std::abs(double(entry.amount)));
        // A game that has turned free-to-play still shows what it earned before, or the sum would be wrong.
        Ranked(page["List"], entries)
            .where([](const Entry& entry) { return entry.applies || entry.amount != 0; })
            .show([largest](Row row, const Entry& entry) {
                row["Name"].text(entry.name);
                row->tooltip(entry.hint);
                row["In"].show(entry.amount > 0);
                row["Out"].show(entry.amount <= 0);
                // Bars are relative to the largest amount in either direction: with 200,000 as the
                // largest, a cost of 50,000 fills a quarter of its Out bar. An amount of zero
                // gives an empty Out bar.
                row[entry.amount > 0 ? "In" : "Out"].fill(float(std::abs(double(entry.amount)) / largest));
                row["Amount"].text(Dollars(entry.amount));
            });
        // The result comes from GetGewinn and isn't added up from the rows, so a new kind of entry
        // has to be matched there.
        ShowProfit(page["Result"], game.GetGewinn());
    }

    void GUI_ShowUmsatz(Word word) {
        if (word == "JA") Close();
        Leave(word);
    }

    void GUI_ShowEngineUmsatzbeteiligung_Init() {
        const gameScript& game = Game();
        const Ref<engineScript> engine = world().find<engineScript>(game.engine);
        // Without an engine there is nothing to share, so the page closes before anything is
        // booked.
        if (!engine) return Close();
        // Comes before the page is filled, as the player isn't asked in this case.
        if (mS_->engineUmsatzbeteiligung) return TakeShare();
        const int64_t share = EngineShare(game);
        ShowCard();
        // The price was paid when the studio began its first game on the engine.
        const bool known = gmS_->HasPublisherMyEngine(game.engine, game.npcID);
        const Page page;
        page["Logo"].picture(Publisher() ? Publisher()->spriteLogo : Picture());
        page["Seller"].text(Publisher() ? Publisher()->publisherName : "");
        page["Engine"].text(engine->engineName);
        page["Income"].text(Dollars(game.income));
        page["Share Caption"].text(Caption("Revenue share") + " (" + Percent(game.engine_lizenzabgabe) + ")");
        page["Share"].text(Dollars(share));
        page["Fee Caption"].text(Caption(known ? "Engine price, already paid" : "Engine price, paid once"));
        page["Fee"].text(known ? "---" : Dollars(engine->preis));
        // The engine's price counts only the first time: a share of 5,000 and a price of 20,000
        // make 25,000 for a new customer, but 5,000 for one who has paid already.
        page["Total"].text(Dollars(share + (known ? 0 : engine->preis)));
    }

    void GUI_ShowEngineUmsatzbeteiligung(Word word) {
        if (word == "JA") TakeShare();
    }

    void GUI_Auftragsspiel_Fertig(Word word) {
        // Must come before Game() is used, as there may be no selected game.
        if (!gmS_->selGameS_) return Close();
        const gameScript& game = Game();
        const Page page;
        // Worked out from the game on each call, so verdict, pictures and pay all rest on the same
        // result.
        const Delivery delivery = DeliveryOf(game);
        page["Verdict"].text(Caption(delivery.Succeeds()
                                         ? "The client is happy and pays in full."
                                         : "The client is disappointed and pays only part of your costs."));
        page["Deadline"].text(Weeks(game.auftrag_wochen));
        page["Deadline Fit"].picture(FitPicture(delivery.inTime));
        page["Required"].text(Percent(game.auftrag_bewertung));
        page["Required Fit"].picture(FitPicture(delivery.good));
        page["Pay"].text(Dollars(delivery.pay));
        page["Costs"].text(Dollars(game.devKosten));
        // Goes below zero when the work cost more than it pays: 300,000 for costs of 350,000 shows
        // a loss of 50,000.
        ShowProfit(page["Result"], int64_t(delivery.pay) - game.devKosten);

        if (word != "JA") return;
        // Money is booked only on JA. Calls with another word just fill in the page.
        BookDelivery(game);
        Close();
    }

private:
    void TakeShare() const {
        // Both the automatic way and the JA button end here, so the booking is done the same way
        // in either case.
        BookEngineShare(Game());
        Close();
    }

    struct Entry {
        std::string name;
        // Positive for income and negative for costs.
        int64_t amount;
        bool applies; // to a game of this kind
        std::string hint = "";
    };

    // Empty when the ID belongs to no publisher, so callers test the result before they read from
    // it.
    Ref<publisherScript> Publisher() const { return world().find<publisherScript>(Game().publisherID); }
};

using S = takingsScript;
static const auto known =
    family<S>()
        .dialog<&S::GUI_ShowUmsatz, &S::GUI_ShowUmsatz_Init>({{salesEnded}, {revenue, myGamesRevenue}})
        .dialog<&S::GUI_ShowEngineUmsatzbeteiligung, &S::GUI_ShowEngineUmsatzbeteiligung_Init>(
            {{engineIncome}})
        .dialog<&S::GUI_Auftragsspiel_Fertig, &S::ShowCard>({{contractGameFinished}});
