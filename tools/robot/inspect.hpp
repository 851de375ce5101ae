#pragma once
#include "robot/robotPlayer.hpp"

// Logs what is wrong with all that the screen shows: a caption or figure that is cut off, a picture that
// doesn't exist, a button with neither words nor a tooltip, a panel that leaves the screen, a widget that
// leaves its panel. Names may end in "…".
void Inspect(RobotPlayer& player);

// What takes a click now, in and below an object. Of each list only so many rows.
std::vector<Ref<Widget>> Buttons(const Object& root, size_t rows = SIZE_MAX);

// Gets back to the building by whatever way the open dialogs offer. False, and a problem, if there is none.
bool Leave(RobotPlayer& player);
