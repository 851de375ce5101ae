/*
 * Moves the settings between the fields of GameOptions and the stored preferences, driven by one
 * table. ReadOptions goes through the whole table and lets the type of each field choose the
 * matching Read; StoreOptions goes through it again but passes over the entries marked atOnce.
 * Data refers to an entry by its key and receives a pointer into the table.
 */
#include "company/options.hpp"
#include "engine/store/preferences.hpp"
#include <algorithm>

using O = GameOptions;

// A row is enough for a setting to be read, and stored too unless it is atOnce. Numbers need their
// range here: with `least` and `most` left at 0, Read would clamp every stored value to 0. Rows
// without names depend on the order of the members in Option: key, field, least, most.
const std::vector<Option> gameOptions = {
    {.key = "tutorialDeaktivieren", .field = &O::tutorialDeaktivieren, .atOnce = true},
    {"postProcess", &O::postProcess},
    {"releaseMessages", &O::releaseMessages},
    {"plattformMessages", &O::plattformMessages},
    {"researchMessages", &O::researchMessages},
    {"copyprotectMessages", &O::copyprotectMessages},
    {"engineMessages", &O::engineMessages},
    {"quarvelAwards", &O::quarvelAwards},
    {"quarvelConvention", &O::quarvelConvention},
    {"mitarbeiterSprechblasen", &O::mitarbeiterSprechblasen},
    {"beraterHinweise", &O::beraterHinweise},
    {"xpVerbergen", &O::xpVerbergen},
    {"autoRemove", &O::autoRemove},
    {"engineUmsatzbeteiligung", &O::engineUmsatzbeteiligung},
    {"mitarbeiterIcons", &O::mitarbeiterIcons},
    {"workDoneIcons", &O::workDoneIcons},
    {"disableFlyingMoney", &O::disableFlyingMoney},
    {"windowAnim", &O::windowAnim},
    {"disableRain", &O::disableRain},
    {"disableObjectAnimation", &O::disableObjectAnimation},
    {"musicDisabled", &O::musicDisabled},
    {.key = "telefonDisabled", .field = &O::telefonDisabled, .without = true},
    {.key = "birdDisabled", .field = &O::birdDisabled, .without = true},
    {"devPointDisabled", &O::devPointDisabled},
    {"fullscreen", &O::fullscreen},
    {"background", &O::background},
    {"vsync", &O::vsync},
    {.key = "grabEmployees", .field = &O::grabEmployees, .without = true, .atOnce = true},
    {.key = "grabObjects", .field = &O::grabObjects, .without = true, .atOnce = true},
    {.key = "invisWalls", .field = &O::invisWalls, .without = true, .atOnce = true},
    {.key = "invisInfos", .field = &O::invisInfos, .atOnce = true},
    {.key = "invisConnections", .field = &O::invisConnections, .atOnce = true},
    {.key = "mitarbeiterKI", .field = &O::mitarbeiterKI, .atOnce = true},
    {.key = "lockGames", .field = &O::lockGames, .atOnce = true},
    {.key = "quality", .field = &O::quality, .most = 3, .atOnce = true},
    {.key = "guiSize", .field = &O::guiSize, .most = 900, .mirrored = true},
    {"volume", &O::volume, 0, 1},
    {"volumeMusic", &O::volumeMusic, 0, 1},
    {"volumeObjects", &O::volumeObjects, 0, 1},
    {"volumeSounds", &O::volumeSounds, 0, 1},
    {"volumeAmbience", &O::volumeAmbience, 0, 1},
    {"scrollSpeed", &O::scrollSpeed, 0.5f, 3},
    {"messageTime", &O::messageTime, 1, 15},
};

namespace {
// A missing key sets the switch to `without`, whatever the field held before. A stored 0 or 1 is
// taken over, and another number, such as 7, leaves the field as it was.
void Read(const Option& option, bool& value) {
    int stored = preferences().whole(option.key, -1);
    if (!preferences().has(option.key))
        value = option.without;
    else if (stored == 0 || stored == 1)
        value = stored;
}

// The range is kept as float and cast for the clamp, so a stored guiSize of 1200 becomes 900. A
// missing key leaves the field alone.
void Read(const Option& option, int& value) {
    if (preferences().has(option.key))
        value = std::clamp(preferences().whole(option.key, value), int(option.least), int(option.most));
}

void Read(const Option& option, float& value) {
    float stored = preferences().real(option.key, value);
    // Only NaN differs from itself, and clamp would pass it on, because its comparisons with both
    // ends are false.
    if (stored == stored)
        value = std::clamp(stored, option.least, option.most); // a damaged file may hold no number
}
} // namespace

void ReadOptions(GameOptions& options) {
    // The generic lambda is compiled once for each kind of member pointer, which picks the
    // overload of Read at compile time.
    for (const Option& option : gameOptions)
        std::visit([&](auto field) { Read(option, options.*field); }, option.field);
}

void StoreOptions(const GameOptions& options) {
    for (const Option& option : gameOptions) {
        if (option.atOnce) continue;
        std::visit(
            [&](auto field) {
                auto value = options.*field;
                // Switches are written as whole numbers, since Read accepts them only as 0 or 1.
                if constexpr (std::is_same_v<decltype(value), bool>)
                    preferences().set(option.key, int(value));
                else
                    preferences().set(option.key, value);
            },
            option.field);
    }
}

// An unknown key returns false and leaves `to` untouched. The pointer stays good because the table
// is const and never grows.
bool readValue(const Value& value, const Option*& to) {
    const auto found = std::ranges::find(gameOptions, value.text, &Option::key);
    if (found == gameOptions.end()) return false;
    to = &*found;
    return true;
}

const char* valueName(const Option* const&) {
    return "the name of a setting";
}
