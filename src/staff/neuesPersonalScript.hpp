#pragma once
#include "company/places.hpp"
#include "engine/data/template.hpp"

class freePersonalScript;

// What the dialogs about applicants and employees share.
class neuesPersonalScript : public Component {
public:
    static constexpr int place = Place::controller;

    std::vector<Template> employeeTemplates; // looks, by `Person::slot`
    int sortierung = 0;                      // the trade by which the lists are sorted
    bool backToPersonalEinstellen = false;   // whoever is carried has just been hired

    // The applicant leaves the market and hangs on the pointer as an employee.
    void Einstellen(freePersonalScript& applicant);
    // The player's hands are free again: back to the building, or to the applicants.
    void EndCarrying();
};
