#include "player.hpp"
#include "robot/gameMoves.hpp"
#include "saved.hpp"

namespace {

TEST(SavedYear, ALoadedCompanyIsTheSameAndLivesTheSameYear) {
    for (const char* start : {"1980", "2010"}) {
        SCOPED_TRACE(start);
        Player player;
        player.found("Moonbase", "Normal", start);
        player.weeks(3 * 48 + 20);
        SitThrough(player); // what is new waits behind an open message
        player.wait(0.1f);  // the press has to read what came out this week
        const SavedCompany before = Saved(3);
        player.years(1);
        const SavedCompany nextYear = Saved(4);

        player.restore(3);
        EXPECT_SAME(before, Saved(5));
        player.years(1);
        EXPECT_SAME(nextYear, Saved(5));
    }
}

// With its new offers and news, which the turn of the year has just brought.
TEST(SavedYear, TheAutosaveIsTheCompanyThatPlaysOn) {
    Player player;
    player.found("Moonbase");
    player.years(1);
    player.frame();
    const SavedCompany january = Saved(3);
    const std::string autosave = readFile(SaveSlot::File(saveScript::autosave)).value();
    player.years(1);
    const SavedCompany nextYear = Saved(4);

    ASSERT_TRUE(replaceFile(SaveSlot::File(3), autosave));
    player.restore(3);
    EXPECT_SAME(january, Saved(5));
    player.years(1);
    EXPECT_SAME(nextYear, Saved(5));
}

SavedCompany TwoYears(uint64_t seed) {
    Player player(seed);
    player.found("Moonbase");
    player.years(2);
    return Saved(3);
}

TEST(SavedYear, TheSeedMakesTheWorld) {
    const SavedCompany world = TwoYears(7);
    EXPECT_SAME(world, TwoYears(7));
    EXPECT_NE(world, TwoYears(8));
}

} // namespace
