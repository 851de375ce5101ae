/*
 * Brings in the first applicants of a company, or plays one month in which some may come and one
 * may leave.
 */
#include "staff/jobMarket.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "staff/freePersonalScript.hpp"

// The better the office, the more people apply. One at most loses interest each month.
void NeuesPersonal(bool spielstart) {
    const Main<mainScript> mS_;
    constexpr int atATime = 5, fewest = 3, most = 250, qualityForOne = 25;
    if (spielstart) {
        for (int i = 0; i < atATime; ++i)
            freePersonalScript::Apply().verlangt = 0;
        return;
    }
    const auto before = world().all<freePersonalScript>();
    // A quality of 1000 allows for 40: with 39 waiting, five more may still try, so the limit can
    // be passed by a few. Below 100 the minimum of 3 holds.
    if (mS_->mitarbeitermangel <= 0 &&
        int(before.size()) < std::clamp(mS_->roomQualitaet / qualityForOne, fewest, most))
        for (int i = 0; i < atATime; ++i)
            if (Chance(49)) freePersonalScript::Apply();
    // Leaving the loop at the first success keeps it to one. Those in front are asked first.
    for (freePersonalScript& applicant : before)
        if (Chance(9)) return applicant.object().destroy();
}
