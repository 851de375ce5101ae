/*
 * Gathers messages about data files, with the place in front, and drops repeated ones. The place
 * of a key is found by reading the file's source again.
 */
#include "engine/data/problems.hpp"
#include "engine/data/reader.hpp"
#include "engine/data/source.hpp"
#include <algorithm>

std::string DataPlace::text() const {
    int exact = line;
    if (!key.empty()) {
        const std::string source = fileText(file->path);
        for (const KeyPlace& place : keyPlaces(source)) {
            // Several tables can set the same key, so the table's line must match too. Without a
            // match its own line stays.
            if (place.key != key || place.table != line) continue;
            exact = place.line;
            break;
        }
    }
    return dataName(file->path) + ":" + std::to_string(exact);
}

void Problems::add(const DataPlace& place, std::string_view what) {
    add(place.text() + ": " + std::string(what));
}

void Problems::add(std::string message) {
    // A wrong shared function can say the same a hundred times; once is enough.
    if (std::find(all_.begin(), all_.end(), message) == all_.end()) all_.push_back(std::move(message));
}
