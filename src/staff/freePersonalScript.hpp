#pragma once
#include "engine/scene/world.hpp"
#include "staff/person.hpp"

// Somebody who would like to work in the studio.
class freePersonalScript : public Component, public Person {
public:
    static constexpr std::string_view tag = "freePersonal", prefix = "FREEPERSONAL_";
    static constexpr size_t prefab = 19;

    // Somebody new, as good as the office attracts.
    static freePersonalScript& Apply();

private:
    void Init();
    bool BecomeLegend();
};
