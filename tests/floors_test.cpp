#include "engine/data/reader.hpp"
#include <fstream>
#include <gtest/gtest.h>

namespace {

// As docs/working.md tells them; a folder that isn't named holds rules.
int FloorOf(const std::filesystem::path& file) {
    const std::map<std::string, int> floors = {{"engine", 0},  {"company", 1}, {"text", 1},
                                               {"record", 1},  {"dialogs", 3}, {"controller", 4},
                                               {"frontend", 4}};
    if (!file.has_parent_path()) return 4;
    const auto found = floors.find(*file.begin());
    return found == floors.end() ? 2 : found->second;
}

TEST(Floors, IncludesPointDown) {
    const std::filesystem::path source = dataFolder().parent_path() / "src";
    constexpr std::string_view include = "#include \"";
    for (const auto& entry : std::filesystem::recursive_directory_iterator(source)) {
        const std::filesystem::path file = entry.path().lexically_relative(source);
        std::ifstream code(entry.path());
        for (std::string line; entry.is_regular_file() && std::getline(code, line);) {
            if (!line.starts_with(include)) continue;
            const std::string header = line.substr(include.size(), line.rfind('"') - include.size());
            EXPECT_LE(FloorOf(header), FloorOf(file)) << file << " includes " << header;
        }
    }
}

} // namespace
