/*
 * Reckons with years of 48 weeks, four to a month.
 */
#include "market/awardsScript.hpp"
#include "company/mainScript.hpp"

static const auto known = component<awardsScript>();

// Waits for the show.
void awardsScript::CheckGameAwards() {}

// December's first week gives 50 - 48 - 1 = 1, its second already 98 - 48 - 2 = 48.
int awardsScript::WochenBisAward() const {
    const bool over = mS_->monat == 12 && mS_->woche >= 2;
    return (over ? 98 : 50) - 4 * mS_->monat - mS_->woche;
}
