#pragma once
#include <filesystem>
#include <string_view>

// Writes a picture of a model on a neutral floor as a PNG file: for developers, and for the pictures of the
// furniture catalogue. Needs a current OpenGL context. False, with a log line, if there is no such model.
bool showModel(std::string_view name, int width, int height, const std::filesystem::path& path);
