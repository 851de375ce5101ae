/*
 * Plays episodes of a company's life through the buttons of the interface and checks the game's
 * state behind them: consoles from design to withdrawal, a rival bought and sold, the fair and the
 * statistics. Helpers grow a company that can build consoles, start one and push it close to its
 * end, so that the last stretch runs through the game itself. Steps within a story build on each
 * other, using dialogs left open and amounts read beforehand. The awards are the exception: there
 * the jury is called directly on games made for it.
 */
#include "company/fromPrefab.hpp"
#include "company/states/consoles.hpp"
#include "company/states/refusals.hpp"
#include "company/states/rivals.hpp"
#include "company/states/statistics.hpp"
#include "engine/store/preferences.hpp"
#include "events/awardsScript.hpp"
#include "events/messeScript.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "market/consoleDesign.hpp"
#include "market/npcScript.hpp"
#include "player.hpp"
#include "robot/grown.hpp"
#include "saved.hpp"

// What a grown company does, played by buttons.

namespace {

namespace M = MenuState;
constexpr int workshop = RoomType::console;

void GrowWithAllParts(Player& player) {
    Grow(player, Growth::staff);
    // Copies the flags of what exists instead of setting all to known, so a part that doesn't
    // exist yet stays unknown.
    for (int part = 0; part < player.mS->anzKonsolenforschung; ++part) // years of research
        player.mS->forschung_Konsolen[part] = player.mS->forschung_KonsolenExist[part];
    player.mS->AddMoney(UmsatzSonstiges, 200'000'000);
}

// "KONSOLE" or "HANDHELD"
platformScript& StartConsole(Player& player, const std::string& kind, const std::string& name) {
    // The order is that of the dialogs. The question in between comes up only in some cases, and a
    // press that finds no button fails the test, so "JA" is pressed for it only when it is open.
    // The new console is taken from the end of the list.
    ChooseOption(player, RoomOf(workshop), "NeueKonsole");
    player.press(kind);
    if (player.mS->menuState == M::confirmNewConsole) player.press("JA");
    player.type("Typed", name);
    player.press("JA");
    return *OwnConsoles().back();
}

// Leaves its price dialog open.
void FinishConsole(Player& player, platformScript& console) {
    // Three points are left, so the game's own work brings the last ones and opens the dialog that
    // the next line waits for.
    console.punkte = console.punkteMax - 3; // years of work
    player.playUntil(M::consoleFinished);
    player.press("JA");
}

bool Achieved(const char* key) {
    return preferences().whole(key) == 1;
}

TEST(Story, OfAConsoleFromItsDesignToItsEnd) {
    Player player;
    GrowWithAllParts(player);
    // Looks the console up on each call: it doesn't exist yet here, and no reference is kept
    // across the saving checks below.
    const auto console = []() -> platformScript& { return *OwnConsoles().at(0); };

    ChooseOption(player, RoomOf(workshop), "NeueKonsole");
    player.press("KONSOLE");
    // The console exists as soon as its kind is chosen, but is paid for with the next press. The
    // costs must therefore be read while the dialog is still open.
    const int64_t left = player.mS->money - GetDevCosts(console());
    player.press("JA");
    EXPECT_EQ(player.mS->money, left);
    // Waits for the first points, so that the company is saved with a console in the middle of its
    // development.
    player.playUntil([&] { return console().punkte > 0; });
    ExpectSurvivesSaving(player);

    FinishConsole(player, console());
    player.pressAll({"PREIS299", "JA"});
    EXPECT_FALSE(RoomOf(workshop).IsOnWork());
    player.weeks(3);
    EXPECT_EQ(console().preis, 299);
    EXPECT_GT(console().verkauftInsgesamt, 0);
    EXPECT_GT(player.mS->mb[UmsatzKonsolen] + player.mS->jb[UmsatzKonsolen], 0);
    ExpectSurvivesSaving(player);

    gameScript& game = StartGame(player, RoomOf(RoomType::development), {.name = "Launch Title"});
    // Puts the game on the own console as its second platform. This has to happen before the game
    // is finished, as its release is what gives the console a game to count.
    game.platform[1] = console().ID;
    FinishGame(player, game);
    SignPublisher(player);
    player.weeks(4);
    SitThrough(player);
    EXPECT_GT(console().games, 0);
    player.pressAll({"STATISTIK", "KONSOLE", "SPIELE", "#0"});
    EXPECT_EQ(std::ranges::count(player.column("Name"), "Launch Title"), 1);
    SitThrough(player);

    // From here on one reference is kept, because the checks before and after the withdrawal must
    // look at the same console.
    const platformScript& old = console();
    ChooseOption(player, RoomOf(workshop), "VomMarktNehmen");
    EXPECT_GT(old.marketshare, 0);
    player.pressAll({"KONSOLE", "JA"});
    EXPECT_EQ(old.marketshare, 0);
    const int sold = old.verkauftInsgesamt;
    player.weeks(2);
    EXPECT_EQ(old.verkauftInsgesamt, sold);
    EXPECT_EQ(player.mS->myPlatform, -1);
}

TEST(Story, OfAConsoleAHandheldAndASuccessor) {
    Player player;
    GrowWithAllParts(player);
    const WidgetList& hud = Main<interfaceScript>()->interface_Objects;
    platformScript& first = StartConsole(player, "KONSOLE", "First");
    FinishConsole(player, first);
    // The price is held between 99 and 999 and the fee to 500,000 at most: 1500 becomes 999, 50
    // becomes 99, and 600000 becomes 500,000. The rows depend on their order, since the empty fee
    // in the second keeps the 500,000 of the first.
    const struct {
        const char *price, *fee;
        int preis, devKitPreis;
    } entries[] = {{"1500", "600000", 999, 500'000}, {"50", "", 99, 500'000}, {"", "20", 99, 20}};
    for (const auto& entry : entries) {
        player.open(M::consolePrice);
        player.type("Price", entry.price);
        player.type("Fee", entry.fee);
        // The field already shows the corrected price before anything is confirmed.
        EXPECT_EQ(player.widget("Price").text(), std::to_string(entry.preis));
        player.press("JA");
        EXPECT_EQ(std::pair(first.preis, first.devKitPreis), std::pair(entry.preis, entry.devKitPreis));
    }

    // Leaving the dialog by escape drops what was typed: 500 would be a valid price, yet the 99 of
    // the last row stays.
    player.open(M::consolePrice);
    player.type("Price", "500");
    player.escape();
    EXPECT_EQ(first.preis, 99);

    // The highest price gives way to what is typed over it.
    first.preis = 999;
    player.open(M::consolePrice);
    player.clickOn(player.widget("Price"));
    player.key(SDLK_BACKSPACE);
    player.input.type("250");
    player.frame();
    EXPECT_EQ(player.widget("Price").text(), "250");
    player.press("JA");
    // With a single console on the market there is nothing to switch to, so the button is hidden
    // until the handheld is out.
    EXPECT_FALSE(hud[Hud::consoleSwitch].shown());

    FinishConsole(player, StartConsole(player, "HANDHELD", "Pocket"));
    player.press("JA");
    SitThrough(player);
    EXPECT_EQ(hud[Hud::consoleName].text(), "First");
    player.wait(1); // until the bars are back
    // The display stays with "First" when the handheld arrives. Two presses then lead to the other
    // console and round again to where it began.
    for (const char* next : {"Pocket", "First"}) {
        EXPECT_TRUE(hud[Hud::consoleSwitch].press());
        player.frame();
        EXPECT_EQ(hud[Hud::consoleName].text(), next);
    }

    // Starting a console of the same kind leaves the old one on sale. It goes when the successor
    // is finished, even before the price of the new one is confirmed.
    platformScript& second = StartConsole(player, "KONSOLE", "Second");
    EXPECT_FALSE(first.removed);
    FinishConsole(player, second);
    EXPECT_TRUE(first.removed);
    EXPECT_EQ(player.mS->myPlatform, second.ID);
    EXPECT_EQ(hud[Hud::consoleName].text(), "Second");
}

TEST(Story, OfAConsoleThatIsGivenUp) {
    Player player;
    GrowWithAllParts(player);
    platformScript& console = StartConsole(player, "KONSOLE", "Flop");
    gameScript& game = StartGame(player, RoomOf(RoomType::development), {.name = "Exclusive"});
    // The console is the game's single platform, so giving it up would leave the game without one.
    game.platform = {console.ID, -1, -1, -1};
    ChooseOption(player, RoomOf(workshop), "Abbrechen");
    // With 400 of 1000 points done, the undone 60 percent of the costs come back: of 1,000,000
    // that would be 600,000. The points are set while the question is open, so the refund has to
    // be worked out at the press. The tolerance of 4 leaves room for rounding.
    console.punkteMax = 1000;
    console.punkte = 400;
    const double refunded = double(player.mS->money) + 0.6 * console.devCosts;
    player.press("JA");
    EXPECT_NEAR(double(player.mS->money), refunded, 4);
    EXPECT_EQ(game.platform[0], platformScript::PC);
    EXPECT_EQ(player.mS->myPlatformInWork, -1);
    EXPECT_FALSE(RoomOf(workshop).IsOnWork());
}

TEST(Story, OfAConsoleWhoseLastPointArrivesAsTheStudioMoves) {
    Player player;
    GrowWithAllParts(player);
    platformScript& console = StartConsole(player, "KONSOLE", "Nomad");
    console.punkte = console.punkteMax;
    // Cuts the link on both sides, as if the room had just been lost. The points are complete, so
    // the console has to report its end although no room works on it.
    console.roomID = RoomOf(workshop).consoleID = -1;
    EXPECT_TRUE(player.playUntil(M::consoleFinished, 2));
    EXPECT_FALSE(RoomOf(workshop).IsOnWork());
}

TEST(Story, OfARivalThatIsBoughtSteeredAndSold) {
    Player player;
    Grow(player, Growth::rooms);
    // Finds the rival by the shares held in it, so it may be called only while there are some.
    // Below, a plain reference takes over before the last share is sold.
    const auto owned = []() -> npcScript& {
        const auto all = world().all<npcScript>();
        return *std::find_if(all.begin(), all.end(), [](const npcScript& one) { return one.aktien > 0; });
    };
    player.mS->AddMoney(UmsatzSonstiges, 100'000'000);
    const int64_t money = player.mS->money;
    // Three blocks are not enough to steer a studio; the fourth, bought below, unlocks the button.
    player.pressAll({"STATISTIK", "NPC", "#0", "BUY", "BUY", "BUY"});
    EXPECT_FALSE(player.widget("CEO").interactable());
    player.pressAll({"BUY", "CEO", "GENRE", "#4"});
    EXPECT_EQ(money - player.mS->money, 4 * int64_t(owned().BlockPrice()));
    ExpectSurvivesSaving(player);
    EXPECT_TRUE(owned().IsTochterfirma());
    EXPECT_EQ(owned().ceo_maingenre, Genre::rpg);

    npcScript& studio = owned();
    // From no star at all, each of the five confirmations has to add one.
    studio.stars = 0;
    player.mS->AddMoney(UmsatzSonstiges, 30'000'000);
    player.pressAll({"STATISTIK", "NPC", studio.npcName, "CEO", "FINANZ", "JA", "JA", "JA", "JA", "JA"});
    EXPECT_EQ(studio.stars, 5);
    const std::string name = studio.npcName;
    for (const char* typed : {"Mine", ""}) {
        player.press("NAME");
        player.type("Typed", typed);
        player.press("JA");
        EXPECT_EQ(studio.npcName, *typed ? typed : name) << "without one it has its old name again";
    }
    player.pressAll({"CLOSE", "Automatic", "CANCEL"});
    EXPECT_TRUE(studio.closed && studio.automatic);

    player.pressAll({"SELL", "SELL", "SELL", "SELL"});
    EXPECT_EQ(studio.aktien, 0);
    EXPECT_FALSE(studio.closed);
    // To the dollar: the sale and the 30 million added above must cover the four blocks and the
    // five stars together.
    EXPECT_EQ(player.mS->money, money);
}

TEST(Story, OfBuyingTheWholeTrade) {
    Player player;
    player.found("Moonbase", "Hard");
    // Without money the purchase must change nothing, and the list still shows 0%.
    player.mS->money = 0;
    player.pressAll({"STATISTIK", "NPC", "#0", "BUY", "CANCEL"});
    EXPECT_EQ(player.column("Shares").front(), "0%");
    player.mS->money = 100'000'000'000;
    for (size_t row = 0; row < player.rows(); ++row) {
        // Checked before the purchase in this row. The first achievement is there from the second
        // row on, once one rival is wholly owned; the other must wait until the last row is
        // bought.
        EXPECT_EQ(Achieved("ACH_BUY1DEV"), row > 0);
        EXPECT_FALSE(Achieved("ACH_DEV"));
        player.pressRow(row);
        player.pressAll({"BUY", "BUY", "BUY", "BUY", "CANCEL"});
    }
    EXPECT_TRUE(Achieved("ACH_DEV"));
}

TEST(Story, OfAYearWithItsFairAndAwards) {
    Player player;
    Grow(player, Growth::staff);
    const gameScript& game = StartGame(player, RoomOf(RoomType::development, 1), {.name = "Teaser"});
    ASSERT_TRUE(player.playUntil(M::fair));
    EXPECT_EQ(player.mS->monat, 6);
    const int64_t money = player.mS->money;
    // Both numbers are read before the stand is booked, because the visit itself changes the fans.
    const int fans = player.mS->fans, promised = Main<messeScript>()->ExpectedFans(1);
    // A look into the bank must lead back to the fair. Confirming the stand without a game then
    // brings a question instead of a booking.
    player.pressAll({"BANK", "CANCEL", "A1", "JA"});
    EXPECT_EQ(player.mS->menuState, M::emptyStand);
    player.press("OK");
    // The smallest stand has room for one game, so its second place can't be chosen.
    EXPECT_FALSE(player.widget("G2").interactable());
    player.pressAll({"G1", "#0", "JA", "JA", "JA"});
    EXPECT_EQ(money - player.mS->money, Main<messeScript>()->preisMesse[0]);
    EXPECT_NEAR(player.mS->fans - fans, promised, 100);
    EXPECT_GT(game.messe, 0);
    EXPECT_TRUE(Achieved("ACH_MESSE"));
    ExpectSurvivesSaving(player);

    ASSERT_TRUE(player.playUntil(M::awards));
    EXPECT_EQ(player.mS->monat, 12);
    // The winners stay hidden behind question marks until the first press.
    EXPECT_TRUE(player.sees("???"));
    player.pressAll({"JA", "JA"});
    EXPECT_NE(player.mS->menuState, M::awards);
}

TEST(Awards, GoToTheGamesOfTheYear) {
    struct Entry {
        const char* name;
        float score; // for everything
        bool own;
        int yearsAgo = 0;
    };
    // Starting from 1,000 fans, the studio prize alone gives 4,500, so it brings 3,500. The worst
    // game costs 2,500: the last row ends at 1,000 + 3,500 - 2,500 = 2,000, and the third stops at
    // 0 instead of going below. Last year's 99 points don't count, and a lone game is not also the
    // worst. Fractions are cut off, so 80.7 and 80.3 tie and the later game wins.
    const struct {
        std::vector<Entry> games;
        const char *best, *worst;
        int fans; // after it, of 1,000
        std::set<std::string> achieved;
    } years[] = {
        {{}, "", "", 4500, {"ACH_STUDIO"}},
        {{{"Alone", 50, true}, {"Old", 99, false, 1}}, "Alone", "", 12'000, {"ACH_STUDIO", "ACH_GAME"}},
        {{{"Theirs", 80, false}, {"Mine", 20, true}}, "Theirs", "Mine", 0, {"ACH_WORST"}},
        {{{"Early", 80.7f, true}, {"Late", 80.3f, false}},
         "Late",
         "Early",
         2000,
         {"ACH_STUDIO", "ACH_WORST"}},
    };
    for (const auto& year : years) {
        Player player;
        player.found("Moonbase");
        for (const Entry& entry : year.games) {
            gameScript& game = FromPrefab<gameScript>();
            game.gameName = entry.name;
            // One number for all scores, so no game can win in one respect and lose in another.
            game.wertungGesamt = game.wertungSound = game.wertungGrafik = game.pointsSound = entry.score;
            game.veroeffentlicht = true;
            game.playerGame = entry.own;
            game.npcID = entry.own ? -1 : 1;
            game.jahr = player.mS->jahr - entry.yearsAgo;
        }
        const auto keys = {"ACH_STUDIO", "ACH_GAME", "ACH_WORST"};
        // The achievements outlast a row of the table, so those of the year before are cleared
        // first.
        for (const char* key : keys)
            preferences().set(key, 0);
        player.mS->fans = 1000;
        player.mS->monat = 12;
        player.mS->woche = 2;
        player.mS->quarvelAwards = true;
        Main<awardsScript> jury;
        jury->CheckGameAwards();
        EXPECT_EQ(jury->winners[awardsScript::bestGame].name, year.best);
        EXPECT_EQ(jury->winners[awardsScript::badGame].name, year.worst);
        EXPECT_EQ(player.mS->fans, year.fans) << year.best;
        for (const char* key : keys)
            EXPECT_EQ(Achieved(key), year.achieved.contains(key)) << key << " " << year.best;
    }
}

TEST(Story, OfTurningThePagesOfTheStatistics) {
    Player player;
    player.found("Moonbase");
    for (const auto& [tab, page] : {std::pair("Charts", M::chartsMenu),
                                    {"My games", M::myGamesMenu},
                                    {"Finances", M::financeMenu},
                                    {"Reports", M::infoMenu},
                                    {"My consoles", M::consolesMenu}}) {
        player.pressAll({"STATISTIK", tab});
        EXPECT_EQ(player.mS->menuState, page) << tab;
        SitThrough(player);
    }
}

} // namespace
