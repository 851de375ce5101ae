#include "games/newGameScript.hpp"
#include "engine/scene/type.hpp"

static const auto known = component<newGameScript>().data<&newGameScript::mmoAddonDevCosts>();

// Wait for the lists of contracts.
void newGameScript::GUI_ChooseAuftragsspiel_Init() {}
void newGameScript::GUI_ChooseAuftragsarbeit_Init() {}
