#pragma once
#include "company/places.hpp"

class mainScript;
class textScript;

// Opens rooms and choices to the studio, one by one, as it gets on.
class freischaltungScript : public Component {
public:
    static constexpr int place = Place::controller;

    // Opens the next thing that the studio has earned, and tells the player. Asked every frame.
    void CheckFreischaltung();
    int GetFreischaltungen() const; // how many are open

private:
    Main<mainScript> mS_;
    Main<textScript> tS_;
};
