/*
 * Holds the achieved names in memory and mirrors them in a file, which the constructor reads and
 * each new name rewrites whole.
 */
#include "hud/achievements.hpp"
#include "engine/store/files.hpp"
#include <sstream>

Achievements::Achievements(std::filesystem::path file) : file_(std::move(file)) {
    std::istringstream lines(readFile(file_).value_or(""));
    for (std::string name; std::getline(lines, name);)
        if (!name.empty()) names_.insert(name);
}

bool Achievements::set(std::string_view name) {
    const auto [added, fresh] = names_.emplace(name);
    if (!fresh) return true;
    std::string all;
    for (const std::string& one : names_)
        all += one + "\n";
    if (replaceFile(file_, all)) return true;
    // Taken back, so that has() claims no more than the file does and a later call tries again.
    names_.erase(added);
    return false;
}

Achievements& achievements() {
    static Achievements ours(userFolder() / "achievements.txt");
    return ours;
}
