#include "business/produktionScript.hpp"

static const auto known = component<produktionScript>();

// Waits for the list of production contracts.
void produktionScript::GUI_ChooseProduktionsauftrag_Init() {}
