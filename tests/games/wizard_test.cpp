/*
 * Plays the design of a game through the buttons a player would press and checks menu state,
 * project and money after them. Reach and ChooseOption lead to a page, presses and slides change
 * the project that newGameScript holds, and a refusal shows up as a menu state of its own that OK
 * closes. Tests that go round several times leave with CANCEL or SitThrough, because the next
 * round needs the development room free again.
 */
#include "company/states/concept.hpp"
#include "company/states/development.hpp"
#include "company/states/online.hpp"
#include "company/states/refusals.hpp"
#include "company/states/research.hpp"
#include "company/states/statistics.hpp"
#include "engine/ui/scroll.hpp"
#include "games/newGameScript.hpp"
#include "market/platformScript.hpp"
#include "player.hpp"
#include "research/engineScript.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"
#include "robot/inspect.hpp"

// Designing a game, by buttons.

namespace {

using namespace RoomType;
namespace M = MenuState;

// Refers to the game being designed at this moment. Ask again after a new wizard has been opened,
// as that one has its own project.
gameScript& Project() {
    return *Main<newGameScript>()->gS_;
}

// A studio with all its rooms, some dev kits, two more engines, a licence and copy protection.
struct Wizard : testing::Test {
    Wizard() { Grow(player, Growth::research); }

    // One that has left the shops.
    gameScript& OldGame(const std::string& name, float score, int weeksOld) {
        // Goes through a real start, so that room and game are linked as in play, and then frees
        // the room and sets by hand what development and sale would have led to.
        gameScript& game = StartGame(player, RoomOf(development, 2), {.name = name, .genre = 4, .topic = 1});
        game.LeaveRoom();
        game.fertig = game.veroeffentlicht = game.review = game.verkaufEnde = true;
        game.wertungGesamt = score;
        game.wochenSeitVeroeffentlichung = weeksOld;
        // Works off whatever menus this has left open, so the test can go on from the building.
        SitThrough(player);
        return game;
    }
    bool Usable(const char* name) { return player.widget(name).interactable(); }

