#pragma once
#include "engine/draw/picture.hpp"
#include <filesystem>
#include <vector>

// All pictures of a set: the recipes of "Genres", the files of "Logos".
std::vector<Picture> picturesOf(const std::string& set);

// They side by side in a PNG file, for whoever draws new ones; false if there are none. Needs no window.
bool showPictures(const std::string& set, int size, const std::filesystem::path& file);
