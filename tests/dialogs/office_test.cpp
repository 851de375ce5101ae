/*
 * Plays the money dialogs of a young company: bank, bankruptcy, dev kits and copy protection. The
 * tests set the money to a value at the edge of a rule, press buttons by their names and compare
 * both the company's fields and what the dialog shows. Where money was written directly, a short
 * wait lets the game notice it before the next press.
 */
#include "company/states/office.hpp"
#include "engine/ui/canvas.hpp"
#include "games/gameScript.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
#include "player.hpp"
#include "text/figures.hpp"
#include "text/textScript.hpp"

namespace {

struct Office : testing::Test {
    Office() {
        // Set before the company is founded, so that its first weeks already run with it.
        player.mS->keinZufall = true;
        player.found("Moonbase", "Normal", "2000");
        player.weeks(2);
        player.closeDialog();
        player.mS->gameSpeedOrg = 0;
        player.wait(0.1f);
    }
    // The name has to be one that exists; the tests take theirs from the column on the screen.
    platformScript& platform(const std::string& name) {
        const auto all = world().all<platformScript>();
        return *std::find_if(all.begin(), all.end(), [&](auto& one) { return one.platformName == name; });
    }

    Player player;
    Main<mainScript> mS;
};

TEST_F(Office, CreditStaysWithinItsLimitAndOutOfTheBooks) {
    const int64_t start = mS->money;
    // A copy of the balance from before, to show at the end that loans and repayments were not
    // booked as income or expense.
    const Ledger::Balance books = mS->jb;
    // 21 times 750,000 is 15,750,000, the most this company can owe.
    constexpr int limit = 750'000 * 21;
    const struct {
        const char *counter, *amount;
        int credit;
    } steps[] = {{"Borrow", "$100,000", 100'000},
                 {"Repay", "$10,000", 90'000},
                 {"Repay", "$1,000,000", 0},
                 {"Borrow", "$10,000", 10'000},
                 {"Borrow", "Everything", limit}};
    player.press("BANK");
    for (const auto& step : steps) {
        player.pressIn(step.counter, step.amount);
        EXPECT_EQ(mS->kredit, step.credit) << step.counter << " " << step.amount;
        // Money and debt move together, so the company is never richer than the start by more than
        // it owes.
        EXPECT_EQ(mS->money, start + step.credit);
        EXPECT_EQ(player.widget("Credit").text(), Dollars(step.credit));
        EXPECT_EQ(player.widget("Repay").interactable(), step.credit > 0);
    }
    EXPECT_EQ(mS->jb, books);
    EXPECT_FALSE(player.widget("Borrow").interactable());

    // One dollar short of the whole debt: repaying everything is barred, but a million can still
    // be paid and leaves 14,750,000.
    mS->money = limit - 1;
    player.wait(0.1f);
    EXPECT_FALSE(player.widget("Repay -1").interactable()) << "all or nothing";
    player.pressIn("Repay", "$1,000,000");
    EXPECT_EQ(mS->kredit, limit - 1'000'000);
}

TEST_F(Office, BankruptcyHoldsThePlayerUntilMoneyIsFound) {
    mS->money = -500'001;
    player.wait(0.3f);
    player.escape();
    ASSERT_EQ(mS->menuState, MenuState::bankrupt);
    EXPECT_FALSE(player.widget("AKTIEN").interactable());
    // Both ways out are tried and called off; each has to lead back to the bankruptcy dialog.
    player.pressAll({"BEENDEN", "NEIN", "KREDIT", "CANCEL"});
    ASSERT_EQ(mS->menuState, MenuState::bankrupt);
    player.press("KREDIT");
    // Brings the money to -490,001, which is enough for the dialog to go away once the bank is
    // closed.
    player.pressIn("Borrow", "$10,000");
    player.press("CANCEL");
    EXPECT_EQ(mS->menuState, MenuState::none);
}

TEST_F(Office, SharesAreSoldOnlyAsFarAsNeeded) {
    npcScript& studio = *world().all<npcScript>().begin();
    // A quarter of the shares is worth 100,000. From -700,000 two quarters reach -500,000, which
    // does not yet free the player; the third ends at -400,000 and leaves 25 shares.
    studio.firmenwert = 400'000;
    studio.aktien = 100;
    studio.closed = true;
    mS->money = -700'000;
    player.wait(0.3f);
    player.press("AKTIEN");
    EXPECT_EQ(studio.aktien, 25) << "two blocks end on the very limit";
    EXPECT_EQ(mS->money, -400'000);
    EXPECT_FALSE(studio.closed);
    EXPECT_EQ(mS->menuState, MenuState::none);

    // The last quarter brings 100,000, far too little from here, so everything is sold and the
    // player is still bankrupt.
    mS->money = -900'000;
    player.wait(0.3f);
    player.press("AKTIEN");
    EXPECT_EQ(studio.aktien, 0);
    EXPECT_EQ(mS->menuState, MenuState::bankrupt);
}

TEST_F(Office, ADevKitIsBoughtOnceAndTheListKeepsItsOrder) {
    player.open(MenuState::devKits);
    player.press("PREIS");
    std::vector<std::string> names = player.column("Name");
    ASSERT_GT(names.size(), 2u);
    EXPECT_TRUE(std::ranges::is_sorted(names, std::greater(),
                                       [&](auto& name) { return platform(name).devKitPreis; }));
    const platformScript& first = platform(names[0]);
    int made = 0;
    for (const gameScript& game : world().all<gameScript>())
        made += game.veroeffentlicht && std::ranges::count(game.platform, first.ID);
    EXPECT_EQ(player.column("Games")[0], std::to_string(made));

    player.pressRow(1);
    player.press("NEIN");
    EXPECT_EQ(player.column("Name"), names);

    platformScript& second = platform(names[1]);
    // With no money at all the kit can still be bought. The balance must then be exactly minus its
    // price, which also shows that the second press cost nothing.
    mS->money = 0;
    player.pressRow(1);
    Widget& yes = player.widget("JA");
    EXPECT_TRUE(yes.press());
    EXPECT_FALSE(yes.press()) << "a double click";
    player.wait(0.1f);
    EXPECT_TRUE(second.imBesitz);
    EXPECT_EQ(mS->money, -second.devKitPreis);
    // The bought kit leaves a gap of one row; the others must not be sorted anew.
    names.erase(names.begin() + 1);
    EXPECT_EQ(player.column("Name"), names);
}

TEST_F(Office, CopyProtectionWantsTheMoneyFirst) {
    player.open(MenuState::copyProtectionsFromWizard);
    const size_t offered = player.rows();
    // The newest protection stands in the first row; its name leads back to the index under which
    // price and ownership are kept.
    const int newest = Main<textScript>()->kopierschutz.find(player.column("Name")[0]),
              price = mS->kopierschutz_preis[newest];
    // A dollar too little is refused at the click, before any question is asked.
    mS->money = price - 1;
    player.pressRow(0);
    EXPECT_TRUE(player.sees("Not enough money"));
    EXPECT_GT(Main<interfaceScript>()->interface_Objects[Hud::moneyShort].canvas()->order,
              player.widget("List").canvas()->order)
        << "it is in front of the dialog";

    // The exact price is enough and leaves 0.
    mS->money = price;
    player.pressRow(0);
    player.press("JA");
    EXPECT_EQ(mS->menuState, MenuState::copyProtectionsFromWizard);
    EXPECT_EQ(mS->money, 0);
    EXPECT_EQ(mS->kopierschutz[newest], 1);

    std::ranges::fill(mS->kopierschutz_leistung, 2);
    // The bought one is gone, so this is the next in the list. It alone gets 1 instead of 2, and
    // the toggle must take away just that row.
    mS->kopierschutz_leistung[Main<textScript>()->kopierschutz.find(player.column("Name")[0])] = 1;
    EXPECT_EQ(player.rows(), offered - 1);
    player.press("TOGGLE");
    EXPECT_EQ(player.rows(), offered - 2);
}

} // namespace
