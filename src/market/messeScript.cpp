#include "market/messeScript.hpp"

static const auto known = component<messeScript>();

// Waits for the fair.
void messeScript::CheckMesse() {}
