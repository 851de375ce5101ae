#pragma once
#include "engine/data/value.hpp"
#include <filesystem>
#include <memory>
#include <stdexcept>
#include <string>
#include <vector>

// A data file that can't be used; the message begins with its path and line. There may be several lines of
// such.
struct DataError : std::runtime_error {
    using std::runtime_error::runtime_error;
    DataError(const std::filesystem::path& file, int line, const std::string& what);
};

// Reads files of data/: Lua that only builds tables. They run in a closed environment (no files, no system,
// no globals but the words below and the plain functions of the language) and not for ever.
//
//     label { "Bank", size = 2 }
//
// Such a use of a word gives a table that knows its word and line. What a file says at its top level, in
// order, is the result: every word's table that didn't go into another one.
class DataReader {
public:
    // `words` are the constructors that the files may use. `shared` files define Lua functions on top of
    // them; whatever these build or complain about counts for the line that called them.
    explicit DataReader(const std::vector<std::string>& words,
                        const std::vector<std::filesystem::path>& shared = {});
    ~DataReader();

    Value read(const std::filesystem::path& file);

private:
    struct Lua;
    std::unique_ptr<Lua> lua_;
};

// The same for a single file.
Value readData(const std::filesystem::path& file, const std::vector<std::string>& words);

// Where the game's data lies: beside the program when installed, else the source tree's data/.
const std::filesystem::path& dataFolder();
// How messages name a file of it: "data/x.lua".
std::string dataName(const std::filesystem::path& file);
// All that is written in a file.
std::string fileText(const std::filesystem::path& file);
