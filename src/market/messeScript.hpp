#pragma once
#include "controller/places.hpp"

// The trade fair in June.
class messeScript : public Component {
public:
    static constexpr int place = Place::controller;

    void CheckMesse(); // opens it in its week
};
