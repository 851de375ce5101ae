#include "player.hpp"
#include "games/gameScript.hpp"
#include "market/platformScript.hpp"
#include "staff/characterScript.hpp"

namespace {

TEST(Company, IsFoundedOnTheTitleAndWaitsInTheFirstBuilding) {
    Player player;
    player.found("Moonbase", "Hard", "1990");
    EXPECT_EQ(player.world.scene(), "scene002");
    EXPECT_EQ(player.mS->companyName, "Moonbase");
    EXPECT_EQ(player.mS->money, 500'000);
    EXPECT_EQ(player.mS->GetDatum(player.mS->jahr, player.mS->monat, player.mS->woche), "Y1990 M1 W1");
    Ref<characterScript> boss = player.world.find<characterScript>("CHAR_", 1);
    ASSERT_TRUE(boss);
    EXPECT_EQ(boss->gamedesign, 60);
    EXPECT_EQ(boss->gehalt, 0);
    EXPECT_TRUE(player.world.find("PLATFORM_17")) << "the PC is on sale from the first day";
}

TEST(Company, LivesThroughTheCalendar) {
    Player player;
    player.found("Moonbase");
    player.weeks(3);
    EXPECT_EQ(player.mS->monat, 1);
    EXPECT_EQ(player.mS->woche, 4);
    player.weeks(1);
    EXPECT_EQ(player.mS->monat, 2);
    player.years(1);
    EXPECT_EQ(player.mS->jahr, 2);
    EXPECT_EQ(player.mS->bilanzArray.size(), 1u);
    EXPECT_GT(player.world.tagged<gameScript>("Game").size(), 3u) << "rivals release games";
}

} // namespace
