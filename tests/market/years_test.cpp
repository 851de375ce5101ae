/*
 * Watches the market without a player's help. Forty years are played and the games of rivals are
 * sorted into decades, to see that their number, scores and sales stay plausible; a second test
 * opens the dialogs that come by themselves and closes them again.
 */
#include "company/states/messages.hpp"
#include "events/worldEvents.hpp"
#include "games/gameScript.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
#include "player.hpp"

namespace {

TEST(Years, RivalsFillTheMarket) {
    Player player;
    player.found("Moonbase");
    player.years(40);
    struct Decade {
        int games = 0;
        double scores = 0, copies = 0;
    } decades[4];
    for (const gameScript& game : player.world.all<gameScript>()) {
        // The last ones are still to be reviewed or sold.
        if (game.jahr > 39 || !game.veroeffentlicht) continue;
        // Year 1 gives 0 and year 39 gives 38 / 10 = 3, so the index stays within the four
        // decades. The last one holds only nine years.
        Decade& decade = decades[(game.jahr - 1) / 10];
        ++decade.games;
        decade.scores += game.wertungGesamt;
        decade.copies += double(game.verkauftInsgesamt);
        EXPECT_GT(game.verkauftInsgesamt, 0) << game.gameName;
    }
    for (const Decade& decade : decades) {
        // Ten years of 48 weeks are 480 weeks, and three games in ten weeks make 144.
        EXPECT_NEAR(decade.games, 144, 45); // three in ten weeks
        EXPECT_NEAR(decade.scores / decade.games, 67, 10);
    }
    EXPECT_GT(decades[3].copies, 2 * decades[0].copies) << "more and more people play";

    int onSale = 0;
    for (const platformScript& platform : player.world.all<platformScript>())
        onSale += !platform.removed;
    EXPECT_GE(onSale, 5);
    for (const npcScript& studio : world().all<npcScript>())
        EXPECT_GT(studio.firmenwert, 10000000) << studio.npcName;
}

// The welcome, whatever is unlocked, and what shakes the market. Everybody sees them, so everybody has to get
// out again.
TEST(Years, TheirDialogsOpenAndClose) {
    Player player; // closes the welcome
    player.found("Moonbase");
    EXPECT_EQ(player.mS->menuState, MenuState::none);

    player.mS->fans = 5000;
    player.wait(0.1f);
    EXPECT_EQ(player.mS->menuState, MenuState::unlocked);
    player.press("Great!");
    EXPECT_EQ(player.mS->menuState, MenuState::none);

    // The event comes by chance, so it gets up to 200 tries and the loop ends at the first.
    for (int month = 0; month < 200 && player.mS->menuState == MenuState::none; ++month)
        UpdateZufall();
    EXPECT_EQ(player.mS->menuState, MenuState::worldEvent);
    player.wait(0.1f);
    player.press("OK");
    EXPECT_EQ(player.mS->menuState, MenuState::none);
}

} // namespace
