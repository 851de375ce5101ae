/*
 * Builds sets of numbered pictures from folder names and looks them up by index.
 */
#include "company/state/pictures.hpp"

PictureSet::PictureSet(std::string folder, int count, int first) {
    // The index starts at 0 whatever the files do: with first = 1, index 0 is "Logos/pl_1".
    for (int i = 0; i < count; ++i)
        pictures_.emplace_back(folder + std::to_string(first + i));
}

static const Picture& pick(const std::vector<Picture>& pictures, int index) {
    static const Picture none;
    // A negative index becomes a huge size_t, so one comparison guards both ends.
    return size_t(index) < pictures.size() ? pictures[size_t(index)] : none;
}

const Picture& PictureSet::operator[](int index) const {
    return pick(pictures_, index);
}

Pictures::Pictures() {
    for (const char* genre :
         {"Skill", "Arcade", "Puzzle", "Platformer", "RPG", "Adventure", "Strategy", "Sports", "Fighting",
          "Simulation", "Economic", "Building", "RTS", "FPS", "TPS", "Movie"})
        screenshots.emplace_back(std::string("Screenshots/") + genre + "/", 20);
}
