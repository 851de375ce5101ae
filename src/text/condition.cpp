#include "text/condition.hpp"
#include "company/mainScript.hpp"
#include "text/textScript.hpp"

std::string_view Condition(bool Unlocks::*unlock) {
    const Main<mainScript> mS_;
    if (!unlock || *mS_.*unlock) return {};
    return Main<textScript>()->freischaltung_Short[UnlockIndex(unlock)];
}
