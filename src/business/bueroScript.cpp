#include "business/bueroScript.hpp"

static const auto known = component<bueroScript>();

// Waits for the list of publishing offers.
void bueroScript::GUI_PublishingAngebote_Liste_Init() {}
