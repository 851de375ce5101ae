/*
 * Draws random names from the text files, matches genres with rival games and topics, and reads
 * the platforms of history. All lines come from the cached readers GetLinesByName and
 * GetTaggedLines, so a line's index stays the same throughout a run and serves as its number.
 * Genres are found through one marker table indexed by genre. Platform records are parsed line by
 * line into ModPlatform, and records with bad numbers, no ID or an impossible size are dropped
 * with a log line. TakeNpcGameName also counts in textScript's gamesNr, which textScript has to
 * size first.
 */
#include "text/loadTextFiles.hpp"
#include "company/chance.hpp"
#include "engine/log.hpp"
#include "text/textFiles.hpp"
#include "text/textScript.hpp"
#include <algorithm>
#include <charconv>
#include <variant>

static const auto known = component<loadTextFiles>();

namespace {
// Gives an empty string when the list has no lines, or when a hundred draws met only empty ones.
std::string DrawLine(std::string_view list) {
    const auto& lines = GetLinesByName(list);
    std::string name;
    // An empty line is no name; a list without any would be asked for ever.
    for (int tries = 0; name.empty() && tries < 100 && !lines.empty(); ++tries)
        name = lines[size_t(Rnd(0, int(lines.size())))];
    return name;
}

// By Genre: the marker of the rival games' names that suit it, and of the topics that do.
struct GenreMarkers {
    std::string_view names, topics;
};
// The row's position is the genre number, so rows can't be moved. Genre 8 looks for "<FIGHT>"
// among the games and "<KAM>" among the topics. Several genres share a marker for names, such as
// "<RPG>".
const GenreMarkers genreMarkers[] = {
    {"<SKILL>", "<SKI>"}, {"<ACTION>", "<ARC>"}, {"<BRAIN>", "<BRA>"},  {"<RPG>", "<JUM>"},
    {"<RPG>", "<RPG>"},   {"<RPG>", "<ADV>"},    {"<STRAT>", "<STR>"},  {"<SPORT>", "<SPO>"},
    {"<FIGHT>", "<KAM>"}, {"<SIM>", "<SIM>"},    {"<ECO>", "<WIS>"},    {"<ECO>", "<BUI>"},
    {"<STRAT>", "<RTS>"}, {"<ACTION>", "<EGO>"}, {"<ACTION>", "<TPS>"}, {"<RPG>", "<MOV>"}};

// Guards each access to genreMarkers and to the lists that are indexed alongside it.
bool IsGenre(int genre) {
    return genre >= 0 && genre < int(std::size(genreMarkers));
}
} // namespace

std::string loadTextFiles::GetRandomNameMale() const {
    return DrawLine("NamesMale");
}
std::string loadTextFiles::GetRandomNameFemale() const {
    return DrawLine("NamesFemale");
}
std::string loadTextFiles::GetRandomSurname() const {
    return DrawLine("Surname");
}
std::string loadTextFiles::GetRandomDevLegend() const {
    return DrawLine("DevLegends");
}
std::string loadTextFiles::GetRandomEngineName() const {
    return DrawLine("RandomEngines");
}
std::string loadTextFiles::GetRandomConsoleName() const {
    return DrawLine("RandomConsoles");
}
std::string loadTextFiles::GetRandomGameName() const {
    return DrawLine("Games");
}
std::string loadTextFiles::GetRandomCompanyName() const {
    return DrawLine("Companies");
}

int loadTextFiles::GetRandomNpcGameName(int genre) const {
    // For each genre, the line numbers of the games that suit it. A list is filled on the first
    // request and then kept, so later draws needn't search the file again.
    static std::vector<int> suitable[std::size(genreMarkers)];
    if (!IsGenre(genre)) return -1;
    std::vector<int>& lines = suitable[genre];
    const auto& games = GetTaggedLines("NPCGames");
    if (lines.empty())
        for (size_t line = 0; line < games.size(); ++line)
            if (games[line].has(genreMarkers[genre].names)) lines.push_back(int(line));
    // Also -1 for a valid genre when no line carries its marker.
    return lines.empty() ? -1 : lines[size_t(Rnd(0, int(lines.size())))];
}

std::string loadTextFiles::GetNpcGameName(int line) const {
    const auto& games = GetTaggedLines("NPCGames");
    return line >= 0 && line < int(games.size()) ? games[size_t(line)].name : "";
}

std::string loadTextFiles::TakeNpcGameName(int genre) {
    int line = GetRandomNpcGameName(genre);
    if (line < 0) return "";
    // gamesNr has one counter for each line of NPCGames, under the same index. The first taking
    // gives the bare name, the second adds " 2".
    int taken = ++tS_->gamesNr[size_t(line)];
    return taken == 1 ? GetNpcGameName(line) : GetNpcGameName(line) + " " + std::to_string(taken);
}

