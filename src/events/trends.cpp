#include "company/monatsScript.hpp"
#include "events/randomGenre.hpp"

// What is in fashion stays so for about a year and a half.
void monatsScript::Trends() {
    if (--mS_->weeksTrend > 0) return;
    mS_->weeksTrend = Rnd(40, 100);

    mS_->trendGenre = RndGenre();
    mS_->trendGenreAnti = RndGenre(mS_->trendGenre);

    // Topics may be in fashion before the studio has ever heard of them.
    const int topics = int(mS_->forschung_themen.size());
    mS_->trendThema = Rnd(0, topics);
    mS_->trendThemaAnti = Rnd(0, topics - 1);
    if (mS_->trendThemaAnti >= mS_->trendThema) ++mS_->trendThemaAnti;
}
