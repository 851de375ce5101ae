/*
 * Counts the weeks until week 3 of June.
 */
#include "market/messeScript.hpp"
#include "company/mainScript.hpp"

static const auto known = component<messeScript>();

// Waits for the fair.
void messeScript::CheckMesse() {}

int messeScript::WochenBisMesse() const {
    // Week 3 itself already counts as over: week 2 gives 1, week 3 gives 48.
    const bool over = mS_->monat > 6 || (mS_->monat == 6 && mS_->woche >= 3);
    return 4 * ((over ? 18 : 6) - mS_->monat) + 3 - mS_->woche;
}