    Player player;
    Main<mainScript> mS;
};

TEST(Focus, TakesWhatIsTooMuchFromTheFirstWeightFirst) {
    using Weights = std::array<int, 4>;
    // The weights may add up to 20. 8 + 4 + 4 + 7 is 3 too many, so the first falls to 5. In the
    // second case the first has only 1 to give, and the other 2 come from the next: 10 becomes 8.
    // A sum of 10 stays as it is.
    const std::pair<Weights, Weights> cases[] = {
        {{8, 4, 4, 7}, {5, 4, 4, 7}}, {{1, 10, 5, 7}, {0, 8, 5, 7}}, {{1, 2, 3, 4}, {1, 2, 3, 4}}};
    // Taken by value, because CapFocus changes the array it is given.
    for (auto [weights, capped] : cases) {
        CapFocus(weights);
        EXPECT_EQ(weights, capped);
    }
}

TEST_F(Wizard, GoesBackPageByPageWithTheBackKey) {
    ASSERT_TRUE(Reach(player, M::wizardFeatures));
    const std::string name = Main<newGameScript>()->gS_->gameName;
    // The pages in reverse, from the one before the features down to the first.
    for (int page : {M::wizardFocus, M::wizardConcept, M::wizardPlatforms, M::wizardIdea}) {
        player.escape();
        ASSERT_EQ(mS->menuState, page);
    }
    EXPECT_EQ(Main<newGameScript>()->gS_->gameName, name);
}

TEST(OnlineAddon, NeedsALanguage) {
    Player player;
    Grow(player);
    const Main<mainScript> mS;
    ASSERT_TRUE(Reach(player, M::mmoAddonFocus));
    const gameScript& addon = *Main<newGameScript>()->gS_;
    player.press("SPRACHE");
    EXPECT_EQ(addon.GetSprachen(), mS->anzSprachen) << "the first press fills up";
    // With all languages chosen the same button takes them away, and JA then has to refuse the
    // empty choice.
    player.pressAll({"SPRACHE", "JA"});
    EXPECT_EQ(mS->menuState, M::noAddonLanguage);
    player.press("OK");
    EXPECT_EQ(mS->menuState, M::mmoAddonFocus);
}

// Whatever was chosen by hand before.
TEST(AllOrNone, FillsUpBeforeItTakesAway) {
    Player player;
    Grow(player);
    const struct {
        int state;
        const char *word, *list;
    } cases[] = {{M::addon, "ALLE", "List"},
                 {M::localisation, "ALLE", "Languages"},
                 {M::gameplayStudio, "ALLES", "List"}};
    for (const auto& [state, word, list] : cases) {
        SCOPED_TRACE(MenuState::NameOf(state));
        ASSERT_TRUE(Reach(player, state));
        const auto costs = [&] { return player.widget("Costs").text(); };
        // The button alternates between everything and nothing, so from a mixed start it may take
        // more than one press to get to zero.
        while (costs() != "$0") // the way there has chosen some
            player.press(word);
        // Chooses the last row alone, which is the partly filled list that the next press has to
        // complete.
        player.pressRow(player.rows(list) - 1, "", list);
        const std::string one = costs();
        player.press(word);
        const std::string all = costs();
        EXPECT_NE(all, one);
        // Takes one row away from the full list. The press after it must fill up again, and only
        // the one after that may empty the list.
        player.pressRow(player.rows(list) - 1, "", list);
        EXPECT_NE(costs(), all);
        player.press(word);
        EXPECT_EQ(costs(), all);
        player.press(word);
        EXPECT_EQ(costs(), "$0");
        SitThrough(player);
    }
}

// The back key is pressed until the building shows again.
TEST_F(Wizard, LeavesNoTraceFromAnyPickerOrShop) {
    const int64_t money = mS->money;
    // Counted before the first menu opens. An abandoned design must not leave a game or an engine
    // behind in the world.
    const size_t games = world().all<gameScript>().size(), engines = world().all<engineScript>().size();
    for (int state :
         {M::pickTopic, M::pickSubgenre, M::pickGameSize, M::engineOfferFromWizard, M::takeLicenceName,
          M::pickPlatform, M::pickCopyProtection, M::conceptsFromWizard, M::reportsFromWizard,
          M::pickPredecessor, M::engineWizard, M::engineGenre, M::engineFeatures}) {
        SCOPED_TRACE(MenuState::NameOf(state));
        ASSERT_TRUE(Reach(player, state));
        // At most six presses, so a menu that never closes fails the check below instead of
        // hanging the test.
        for (int keys = 0; keys < 6 && mS->menuState != M::none; ++keys)
            player.escape();
        ASSERT_EQ(mS->menuState, M::none);
        EXPECT_FALSE(RoomOf(development, 2).IsOnWork());
        EXPECT_EQ(world().all<gameScript>().size(), games);
        EXPECT_EQ(world().all<engineScript>().size(), engines);
        EXPECT_EQ(mS->money, money);
    }

    ASSERT_TRUE(Reach(player, M::wizardFeatures));
    player.open(M::statistics); // as if the rules had something more urgent
    SitThrough(player);
    EXPECT_FALSE(RoomOf(development, 2).IsOnWork());
    EXPECT_EQ(world().all<gameScript>().size(), games);
}

TEST_F(Wizard, StartsOnlyWhatCanBeMadeAndPaidAndBooksItOnce) {
    ASSERT_TRUE(Reach(player, M::wizardIdea));
    gameScript& game = Project();
    // The third engine can't carry a free game, so the wizard stops here; the first one is
    // accepted below.
    player.pressAll({"TYP", "#2", "ENGINE", "#2", "JA"});
    EXPECT_EQ(mS->menuState, M::engineNotFreeToPlay);
    player.pressAll({"OK", "ENGINE", "#0", "JA", "P1", "#0", "JA", "JA"});
    // Leaves focus points over, which is refused. Raising Weight 3 to 6 further down spends the
    // rest.
    player.slide("Weight 0", 4);
    player.press("JA");
    EXPECT_EQ(mS->menuState, M::focusPointsLeft);
    player.press("OK");
    player.slide("Weight 3", 6);
    player.pressAll({"JA", "JA"});
    EXPECT_EQ(mS->menuState, M::tooManyFeatures);
    // Cuts the features down to the two that fit, but then the online feature is missing and has
    // to be added by hand.
    player.pressAll({"OK", "ENABLE", "JA"});
    EXPECT_EQ(game.AmountFeatures(), 2);
    EXPECT_EQ(mS->menuState, M::noOnlineFeature);
    player.pressAll({"OK", "Online Mode"});

    // One short of the cost. The next press must start nothing, and a single unit more is exactly
    // enough.
    mS->money = game.devKosten - 1;
    player.press("JA");
    EXPECT_FALSE(game.startDevelopment);
    ++mS->money;
    // The widget is kept and pressed twice in a row, as in a double click. If both presses were
    // booked, the money would end below 0.
    Widget& start = player.widget("JA");
    start.press();
    start.press();
    EXPECT_EQ(mS->money, 0);
    EXPECT_EQ(mS->menuState, M::f2pFeatures);
}

// Every other one costs a share of the income, or features that the game has no room for.
TEST_F(Wizard, BeginsWithTheBasicEngine) {
    // 100 weeks is old enough for a remaster; at 99 the list still shows a wait of one.
    OldGame("Old", 80, 100);
    const struct {
        const char* option;
        std::vector<std::string> presses;
    } ways[] = {{"Game", {}}, {"Nachfolger", {"NACHFOLGER", "#0"}}, {"Nachfolger", {"REMASTER", "#0"}}};
    for (const auto& [option, presses] : ways) {
        ChooseOption(player, RoomOf(development, 2), option);
        player.pressAll(presses);
        ASSERT_EQ(mS->menuState, M::wizardIdea);
        EXPECT_EQ(Project().engine, 0) << testing::PrintToString(presses);
        EXPECT_EQ(Project().AmountFeatures(), 2);
        // Drops the project, so that the next way starts with a fresh one in the same room.
        player.press("CANCEL");
    }
}

TEST_F(Wizard, LosesThePlatformsThatAGameOutgrows) {
    // Finished research opens the larger sizes that are chosen below.
    std::ranges::fill(mS->forschung_Sonstiges, 1);
    ASSERT_TRUE(Reach(player, M::wizardConcept));
    platformScript& platform = *world().find<platformScript>(Project().platform[0]);
    platform.maxSize = SizeClass::B;
    // Two steps back lead from the concept to the idea page, where SIZE already warns which
    // platform a larger game would lose.
    player.pressAll({"BACK", "BACK", "SIZE"});
    EXPECT_TRUE(player.sees("Without " + platform.platformName));
    // The fifth size is above B, so the platform goes. The first JA leads to the platforms and the
    // second is refused, as none is left.
    player.pressAll({"#4", "JA", "JA"});
    EXPECT_EQ(mS->menuState, M::noPlatform);
}

TEST_F(Wizard, SaysWhatAnEngineTakesAndWhatItLacks) {
    engineScript& engine = *world().find<engineScript>(0);
    engine.showGUI = true;
    // Starts with nothing researched, so the only features an update could add are the four set in
    // the loop.
    mS->forschung_Features.assign(Feature::count, 0);
    const std::string basics = "Features: 2";
    const struct {
        bool own;
        float share;
        int researched;
        std::string about;
    } cases[] = {
        {false, 0, 4, basics},
        {false, 5, 4, basics + "\nRevenue share: 5%"},
        {true, 5, 0, basics},
        {true, 5, 4, basics + "\nAfter an update: +4"},
    };
    // A bought engine names its share only if there is one. An own engine names none, even at 5 %,
    // but tells what an update would add.
    for (const auto& [own, share, researched, about] : cases) {
        engine.eigenproduktion = own;
        engine.lizenzabgaben = share;
        // Writes 1 or 0 into the same four places, which also undoes the case before.
        std::fill_n(mS->forschung_Features.begin(), 4, researched > 0);
        ASSERT_TRUE(Reach(player, M::wizardIdea));
        Project().engine = engine.ID;
        player.pressAll({"SIZE", "#0"}); // back on the page, it is written anew
        EXPECT_EQ(player.widget("ENGINE").part("Detail").text(), about);
        player.press("CANCEL");
    }
}

TEST_F(Wizard, CopiesAConceptWithItsLanguagesAndAReportWithItsAdvice) {
    gameScript& old = OldGame("Model", 60, 0);
    old.coregamer_casual = 2;
    old.gewichtung_grafik = 9;
    old.gewichtung_sound = 1;
    old.sprache[2] = true;
    ASSERT_TRUE(Reach(player, M::wizardConcept));
    // Taken before copying, so the 5000 below are what the copied concept adds to the cost.
    const int cost = Project().devKosten;
    player.pressAll({"KONZEPT", "#0", "COPY", "JA"});
    EXPECT_EQ(Project().coregamer_casual, 2);
    EXPECT_EQ(Project().gewichtung_grafik, 9);
    EXPECT_EQ(Project().devKosten, cost + 5000);

    Main<newGameScript> designer;
    designer->CopySpielbericht(old, {.gameplay = 0.34f, .grafik = 0.25f, .sound = 0.21f, .technik = 0.2f});
    EXPECT_EQ(designer->weights, (std::array{5, 4, 4, 6}));
}

TEST_F(Wizard, KeepsAListOfFeaturesWhereItWasScrolled) {
    ASSERT_TRUE(Reach(player, M::wizardFeatures));
    const int count = Project().AmountFeatures();
    player.wait(0.5f);
    Scroll& scroll = *Scroll::of(player.widget("Features 2").part("Rows"));
    // The way down to the last row, which the next press switches off.
    scroll.to(300);
    player.pressRow(player.rows("Features 2") - 1, "", "Features 2");
    // Time for the list to be rebuilt. A jump back to the top would have shown by then.
    player.wait(0.5f);
    EXPECT_EQ(Project().AmountFeatures(), count - 1);
    EXPECT_EQ(scroll.offset(), 300);
}

TEST_F(Wizard, SortsPlatformsByTheCostThatItShows) {
    int cost = 0;
    for (platformScript& platform : world().all<platformScript>()) {
        platform.devKosten = cost += 10;
        // Runs against the development cost: 10 goes with 9990 and 20 with 9980. Sorting by the
        // wrong one would turn the order round.
        platform.devKitPreis = 10000 - cost; // the dearest kits are for the cheapest games
    }
    ASSERT_TRUE(Reach(player, M::pickPlatform));
    player.press("PREIS");
    const std::vector<std::string> costs = player.column("Price");
    // A single row would count as sorted in whatever order.
    ASSERT_GT(costs.size(), 1u);
    EXPECT_TRUE(std::ranges::is_sorted(costs, std::greater())) << testing::PrintToString(costs);
}

TEST_F(Wizard, ShowsANameAsItWasTyped) {
    // One name mixes markup, scripts in both directions and an emoji, the other is 60 wide letters
    // that need the most room.
    for (const std::string& name : {std::string("<b>漢字</b> <name> لعبة 🎮"), std::string(60, 'W')}) {
        ChooseOption(player, RoomOf(development, 2), "Game");
        FillWizard(player, {.name = name});
        EXPECT_EQ(player.widget("Name").text(), name);
        player.wait(0.3f);
        Inspect(player);
        // Four pages back from the features to the idea page, which has to write the name again
        // unchanged.
        player.pressAll({"BACK", "BACK", "BACK", "BACK"});
        EXPECT_EQ(player.widget("Name").text(), name);
        player.wait(0.3f);
        Inspect(player);
        player.press("CANCEL");
    }
}

TEST_F(Wizard, CarriesASeriesOnAndKeepsARemasterAsItWas) {
    const std::string name(60, 'W'); // too long to type, with a suffix
    gameScript& old = OldGame(name, 85, 99);
    // A sequel counts on from here, so the project below becomes part 3.
    old.teil = 2;
    old.gameSize = SizeClass::Bplus;
    old.story_spiellaenge = 9;
    std::ranges::fill(mS->forschung_Sonstiges, 1);

    ChooseOption(player, RoomOf(development, 2), "Nachfolger");
    player.pressAll({"NACHFOLGER", "#0"});
    EXPECT_EQ(Project().teil, 3);
    EXPECT_EQ(Project().nachfolgerID, old.ID);
    EXPECT_EQ(Project().marketing, 14250);
    EXPECT_EQ(Project().maingenre, old.maingenre);
    EXPECT_TRUE(Usable("MAINGENRE"));
    player.press("CANCEL");

    ChooseOption(player, RoomOf(development, 2), "Nachfolger");
    player.press("REMASTER");
    // Released 99 weeks ago, the game has one more week to wait before it can be remastered.
    EXPECT_TRUE(player.column("Wait").at(0).starts_with("1 "));
    ++old.wochenSeitVeroeffentlichung;
    // The list is closed and opened again, so that it takes in the week added above.
    player.pressAll({"CANCEL", "REMASTER", "#0", "SUFFIX2"});
    EXPECT_EQ(Project().gameName, name + " - Anniversary Edition");
    EXPECT_EQ(Project().marketing, 10250);
    // A remaster takes these over from the old game, so their buttons are locked. SUFFIX0 stays
    // open for another ending.
    for (const char* settled : {"Name", "SUFFIX2", "THEMA", "MAINGENRE", "ZIELGRUPPE", "TYP", "LIZENZ"})
        EXPECT_FALSE(Usable(settled)) << settled;
    EXPECT_TRUE(Usable("SUFFIX0"));
    player.wait(0.3f);
    Inspect(player);

    player.pressAll({"SIZE", "#1", "JA", "P1", "#0", "JA"});
    // Inherited from the old game instead of starting at a default, and locked together with the
    // button for copying a concept.
    EXPECT_EQ(Project().story_spiellaenge, 9);
    EXPECT_FALSE(Usable("Slider 1") || Usable("KONZEPT"));
}

TEST_F(Wizard, ChargesForNewPlatformsOnlyAndAlwaysHasAWayOut) {
    ChooseOption(player, RoomOf(development, 2), "Game");
    gameScript& game = Project();
    FillWizard(player, {});
    player.press("JA");
    // A copy, not a reference, since the platforms of the game itself change further down.
    const auto before = game.platform;
    const int cost = game.devKosten;
    const int64_t money = mS->money;

    ChooseOption(player, RoomOf(development, 2), "Platform");
    EXPECT_FALSE(Usable("P1")) << "it is still on the market";
    player.press("CANCEL");
    // Only a platform that has left the market may be replaced, so this unlocks the first place.
    world().find<platformScript>(before[0])->removed = true;
    ChooseOption(player, RoomOf(development, 2), "Platform");
    player.pressAll({"P2", "#0", "P1", "REMOVE", "JA"});
    EXPECT_EQ(mS->menuState, M::noChangedPlatform);
    player.press("OK");
    // Leaving without JA has to undo the changes made on the page and charge nothing.
    player.escape();
    EXPECT_EQ(game.platform, before);
    EXPECT_EQ(mS->money, money);

    ChooseOption(player, RoomOf(development, 2), "Platform");
    player.pressAll({"P1", "#0", "JA"});
    ASSERT_NE(game.platform[0], before[0]);
    // Only the new platform is paid for. Its price leaves the money and joins the game's cost,
    // while the platforms that stay aren't charged again.
    const int price = world().find<platformScript>(game.platform[0])->devKosten;
    EXPECT_EQ(mS->money, money - price);
    EXPECT_EQ(game.devKosten, cost + price);
}

} // namespace
