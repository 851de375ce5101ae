#pragma once
#include "engine/scene/object.hpp"

// While an object is set here, only what lies in it acts, and no time passes for the rest of the world: a
// question for which everything waits.
struct Standstill {
    static inline Ref<Object> except;

    static bool holds(const Object& object) {
        const Object* around = &object;
        while (around && except && except != around)
            around = around->parent();
        return !around;
    }
};
