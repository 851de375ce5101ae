#pragma once
#include <glm/glm.hpp>

class characterScript;

// What floats over the staff.

// From now on the player sees how far its work is, and what it needs or lacks.
void ShowIconsOver(characterScript& employee);
// It says something, for a few seconds.
void LetSpeak(characterScript& employee);
// A point of a WorkPointKind rises from there. False if all markers are in the air.
bool ShowWorkPoint(int kind, float amount, const glm::vec3& from);
