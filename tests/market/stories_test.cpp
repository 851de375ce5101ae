#include "company/dialogTable.hpp"
#include "market/consoleDesign.hpp"
#include "market/messeScript.hpp"
#include "market/npcScript.hpp"
#include "player.hpp"
#include "robot/grown.hpp"
#include "saved.hpp"

// What a grown company does, played by buttons.

namespace {

using M = MenuState::Named;
constexpr int workshop = RoomType::console;

TEST(Story, OfAConsoleFromItsDesignToItsEnd) {
    Player player;
    Grow(player, Stage::staff);
    for (int part = 0; part < player.mS->anzKonsolenforschung; ++part) // years of research
        player.mS->forschung_Konsolen[part] = player.mS->forschung_KonsolenExist[part];
    const auto console = []() -> platformScript& { return *OwnConsoles().at(0); };

    ChooseOption(player, RoomOf(workshop), "NeueKonsole");
    player.press("KONSOLE");
    const int64_t left = player.mS->money - GetDevCosts(console());
    player.press("JA");
    EXPECT_EQ(player.mS->money, left);
    player.playUntil([&] { return console().punkte > 0; });
    ExpectSurvivesSaving(player);

    console().punkte = console().punkteMax - 3; // years of work
    ASSERT_TRUE(player.playUntil(M::consoleFinished));
    player.pressAll({"JA", "PREIS299", "JA"});
    EXPECT_FALSE(RoomOf(workshop).IsOnWork());
    player.weeks(3);
    EXPECT_EQ(console().preis, 299);
    EXPECT_GT(console().verkauftInsgesamt, 0);
    EXPECT_GT(player.mS->mb[UmsatzKonsolen] + player.mS->jb[UmsatzKonsolen], 0);
    ExpectSurvivesSaving(player);

    const platformScript& old = console();
    ChooseOption(player, RoomOf(workshop), "VomMarktNehmen");
    player.pressAll({"KONSOLE", "JA"});
    const int sold = old.verkauftInsgesamt;
    player.weeks(2);
    EXPECT_EQ(old.verkauftInsgesamt, sold);
    EXPECT_EQ(player.mS->myPlatform, -1);
}

TEST(Story, OfARivalThatIsBoughtSteeredAndSold) {
    Player player;
    Grow(player, Stage::rooms);
    const auto owned = []() -> npcScript& {
        const auto all = world().tagged<npcScript>("NPC");
        return *std::find_if(all.begin(), all.end(), [](const npcScript& one) { return one.aktien > 0; });
    };
    const int64_t money = player.mS->money;
    PressAll(player, {"STATISTIK", "NPC", "#0", "BUY", "BUY", "BUY"});
    EXPECT_FALSE(player.widget("CEO").interactable());
    PressAll(player, {"BUY", "CEO", "GENRE", "#4"});
    EXPECT_EQ(money - player.mS->money, 4 * int64_t(owned().BlockPrice()));
    ExpectSurvivesSaving(player);
    EXPECT_TRUE(owned().IsTochterfirma());
    EXPECT_EQ(owned().ceo_maingenre, Genre::rpg);

    const npcScript& studio = owned();
    PressAll(player, {"STATISTIK", "NPC", studio.npcName, "SELL", "SELL", "SELL", "SELL"});
    EXPECT_EQ(studio.aktien, 0);
    EXPECT_EQ(player.mS->money, money);
}

TEST(Story, OfAYearWithItsFairAndAwards) {
    Player player;
    Grow(player, Stage::staff);
    const gameScript& game = StartGame(player, RoomOf(RoomType::development, 1), {.name = "Teaser"});
    ASSERT_TRUE(player.playUntil(M::fair));
    EXPECT_EQ(player.mS->monat, 6);
    const int64_t money = player.mS->money;
    const int fans = player.mS->fans;
    PressAll(player, {"A1", "G1", "#0", "JA", "JA", "JA"});
    EXPECT_EQ(money - player.mS->money, Main<messeScript>()->preisMesse[0]);
    EXPECT_GT(player.mS->fans, fans);
    EXPECT_GT(game.messe, 0);

    ASSERT_TRUE(player.playUntil(M::awards));
    EXPECT_EQ(player.mS->monat, 12);
    EXPECT_TRUE(player.sees("???"));
    player.pressAll({"JA", "JA"});
    EXPECT_NE(player.mS->menuState, M::awards);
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

bool LiesInStatistics(int state) {
    for (int depth = 0; depth < 5 && state > MenuState::none; ++depth, state = WayBack(state))
        if (state == M::statistics) return true;
    return false;
}

TEST(Story, OfLookingAtAllFiguresWhichChangesNothing) {
    Player player;
    Grow(player);
    player.wait(2);
    const SavedCompany before = Saved(1);
    int seen = 0;
    for (const MenuState::Entry& entry : MenuState::All()) {
        if (!LiesInStatistics(entry.state) || entry.state == M::bundleView) continue; // its route makes one
        seen += Reach(player, entry.state);
        SitThrough(player);
    }
    EXPECT_GT(seen, 20);
    EXPECT_SAME(Saved(2), before);
}

} // namespace
