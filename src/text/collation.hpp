#pragma once
#include <string>
#include <string_view>

// Bytes that sort as the name does in the player's language. Numbers count by their value: "Quest 2" stands
// before "Quest 10".
std::string CollationKey(std::string_view name);
