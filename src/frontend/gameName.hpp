/*
 * Holds the game's name as a constant fixed at compile time.
 */
#pragma once
#include <string_view>

inline constexpr std::string_view gameName = "Kettle & Code";
