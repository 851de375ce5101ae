#pragma once
#include "company/places.hpp"

// Has copies made: of the player's games, and for others.
class produktionScript : public Component {
public:
    static constexpr int place = Place::controller;

    int strafzahlungBuffer = 0; // the penalty that the open notice tells of
};
