#pragma once
#include "company/places.hpp"
#include <vector>

// Courses for the staff.
class trainingScript : public Component {
public:
    static constexpr int place = Place::controller;

    std::vector<int> training_typ;     // what each course teaches
    std::vector<int> training_projahr; // how often it can still be taken this year
};
