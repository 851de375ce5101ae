/*
 * Plays whole games through the buttons of the interface, from the wizard over work, release and
 * sales to their withdrawal. A RobotPlayer presses and lets time pass, helpers such as StartGame,
 * FinishGame and Produce bundle the usual presses, and an Audit watches the money so that it can
 * be compared with the books at the end. In between the company is saved and loaded, so games and
 * rooms are looked up again by name or type instead of being held by reference across a load.
 */
#include "audit.hpp"
#include "company/states/concept.hpp"
#include "company/states/refusals.hpp"
#include "company/states/release.hpp"
#include "development/studios.hpp"
#include "engine/store/preferences.hpp"
#include "games/gameMenuScripts.hpp"
#include "interface/listScript.hpp"
#include "player.hpp"
#include "robot/grown.hpp"
#include "robot/manager.hpp"
#include "rooms/roomTask.hpp"
#include "saved.hpp"
#include "text/figures.hpp"
#include "text/textScript.hpp"

// Games from their idea to their last sale, played by buttons.

namespace {

using namespace RoomType;
namespace M = MenuState;

// The audit is paused for the round trip, so that nothing loading does to the money is taken for a
// payment. The caller is a default argument, evaluated where the function is called, so a failure
// points to the test and not to this helper.
void SaveAndLoad(RobotPlayer& player, Audit& audit, Caller from = Caller::current()) {
    audit.Pause();
    ExpectSurvivesSaving(player, from);
    audit.Resume();
}

// The room is looked up at each check, so this also works right after a load. The limit of 200
// ends the wait for a job that doesn't finish.
void UntilIdle(RobotPlayer& player, int typ) {
    player.playUntil([&] { return !RoomOf(typ).IsOnWork(); }, 200);
    SitThrough(player);
}

TEST(Life, OfAFirstGameThroughAPublisherIsAllInTheBooks) {
    // Markup, characters outside ASCII, an ampersand, quotes and a percent format in one name:
    // each would show if the name were read as anything but plain text on screen or in a save.
    const std::string name = "<b>漢字</b> & \"%s\"";
    Player player;
    player.found("Moonbase", "Easy");
    Audit audit;
    Manager manager(player, Manager::ordinary);
    for (int people = 0; people < 3; ++people) // so that all happens within one year's books
        manager.Settle();

    // Copies the price at the start, because devKosten goes on growing with wages. The books are
    // later compared with this number and not with the final one.
    const int project = StartGame(player, RoomOf(development), {.name = name}).devKosten;
    player.playUntil([&] { return GameNamed(name).GetFortschritt() > 40; });
    SaveAndLoad(player, audit);
    FinishGame(player, GameNamed(name));
    SignPublisher(player);
    EXPECT_FALSE(RoomOf(development).IsOnWork());
    player.playUntil([&] { return GameNamed(name).wochenImVerkauf > 3; });
    SaveAndLoad(player, audit);
    ASSERT_TRUE(player.playUntil(M::salesEnded));
    EXPECT_TRUE(player.sees(name));

    const gameScript& game = GameNamed(name);
    const Ledger& books = *player.mS;
    // The sums below hold for one year's books only, so there is no point in comparing them once
    // the year has changed.
    ASSERT_EQ(player.mS->jahr, 1);
    EXPECT_GT(game.GetGewinn(), 0);
    // No other game is made here, so the company's sales and those of the game must be the same
    // amount.
    EXPECT_EQ(books.jb[UmsatzVerkauf], game.income);
    EXPECT_EQ(books.jb[AusgabenEntwicklung], project);
    EXPECT_GT(game.devKosten, project) << "with the wages of its weeks";
    audit.ExpectAgreement();
    EXPECT_EQ(player.mS->stars_Genre[game.maingenre], 1);
    EXPECT_TRUE(player.mS->freischaltungRoomForschung);
}

TEST(Life, OfAGameThatIsImprovedSoldAloneUpdatedAndContinued) {
    // Finds the game by name at each use, because the reference from before a load may no longer
    // be the game in the world.
    const auto game = []() -> gameScript& { return GameNamed("Hit"); };
    Player player;
    Grow(player, Growth::games);
    player.mS->autoRemove = true;
    std::ranges::fill(player.mS->forschung_Sonstiges, 1); // years of research
    Audit audit;

    StartGame(player, RoomOf(development), {.name = "Hit", .small = false});
    constexpr std::pair<int, const char*> rooms[] = {
        {qualityAssurance, "Gameplay"}, {sound, "Sound"}, {grafik, "Grafik"}, {motionCapture, "Motion"}};
    for (const auto& [typ, option] : rooms) {
        ChooseOption(player, RoomOf(typ), option);
        player.pressAll({"#0", "JA"});
    }
    // Waits until the sound job has gained points, so that the save catches the rooms in the
    // middle of their work.
    player.playUntil([] { return RoomOf(sound).JobAs<RoomTask>()->punkte > 0; });
    SaveAndLoad(player, audit);
    for (const auto& [typ, option] : rooms)
        UntilIdle(player, typ);
    // Slots{true} sets the first slot and leaves the others false, so this also fails if a studio
    // did more than the one option chosen.
    for (const Studio& studio : studios)
        EXPECT_EQ(game().*studio.done, (Studio::Slots{true})) << studio.name;

    FinishGame(player, game());
    SellAlone(player, 3);
    ChooseOption(player, RoomOf(marketing), "Marketing");
    player.pressAll({"GAMES", "#0"});
    Produce(player, game(), 30'000);
    SaveAndLoad(player, audit);
    EXPECT_EQ(game().verkauftInsgesamt, 0) << "it waits for its date";
    UntilIdle(player, production);
    player.playUntil([&] { return game().wochenImVerkauf > 2; });
    EXPECT_GT(game().verkauftInsgesamt, 0);
    // Each box is either sold or in stock, and the costs are those of the whole order, sold or
    // not: 30,000 times the price of one.
    EXPECT_EQ(game().verkauftInsgesamt + game().lagerbestand, 30'000);
    EXPECT_EQ(game().ausgaben_produktion, 30'000 * game().produktionskosten);

    // Orders one update by its buttons, waits until it is done and returns its price. No time is
    // played between the two looks at the money, so the difference holds the price and no wages or
    // sales.
    const auto update = [&](const std::vector<std::string>& presses) {
        SitThrough(player);
        const int64_t money = player.mS->money;
        ChooseOption(player, RoomOf(development), "GameUpdate");
        player.pressAll(presses);
        EXPECT_LT(player.mS->money, money) << presses[0];
        const int64_t price = money - player.mS->money;
        SaveAndLoad(player, audit);
        UntilIdle(player, development);
        return price;
    };
    // Plain copies, since update loads the company and lets weeks pass before they are compared.
    const float bugs = game().pointsBugs, gameplay = game().pointsGameplay;
    const int64_t patch = update({"PATCH", "#0", "JA"});
    EXPECT_LT(game().pointsBugs, bugs);
    update({"LOKA", "#0", "French", "JA"});
    EXPECT_EQ(game().GetSprachen(), 2);
    update({"UPDATE", "#0", "#4", "JA"});
    EXPECT_EQ(game().addons, 1);
    EXPECT_GT(game().pointsGameplay, gameplay);

    Withdraw(player, game());
    // The number is kept because the successor refers to its predecessor by ID.
    const int first = game().ID;
    ChooseOption(player, RoomOf(development), "Nachfolger");
    player.press("NACHFOLGER");
    PressGame(player, game());
    FillWizard(player, {.name = "Hit II"});
    player.press("JA");
    EXPECT_EQ(GameNamed("Hit II").nachfolgerID, first);
    EXPECT_EQ(GameNamed("Hit II").teil, 2);
    EXPECT_EQ(GameNamed("Hit II").maingenre, game().maingenre);

    // Releases an edition, waits for its first sale and withdraws it. The achievement must be
    // missing beforehand, or finding it afterwards would prove nothing about this sale.
    const auto sellAgain = [&](const char* name, const char* achievement) {
        EXPECT_FALSE(preferences().whole(achievement) == 1) << name;
        SellAlone(player);
        Produce(player, GameNamed(name), 5000);
        EXPECT_TRUE(player.playUntil([&] { return GameNamed(name).verkauftInsgesamt > 0; }, 8)) << name;
        EXPECT_TRUE(preferences().whole(achievement) == 1) << name;
        SaveAndLoad(player, audit);
        UntilIdle(player, production);
        Withdraw(player, GameNamed(name));
    };
    player.weeks(100);
    SitThrough(player);
    ChooseOption(player, RoomOf(production), "Budget");
    player.press("BUDGET");
    PressGame(player, game());
    player.type("Typed", "Hit Classic");
    sellAgain("Hit Classic", "ACH_BUDGET");

    ChooseOption(player, RoomOf(production), "Budget");
    player.press("BUNDLE");
    player.type("Typed", "Hit and Miss");
    // The parts go into rows 0 and 1 of the bundle. Hit Classic is already withdrawn by then, and
    // Moon Farmer Classic isn't made in this test but comes with the company that Grow sets up.
    for (size_t slot = 0; const char* part : {"Hit Classic", "Moon Farmer Classic"}) {
        player.pressRow(slot++, "G");
        PressGame(player, GameNamed(part));
    }
    player.press("JA");
    sellAgain("Hit and Miss", "ACH_BUNDLE");

    audit.ExpectAgreement(patch);
    // Books and audit would also agree if nothing had been paid, so each of these categories must
    // have seen money.
    for (int category : {UmsatzVerkauf, AusgabenEntwicklung, AusgabenProduktion, AusgabenMarketing})
        EXPECT_GT(audit.seen[category], 0) << moneyCategoryNames[category];
}

TEST(Life, OfASubscriptionGameThatGetsAnAddonAndTurnsFree) {
    const auto game = []() -> gameScript& { return GameNamed("Everquack"); };
    Player player;
    Grow(player, Growth::research);
    player.mS->autoRemove = true;
    Audit audit;
    FinishGame(player, StartGame(player, RoomOf(development),
                                 {.name = "Everquack", .typ = GameType::abo, .small = false}));
    game().marketing = 40'000; // whatever the press says, it finds more players than it loses
    game().pointsBugs = 0;
    // Set after the work is finished, so that no further development changes them before the
    // release.
    game().pointsGameplay = game().pointsGrafik = game().pointsSound = game().pointsTechnik = 2000;
    SignPublisher(player);
    player.playUntil([&] { return game().wochenImVerkauf > 5; });
    EXPECT_GT(game().abos, 0);
    EXPECT_GT(game().income_abos, 0);
    EXPECT_GT(RoomOf(server).serverVerbraucht, 0);
    SaveAndLoad(player, audit);

    ChooseOption(player, RoomOf(server), "AboPreis");
    EXPECT_EQ(player.column("Monthly"), std::vector<std::string>{"$8"});
    player.widget("List").object().get<listScript>()->Reveal(0).part("Monthly Slider").value(3);
    player.frame();
    player.escape();
    // The slider alone sets the price: the menu is left by escape, without a button to confirm.
    EXPECT_EQ(game().abopreis, 3);

    ChooseOption(player, RoomOf(development), "GameUpdate");
    player.pressAll({"MMOADDON", "#0", "#1"});
    player.type("Typed", "Ducklands");
    player.pressAll({"JA", "JA"});
    FinishGame(player, GameNamed("Ducklands"));
    SignPublisher(player);
    EXPECT_EQ(GameNamed("Ducklands").mmoID, game().ID);

    game().autoPreis = true; // as for one that the studio sells by itself
    // Ordered directly so that 50,000 boxes are under way when the game turns free. The stock of 0
    // further down shows that both the order and the boxes already made are gone.
    RoomOf(production).SetProduktion(game(), 50'000, true);
    ChooseOption(player, RoomOf(server), "F2P_To_MMO");
    player.pressAll({"#0", "JA", "ALLES", "JA"});
    // Counted from the switch, so that at least four weeks as a free game go by before its income
    // is checked.
    const int week = game().wochenSeitVeroeffentlichung;
    player.playUntil([&] { return game().wochenSeitVeroeffentlichung > week + 3; });
    EXPECT_EQ(game().typ, GameType::f2p);
    EXPECT_EQ(game().preis, 9);
    EXPECT_EQ(game().abos, 0);
    EXPECT_EQ(game().lagerbestand, 0) << "nobody presses boxes for it any more";
    EXPECT_GT(game().aktivePlayer, 0);
    std::set<std::string> hints; // of the side list
    player.mS->myPanel_RenderMyGames->object().each<Tooltip>(
        [&](const Tooltip& hint) { hints.insert(hint.text); });
    EXPECT_TRUE(player.sees(Main<textScript>()->text[670]));
    for (int line : {671, 672})
        EXPECT_TRUE(hints.contains(Main<textScript>()->text[line])) << line;
    EXPECT_GT(game().income_inApp, 0);
    SaveAndLoad(player, audit);
    audit.ExpectAgreement();
    EXPECT_GT(audit.seen[UmsatzAbos], 0);

    // Its breakdown still shows what it earned before it was free.
    Main<gameMenuScripts>()->OpenFor(game(), M::revenue);
    player.wait(0.3f);
    // Each amount has to stand in the column exactly once, which also means that the three must
    // differ from one another.
    for (int64_t earned : {game().income, game().income_abos, game().income_inApp})
        EXPECT_EQ(std::ranges::count(player.column("Amount"), Dollars(earned)), 1) << earned;

    player.escape();
    ChooseOption(player, RoomOf(server), "Runterfahren");
    player.press("JA");
    EXPECT_TRUE(player.playUntil([&] { return game().aktivePlayer == 0; }, 2));
}

TEST(Life, OfABudgetEditionAndABundleLeadsStraightIntoTheShops) {
    Player player;
    Grow(player, Growth::games);
    for (int state : {M::budgetReleaseDate, M::bundleReleaseDate}) {
        // Kept and put back before the comparison, so that a fate which merely moved on along the
        // way doesn't count as a difference between the two saves.
        const auto fate = world().fate;
        const SavedCompany before = Saved(1);
        ASSERT_TRUE(Reach(player, state));
        SitThrough(player);
        world().fate = fate;
        EXPECT_SAME(Saved(1), before) << "the way back undoes the making";
        // The first visit was given up, so the same page is reached again, this time to release
        // the edition.
        ASSERT_TRUE(Reach(player, state));
        // The ID outlasts the save and load below, after which the edition is looked up again.
        const int id = Main<gameMenuScripts>()->selGameS_->ID;
        SellAlone(player);
        Produce(player, *world().find<gameScript>(id), 5000);
        ExpectSurvivesSaving(player);
        const gameScript& edition = *world().find<gameScript>(id);
        EXPECT_TRUE(player.playUntil([&] { return edition.verkauftInsgesamt > 0; }, 8));
        EXPECT_TRUE(state == M::budgetReleaseDate ? edition.budgetGame : edition.bundle);
        SitThrough(player);
    }
}

TEST(Life, CantBeginWithoutAllThatAGameNeeds) {
    Player player;
    Grow(player, Growth::rooms);
    ChooseOption(player, RoomOf(development), "Game");
    // The rows follow the order in which the wizard complains: mending one lack uncovers the next.
    // A mend ends with JA where the next lack belongs to a later page. SPRACHE pressed twice
    // leaves no language chosen, which brings up the last refusal, and a third press then mends
    // it.
    const struct {
        int refusal, page;
        std::vector<std::string> mend;
    } lacks[] = {{M::noGenre, M::wizardIdea, {"MAINGENRE", "#0"}},
                 {M::noTopic, M::wizardIdea, {"THEMA", "#0"}},
                 {M::noTargetGroup, M::wizardIdea, {"ZIELGRUPPE", "#0", "JA"}},
                 {M::noPlatform, M::wizardPlatforms, {"P1", "#0", "JA", "JA", "SPRACHE", "SPRACHE"}},
                 {M::noLanguage, M::wizardFocus, {"SPRACHE", "JA"}}};
    for (const auto& lack : lacks) {
        player.press("JA");
        // Stops the test on a wrong page, since the presses that follow would go to other buttons.
        ASSERT_EQ(player.mS->menuState, lack.refusal);
        player.press("OK");
        ASSERT_EQ(player.mS->menuState, lack.page);
        player.pressAll(lack.mend);
    }
    EXPECT_EQ(player.mS->menuState, M::wizardFeatures);
}

TEST(Life, EndsOnAnyPageOfTheWizardWithoutATrace) {
    Player player;
    Grow(player, Growth::research);
    for (int page :
         {M::wizardIdea, M::wizardPlatforms, M::wizardConcept, M::wizardFocus, M::wizardFeatures}) {
        // Money and number of games are noted anew for each page, so a trace is blamed on the page
        // that left it.
        const int64_t money = player.mS->money;
        const size_t games = world().all<gameScript>().size();
        ASSERT_TRUE(Reach(player, page));
        SitThrough(player);
        EXPECT_FALSE(RoomOf(development, 2).IsOnWork()) << MenuState::NameOf(page);
        EXPECT_EQ(world().all<gameScript>().size(), games) << MenuState::NameOf(page);
        EXPECT_EQ(player.mS->money, money) << MenuState::NameOf(page);
    }
}

TEST(Life, OfAnOrdinaryCompanyLeadsOutOfTheGarage) {
    Player player;
    player.found("Moonbase");
    Manager manager(player, Manager::ordinary);
    while (player.mS->jahr < 3)
        ASSERT_TRUE(manager.PlayWeek());
    EXPECT_NE(world().scene(), "scene002");
    EXPECT_GT(world().all<characterScript>().size(), 3u);
    // More money than credit means that the company has earned something and doesn't just live on
    // its loan.
    EXPECT_GT(player.mS->money, player.mS->kredit);
    ExpectSurvivesSaving(player);
}

} // namespace
