#pragma once
#include "controller/places.hpp"

// The awards show in December.
class awardsScript : public Component {
public:
    static constexpr int place = Place::controller;

    void CheckGameAwards(); // opens it in its week
};
