#pragma once
#include <filesystem>
#include <string_view>

// A picture of a model on a neutral floor, as a PNG file. Needs a Window that draws; false, with a log line,
// if there is no such model.
bool showModel(std::string_view model, int width, int height, const std::filesystem::path& path);
