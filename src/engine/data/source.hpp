#pragma once
#include <string_view>
#include <vector>

// Where the text of a data file says `key = value` inside of { }. Lua remembers the lines of calls, but none
// for keys, and keeps silent when a table sets one twice.
struct KeyPlace {
    std::string_view key;
    int line;
    int table;     // the line of its {
    bool repeated; // the same table has set it before
};
std::vector<KeyPlace> keyPlaces(std::string_view text);
