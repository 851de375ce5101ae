/*
 * Drives the statistics screens through a simulated player and compares their lists and labels
 * with figures set in the world. The fixture founds a company and halts the world, a test then
 * makes released games with chosen numbers, and the lists are read back by the text in their
 * columns. Shown starts from the hub at each call, so that no list depends on where the last one
 * ended. Two tests take a grown company instead: one compares two saves to prove that looking
 * changes nothing, the other copies an old concept into the next game.
 */
#include "company/dialogTable.hpp"
#include "company/fromPrefab.hpp"
#include "company/logicScript.hpp"
#include "company/states/concept.hpp"
#include "company/states/office.hpp"
#include "company/states/release.hpp"
#include "company/states/research.hpp"
#include "company/states/statistics.hpp"
#include "games/newGameScript.hpp"
#include "market/npcScript.hpp"
#include "player.hpp"
#include "robot/grown.hpp"
#include "robot/inspect.hpp"
#include "saved.hpp"
#include "text/figures.hpp"

namespace {

namespace M = MenuState;
using Names = std::vector<std::string>;

// The hubs, and all that leads back to one of them.
std::vector<int> StatesOfStatistics() {
    // An entry is followed back step by step, itself included, and kept if it meets one of these
    // hubs. The walk ends after five steps, so ways back that form a ring cannot hold it. A state
    // that meets two hubs is added twice.
    const std::set<int> hubs = {M::statistics,  M::chartsMenu, M::myGamesMenu,
                                M::financeMenu, M::infoMenu,   M::companyInfo};
    std::vector<int> states;
    for (const MenuState::Entry& entry : MenuState::All())
        for (int state = entry.state, depth = 0; state > M::none && depth < 5;
             state = WayBack(state), ++depth)
            if (hubs.contains(state)) states.push_back(entry.state);
    return states;
}

TEST(Figures, ChangeNothingByBeingLookedAt) {
    Player player;
    Grow(player);
    Reach(player, M::publishingOffers); // which waits for an offer
    SitThrough(player);
    player.wait(2);
    // The first save comes after the waiting, so that whatever the offers changed is already in it
    // and only the visits below can make a difference.
    const SavedCompany before = Saved(1);
    int seen = 0;
    std::vector<int> states = StatesOfStatistics();
    states.insert(states.end(), {M::devKits, M::publishingOffers, M::engineMarket, M::licenceOffers});
    for (int state : states) {
        if (state == M::bundleView) continue; // its route makes one
        // Counting the arrivals keeps the test from passing merely because no screen was reached.
        seen += Reach(player, state);
        SitThrough(player);
    }
    EXPECT_GT(seen, 45);
    Main<logicScript>()->UpdateGamesForPlatforms(); // each platform already knew how many games it has
    EXPECT_SAME(Saved(2), before);
}

// A company on its first day, and whatever records a test gives it.
struct Statistics : testing::Test {
    Statistics() {
        player.found("Moonbase");
        player.mS->gameSpeedOrg = 0;
        player.open(M::statistics); // the world stands still
    }

    // The income is ten times the copies, so rankings by money and by copies agree: 900 copies
    // bring 9000. Both are counted in 64 bits, as one test sells five thousand million.
    gameScript& Released(const std::string& name, int64_t copies) {
        gameScript& game = FromPrefab<gameScript>();
        game.InitNewGame();
        game.gameName = name;
        game.maingenre = game.thema = game.zielgruppe = 0;
        game.fertig = game.veroeffentlicht = game.review = true;
        game.verkauftInsgesamt = copies;
        game.income = 10 * copies;
        return game;
    }

    // Through the hub's tab, or with none on its first page.
    Names Shown(const std::vector<std::string>& presses, const std::string& part = "Name") {
        player.open(M::statistics);
        player.pressAll(presses);
        return player.column(part);
    }

