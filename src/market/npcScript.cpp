#include "market/npcScript.hpp"
#include "controller/numbers.hpp"

static const auto known = component<npcScript>().data<&npcScript::ID, &npcScript::bmpLogoID>();

int npcScript::GetMonatskosten() const {
    return closed ? 0 : int(RoundEven(firmenwert * 0.005));
}
