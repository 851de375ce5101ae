#include "events/trends.hpp"
#include "events/randomGenre.hpp"

static const Main<mainScript> mS_;

// What is in fashion stays so for about a year and a half.
void Trends() {
    if (--mS_->weeksTrend > 0) return;
    mS_->weeksTrend = Rnd(40, 100);

    // Topics may be in fashion before the studio has ever heard of them.
    const int topics = int(mS_->forschung_themen.size());
    mS_->trendGenreAnti = RndGenre();
    mS_->trendThemaAnti = Rnd(0, topics);
    SetTrend(RndGenre(), Rnd(0, topics));
}

void SetTrend(int genre, int topic) {
    mS_->trendGenre = genre;
    if (mS_->trendGenreAnti == genre) mS_->trendGenreAnti = RndGenre(genre);

    mS_->trendThema = topic;
    if (mS_->trendThemaAnti != topic) return;
    const int others = int(mS_->forschung_themen.size()) - 1;
    mS_->trendThemaAnti = Rnd(0, others);
    if (mS_->trendThemaAnti >= topic) ++mS_->trendThemaAnti;
}
