#pragma once
#include "company/places.hpp"

// What is done in an office: offers, licences, engines and dev kits.
class bueroScript : public Component {
public:
    static constexpr int place = Place::controller;
};
