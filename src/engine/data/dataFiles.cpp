/*
 * Collects the Lua files of a folder; one that doesn't exist gives an empty list.
 */
#include "engine/data/dataFiles.hpp"
#include <algorithm>

namespace fs = std::filesystem;

std::vector<fs::path> luaFiles(const fs::path& folder) {
    std::vector<fs::path> files;
    if (fs::is_directory(folder))
        for (const auto& entry : fs::recursive_directory_iterator(folder))
            if (entry.path().extension() == ".lua") files.push_back(entry.path());
    // Directories are listed in no fixed order; sorting gives the same one everywhere.
    std::sort(files.begin(), files.end());
    return files;
}

std::vector<fs::path> sharedFiles(const fs::path& data) {
    return luaFiles(data / "shared");
}
