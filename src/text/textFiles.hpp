#pragma once
#include <string>
#include <string_view>
#include <vector>

// The lines of a file below data/Text, by its name without ending: "EN/Text_EN". Read once and kept; a
// missing file has no lines and is logged.
const std::vector<std::string>& GetLinesByName(std::string_view name);
// The names of the files in a folder below data/Text, in alphabetical order.
std::vector<std::string> FilesIn(const std::string& folder);
// For languages that aren't complete.
bool HasLines(std::string_view name);

// A line with its markers: "Lunar Harvest<SIM><ECO>". A marker counts only behind the first character.
struct TaggedLine {
    std::string name;
    std::vector<std::string> markers;

    bool has(std::string_view marker) const;
};
const std::vector<TaggedLine>& GetTaggedLines(std::string_view name);
