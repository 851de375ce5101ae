#include "interface/tutorialScript.hpp"

static const auto known = component<tutorialScript>();

// Waits for the tutorial.
void tutorialScript::NextStep() {}
