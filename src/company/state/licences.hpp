#pragma once
#include <vector>

// Names that a game may borrow, and systems against copying.
struct Licences {
    static constexpr int count = 1000, systems = 20;

    std::vector<int> lizenz = std::vector<int>(count);             // games still allowed; 0 is not owned
    std::vector<int> lizenz_angebot = std::vector<int>(count);     // on offer this month
    std::vector<int> lizenz_beliebtheit = std::vector<int>(count); // 20 to 98
    std::vector<int> lizenz_spielanzahl = std::vector<int>(count); // games allowed for one price
    std::vector<int> lizenz_preis = std::vector<int>(count);
    std::vector<int> lizenz_art = std::vector<int>(count); // film, book, sport, e-sport

    std::vector<int> kopierschutz_exist = std::vector<int>(systems);
    std::vector<int> kopierschutz = std::vector<int>(systems);          // owned
    std::vector<int> kopierschutz_leistung = std::vector<int>(systems); // how well it still works, in percent
    std::vector<int> kopierschutz_preis = std::vector<int>(systems);
    std::vector<int> kopierschutz_devKosten = std::vector<int>(systems); // for each game that uses it
};
