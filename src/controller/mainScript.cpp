/*
 * Registers mainScript and holds small helpers for scene, rounding and dates.
 */
#include "controller/mainScript.hpp"
#include "controller/numbers.hpp"

static const auto known = component<mainScript>();

bool mainScript::InBuilding() const {
    return world().scene() != "sceneMain";
}

float mainScript::Round(float value, int digits) const {
    return float(RoundEven(value, digits));
}

// Years count from 1, so 1, 2, 3 becomes Y1980 M2 W3.
std::string mainScript::GetDatum(int year, int month, int week) const {
    return "Y" + std::to_string(year + 1979) + " M" + std::to_string(month) + " W" + std::to_string(week);
}
