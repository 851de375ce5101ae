#pragma once
#include "engine/data/value.hpp"
#include <filesystem>
#include <stdexcept>
#include <string>
#include <vector>

// A data file that can't be used; the message begins with its path and line.
struct DataError : std::runtime_error {
    using std::runtime_error::runtime_error;
};

// Reads a file of data/: Lua that only builds tables. It runs in a closed environment (no files, no
// system, no globals but the words below and the plain functions of the language) and not for ever.
// `words` are the constructors that the file may use: `label { ... }` gives a table with the word "label".
// Each top-level use of a word, in order, is an item of the result, unless it went into another table.
Value readData(const std::filesystem::path& file, const std::vector<std::string>& words);

// Where the game's data lies: the source tree's data/ for developers, or the installed one beside the program.
const std::filesystem::path& dataFolder();
