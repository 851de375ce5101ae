#pragma once
#include "company/places.hpp"

class mainScript;

// The trade fair in June.
class messeScript : public Component {
public:
    static constexpr int place = Place::controller;

    void CheckMesse();          // opens it in its week
    int WochenBisMesse() const; // weeks until the next fair

private:
    Main<mainScript> mS_;
};
