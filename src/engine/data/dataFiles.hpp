#pragma once
#include <filesystem>
#include <vector>

// All data files in a folder and those below it, in alphabetical order.
std::vector<std::filesystem::path> luaFiles(const std::filesystem::path& folder);

// What scenes and pictures can both use, of this data folder.
std::vector<std::filesystem::path> sharedFiles(const std::filesystem::path& data);
