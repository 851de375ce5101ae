#pragma once
#include "games/state/sales.hpp"
#include <array>

// What can come in the box of a game, and what it adds to the cost of each copy. The two manuals stand first.
struct BoxExtra {
    bool GameSales::*chosen;
    int cost;
    int line; // its name among the texts
};

inline constexpr std::array<BoxExtra, 8> boxExtras = {{
    {&GameSales::anleitung_sw, 1, 399},
    {&GameSales::anleitung_bunt, 2, 401},
    {&GameSales::poster, 1, 402},
    {&GameSales::aufkleber, 1, 404},
    {&GameSales::ballon, 1, 405},
    {&GameSales::karten, 1, 406},
    {&GameSales::kugelschreiber, 2, 408},
    {&GameSales::tshirt, 3, 410},
}};

inline int CostOfCopy(const GameSales& game) {
    int cost = 2; // of the box and the medium
    for (const BoxExtra& extra : boxExtras)
        if (game.*extra.chosen) cost += extra.cost;
    return cost;
}
