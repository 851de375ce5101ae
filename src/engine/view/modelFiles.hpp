#pragma once
#include "engine/view/model.hpp"
#include <filesystem>

// Reads all models of a folder. What can't be read is left out, with a log line. The result is kept in a file
// and taken from there until something in the folder changes, which is many times quicker.
std::vector<Model> loadModels(const std::filesystem::path& folder, const std::filesystem::path& cache);
