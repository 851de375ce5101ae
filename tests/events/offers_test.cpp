/*
 * Checks the contracts and publishing offers on the market: how many there are, what they ask and
 * what they pay. The terms are drawn at random, so the tests draw many and compare the limits, or
 * work back from the pay to the whole number behind it. Draw replaces all contracts of a kind,
 * while Auftrag, Auftragsspiele and Produktionsauftrag are called once for each month. What is set
 * in mS has to be set before drawing, because the terms follow from it.
 */
#include "company/fromPrefab.hpp"
#include "contracts/auftragScript.hpp"
#include "contracts/auftragsspielScript.hpp"
#include "contracts/produktionsAuftragScript.hpp"
#include "events/offers.hpp"
#include "games/gameScript.hpp"
#include "market/marketStage.hpp"
#include "market/platformScript.hpp"
#include <algorithm>
#include <cmath>
#include <set>

namespace {

struct Offers : MarketStage {
    // All contracts of a kind leave, and so many new ones are on the market.
    template <class Kind> std::vector<Kind*> Draw(int count) {
        for (Kind& old : world().all<Kind>())
            old.object().destroy();
        std::vector<Kind*> drawn;
        for (int i = 0; i < count; ++i)
            drawn.push_back(&FromPrefab<Kind>());
        // Starts the new ones without a frame, so their terms can be read as soon as Draw returns.
        world().startWaiting();
        return drawn;
    }
};

TEST_F(Offers, ComeByReputationAndOnlyWhileThereIsRoom) {
    // Room is judged before the new ones come: with 19 there, up to 11 more may follow, with 20
    // none. Force brings exactly one past a full market, but not past a lull.
    const struct {
        const char* why;
        float fame;
        int lull, already;
        bool force;
        int least, most; // new ones in a month
    } cases[] = {
        {"unknown", 9.9f, 0, 0, false, 0, 1}, {"famous", 100, 0, 19, false, 1, 11},
        {"no room", 100, 0, 20, false, 0, 0}, {"forced in", 0, 0, 20, true, 1, 1},
        {"a lull", 100, 1, 0, false, 0, 0},   {"a lull, forced", 100, 1, 0, true, 0, 0},
    };
    for (const auto& c : cases) {
        mS->auftragsFame = c.fame;
        mS->auftragsflaute = c.lull;
        std::set<int> seen;
        // So many months make it nearly certain that the usual numbers all turn up at least once.
        for (int month = 0; month < 300; ++month) {
            // They are taken, so none of them leaves.
            for (auftragScript* taken : Draw<auftragScript>(c.already))
                taken->roomID = 5;
            Auftrag(c.force);
            seen.insert(Count<auftragScript>() - c.already);
        }
        EXPECT_EQ(*seen.begin(), c.least) << c.why;
        // The largest numbers are rare, so for a most of 11 it is enough to have seen 8; the upper
        // limit itself is checked strictly below.
        EXPECT_GE(*seen.rbegin(), std::min(c.most, 8)) << c.why;
        EXPECT_LE(*seen.rbegin(), c.most) << c.why;
    }
}

TEST_F(Offers, SettleInTheFirstYears) {
    // The plus turns each lambda into a plain function pointer; without it the three would have
    // different types and could not stand in one list.
    for (auto trade :
         {+[] { Auftrag(false); }, +[] { Auftragsspiele(false); }, +[] { Produktionsauftrag(); }})
        for (int month = 0; month < 120; ++month)
            trade();
    world().startWaiting();
    mS->freischaltungRoomProduktion = true;
    monS->CalcAmountAuftraege();
    for (int offers :
         {monS->amountAuftraegeProgrammierung, monS->amountAuftragsSpiele, monS->amountAuftraegeProduktion}) {
        EXPECT_GE(offers, 1);
        EXPECT_LE(offers, 12);
    }
    // Without the room for production its orders are not counted, although they are still on the
    // market.
    mS->freischaltungRoomProduktion = false;
    monS->CalcAmountAuftraege();
    EXPECT_EQ(monS->amountAuftraegeProduktion, 0);
}

// In year 10 a job pays 30 % × 10 = 3 times what it did in its first; the reputation adds a fifth.
TEST_F(Offers, TermsOfWorkAndOfCopies) {
    // For the first case the lowest pay is 10 × 3750 = 37500, and with the fifth for the
    // reputation 45000.
    const struct {
        int difficulty, year, workRate, copyRate; // dollars for each step of pay, of which there are 10 to 49
    } cases[] = {{1, 10, 3750, 2250}, {0, 40, 18600, 12000}, {3, 55, 5400, 3000}};
    mS->auftragsFame = 10;
    for (const auto& c : cases) {
        SCOPED_TRACE(c.year);
        mS->schwierigkeit = c.difficulty;
        mS->jahr = c.year;
        std::set<int> ids, weeks, steps;
        // Works back from the pay to the step and returns the pay without the reputation, from
        // which the other terms are derived. Only a whole step shows that rate and factor are
        // right.
        auto check = [&](const Contract& contract, int rate) {
            const double step = contract.gehalt / 1.2 / rate;
            EXPECT_NEAR(step, std::round(step), 0.001);
            const double base = std::round(step) * rate;
            // The penalty is a tenth to a half of the base, with a dollar to spare for rounding.
            EXPECT_GE(contract.strafe, base * 0.1 - 1);
            EXPECT_LE(contract.strafe, base * 0.5 + 1);
            EXPECT_NE(contract.auftraggeber, "");
            EXPECT_EQ(contract.roomID, -1);
            weeks.insert(contract.wochen);
            steps.insert(int(std::round(step)));
            return base;
        };
        for (auftragScript* job : Draw<auftragScript>(400)) {
            const double base = check(*job, c.workRate);
            // A base of 37500 at difficulty 1 gives 37500 / 125 × 2 = 600 points.
            EXPECT_EQ(job->auftragspunkteMax, int(base) / 125 * (c.difficulty + 1));
            // The client's numbers begin at 1, the list of names at 0.
            EXPECT_EQ(job->auftraggeber, tS->publisher[job->auftraggeberID - 1]);
            EXPECT_TRUE(world().find<auftragScript>(job->ID));
            EXPECT_NE(tS->auftragsarbeit[job->typ], "");
            ids.insert(job->ID);
        }
        EXPECT_EQ(ids.size(), 400u);
        for (auto* order : Draw<produktionsAuftragScript>(400)) {
            const double base = check(*order, c.copyRate);
            const int unit = 1000 * (c.difficulty + 1);
            EXPECT_EQ(order->auftragspunkteMax % unit, 0);
            // Whole units are asked for, so one unit is allowed for rounding down: a base of 22500
            // gives 112.5, of which 112 may remain.
            EXPECT_GE(order->auftragspunkteMax, (base * 5 / 1000 - 1) * unit);
            EXPECT_LE(order->auftragspunkteMax, base * 10 / 1000 * unit);
        }
        // The sets are sorted, so their ends are the smallest and largest values drawn. Both
        // limits have to be reached, not just kept.
        EXPECT_EQ(*weeks.begin(), 4);
        EXPECT_EQ(*weeks.rbegin(), 20);
        EXPECT_EQ(*steps.begin(), 10);
        EXPECT_EQ(*steps.rbegin(), 49);
    }
}

TEST_F(Offers, ContractGamesGrowWithTheYears) {
    const struct {
        int year, biggest, most; // the largest size and the highest score asked for
    } cases[] = {{1, 0, 52}, {3, 1, 62}, {5, 2, 72}, {7, 3, 82}, {8, 4, 95}, {30, 4, 95}};
    platformScript::Create(platformScript::PC).complete = true;
    for (const auto& c : cases) {
        SCOPED_TRACE(c.year);
        mS->jahr = c.year;
        int biggest = 0, most = 0, subscriptions = 0;
        for (auto* offer : Draw<auftragsspielScript>(500)) {
            biggest = std::max(biggest, offer->size);
            most = std::max(most, offer->bewertung);
            subscriptions += offer->typ == GameType::abo;
            EXPECT_NE(offer->gameName, "");
            EXPECT_TRUE(mS->forschung_GenreExist[size_t(offer->genre)]);
            EXPECT_EQ(offer->platform, platformScript::PC);
            EXPECT_TRUE(world().find<publisherScript>(offer->publisher));
            // What is left after the year and 15 weeks for each step of size is chance, from 0 to
            // 14. In year 3 a game of size 1 gets 3 + 30 = 33 to 47 weeks.
            const int weeks = offer->wochen - c.year - 15 * (offer->size + 1);
            EXPECT_TRUE(weeks >= 0 && weeks <= 14) << weeks;
        }
        EXPECT_EQ(biggest, c.biggest);
        EXPECT_EQ(most, c.most);
        // Of the years in the table only 30 is late enough for subscriptions, and there at least
        // one of 500 has to be one.
        EXPECT_EQ(subscriptions > 0, c.year >= 22);
    }
}

TEST_F(Offers, WhatAContractGamePays) {
    mS->devKostenTyp = {1000, 2000, 3000};
    mS->devKostenSize = {3000, 5000, 7000, 9000, 11000};
    // In the first year the games have the smallest size, so only the entries 1000 and 3000 count.
    // A cost of 5000 instead would leave 4000 over, which is no multiple of 5000.
    mS->jahr = 1;
    mS->schwierigkeit = 1;
    mS->auftragsFame = 50;
    for (auto* offer : Draw<auftragsspielScript>(50)) {
        // Twice the cost for the difficulty, the score, and up to nine times 5000; twice for the reputation.
        const double extra = (offer->gehalt / 1.7 / 2 - 2 * (1000 + 3000) - offer->bewertung * 3000) / 5000;
        EXPECT_NEAR(extra, std::round(extra), 0.001);
        EXPECT_TRUE(extra > -0.001 && extra < 9.001) << extra;
    }
}

TEST_F(Offers, ContractGamesFitTheirPlatform) {
    mS->jahr = 20;
    platformScript& old = platformScript::Create(1);
    old.removed = true;
    platformScript& own = platformScript::Create(501);
    own.player = true;
    for (auto* offer : Draw<auftragsspielScript>(50))
        EXPECT_EQ(offer->platform, platformScript::PC) << "neither the old one nor the player's";
    // As soon as a platform fits, all offers go to it. By the year alone sizes up to 4 would be
    // possible; the platform's limit of 2 also holds the score to 72.
    platformScript::Create(2).maxSize = 2;
    for (auto* offer : Draw<auftragsspielScript>(100)) {
        EXPECT_EQ(offer->platform, 2);
        EXPECT_LE(offer->size, 2);
        EXPECT_LE(offer->bewertung, 72);
    }
}

TEST_F(Offers, GamesWaitForAPublisherForTwoYearsAtMost) {
    // A finished game that is offered to publishers, as if it came from the given year.
    auto offer = [&](int year) -> gameScript& {
        gameScript& game = FromPrefab<gameScript>();
        game.fertig = true;
        game.publisherAnteil = 30;
        game.jahr = year;
        return game;
    };
    std::vector<gameScript*> fresh;
    for (int i = 0; i < 1000; ++i)
        fresh.push_back(&offer(mS->jahr - 1));
    gameScript& old = offer(mS->jahr - 2);
    gameScript& polished = offer(mS->jahr - 2);
    // Keeps a game out of the count and from being published, however old it is. The count is thus
    // 1000 fresh ones and the old one.
    polished.warteAufAbschluss = true;
    mS->freischaltungRoomProduktion = true;
    monS->CalcAmountAuftraege();
    EXPECT_EQ(monS->amountAuftraegePublishingAngebote, 1001);

    RemovePublishingAngebote();
    EXPECT_TRUE(old.veroeffentlicht);
    EXPECT_TRUE(world().find<publisherScript>(old.publisherID))
        << "without a publisher it would sell no copy";
    EXPECT_FALSE(polished.veroeffentlicht);
    // About 9 in 100 of the fresh games find a publisher in one call. The margin of 30 is more
    // than three times the usual spread of about 9.
    EXPECT_NEAR(std::ranges::count(fresh, true, &gameScript::veroeffentlicht), 90, 30);
}

} // namespace
