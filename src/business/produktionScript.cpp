#include "business/produktionScript.hpp"

static const auto known = component<produktionScript>();
