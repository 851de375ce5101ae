#include "text/condition.hpp"
#include "company/mainScript.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

std::string_view Condition(bool Unlocks::*unlock) {
    const Main<mainScript> mS_;
    if (!unlock || *mS_.*unlock) return {};
    return Main<textScript>()->freischaltung_Short[UnlockIndex(unlock)];
}

std::string HowToUnlock(std::string_view condition) {
    return condition.empty() ? "" : Labelled(Caption("To unlock this"), condition);
}
