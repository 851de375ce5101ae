#pragma once
#include "engine/scene/world.hpp"
#include "staff/person.hpp"

// Somebody who would like to work in the studio. Found as "FREEPERSONAL_" + ID with the tag "freePersonal".
class freePersonalScript : public Component, public Person {
public:
    static constexpr size_t prefab = 19;

    // Somebody new, as good as the office attracts.
    static freePersonalScript& Apply();

private:
    void Init();
    bool BecomeLegend();
};
