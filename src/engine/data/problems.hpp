#pragma once
#include "engine/data/value.hpp"
#include <filesystem>
#include <string>
#include <string_view>
#include <vector>

struct DataFile {
    std::filesystem::path path;
    Value content;
};

// A line of a data file. With a key, the line is looked up that sets this key in the table that begins here.
struct DataPlace {
    const DataFile* file;
    int line;
    std::string_view key = {};

    std::string text() const; // "data/x.lua:12"
};

// All that is wrong with some data files, so that one run shows everything.
class Problems {
public:
    void add(const DataPlace& place, std::string_view what);
    // A message that names its place already.
    void add(std::string message);
    const std::vector<std::string>& all() const { return all_; }

private:
    std::vector<std::string> all_;
};
