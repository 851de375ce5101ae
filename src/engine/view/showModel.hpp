#pragma once
#include "engine/draw/image.hpp"
#include <string_view>

// A picture of a model on a neutral floor: for developers, and for the catalogue of furniture. Needs a Window
// that draws; empty, with a log line, if there is no such model.
Image pictureOf(std::string_view model, int width, int height);

// The same as a PNG file.
bool showModel(std::string_view model, int width, int height, const std::filesystem::path& path);
