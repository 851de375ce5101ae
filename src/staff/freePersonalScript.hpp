#pragma once
#include "staff/characterScript.hpp"

// Somebody who would like to work in the studio. Found as "FREEPERSONAL_" + ID with the tag "freePersonal".
class freePersonalScript : public Component, public Skills {
public:
    static constexpr size_t prefab = 19;

    int ID = 0;
    std::string characterName;
    int slot = 0; // look and photo
    int quality = 0;
    int spezialgenre = 0, spezialfeature = 0;
    int gehalt = 1000; // a month
    int verlangt = 0;  // the office quality that has to be there

    void start() override;
};
