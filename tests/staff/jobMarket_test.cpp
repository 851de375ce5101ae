/*
 * Draws many applicants and checks how many come and leave, how skills, demands and salaries
 * follow from the office's quality, and when legends appear. Draw empties the market and refills
 * it through Apply, whose results depend on fields of mS, so a test sets those first. Where chance
 * decides, the bounds are tolerances around an expected mean.
 */
#include "company/kinds.hpp"
#include "player.hpp"
#include "staff/freePersonalScript.hpp"
#include "staff/jobMarket.hpp"
#include "staff/looks.hpp"
#include <set>

namespace {

struct JobMarket : testing::Test, Player {
    JobMarket() { found("Moonbase"); }

    // Handles and not plain pointers: one taken before a month turns becomes empty when its
    // applicant leaves, which is how the departures are counted.
    std::vector<Ref<freePersonalScript>> Applicants() {
        std::vector<Ref<freePersonalScript>> all;
        for (freePersonalScript& one : world.all<freePersonalScript>())
            all.emplace_back(one);
        return all;
    }
    // In place of those who were there.
    std::vector<Ref<freePersonalScript>> Draw(int count) {
        for (Object& one : world.tagged(freePersonalScript::tag))
            one.destroy();
        // The frame that clears away the old applicants may work the quality out afresh, so the
        // test's own value is put back before anybody applies.
        const int quality = mS->roomQualitaet;
        frame(0);
        mS->roomQualitaet = quality;
        for (int i = 0; i < count; ++i)
            freePersonalScript::Apply();
        return Applicants();
    }
};

TEST_F(JobMarket, PeopleComeWhileTheOfficeDrawsMoreAndOneAtMostLeaves) {
    EXPECT_EQ(Applicants().size(), 5u);
    for (const auto& one : Applicants())
        EXPECT_EQ(one->verlangt, 0);

    constexpr int months = 100;
    // Pairs around a limit that rises with quality: at 0, two waiting still draw more and three
    // don't; seven do at 200, eight don't at 224. A shortage stops newcomers even with two
    // waiting.
    const struct {
        int waiting, quality, shortage;
        bool grows;
    } cases[] = {{2, 0, 0, true},    {3, 0, 0, false},   {7, 200, 0, true},
                 {8, 224, 0, false}, {2, 200, 1, false}, {250, 9000, 0, false}};
    for (const auto& [waiting, quality, shortage, grows] : cases) {
        SCOPED_TRACE(waiting);
        int came = 0, left = 0;
        // With 250 waiting, a departure is practically certain, so three months are enough for
        // this costly case.
        const int tries = waiting > 100 ? 3 : months;
        for (int month = 0; month < tries; ++month) {
            const auto before = Draw(waiting);
            mS->roomQualitaet = quality;
            mS->mitarbeitermangel = shortage;
            NeuesPersonal(false);
            const int gone = int(std::ranges::count_if(before, [](const auto& one) { return !one; }));
            EXPECT_LE(gone, 1);
            left += gone;
            // Adds back whoever left: from 7 to 8 with one gone means that 2 came.
            came += int(Applicants().size()) - waiting + gone;
        }
        EXPECT_NEAR(double(came) / tries, grows ? 2.45 : 0, grows ? 0.4 : 0);
        // The chance that at least one goes if each stays with 0.91: about 0.17 for two waiting
        // and 0.48 for seven.
        EXPECT_NEAR(double(left) / tries, 1 - std::pow(0.91, waiting), 0.17);
    }
}

TEST_F(JobMarket, ABetterOfficeDrawsBetterPeopleWhoAskForIt) {
    for (const auto& [quality, best] : {std::pair(39, 30), {400, 49}, {5000, 75}}) {
        SCOPED_TRACE(quality);
        mS->roomQualitaet = quality;
        std::set<float> masteries;
        for (const Ref<freePersonalScript>& one : Draw(300)) {
            // The highest skill is the trade. It starts at 30 and the others stay below that, so
            // it can't be mistaken.
            const Skill trade =
                *std::ranges::max_element(skillFields, {}, [&](Skill skill) { return *one.*skill; });
            masteries.insert(*one.*trade);
            for (Skill other : skillFields)
                EXPECT_TRUE(other == trade || (*one.*other >= 10 && *one.*other < 30));
            // A trade of 45 asks for about 300, give or take 10.
            EXPECT_NEAR(one->verlangt, 20 * (*one.*trade - 30), 10);
            EXPECT_EQ(one->gehalt, one->GetLevel() * 1000 + 2000);
            EXPECT_TRUE(mS->forschung_GenreExist[size_t(one->spezialgenre)]);
            EXPECT_TRUE(mS->forschung_FeaturesExist[size_t(one->spezialfeature)]);
            // Features from basicSound on go to sound people and to nobody else.
            EXPECT_EQ(one->spezialfeature >= Feature::basicSound, trade == &Skills::sound);
        }
        EXPECT_EQ(std::pair(*masteries.begin(), *masteries.rbegin()), std::pair(30.f, float(best)));
    }
}

TEST_F(JobMarket, LegendsApplyFromTheSecondYearAndEachOnlyOnce) {
    const auto legends = [&](int applicants) {
        std::multiset<std::string> names;
        for (const Ref<freePersonalScript>& one : Draw(applicants)) {
            // The best trade in the test above is 75, so 80 marks a legend.
            if (one->gamedesign < 80) continue;
            names.insert(one->characterName);
            EXPECT_FALSE(IsWoman(one->slot));
            EXPECT_EQ(names.count(one->characterName), 1u);
        }
        return names.size();
    };
    EXPECT_EQ(legends(200), 0u);
    mS->jahr = 2;
    EXPECT_GT(legends(1000), 5u);

    // Both sums cover a hundred markets of ten people, a thousand applicants each, and differ only
    // in legenden.
    size_t usually = 0, inTheirTime = 0;
    for (int i = 0; i < 100; ++i) {
        mS->legenden = 0;
        usually += legends(10);
        mS->legenden = 5;
        inTheirTime += legends(10);
    }
    EXPECT_NEAR(double(usually), 45, 20); // half of the thousand are men
    EXPECT_NEAR(double(inTheirTime), 140, 35);
}

} // namespace
