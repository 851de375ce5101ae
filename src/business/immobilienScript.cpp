#include "business/immobilienScript.hpp"

static const auto known = component<immobilienScript>();

// Waits for the property market, which knows the rents.
void immobilienScript::BerechneMonatskosten() {}