    Player player;
    Main<mainScript> mS;
};

// A new company has no rows to choose, so only what lies directly below a top screen or below
// consolesMenu can be opened here.
TEST_F(Statistics, ShowWellBeforeAnythingHasHappened) {
    for (int state : StatesOfStatistics()) {
        const int hub = WayBack(state);
        if (WayBack(hub) != M::none && hub != M::consolesMenu) continue; // it shows a row of a list
        player.open(hub);
        player.open(state);
        EXPECT_EQ(mS->menuState, state);
        Inspect(player);
    }
}

TEST_F(Statistics, NeverLeaveTheCompanyWithoutAName) {
    // The order matters: the first pair stores a name, and the empty entry after it must leave
    // that name standing.
    for (const auto& [typed, name] : {std::pair("Nine Lives", "Nine Lives"), {"", "Nine Lives"}}) {
        player.open(M::companyName);
        player.type("Typed", typed);
        player.press("JA");
        EXPECT_EQ(mS->companyName, name);
    }
}

TEST_F(Statistics, RankWhatQualifiesByItsOwnFigure) {
    npcScript& daughter = *world().find<npcScript>(1);
    // With aktien at 100 the games of studio 1 are expected under TOCHTER. Studio 2 has only 75,
    // so Stranger must stay out of that list.
    daughter.aktien = 100;
    world().find<npcScript>(2)->aktien = 75;
    // Studio -1 makes a game the player's own. The returned reference lets a call set the one
    // field that tells its game from the others.
    const auto add = [&](const char* name, int64_t copies, int weekly, float score,
                         int studio) -> gameScript& {
        gameScript& game = Released(name, copies);
        game.verkauftDieseWoche = weekly;
        game.wertungGesamt = score;
        game.npcID = studio;
        game.playerGame = studio == -1;
        return game;
    };
    // Hit alone has an entry of gameNotes set, and so it alone is expected under FAN.
    add("Hit", 5'000'000'000, 10, 70, -1).gameNotes[3] = true;
    add("Old", 900, 0, 90, -1).verkaufEnde = true;
    add("Online", 800, 30, 50, -1).typ = GameType::abo;
    add("Free", 700, 99, 60, -1).typ = GameType::f2p;
    add("Pack", 600, 30, 99, -1).bundle = true;
    add("Cheap", 500, 5, 99, -1).budgetGame = true;
    add("Ordered", 400, 4, 80, -1).auftrag = true;
    // Undoes what add derived from studio -1. The game is still expected under REVIEW and KONZEPT,
    // but not under UMSATZ.
    GameNamed("Ordered").playerGame = false;
    add("Daughter", 200, 3, 10, 1).remaster = true;
    add("Daughter's old", 300, 0, 10, 1).verkaufEnde = true;
    add("Stranger", 100, 50, 10, 2);
    add("Unreleased", 9000, 9000, 99, 2).veroeffentlicht = false;

    // In WOCHE, Stranger leads with 50, Online and Pack with 30 each follow in the order they were
    // added, and Daughter ends it with 3. Free has 99 and Unreleased 9000, yet neither may appear.
    // REVIEW goes by the score: Old leads with 90, while Pack and Cheap are left out in spite of
    // their 99.
    const struct {
        std::vector<std::string> presses;
        Names names;
    } cases[] = {
        {{"Charts", "WOCHE"}, {"Stranger", "Online", "Pack", "Hit", "Cheap", "Ordered", "Daughter"}},
        {{"Charts", "DOWNLOAD"}, {"Free"}},
        {{"Charts", "MMOSPIELER"}, {"Online"}},
        {{"Charts", "ALLTIME"},
         {"Hit", "Old", "Online", "Pack", "Cheap", "Ordered", "Daughter's old", "Daughter", "Stranger"}},
        {{"Charts", "ALLTIME", "FILTER1"}, {"Hit", "Old", "Ordered", "Daughter's old", "Stranger"}},
        {{"Charts", "ALLTIME", "FILTER2"}, {"Online"}},
        {{"Charts", "ALLTIME", "FILTER3", "#0"}, {"Pack"}}, // which has no review to open
        {{"Charts", "ALLTIME", "FILTER4"}, {"Cheap"}},
        {{"Charts", "ALLTIME", "FILTER5"}, {"Daughter"}},
        {{"My games", "REVIEW"}, {"Old", "Ordered", "Hit", "Free", "Online"}},
        {{"My games", "UMSATZ"}, {"Hit", "Old", "Online", "Free", "Pack", "Cheap"}},
        {{"My games", "BUNDLE"}, {"Pack"}},
        {{"My games", "TOCHTER"}, {"Daughter"}},
        {{"My games", "TOCHTER", "TOGGLE"}, {"Daughter's old", "Daughter"}},
        {{"My games", "KONZEPT", "NAME"}, {"Free", "Hit", "Old", "Online", "Ordered"}},
        {{"My games", "FAN"}, {"Hit"}},
    };
    for (const auto& [presses, names] : cases)
        EXPECT_EQ(Shown(presses), names) << testing::PrintToString(presses);
    EXPECT_EQ(Shown({"My games", "REVIEW"}, "Rank"), Names({"1.", "2.", "3.", "4.", "5."}));

    // One week later but still in the same month, so this game must not move above the one that
    // was added first.
    GameNamed("Daughter's old").woche = GameNamed("Daughter").woche + 1;
    EXPECT_EQ(Shown({"NPC", daughter.npcName, "GAMES"}), Names({"Daughter", "Daughter's old"}))
        << "games of one month stand as they came";
}

TEST_F(Statistics, ShowAGameWhoseStudioAndPlatformAreGone) {
    gameScript& game = Released("Orphan", 100);
    game.playerGame = true;
    // Neither a studio nor a platform has this number, so the lists and the page behind the row
    // must do without both.
    game.npcID = game.platform[0] = 4711;
    for (const char* list : {"REVIEW", "UMSATZ", "KONZEPT"}) {
        EXPECT_EQ(Shown({"My games", list}), Names({"Orphan"}));
        player.pressRow(0);
        EXPECT_TRUE(player.sees("Orphan"));
        Inspect(player);
    }
}

TEST_F(Statistics, KeepTheirPlaceForAReviewButNotForAnotherFilter) {
    for (int i = 0; i < 100; ++i)
        Released("Game", i);
    player.pressAll({"Charts", "ALLTIME", "#60", "CANCEL"});
    if (mS->menuState == M::review) player.press("CANCEL"); // the first only ended the count
    ASSERT_EQ(mS->menuState, M::allTimeCharts);
    const Widget& rows = player.widget("List").part("Rows");
    // The value runs from 1 at the top to 0 at the end. Row 60 of 100 lies below the middle, so
    // less than 0.5 means the place was kept.
    EXPECT_LT(rows.value(), 0.5f);
    player.press("FILTER1");
    EXPECT_EQ(rows.value(), 1);
}

TEST_F(Statistics, AgreeWithTheBooks) {
    // The statistics screen halts the world, so it has to be closed before weeks can pass and fill
    // the books.
    player.open(M::none);
    player.weeks(53);
    // Both sums are too large for a signed 32-bit number and differ by only 500, so a total kept
    // in a smaller type would go astray.
    mS->AddMoney(UmsatzKonsolen, 3'000'000'000);
    mS->AddMoney(AusgabenServer, 3'000'000'500);
    for (const auto& [state, books, start] :
         {std::tuple(M::monthBalance, mS->mb, "Y1981 M1 W4"), {M::yearBalance, mS->jb, "Y1981 M1 W1"}}) {
        player.open(state);
        // The result is worked out again from the books, with income added and everything else
        // taken away.
        int64_t result = 0;
        for (int category = 0; category < MoneyCategories; ++category) {
            EXPECT_EQ(player.widget(std::string(moneyCategoryNames[category])).text(),
                      Dollars(books[category]));
            result += isIncome(category) ? books[category] : -books[category];
        }
        EXPECT_LT(result, 0);
        EXPECT_EQ(player.widget("Result").text(), Dollars(result));
        EXPECT_EQ(player.widget("Period").text(), start + std::string(" – Y1981 M2 W2"));
    }

    // A past year is one line of text. Here 250000 against 280000 leaves -30000, which the column
    // shows with the sign before the dollar.
    mS->bilanzArray.push_back("1981 250000 280000 -30000");
    EXPECT_EQ(Shown({"Finances", "ALLE"}, "Year"), Names({"1980", "1981"}));
    EXPECT_EQ(player.column("Result").back(), "-$30,000");
    player.open(M::fanHistory);
    EXPECT_EQ(player.widget("From").text(), "Y1980 M1 W4");
    EXPECT_EQ(player.widget("To").text(), "Y1981 M1 W4");
}

TEST(Figures, LendAnOldConceptToTheNextGame) {
    Player player;
    Grow(player, Growth::release);
    gameScript& old = GameNamed("Dungeons of Dough");
    // Marks the old game with one figure and a single language, so that the copy can be recognised
    // in the wizard's game.
    old.gameplay_grafik = 9;
    old.sprache.fill(false);
    old.sprache[3] = true;
    ASSERT_TRUE(Reach(player, M::conceptsFromWizard));
    PressGame(player, old);
    player.press("COPY");
    ASSERT_EQ(player.mS->menuState, M::wizardConcept);
    EXPECT_EQ(Main<newGameScript>()->gS_->gameplay_grafik, 9);
    EXPECT_EQ(Main<newGameScript>()->gS_->sprache, old.sprache);
}

} // namespace
