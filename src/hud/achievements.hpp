#pragma once
#include <filesystem>
#include <set>
#include <string>
#include <string_view>

// What the player has achieved, for good: one name a line in a file of its own. A store's service could stand
// in its place.
class Achievements {
public:
    explicit Achievements(std::filesystem::path file);

    // False if it could not be written down.
    bool set(std::string_view name);
    bool has(std::string_view name) const { return names_.contains(name); }

private:
    std::filesystem::path file_;
    std::set<std::string, std::less<>> names_;
};

Achievements& achievements();
