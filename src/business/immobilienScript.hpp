#pragma once
#include "company/places.hpp"

// The building that the studio is in, and those that it could move to.
class immobilienScript : public Component {
public:
    static constexpr int place = Place::controller;

    void BerechneMonatskosten(); // the rent
};
