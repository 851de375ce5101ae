#pragma once
#include "company/history.hpp"
#include <vector>

// What moves the whole market: what the world invents, world events by the months they still last, and what
// is in fashion.
struct Market {
    std::vector<HistoryEvent> history; // of all but the platforms, which have a file of their own

    int gameCrash = 0, mitarbeitermangel = 0, legenden = 0, bankenkrise = 0, gameBoom = 0, strom = 0,
        auftragsflaute = 0, konsoleProdCosts = 0;

    int weeksTrend = 0;                           // weeks that the trend still lasts
    int trendGenre = -1, trendThema = -1;         // in fashion
    int trendGenreAnti = -1, trendThemaAnti = -1; // out of fashion
};
