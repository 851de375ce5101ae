#include "company/monatsScript.hpp"
#include "company/mainScript.hpp"

static const auto known = component<monatsScript>();
