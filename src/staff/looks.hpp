#pragma once
#include "staff/characterScript.hpp"

// What people look like, by their `slot`. data/shared/looks.lua lists the looks; figures and photos follow from it.
// A slot that this game doesn't have counts as the first.

int LookCount();
bool IsWoman(int slot);
Picture PhotoOf(int slot);

// A new employee of that look. The caller gives it an ID, a name and skills before it starts.
characterScript& MakeEmployee(int slot, const glm::vec3& place = {});
