#pragma once
#include "company/places.hpp"
#include <array>
#include <vector>

class gameScript;
class mainScript;
class platformScript;

// The trade fair in June: its visitors become fans, and what they have seen gains hype.
class messeScript : public Component {
public:
    static constexpr int place = Place::controller;
    static constexpr int stands = 3;

    void CheckMesse();          // opens it in its week
    int WochenBisMesse() const; // weeks until the next fair

    void BerechneMesseErgebnis(); // pays for the stand, and counts the visitors
    void SetMesseErgebnis() const;

    std::vector<int> preisMesse; // of each stand
    int selectedMesseStand = 0;  // from 1 on; it has room for so many games
    std::array<Ref<gameScript>, stands> selectedGames;
    Ref<platformScript> selectedKonsole;
    int anzahlBesucher = 0, neueFans = 0;

private:
    Main<mainScript> mS_;
};
