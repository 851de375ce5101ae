/*
 * Tests how platforms change from week to week: units, dev kit prices, market shares, and the
 * quality, price and sales of the player's own consoles. Each test creates platforms by number,
 * sets the fields that matter and calls UpdateVerkauf, which stands for one week. That call also
 * changes its own inputs, such as quality and marketing, so tables of cases set them again for
 * every row. Where chance plays a part, the tables hold a lowest and a highest result.
 */
#include "bareStudio.hpp"
#include "engine/store/files.hpp"
#include "market/consoleParts.hpp"
#include "market/platformScript.hpp"
#include <gtest/gtest.h>
#include <limits>
#include <sstream>

namespace {

struct Platforms : testing::Test {
    BareStudio studio;
    Main<mainScript> mS;

    // A finished console of the player's that costs 1 more than it sells for, so selling it loses
    // money. Tests override the fields they are about and rely on the rest.
    platformScript& OwnConsole() {
        platformScript& console = platformScript::Create(501);
        console.player = console.complete = true;
        console.qualitaet = 80;
        console.preis = 99;
        console.produktionsKosten = 100;
        console.games = 6;
        return console;
    }
};

// Chance gives up to 99,999 a week; three games add 40,000 to that and many games 100,000, as does
// catching up even without games. From the age of 5 the units fall, and faster for a platform at
// its goal. An endless platform doesn't fall at any age, and a small remainder of 100,000 is left
// alone.
TEST_F(Platforms, MarketPlatformsGrowAndAge) {
    const struct {
        const char* what;
        int games, installed, age;
        bool endless, catchUp;
        int least, most; // change in a week
    } cases[] = {
        {"many games", 7, 5'000'000, 2, false, false, 100'000, 199'999},
        {"no game", 0, 5'000'000, 2, false, false, 0, 99'999},
        {"three games", 3, 5'000'000, 2, false, false, 40'000, 139'999},
        {"before the company", 0, 5'000'000, 8, false, true, 100'000, 199'999},
        {"at its goal", 7, 20'000'000, 4, false, false, 0, 0},
        {"old", 7, 5'000'000, 5, false, false, -199'999, -1},
        {"old and at its goal", 7, 20'000'000, 5, false, false, -299'999, -200'000},
        {"never old", 7, 20'000'000, 30, true, false, 0, 0},
        {"forgotten", 7, 100'000, 30, false, false, 0, 0},
    };
    platformScript& platform = platformScript::Create(1);
    studio.SetDate(2010, 1);
    for (const auto& test : cases) {
        SCOPED_TRACE(test.what);
        platform.games = test.games;
        platform.unendlich = test.endless;
        platform.jahr = mS->jahr - test.age;
        // Repeated because the change is random, with both counts set back each time so that every
        // week starts from the same place.
        for (int i = 0; i < 100; ++i) {
            platform.verkaufteEinheitenOriginal = 20'000'000;
            platform.verkauftInsgesamt = test.installed;
            platform.UpdateVerkauf(test.catchUp);
            EXPECT_GE(platform.verkauftInsgesamt - test.installed, test.least);
            EXPECT_LE(platform.verkauftInsgesamt - test.installed, test.most);
        }
    }
}

TEST_F(Platforms, DevKitsGetCheaper) {
    platformScript& platform = platformScript::Create(1);
    // The last step may go below 5000: a kit at 5300 ends at 4800, one at 6000 ends at 5000
    // exactly, and one at 5000 stays. 200 weeks are enough for the price to settle.
    for (auto [before, after] : {std::pair(5300, 4800), {5000, 5000}, {6000, 5000}}) {
        platform.devKitPreis = before;
        for (int week = 0; week < 200; ++week)
            platform.UpdateVerkauf(false);
        EXPECT_EQ(platform.devKitPreis, after);
    }
}

// A share is a percentage of the units of all platforms still on the market: 3 of 8 million is
// 37.5. With the third removed the sum is 4 million, so the first has 75 and the removed one 0.
// With nothing sold the shares are 0, not the result of a division by zero.
TEST_F(Platforms, SharesFollowTheInstalledBase) {
    const struct {
        int sold[3];
        bool removed;
        float share[3];
    } cases[] = {
        {{3'000'000, 1'000'000, 4'000'000}, false, {37.5f, 12.5f, 50}},
        {{3'000'000, 1'000'000, 4'000'000}, true, {75, 25, 0}},
        {{0, 0, 0}, false, {0, 0, 0}},
    };
    platformScript* platforms[] = {&platformScript::Create(1), &platformScript::Create(2),
                                   &platformScript::Create(3)};
    for (const auto& test : cases) {
        platforms[2]->removed = test.removed;
        // All units are set before the first share is asked for, since each share depends on all
        // three.
        for (int i = 0; i < 3; ++i)
            platforms[i]->verkauftInsgesamt = test.sold[i];
        for (int i = 0; i < 3; ++i) {
            platforms[i]->GetMarketshare();
            EXPECT_FLOAT_EQ(platforms[i]->marketshare, test.share[i]);
        }
    }
}

// Quality 79.88 after the week; (2500 - price + 10 * games) * quality, less up to 9999, then the factors.
TEST_F(Platforms, OwnConsolesSell) {
    // "plain" is (2500 - 99 + 60) * 79.88 = 196,585 at most and 9,999 less at least. The factors
    // 0.2 and 2 * 0.33 * 0.6 = 0.396 narrow this range along with the amount. Hype doesn't widen
    // it: twice 196,585 is 393,170, and the least is again 10,000 below.
    const struct {
        const char* what;
        int year, month, difficulty, price, cost, games;
        float hype;
        int least, most;
    } cases[] = {
        {"plain", 2003, 6, 1, 99, 100, 6, 0, 186'585, 196'585},
        {"dear", 2003, 6, 1, 500, 200, 6, 0, 21'090, 22'456},    // 0.3 for the margin, 0.45486 for the price
        {"no games", 2003, 6, 1, 99, 100, 0, 0, 36'358, 38'359}, // 0.2
        {"first Christmas", 1980, 12, 3, 99, 100, 6, 0, 73'887, 77'848}, // 2 * 0.33 * 0.6
        {"hype", 2003, 6, 1, 99, 100, 6, 60'000, 383'170, 393'170},      // 2
    };
    platformScript& console = OwnConsole();
    for (const auto& test : cases) {
        SCOPED_TRACE(test.what);
        studio.SetDate(test.year, test.month);
        mS->schwierigkeit = test.difficulty;
        mS->fans = 0;
        mS->money = 0;
        console.qualitaet = 80;
        console.preis = test.price;
        console.produktionsKosten = test.cost;
        console.games = test.games;
        console.marketing = test.hype;
        console.UpdateVerkauf(false);
        EXPECT_GE(console.verkauftWoche, test.least);
        EXPECT_LE(console.verkauftWoche, test.most);
        // Holds for a loss too: at a price of 99 and a cost of 100 the money ends as far below
        // zero as consoles were sold. The cast comes first so that the product is made in 64 bits.
        EXPECT_EQ(mS->money, int64_t(console.verkauftWoche) * (test.price - test.cost));
        EXPECT_LE(mS->fans, console.verkauftWoche / 100);
    }
    // The hype case is the last row, so this is its 60,000 after one week, 500 less.
    EXPECT_EQ(console.marketing, 59'500);

    // The total stops at 2,000,000,000. Price and cost are still 99 and 100, so a usual week would
    // have cost money; at the limit the money doesn't move.
    console.verkauftInsgesamt = 1'999'999'999;
    mS->money = 0;
    console.UpdateVerkauf(false);
    EXPECT_EQ(console.verkauftInsgesamt, 2'000'000'000);
    EXPECT_EQ(mS->money, 0);
}

TEST_F(Platforms, ThePriceFollowsTheCost) {
    platformScript& console = OwnConsole();
    console.autoPreis = true;
    // Costs of 85 and 94 lead to the same price, and 95 is the first to raise it by 10. The price
    // is set during the weekly update and not when the cost changes.
    for (auto [cost, price] : {std::pair(85, 109), {94, 109}, {95, 119}}) {
        console.produktionsKosten = cost;
        console.UpdateVerkauf(false);
        EXPECT_EQ(console.preis, price);
    }
}

TEST_F(Platforms, ConsolePartsAge) {
    // A year that no calendar reaches, so parts that stay fresh can be compared like the others.
    constexpr int never = std::numeric_limits<int>::max();
    // Part numbers don't repeat between the kinds, so one function can answer for all of them.
    const std::pair<int, int> lastFreshYear[] = {
        {0, 5},  {7, 38},     {8, 40},     {41, 42},    {42, never},              // chips
        {9, 4},  {14, 34},    {40, never},                                        // controllers
        {15, 5}, {20, 41},    {43, never},                                        // media
        {21, 4}, {25, never},                                                     // cases
        {26, 4}, {38, 41},    {39, never},                                        // memory
        {44, 4}, {48, never}, {53, 35},    {54, never}, {57, 20},    {58, never}, // of handhelds
    };
    for (auto [part, year] : lastFreshYear)
        EXPECT_EQ(LastFreshYear(part), year) << part;

    // With 1980 as year 1, 1984 is year 5: chip 0 is still fresh, while memory 26 and controller 9
    // are one year late and take 13 off the 80. In 1989 the chip is five years late, which costs
    // 50; -1 leaves a part out. By 1999 the result would be negative and stops at 0. In the last
    // case the points bring 20 less 10 on top of those 30.
    const struct {
        int year, chip, memory, controller, difficulty;
        float points, quality;
    } cases[] = {
        {1984, 0, 26, 9, 1, 0, 80 - 6 - 7}, {1989, 0, -1, -1, 1, 0, 30}, {1999, 0, 26, 9, 1, 0, 0},
        {1999, 0, 26, 9, 0, 12'000, 100}, // the best staff make up for any age
        {1999, 0, 26, 9, 1, 6'000, 20},   // 6000 / 150 - 20
        {1989, 0, -1, -1, 2, 4'000, 40},  // 4000 / 200 - 10
    };
    platformScript& console = OwnConsole();
    for (const auto& test : cases) {
        studio.SetDate(test.year, 1);
        mS->schwierigkeit = test.difficulty;
        console.chip = test.chip;
        console.speicher = test.memory;
        console.controller = test.controller;
        console.pointsHardware = test.points;
        EXPECT_FLOAT_EQ(console.GetQuality(), test.quality) << test.year;
        console.qualitaet = 90;
        console.UpdateVerkauf(false);
        // Quality doesn't jump to the computed value. A week takes 0.12, and 1 more if the console
        // stands above what its parts are worth; at 100 it still only loses the 0.12 and doesn't
        // rise.
        EXPECT_FLOAT_EQ(console.qualitaet, test.quality < 90 ? 88.88f : 89.88f) << test.year;
    }
}

TEST_F(Platforms, TheSkeletonOfAPlatformFileCanBeFilledIn) {
    const std::filesystem::path file = userFolder() / "Platforms/dataPlatform.txt";
    ASSERT_TRUE(Main<loadTextFiles>()->WritePlatform());
    std::vector<std::string> lines;
    std::istringstream written(readFile(file).value());
    for (std::string line; std::getline(written, line);) {
        // The skeleton leaves dates to be filled in, so a 7 is put behind each such tag. Testing
        // the end of the line also catches the tags for the end date, as EndMonth shows.
        const bool date = line.ends_with("YEAR>") || line.ends_with("MONTH>");
        lines.push_back(line + (date ? "7" : ""));
    }
    const std::vector<ModPlatform> platforms = ReadPlatforms(lines);
    // Asserted, since the checks after it read the first entry and need one to be there.
    ASSERT_EQ(platforms.size(), mS->prefabsPlatforms.size());
    EXPECT_EQ(platforms[0].EndMonth, 7);
    EXPECT_EQ(platforms[0].Size, 4);
    EXPECT_EQ(platforms[0].Pic2, "null");
}

} // namespace
