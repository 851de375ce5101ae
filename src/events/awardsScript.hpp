#pragma once
#include "company/places.hpp"
#include <array>
#include <string>

class mainScript;

// The awards show in December, for the games of that year.
class awardsScript : public Component {
public:
    static constexpr int place = Place::controller;

    enum { bestSound, bestGrafik, bestStudio, bestGame, badGame, count }; // in the order of the show
    struct Winner {
        std::string name; // empty: nobody
        int fans = 0;     // that it brings the player, or costs him; 0 if somebody else has won
    };

    void CheckGameAwards();     // opens it in its week
    int WochenBisAward() const; // weeks until the next show
    void Reward() const;

    std::array<Winner, count> winners;

private:
    void FindBestGames();

    Main<mainScript> mS_;
};
