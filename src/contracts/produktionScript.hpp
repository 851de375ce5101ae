#pragma once
#include "company/places.hpp"

// What the rules of contracts leave for the dialogs about them.
class produktionScript : public Component {
public:
    static constexpr int place = Place::controller;

    int strafzahlungBuffer = 0; // the penalty that the open notice tells of
};