bool loadTextFiles::IsThemaPassend(int thema, int genre) const {
    // The topic's number is its line in ThemesFit, so that file must keep the order of the topics.
    // A topic beyond its end suits no genre.
    const auto& topics = GetTaggedLines("ThemesFit");
    return IsGenre(genre) && thema >= 0 && thema < int(topics.size()) &&
           topics[size_t(thema)].has(genreMarkers[genre].topics);
}

// ---- Platforms

namespace {
using Number = int ModPlatform::*;
using Text = std::string ModPlatform::*;
struct PlatformTag {
    std::string_view tag;
    // The type of the member decides how the value is read: as a number that must parse, or as
    // text that is taken over.
    std::variant<Number, Text> field;
    bool picture = false; // a name without blanks
};
const PlatformTag platformTags[] = {
    {"<ID>", &ModPlatform::ID},
    {"<NAME>", &ModPlatform::Name},
    {"<MANUFACTURER>", &ModPlatform::Manufacturer},
    {"<RELEASEYEAR>", &ModPlatform::Year},
    {"<RELEASEMONTH>", &ModPlatform::Month},
    {"<ENDYEAR>", &ModPlatform::EndYear},
    {"<ENDMONTH>", &ModPlatform::EndMonth},
    {"<SIZE>", &ModPlatform::Size},
    {"<COSTS>", &ModPlatform::Costs},
    {"<DEVKIT>", &ModPlatform::Devkit},
    {"<UNITS>", &ModPlatform::Units},
    {"<PIC1>", &ModPlatform::Pic1, true},
    {"<PIC2>", &ModPlatform::Pic2, true},
    {"<PIC2YEAR>", &ModPlatform::Pic2Year},
};

bool ReadNumber(std::string text, int& number) {
    // from_chars accepts neither leading blanks nor a plus sign. With them gone, "+1 000" reads as
    // 1000.
    std::erase_if(text, [](unsigned char c) { return std::isspace(c) || c == '+'; });
    auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    // The whole text must be used up: "12a" and an empty value both fail.
    return error == std::errc() && end == text.data() + text.size();
}

// False when the line gives a number that is none.
bool ReadPlatformLine(const std::string& line, ModPlatform& platform) {
    for (const PlatformTag& tag : platformTags) {
        // The closing bracket is part of the tag, so "<PIC2>" doesn't match a line that starts
        // with "<PIC2YEAR>".
        if (!line.starts_with(tag.tag)) continue;
        std::string value = line.substr(tag.tag.size());
        if (auto* number = std::get_if<Number>(&tag.field)) return ReadNumber(value, platform.**number);
        if (tag.picture) std::erase_if(value, [](unsigned char c) { return std::isspace(c); });
        platform.*std::get<Text>(tag.field) = value;
    }
    // Lines without a known tag, such as blank ones or remarks, count as fine and change nothing.
    return true;
}
} // namespace

std::vector<ModPlatform> ReadPlatforms(const std::vector<std::string>& lines) {
    constexpr int noID = -1, largestSize = 4;
    std::vector<ModPlatform> platforms;
    // Stays false before the first record and after a bad number, so that the remaining lines of a
    // dropped record don't end up in the platform before it.
    bool good = false; // the record that is being read
    for (size_t i = 0; i < lines.size(); ++i) {
        // Skips blanks and the bytes of a UTF-8 byte order mark. A line of nothing else gives
        // npos, which the minimum turns into the line's size, and so into an empty string.
        const std::string line =
            lines[i].substr(std::min(lines[i].find_first_not_of(" \t\xEF\xBB\xBF"), lines[i].size()));
        if (line.starts_with("(CREATEPLATFORM)")) {
            // The marker for a missing ID has to be set here, as ModPlatform itself starts with 0,
            // which is a valid ID.
            platforms.emplace_back().ID = noID;
            good = true;
        } else if (good && !ReadPlatformLine(line, platforms.back())) {
            logProblem("Platforms.txt:" + std::to_string(i + 1) + ": not a number; the platform is left out");
            platforms.pop_back();
            good = false;
        }
    }
    // Can be judged only when all lines are read, since the tags of a record may come in any
    // order.
    std::erase_if(platforms, [](const ModPlatform& platform) {
        const bool sound = platform.ID != noID && platform.Size >= 0 && platform.Size <= largestSize;
        if (!sound)
            logProblem("Platforms.txt: " + platform.Name +
                       " lacks an ID or a size from 0 to 4, and is left out");
        return !sound;
    });
    return platforms;
}

void loadTextFiles::LoadMOD_Platforms() {
    // Replaces the whole list. The lines come from the cache, so a file changed during the run
    // isn't read anew.
    modPlatform = ReadPlatforms(GetLinesByName("Platforms"));
}
