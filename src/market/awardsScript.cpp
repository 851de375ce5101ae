#include "market/awardsScript.hpp"

static const auto known = component<awardsScript>();

// Waits for the show.
void awardsScript::CheckGameAwards() {}
