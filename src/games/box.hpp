#pragma once
#include "games/state/sales.hpp"
#include <array>

// What can come in the box of a game. The two manuals stand first.
struct BoxExtra {
    bool GameSales::*chosen;
    int cost;   // of each copy
    int appeal; // buyers a week, before all that keeps them from buying
    const char* name;
};

inline constexpr std::array<BoxExtra, 8> boxExtras = {{
    {&GameSales::anleitung_sw, 1, 200, "Manual, black and white"},
    {&GameSales::anleitung_bunt, 2, 400, "Manual, in colour"},
    {&GameSales::poster, 1, 200, "Poster"},
    {&GameSales::aufkleber, 1, 200, "Stickers"},
    {&GameSales::ballon, 1, 200, "Balloon"},
    {&GameSales::karten, 1, 200, "Playing cards"},
    {&GameSales::kugelschreiber, 2, 200, "Pen"},
    {&GameSales::tshirt, 3, 800, "T-shirt"},
}};

inline int CostOfCopy(const GameSales& game) {
    int cost = 2; // of the box and the medium
    for (const BoxExtra& extra : boxExtras)
        if (game.*extra.chosen) cost += extra.cost;
    return cost;
}
