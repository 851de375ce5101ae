#include "interface/tutorialScript.hpp"

static const auto known = component<tutorialScript>();
