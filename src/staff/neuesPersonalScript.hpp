#pragma once
#include "company/places.hpp"
#include "engine/data/template.hpp"
#include <vector>

// The job market and the lists of the staff.
class neuesPersonalScript : public Component {
public:
    static constexpr int place = Place::controller;

    bool backToPersonalEinstellen = false; // employees were picked up from that list, which then comes back

    std::vector<Template> employeeTemplates; // looks, by `characterScript::slot`
};
