/*
 * Shows iconTrue while the flag of mainScript that unlockFlags lists under id is set, and
 * iconFalse otherwise.
 */
#include "interface/itemUnlock.hpp"
#include "company/mainScript.hpp"

static const auto known =
    component<itemUnlock>().data<&itemUnlock::id, &itemUnlock::iconTrue, &itemUnlock::iconFalse>();

void itemUnlock::step(float) {
    // A negative id becomes a huge size_t, so it fails the range check as well.
    const bool reached = size_t(id) < unlockFlags.size() && (*mS_).*unlockFlags[size_t(id)];
    object().get<Widget>()->picture(reached ? iconTrue : iconFalse);
}
