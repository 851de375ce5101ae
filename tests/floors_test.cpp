/*
 * Walks through all source files and checks that each quoted include leads to the same floor or a
 * lower one. FloorOf turns the first folder of a path into its index in floors, and the test
 * compares the two indices. A new folder has to be entered in floors, or its files fail.
 */
#include "engine/data/reader.hpp"
#include <fstream>
#include <gtest/gtest.h>

namespace {

// From the ground up, as docs/working.md tells them. Folders of one floor may include each other.
const std::vector<std::vector<std::string_view>> floors = {
    {"engine"},
    {"company", "text", "record"},
    {"savegame"},
    {"interface"},
    {"building", "rooms"},
    {"market"},
    {"research"},
    {"contracts"},
    {"games"},
    {"development"},
    {"staff"},
    {"business"},
    {"events"},
    {"hud"},
    {"dialogs"},
    {"controller", "frontend"},
};

// Files directly in the source folder rank above every floor, so they may include anything, but
// nothing inside a folder may include them.
size_t FloorOf(const std::filesystem::path& file) {
    if (!file.has_parent_path()) return floors.size();
    // Only the first folder counts, so company/states/title.hpp belongs to company, on floor 1.
    const std::string folder = file.begin()->string();
    const auto found = std::ranges::find_if(
        floors, [&](const auto& floor) { return std::ranges::count(floor, folder) > 0; });
    EXPECT_NE(found, floors.end()) << folder << " has no floor";
    return size_t(found - floors.begin());
}

TEST(Floors, IncludesPointDown) {
    const std::filesystem::path source = dataFolder().parent_path() / "src";
    constexpr std::string_view include = "#include \"";
    for (const auto& entry : std::filesystem::recursive_directory_iterator(source)) {
        // Taken relative to the source folder, so that the path begins with the folder that names
        // the floor, just as an include does.
        const std::filesystem::path file = entry.path().lexically_relative(source);
        std::ifstream code(entry.path());
        for (std::string line; entry.is_regular_file() && std::getline(code, line);) {
            // Includes in angle brackets are passed over, since libraries have no floor.
            if (!line.starts_with(include)) continue;
            // The prefix is 10 characters long. For text/condition.hpp the closing quote is at 28,
            // and 28 - 10 gives the 18 characters of the path.
            const std::string header = line.substr(include.size(), line.rfind('"') - include.size());
            // An events file including games/gameScript.hpp passes, as 8 is below 12; the other
            // way round fails. A header named without its folder counts as 16 and fails too.
            EXPECT_LE(FloorOf(header), FloorOf(file)) << file << " includes " << header;
        }
    }
}

} // namespace
