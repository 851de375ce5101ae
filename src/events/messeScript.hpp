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

    int ExpectedFans(int stand) const;                           // about as many as it brings
    static float Hype(int stand) { return float(stand) * 2500; } // for each thing that is shown on it

    void BerechneMesseErgebnis(); // pays for the stand, and counts the visitors
    void SetMesseErgebnis() const;

    std::vector<int> preisMesse; // of each stand
    int selectedMesseStand = 0;  // from 1 on; it has room for so many games
    std::array<Ref<gameScript>, stands> selectedGames;
    Ref<platformScript> selectedKonsole;
    int anzahlBesucher = 0, neueFans = 0;

private:
    static constexpr int passersBy = 1000, fullHalls = 500'000;
    int Crowd(int stand) const; // all visitors but those who only pass by

    Main<mainScript> mS_;
};
