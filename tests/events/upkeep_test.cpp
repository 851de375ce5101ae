/*
 * Covers what changes by itself as time passes: fashions, the tastes of publishers, the strength
 * of copy protection and the licences on offer. Each test prepares the lists in mS, calls one
 * update function many times in place of the passing weeks or months, and then looks at the range
 * of results. Copy protection is the exception, as one call already shows its rules.
 */
#include "events/trends.hpp"
#include "events/upkeep.hpp"
#include "market/marketStage.hpp"
#include <algorithm>
#include <set>

namespace {

using Upkeep = MarketStage;

TEST_F(Upkeep, FashionLastsForAboutAYearAndAHalf) {
    const std::vector<int> known = {1, 4, 9};
    // Only three genres exist, so a fashion for any other one would show in the sets below.
    for (int genre = 0; genre < Genre::count; ++genre)
        mS->forschung_GenreExist[size_t(genre)] = std::ranges::count(known, genre) > 0;
    // With no weeks left, the first call has to choose a fashion at once.
    mS->weeksTrend = 0; // a new company
    std::set<int> lengths, in, out, topics;
    for (int change = 0; change < 2000; ++change) {
        // The counter is at 0 or 1 here, so this call always brings a new fashion.
        Trends();
        lengths.insert(mS->weeksTrend);
        in.insert(mS->trendGenre);
        out.insert(mS->trendGenreAnti);
        topics.insert({mS->trendThema, mS->trendThemaAnti});
        ASSERT_NE(mS->trendGenre, mS->trendGenreAnti);
        ASSERT_NE(mS->trendThema, mS->trendThemaAnti);
        const int now = mS->trendThema;
        // Stops at 1, not 0, because the next call is the one that changes the fashion, and it
        // belongs to the next round. While weeks remain, the topic must stay as it is.
        while (mS->weeksTrend > 1) {
            Trends();
            ASSERT_EQ(mS->trendThema, now);
        }
    }
    // There are 60 lengths from 40 to 99, so 2000 changes practically never miss either end.
    EXPECT_EQ(*lengths.begin(), 40);
    EXPECT_EQ(*lengths.rbegin(), 99);
    EXPECT_EQ(in, std::set(known.begin(), known.end()));
    EXPECT_EQ(out, in);
    // As many different topics as there are, with the last index as the largest, means that each
    // one had its turn as loved or hated.
    EXPECT_EQ(int(topics.size()), mS->anzThemen);
    EXPECT_EQ(*topics.rbegin(), mS->anzThemen - 1);
}

TEST_F(Upkeep, PublishersFollowTheirCustomers) {
    mS->forschung_GenreExist.assign(size_t(Genre::count), false);
    // The only genre left, so any publisher who changes his mind has to end up here.
    mS->forschung_GenreExist[3] = true;
    auto publishers = world().all<publisherScript>();
    UpdatePublisher();
    // One month may win over just a few of the 28 publishers. Only the 3000 months below bring in
    // all of them.
    EXPECT_LT(std::count_if(publishers.begin(), publishers.end(), [](auto& p) { return p.genre == 3; }), 8);
    for (int month = 0; month < 3000; ++month)
        UpdatePublisher();
    for (const publisherScript& publisher : publishers)
        EXPECT_EQ(publisher.genre, 3) << publisher.publisherName;
}

TEST_F(Upkeep, CopyProtectionWearsOff) {
    mS->kopierschutz_exist.assign(Licences::systems, 0);
    mS->kopierschutz_exist[1] = mS->kopierschutz_exist[2] = 1;
    mS->kopierschutz_leistung.assign(Licences::systems, 50);
    // Already at the lowest strength, which a further month must not lower to 0.
    mS->kopierschutz_leistung[2] = 1;
    Kopierschutz();
    EXPECT_EQ(mS->kopierschutz_leistung[1], 49);
    EXPECT_EQ(mS->kopierschutz_leistung[2], 1);
    EXPECT_EQ(mS->kopierschutz_leistung[3], 50) << "not on the market";
    // This entry isn't marked as existing either, yet it is set to 100 instead of being left at
    // 50.
    EXPECT_EQ(mS->kopierschutz_leistung[19], 100);
}

TEST_F(Upkeep, OtherLicencesEachMonth) {
    int offers = 0;
    std::set<int> names;
    for (int month = 0; month < 100; ++month) {
        // Replaces the offers of the month before. If they stayed, the loop below would count them
        // again each month and the sum would far exceed 1000, which is about ten a month.
        Lizenzen();
        for (int name = 0; name < Licences::count; ++name) {
            if (!mS->lizenz_angebot[size_t(name)]) continue;
            ++offers;
            names.insert(name);
            // The list has room for entries without a name, and these must not be offered.
            ASSERT_NE(tS->lizenz[name], "");
        }
    }
    EXPECT_NEAR(offers, 1000, 150);
    EXPECT_GT(names.size(), 500u);
}

// Whoever starts out has nothing but publishers to sell his first game.
TEST_F(Upkeep, SomePublisherTakesAnything) {
    EXPECT_EQ(Count<publisherScript>(), 28);
    int least = 100;
    for (const publisherScript& publisher : world().all<publisherScript>())
        least = std::min(least, publisher.mindestSpielspass);
    EXPECT_LE(least, 1);
}

} // namespace
