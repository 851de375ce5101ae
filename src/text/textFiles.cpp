/*
 * Reads text files below the data folder and keeps them in two caches: plain lines, and the same
 * lines split into name and markers. GetTaggedLines builds on GetLinesByName, so both number their
 * lines alike. The references handed out stay valid, because entries are never removed and a map
 * doesn't move them when it grows.
 */
#include "text/textFiles.hpp"
#include "engine/data/reader.hpp"
#include "engine/log.hpp"
#include <algorithm>
#include <fstream>
#include <map>

namespace {
std::vector<std::string> ReadLines(const std::filesystem::path& file) {
    std::ifstream in(file, std::ios::binary);
    std::vector<std::string> lines;
    for (std::string line; std::getline(in, line);) {
        // Binary mode leaves Windows line ends as they are, so the carriage return is taken off
        // here.
        if (line.ends_with('\r')) line.pop_back();
        lines.push_back(std::move(line));
    }
    return lines;
}

std::filesystem::path FileOf(std::string_view name) {
    return dataFolder() / "Text" / (std::string(name) + ".txt");
}

TaggedLine ReadTags(const std::string& line) {
    TaggedLine tagged;
    // A marker that opens the line belongs to the name.
    size_t open = line.find('<', 1);
    // Without a marker, open is npos and the whole line is the name.
    tagged.name = line.substr(0, open);
    while (open != line.npos) {
        size_t close = line.find('>', open);
        // A bracket that is never closed ends the markers; the name still stops before it.
        if (close == line.npos) break;
        // Markers keep their brackets, so has() must be asked for "<SIM>", not "SIM".
        tagged.markers.push_back(line.substr(open, close - open + 1));
        open = line.find('<', close);
    }
    return tagged;
}
} // namespace

std::vector<std::string> FilesIn(const std::string& folder) {
    std::vector<std::string> names;
    // With an error code a missing folder gives an empty list instead of an exception.
    std::error_code noSuchFolder;
    for (const auto& file : std::filesystem::directory_iterator(dataFolder() / "Text" / folder, noSuchFolder))
        if (file.path().extension() == ".txt") names.push_back(folder + "/" + file.path().stem().string());
    // The file system promises no order, and callers for whom the first entry wins depend on one.
    std::ranges::sort(names);
    return names;
}

bool HasLines(std::string_view name) {
    // Asks without reading, so a missing file leaves no problem in the log.
    return std::filesystem::exists(FileOf(name));
}

const std::vector<std::string>& GetLinesByName(std::string_view name) {
    static std::map<std::string, std::vector<std::string>, std::less<>> read;
    auto known = read.find(name);
    if (known == read.end()) {
        logLine("Loading: Text/" + std::string(name));
        // A missing file is kept as an empty list too, and so is logged only once.
        known = read.emplace(name, ReadLines(FileOf(name))).first;
        if (known->second.empty()) logProblem("no text in " + FileOf(name).string());
    }
    return known->second;
}

const std::vector<TaggedLine>& GetTaggedLines(std::string_view name) {
    static std::map<std::string, std::vector<TaggedLine>, std::less<>> read;
    auto known = read.find(name);
    if (known == read.end()) {
        std::vector<TaggedLine> lines;
        for (const std::string& line : GetLinesByName(name))
            lines.push_back(ReadTags(line));
        known = read.emplace(name, std::move(lines)).first;
    }
    return known->second;
}

bool TaggedLine::has(std::string_view marker) const {
    return std::find(markers.begin(), markers.end(), marker) != markers.end();
}
