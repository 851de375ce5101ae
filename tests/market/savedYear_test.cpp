#include "engine/store/files.hpp"
#include "engine/store/saveReader.hpp"
#include "player.hpp"
#include "savegame/saveScript.hpp"
#include "savegame/saveSlot.hpp"
#include <cstring>
#include <map>

namespace {

// Every value of a save by its tag, but for the time at which it was written.
using Company = std::map<std::string, std::string>;

Company Saved(int slot) {
    EXPECT_TRUE(Main<saveScript>()->SaveBuffer(slot));
    const std::string file = readFile(SaveSlot::File(slot)).value();
    EXPECT_EQ(SaveReader(file).damage(), "");
    Company company;
    for (size_t at = 0; at < file.size();) {
        const size_t letters = uint8_t(file[at + 1]); // no tag is longer than 127
        const std::string tag = file.substr(at + 2, letters);
        int32_t length;
        std::memcpy(&length, &file[at += 2 + letters], sizeof length);
        company[tag] = file.substr(at += sizeof length, size_t(length));
        at += size_t(length);
    }
    for (const char* writing : {"saveDate", "checkSum"})
        company.erase(writing);
    return company;
}

void ExpectSame(const Company& expected, const Company& found) {
    EXPECT_GT(expected.size(), 200u);
    for (const auto& [tag, value] : expected) {
        auto other = found.find(tag);
        EXPECT_TRUE(other != found.end() && other->second == value) << tag;
    }
    EXPECT_EQ(expected.size(), found.size());
}

TEST(SavedYear, ALoadedCompanyIsTheSameAndLivesTheSameYear) {
    for (const char* start : {"1980", "2010"}) {
        SCOPED_TRACE(start);
        Player player;
        player.found("Moonbase", "Normal", start);
        player.weeks(3 * 48 + 22);
        player.wait(0.1f); // the press has to read what came out this week
        const Company before = Saved(3);
        player.years(1);
        const Company nextYear = Saved(4);

        player.restore(3);
        ExpectSame(before, Saved(5));
        player.years(1);
        ExpectSame(nextYear, Saved(5));
    }
}

Company TwoYears(uint64_t seed) {
    Player player(seed);
    player.found("Moonbase");
    player.years(2);
    return Saved(3);
}

TEST(SavedYear, TheSeedMakesTheWorld) {
    const Company world = TwoYears(7);
    ExpectSame(world, TwoYears(7));
    EXPECT_NE(world, TwoYears(8));
}

} // namespace
