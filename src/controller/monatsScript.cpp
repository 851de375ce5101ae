#include "controller/monatsScript.hpp"
#include "controller/mainScript.hpp"

static const auto known = component<monatsScript>();
