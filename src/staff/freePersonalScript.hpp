#pragma once
#include "engine/scene/world.hpp"
#include "staff/person.hpp"

// Somebody who would like to work in the studio. Found as "FREEPERSONAL_" + ID with the tag "freePersonal".
class freePersonalScript : public Component, public Person {
public:
    // Somebody new, as good as the office attracts.
    static freePersonalScript& Apply();
    static freePersonalScript& Make(); // who is nobody yet

private:
    void Init();
    bool BecomeLegend();
};
