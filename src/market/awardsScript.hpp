#pragma once
#include "company/places.hpp"

class mainScript;

// The awards show in December.
class awardsScript : public Component {
public:
    static constexpr int place = Place::controller;

    void CheckGameAwards();     // opens it in its week
    int WochenBisAward() const; // weeks until the next show

private:
    Main<mainScript> mS_;
};
