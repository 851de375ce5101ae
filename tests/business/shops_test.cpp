/*
 * Buys, renames, offers, sells and deletes engines and licences through the office's menus. The
 * tests put the money or the stock at the edge of what is allowed, press the buttons, and then
 * compare the menu state, the rows on screen and the bookings. `Booked` gives what came in since
 * it was last asked, so the order of these questions matters. Rows are pressed by their place, so
 * a test has to know how its list is sorted or filled.
 */
#include "business/firm.hpp"
#include "company/states/office.hpp"
#include "company/states/refusals.hpp"
#include "company/states/release.hpp"
#include "company/states/research.hpp"
#include "interface/listScript.hpp"
#include "research/engineScript.hpp"

// Engines and licences, bought and given up in the office.

namespace {

using namespace RoomType;
namespace M = MenuState;
using Column = std::vector<std::string>;

// Founding the firm and building the office have booked money already, among it 20 million under
// `UmsatzSonstiges`. Without forgetting that, the sale of a licence couldn't be checked by its
// sum.
struct Shops : Firm {
    Shops() {
        Build(office);
        ForgetBookings();
    }
    // Takes names that exist, such as those read from the list on screen.
    engineScript& EngineNamed(const std::string& name) {
        const auto all = world().all<engineScript>();
        return *std::find_if(all.begin(), all.end(), [&](auto& one) { return one.engineName == name; });
    }
};

TEST_F(Shops, AnEngineIsBoughtOnceAndOnlyWithTheMoneyInHand) {
    Choose(office, "Engine");
    Column names = player.column("Name");
    ASSERT_GT(names.size(), 2u);
    // The dearest engine comes first. The names are looked up again to get at their prices.
    EXPECT_TRUE(
        std::ranges::is_sorted(names, std::greater(), [&](auto& name) { return EngineNamed(name).preis; }));
    const engineScript& engine = EngineNamed(names[1]);
    // One dollar short, so BUY must leave the engine, the money and the menu as they are.
    mS->money = engine.preis - 1;
    player.pressAll({"#1", "GAMES", "CANCEL", "BUY"});
    EXPECT_EQ(mS->menuState, M::engineOffer);
    EXPECT_EQ(player.rows(), size_t(engine.AmountFeatures()));
    EXPECT_FALSE(engine.imBesitz);

    // Now the money is exactly the price, which is enough.
    ++mS->money;
    player.press("BUY");
    EXPECT_TRUE(engine.imBesitz);
    EXPECT_EQ(Booked(AusgabenSonstiges), engine.preis);
    // Only the bought engine leaves the list, and the others keep their order.
    names.erase(names.begin() + 1);
    EXPECT_EQ(player.column("Name"), names);

    player.open(M::ownEngines);
    player.pressRow(0);
    // A bought engine remains the work of its maker, so the player can't change or sell it.
    for (const char* makers : {"Name", "Offered", "SETTINGS", "REMOVE"})
        EXPECT_FALSE(player.widget(makers).interactable()) << makers;
}

TEST_F(Shops, AnOwnEngineIsRenamedOfferedAndDeletedOnceItsGamesHaveLeft) {
    Choose(office, "Engine");
    // A Ref, because the test asks at the end whether the engine is gone.
    const Ref<engineScript> engine = EngineNamed(player.column("Name")[0]);
    // Turns one from the market into the studio's own, which saves developing it.
    engine->imBesitz = engine->eigenproduktion = engine->showGUI = true;
    SitThrough(player);
    gameScript& game = OwnGame("Built on it");
    game.engine = engine->ID;

    player.open(M::ownEngines);
    player.pressRow(0);
    player.type("Name", "");
    SitThrough(player);
    player.wait(0.1f);
    EXPECT_FALSE(engine->engineName.empty()) << "it is called by its number again";
    player.open(M::ownEngines);
    player.pressRow(0);
    player.type("Name", "Treadmill");
    player.pressAll({"Offered", "GAMES"});
    player.pressRow(0);
    EXPECT_EQ(mS->menuState, M::review);
    while (mS->menuState == M::review)
        player.press("CANCEL"); // the first ends the count
    EXPECT_EQ(player.column("Name")[0], "Built on it");
    // The game is still on sale, so deleting is refused and the engine keeps its name and its
    // offer.
    player.pressAll({"CANCEL", "REMOVE"});
    EXPECT_EQ(mS->menuState, M::engineInUse);
    EXPECT_EQ(engine->engineName, "Treadmill");
    EXPECT_TRUE(engine->engineVerkaufen);

    // Off sale, the game no longer holds the engine back. The first question is answered with no,
    // which must change nothing, and after the deletion the game's engine is 0.
    game.verkaufEnde = true;
    player.pressAll({"OK", "REMOVE", "NEIN", "REMOVE", "JA"});
    EXPECT_EQ(mS->menuState, M::ownEngines);
    EXPECT_EQ(player.rows(), 0u);
    EXPECT_FALSE(engine);
    EXPECT_EQ(game.engine, 0);
}

TEST_F(Shops, ALicenceIsRenewedButNotAddedUpAndSellsForAFifth) {
    constexpr int licence = 7, price = 490'000;
    // With all other offers gone, the licence is row 0 of the list.
    std::ranges::fill(mS->lizenz_angebot, 0);
    mS->lizenz_angebot[licence] = 1;
    mS->lizenz_spielanzahl[licence] = 5;
    mS->lizenz_preis[licence] = price;
    // Two games are left on the old licence. Buying one for five must give 5, not 2 + 5 = 7.
    mS->lizenz[licence] = 2;
    mS->money = price - 1;
    Choose(office, "Lizenz", {"BUY", "#0"});
    EXPECT_EQ(mS->menuState, M::licenceOffers);
    EXPECT_EQ(player.column("Games"), Column{"5"});

    ++mS->money;
    player.pressAll({"#0", "NEIN", "#0", "JA"});
    EXPECT_EQ(Booked(AusgabenSonstiges), price);
    EXPECT_EQ(mS->lizenz[licence], 5);
    EXPECT_EQ(player.rows(), 0u);

    // Offered again while all five games are left, the row can't be pressed.
    mS->lizenz_angebot[licence] = 1;
    player.pressAll({"CANCEL", "BUY"});
    EXPECT_FALSE(player.widget("List").object().get<listScript>()->Reveal(0).interactable())
        << "it would bring nothing";

    player.pressAll({"CANCEL", "SELL", "#0"});
    // A fifth of 490,000 is 98,000, with none of the five games used up.
    EXPECT_TRUE(player.sees("$98,000"));
    player.press("JA");
    EXPECT_EQ(Booked(UmsatzSonstiges), 98'000);
    EXPECT_EQ(player.rows(), 0u);
}

} // namespace
