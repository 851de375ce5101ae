#pragma once
#include "engine/draw/picture.hpp"
#include <cstdint>
#include <string>

// How the game writes its figures. There is one way for each, so that all screens agree.

std::string Amount(int64_t amount);                    // "12,500", "1.25 million": copies, fans, points
std::string Dollars(int64_t amount);                   // "$12,500", "-$300"
std::string Percent(double percent, int decimals = 0); // "12.5%"
std::string Date(int jahr, int monat, int woche);      // "Y1980 M3 W2"
Picture Stars(int lit, int of = 3);                    // of three to five
