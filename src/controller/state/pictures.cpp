/*
 * Builds lists of numbered pictures and answers an index out of range with an empty picture, so
 * callers can pass any number.
 */
#include "controller/state/pictures.hpp"

PictureSet::PictureSet(std::string folder, int count, int first) {
    for (int i = 0; i < count; ++i) pictures_.emplace_back(folder + std::to_string(first + i));
}

const Picture& PictureSet::operator[](int index) const {
    // Static, because the caller gets a reference that has to outlive the call.
    static const Picture none;
    return index >= 0 && index < size() ? pictures_[size_t(index)] : none;
}

Pictures::Pictures() {
    for (const char* genre : {"Skill", "Arcade", "Puzzle", "Platformer", "RPG", "Adventure", "Strategy", "Sports",
                              "Fighting", "Simulation", "Economic", "Building", "RTS", "FPS", "TPS", "Movie"})
        screenshots.emplace_back(std::string("Screenshots/") + genre + "/", 20);
}
