#pragma once
#include "engine/draw/picture.hpp"
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

// How the game writes its figures. There is one way for each, so that all screens agree.

std::string Amount(int64_t amount);                    // "12,500", "1.25 million": copies, fans, points
std::string Dollars(int64_t amount);                   // "$12,500", "-$300"
std::string Percent(double percent, int decimals = 0); // "12.5%"
std::string Date(int jahr, int monat, int woche);      // "Y1980 M3 W2"
std::string Weeks(int weeks);                          // "1 week", "3 weeks"
std::string Fans(std::string_view amount);             // "12,500 Fans", "+500 Fans"
// The whole number that the player has typed, within limits; none if it is no number.
std::optional<int> Typed(std::string_view text, int least, int most);

Picture Stars(int lit, int of = 3); // of three to five
