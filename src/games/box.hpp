#pragma once
#include "games/state/sales.hpp"
#include <array>

// What can come in the box of a game. The two manuals stand first.
struct BoxExtra {
    bool GameSales::*chosen;
    int cost;   // of each copy
    int appeal; // buyers a week, before all that keeps them from buying
    int line;   // its name among the texts
};

inline constexpr std::array<BoxExtra, 8> boxExtras = {{
    {&GameSales::anleitung_sw, 1, 200, 399},
    {&GameSales::anleitung_bunt, 2, 400, 401},
    {&GameSales::poster, 1, 200, 402},
    {&GameSales::aufkleber, 1, 200, 404},
    {&GameSales::ballon, 1, 200, 405},
    {&GameSales::karten, 1, 200, 406},
    {&GameSales::kugelschreiber, 2, 200, 408},
    {&GameSales::tshirt, 3, 800, 410},
}};

inline int CostOfCopy(const GameSales& game) {
    int cost = 2; // of the box and the medium
    for (const BoxExtra& extra : boxExtras)
        if (game.*extra.chosen) cost += extra.cost;
    return cost;
}
