#pragma once
#include "company/places.hpp"

// Research of genres, topics, features, console parts and of everything else, the misc items.
class forschungScript : public Component {
public:
    static constexpr int place = Place::controller;
};
