#include "games/gameScript.hpp"
#include "market/market_stage.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"

namespace {

struct Years : MarketStage {
    // Founds the company in 1980 and lets so many years pass.
    void Play(int years) {
        open();
        studio->SetDate(1980, 1);
        mS->schwierigkeit = 1;
        mS->prefabs[7].make();
        for (int week = 0; week < years * 48; ++week)
            PassWeek();
    }
};

TEST_F(Years, RivalsFillTheMarket) {
    Play(40);
    struct Decade {
        int games = 0;
        double scores = 0, copies = 0;
    } decades[4];
    for (const gameScript& game : lS->scriptGames) {
        // The last ones are still to be reviewed or sold.
        if (game.jahr > 39 || !game.veroeffentlicht) continue;
        Decade& decade = decades[(game.jahr - 1) / 10];
        ++decade.games;
        decade.scores += game.wertungGesamt;
        decade.copies += double(game.verkauftInsgesamt);
        EXPECT_GT(game.verkauftInsgesamt, 0) << game.gameName;
    }
    for (const Decade& decade : decades) {
        EXPECT_NEAR(decade.games, 144, 45); // three in ten weeks
        EXPECT_NEAR(decade.scores / decade.games, 67, 10);
    }
    EXPECT_GT(decades[3].copies, 2 * decades[0].copies) << "more and more people play";

    int onSale = 0;
    for (const platformScript& platform : lS->scriptPlatforms)
        onSale += !platform.removed;
    EXPECT_GE(onSale, 5);
    for (const npcScript& studio : world().tagged<npcScript>("NPC"))
        EXPECT_GT(studio.firmenwert, 10000000) << studio.npcName;
}

TEST_F(Years, TheSameSeedGivesTheSameHistory) {
    Play(8);
    const std::vector<std::string> first = mS->historyArray;
    Play(8);
    EXPECT_GT(first.size(), 100u);
    EXPECT_EQ(mS->historyArray, first);
}

} // namespace
