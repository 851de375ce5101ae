/*
 * Follows boxed copies from the order in production through the warehouse to their sale or
 * clearance, for the studio's own games, for those it publishes and for budget editions and
 * bundles. Dialogs are played by buttons, and game time runs until work or weeks are done. Stock,
 * copies sold and booked money are then checked against each other, so copies can neither vanish
 * nor be paid twice. Booked starts from zero again after each reading of a heading.
 */
#include "business/firm.hpp"
#include "company/states/contracts.hpp"
#include "company/states/refusals.hpp"
#include "company/states/release.hpp"
#include "engine/store/preferences.hpp"
#include "events/rivalGames.hpp"
#include "hud/gameItem.hpp"
#include <set>

// Games that the studio sells by itself: its own, those of other studios, and second editions.

namespace {

using namespace RoomType;
namespace M = MenuState;
using Column = std::vector<std::string>;

struct Copies : Firm {
    Copies() {
        for (int typ : {production, warehouse, office})
            Build(typ);
        // Building the rooms has cost money, which must not show up in the sums of the tests.
        ForgetBookings();
    }
    void MakeAll(const gameScript& game, int copies) {
        Produce(player, game, copies);
        WorkUntil([] { return !RoomOf(production).IsOnWork(); });
    }
};

TEST_F(Copies, ThatAreMadeAreSoldInStockOrCleared) {
    // Finds the game by its name each time, as the test of saving may replace the objects in the
    // world.
    const auto game = []() -> gameScript& { return GameNamed("Boxed"); };
    OwnGame("Boxed");
    OwnGame("Other").lagerbestand = 3;
    Produce(player, game(), 90'500);
    EXPECT_EQ(preferences().whole("ACH_PRODUCE"), 1);
    // Saves in the middle of the order, with some copies in stock and others still to be made.
    WorkUntil([&] { return game().lagerbestand > 0; });
    ExpectSurvivesSaving(player);
    WorkUntil([] { return !RoomOf(production).IsOnWork(); });
    EXPECT_EQ(game().lagerbestand, 90'500);
    // 90,500 copies at 2 each. The warehouse below also holds the 3 copies of the other game.
    EXPECT_EQ(Booked(AusgabenProduktion), 181'000);
    EXPECT_EQ(RoomOf(warehouse).lagerplatzVerbraucht, 90'503);

    // A second order ends with the game's sales.
    GameNamed("Other").verkaufEnde = true;
    // Far more than can be made in two weeks, so the order is still running when the game is
    // withdrawn and has to end with it.
    Produce(player, game(), 10'000'000);
    ASSERT_TRUE(player.playUntil([&] { return game().wochenImVerkauf == 2; }));
    Withdraw(player, game());
    WorkUntil([] { return !RoomOf(production).IsOnWork(); });
    // The number made is worked out from the money spent over both orders, which makes it
    // independent of the counts of sold and stored copies it is compared with.
    const int64_t made = game().ausgaben_produktion / game().produktionskosten, left = game().lagerbestand;
    EXPECT_GT(game().verkauftInsgesamt, 0);
    EXPECT_EQ(made, game().verkauftInsgesamt + left);
    EXPECT_EQ(Booked(UmsatzVerkauf), game().income);

    Choose(warehouse, "RestVerkauf");
    PressGame(player, GameNamed("Other"));
    player.press("JA");
    // Clearance pays one and a half for a copy: 3 * 3 / 2 is 4.5, cut to 4.
    EXPECT_EQ(Booked(UmsatzVerkauf), 4);
    EXPECT_EQ(player.column("Name"), Column{"Boxed"});
    GameNamed("Other").lagerbestand = 1001;
    // This game is on sale again, so its 1,001 copies could still have brought the full price and
    // are named in a warning. Those of the withdrawn game are left out of that number.
    GameNamed("Other").verkaufEnde = false;
    player.press("SELLALL");
    EXPECT_EQ(player.widget("Missed").text(), "1,001") << "could have been sold at their price";
    player.press("JA");
    // The rounding is done once for the sum of both stocks.
    EXPECT_EQ(Booked(UmsatzVerkauf), (left + 1001) * 3 / 2);
    EXPECT_EQ(player.rows(), 0u);
    SitThrough(player);
    EXPECT_EQ(RoomOf(warehouse).lagerplatzVerbraucht, 0);
}

TEST_F(Copies, AreMadeAtThePaceThatTheOrderShows) {
    OwnGame("Boxed");
    Choose(production, "Produce", {"#0"});
    const std::string promised = player.widget("Output").text();
    // So large an order can't be finished within the week that is measured.
    player.type("Typed", "10000000");
    player.press("OK");
    mS->gameSpeedOrg = 1;
    for (const int week = mS->woche; mS->woche == week;)
        player.frame();
    const int made = RoomOf(production).produziert;
    // Copies are counted when a machine finishes a batch. The two batches of 1,000 still in the
    // machines are added to compare with the promised pace.
    EXPECT_EQ(Amount(made + 2000), promised) << "two machines are about to finish theirs";
}

TEST_F(Copies, OfOthersStayWhenTheChosenGameIsGone) {
    gameScript& chosen = OwnGame("Chosen");
    chosen.lagerbestand = OwnGame("Other").lagerbestand = 1000;
    Choose(warehouse, "RestVerkauf", {"#1"}); // the newest stands first
    // The game goes while the question about it is open. The other one moves up in the list, and
    // JA must not sell that instead.
    chosen.object().destroy();
    player.press("JA");
    EXPECT_EQ(mS->menuState, M::stockGames);
    EXPECT_EQ(GameNamed("Other").lagerbestand, 1000);
    EXPECT_EQ(Booked(UmsatzVerkauf), 0);
}

TEST_F(Copies, LeftInStockAreNamedBeforeTheyAreLostOrForgotten) {
    gameScript& game = OwnGame("Boxed");
    game.typ = GameType::abo;
    Build(server);
    // The same dialog with and without stock. The second value stays on the game for the
    // withdrawal below.
    for (const int left : {0, 761'606}) {
        game.lagerbestand = left;
        Choose(server, "F2P_To_MMO", {"#0"});
        EXPECT_EQ(player.widget("Boxes").visible(), left > 0);
        player.pressAll({"NEIN", "CANCEL"});
    }
    Choose(office, "VomMarktNehmen", {"#0", "JA"});
    ASSERT_EQ(mS->menuState, M::salesEnded);
    EXPECT_TRUE(player.widget("Boxes").visible());
    EXPECT_EQ(player.widget("Stock").text(), "761,606");
}

TEST_F(Copies, AreOrderedInTheAmountThatWasTyped) {
    OwnGame("Boxed");
    // Three games that the list must leave out: one that is free to play, one with another
    // publisher and one whose sales have ended.
    OwnGame("Free").typ = GameType::f2p;
    OwnGame("Published").publisherID = 1;
    OwnGame("Old").verkaufEnde = true;
    // The order of the cases matters, as an empty field offers the last amount: 1,000 at first,
    // then 12,345. A lone minus sign is no number and keeps that amount, and 999 is raised to the
    // minimum of 1,000.
    const std::pair<const char*, int> cases[] = {
        {"", 1000}, {"12345", 12345}, {"", 12345}, {"-", 12345}, {"999", 1000}};
    for (const auto& [typed, copies] : cases) {
        Choose(production, "Produce");
        ASSERT_EQ(player.column("Name"), Column{"Boxed"});
        player.pressRow(0);
        player.type("Typed", typed);
        player.press("OK");
        EXPECT_EQ(RoomOf(production).produktionsMenge, copies) << typed;
        // Frees the room, so that the next case can order again.
        Choose(production, "ProduktionAbbrechen");
    }
}

// ---- Games of other studios

struct Publishing : Copies {
    // Creates games of other studios until one seeks a publisher, then gives it fixed values so
    // that the fee and the share can be foretold. The loop has no limit, since chance decides
    // whether a new game seeks one.
    gameScript& Offer(const std::string& name, float score, int share, int costs) {
        for (;;) {
            CreateNPCGame(-1, -1);
            for (gameScript& game : world().all<gameScript>()) {
                // Games that don't seek a publisher are skipped before their ID is noted. One
                // noted before is skipped too, or a second call would rename the offer of the
                // first.
                if (!game.SeeksPublisher() || !known.insert(game.ID).second) continue;
                game.gameName = name;
                game.wertungGesamt = score;
                game.publisherAnteil = share;
                game.devKosten = costs;
                return game;
            }
        }
    }
    std::set<int> known;
};

TEST_F(Publishing, CostsWhatTheListSaysOnceAndSharesWhatTheGameBrings) {
    const auto game = []() -> gameScript& { return GameNamed("Theirs"); };
    const gameScript& rejected = Offer("Rejected", 90, 25, 1000);
    Offer("Theirs", 80, 40, 101'000);
    Choose(office, "Publishing");
    EXPECT_EQ(player.column("Fee"), (Column{"$35,000", "$80,000"}));
    // Sorts the larger share to the top, 40 before 25, which leaves the game to be rejected in row
    // 1.
    player.press("GEWINN");
    player.pressRow(1, "Remove");
    EXPECT_EQ(player.column("Name"), Column{"Theirs"});
    EXPECT_TRUE(rejected.veroeffentlicht && !rejected.playerGame);

    // Goes past the contract and then backs out with NEIN. The fee must not be booked until the
    // game is really released, and then once.
    player.pressAll({"#0", "JA", "CANCEL", "NEIN"});
    EXPECT_EQ(player.column("Name"), Column{"Theirs"}) << "the player thought better of it";
    EXPECT_EQ(Booked(AusgabenSonstiges), 0);
    player.pressAll({"#0", "JA"});
    SellAlone(player);
    EXPECT_EQ(Booked(AusgabenSonstiges), 80'000);

    MakeAll(game(), 50'000);
    ExpectSurvivesSaving(player);
    ASSERT_TRUE(player.playUntil([&] { return game().wochenImVerkauf == 3; }));
    Withdraw(player, game());
    const int64_t kept = Booked(UmsatzVerkauf);
    EXPECT_GT(kept, 0);
    // The studio keeps its share of 40 percent. The tolerance of 3 leaves room for rounding in the
    // weeks of sale.
    EXPECT_NEAR(double(kept), double(game().income) * 0.4, 3);
    // Profit counts the kept share, not the whole income, less the fee and all copies made, sold
    // or not.
    EXPECT_NEAR(double(game().GetGewinn()), double(kept - 80'000 - 50'000 * game().produktionskosten), 3);
    EXPECT_EQ(game().verkauftInsgesamt + game().lagerbestand, 50'000);
}

// ---- Second editions

struct SecondEdition : Copies {
    // Makes a game whose sales have ended, with scores and age set by hand, as these decide
    // whether and how it can come out again.
    gameScript& OldGame(const std::string& name, float score, int weeks, bool budget) {
        gameScript& game = OwnGame(name);
        game.verkaufEnde = true;
        game.budgetGame = budget;
        game.wertungGesamt = score;
        game.wochenSeitVeroeffentlichung = weeks;
        game.wertungGrafik = game.pointsSound = 50;
        // Figures other than zero, so that an edition which wrongly took over the sales or costs
        // of its source would show them.
        game.income = game.verkauftInsgesamt = game.devKosten = 1234;
        return game;
    }
};

TEST_F(SecondEdition, AtALowPriceComesOnceAndTakesOverTheStock) {
    // An edition needs 100 weeks since the release, so 99 weeks leave one to wait.
    OldGame("Young", 80, 99, false);
    gameScript& source = OldGame("Old", 80, 100, false);
    source.lagerbestand = 700;
    Choose(production, "Budget", {"BUDGET"});
    EXPECT_EQ(player.column("Wait"), (Column{"", "1 week"}));
    player.pressRow(0);
    SellAlone(player);

    // IDs are given out in order, so the edition has the one after its source, the newest game
    // before it.
    const gameScript& edition = *world().find<gameScript>(source.ID + 1);
    EXPECT_TRUE(edition.budgetGame && !edition.verkaufEnde && edition.myPanel_);
    EXPECT_EQ(edition.marketing, 12'000);
    EXPECT_EQ(edition.lagerbestand, 700);
    EXPECT_EQ(source.lagerbestand, 0);
    EXPECT_EQ(edition.verkauftInsgesamt, 0);
    EXPECT_EQ(edition.GetGewinn(), 0);
    // The source has had its edition and is gone from the list, while the younger game still
    // waits.
    Choose(production, "Budget", {"BUDGET"});
    EXPECT_EQ(player.column("Name"), Column{"Young"});
}

TEST_F(SecondEdition, InABundleIsWorthAFifthOfEachAgedPart) {
    const gameScript &first = OldGame("First", 80, 200, true), &second = OldGame("Second", 70, 120, true);
    // Old enough, but without a budget edition, so it must not be offered for the bundle.
    OldGame("No budget edition", 90, 200, false);
    Choose(production, "Budget", {"BUNDLE"});
    player.type("Typed", "Box");
    player.pressRow(0, "G");
    player.pressAll({"#0", "JA"});
    ASSERT_EQ(mS->menuState, M::bundleOfOne);
    player.press("OK");
    // Leaves slot 1 empty on purpose. The game in slot 0 is no longer offered, so First is the one
    // left.
    player.pressRow(2, "G");
    EXPECT_EQ(player.column("Name"), Column{"First"});
    player.pressRow(0);
    EXPECT_EQ(player.widget("Stars").picture(), Stars(3, 5));
    player.press("JA");
    SellAlone(player);

    const gameScript& bundle = GameNamed("Box");
    // The scores lose a tenth of their weeks: 80 - 20 = 60 and 70 - 12 = 58. A fifth of their sum,
    // 118 / 5, is 23.6. Graphics and sound don't age: (50 + 50) / 5 = 20.
    EXPECT_FLOAT_EQ(bundle.wertungGesamt, 23.6f);
    EXPECT_FLOAT_EQ(bundle.marketing, 11'800);
    EXPECT_FLOAT_EQ(bundle.wertungGrafik, 20);
    EXPECT_FLOAT_EQ(bundle.pointsSound, 20);
    // Games keep the slots they were put in, and 0 marks an empty one.
    EXPECT_EQ(bundle.bundleGames, (std::array{second.ID, 0, first.ID, 0, 0}));
    EXPECT_EQ(std::tuple(bundle.maingenre, bundle.thema, bundle.lizenz, bundle.kopierschutz),
              std::tuple(0, 0, 0, 0));
    Choose(production, "Budget", {"BUNDLE"});
    player.pressRow(0, "G");
    // Being in a bundle starts a new wait of 100 weeks for both games.
    EXPECT_EQ(player.column("Wait"), (Column{"100 weeks", "100 weeks"}));
}

// ---- The strip of games on sale

TEST_F(Firm, TheStripShowsWhatMattersForEachKindOfGameUntilItsSalesEnd) {
    gameScript& game = OwnGame("Boxed");
    const Ref<gameItem> item = game.myPanel_->get<gameItem>();
    const WidgetList& parts = item->gui_objects;
    // A publisher of -1 means that the studio sells the game itself. Only then do orders waiting
    // matter, and stock only if the game also comes in boxes, which free ones do not.
    const struct {
        int typ, publisher;
        bool players, waiting, stock;
    } cases[] = {{GameType::retail, -1, false, true, true},
                 {GameType::retail, 1, false, false, false},
                 {GameType::abo, -1, true, true, true},
                 {GameType::abo, 1, true, false, false},
                 {GameType::f2p, -1, true, true, false}};
    for (const auto& c : cases) {
        game.typ = c.typ;
        game.publisherID = c.publisher;
        // The strip refreshes itself now and then, so the change needs a moment to show.
        player.wait(0.1f);
        EXPECT_EQ(std::tuple(parts[gameItem::playersCaption].shown(), parts[gameItem::waitingCaption].shown(),
                             parts[gameItem::stockCaption].shown()),
                  std::tuple(c.players, c.waiting, c.stock))
            << c.typ << " " << c.publisher;
    }
    // Hype is shown in percent of 40,000 and kept within 0 and 100: 20,000 is 50, 80,000 would be
    // 200.
    for (const auto& [points, shown] : {std::pair(20'000.f, "50"), {80'000.f, "100"}, {-100.f, "0"}}) {
        game.marketing = points;
        player.wait(0.1f);
        EXPECT_EQ(parts[gameItem::hype].text(), shown);
    }

    game.DestroyMyPanelItem(); // as when it turns free
    // With this flag cleared the game makes itself a new item. The old reference is dead by then,
    // so the item is fetched again.
    game.panelItemCreated = false;
    player.wait(0.1f);
    const Ref<gameItem> free = game.myPanel_->get<gameItem>();
    EXPECT_EQ(free->gui_objects[gameItem::waitingCaption].tooltip(), "Purchases");
    game.verkaufEnde = true;
    player.wait(0.1f);
    EXPECT_FALSE(free);
}

} // namespace
