#pragma once
#include "engine/ui/widget.hpp"

// Marks the button that is the point of its panel: it has the focus when the panel opens. A text field that
// is so marked has the keyboard then.
class firstFocus : public Component {};

// Gives keyboard and gamepad a place to begin: the marked button, or else the first row of a list, or else
// whatever comes first.
void SelectFirstFocus(const Object& panel);
