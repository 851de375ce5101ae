/*
 * Lets months pass with UpdateZufall and watches eight counters in Market, each holding the months
 * that its event still lasts. NextEvent clears them all and runs until one is above zero, which
 * gives a test a fresh event and its full length. From there the tests check duration, effects,
 * the conditions for an event and the window that announces it.
 */
#include "company/kinds.hpp"
#include "company/states/concept.hpp"
#include "company/states/messages.hpp"
#include "events/worldEvents.hpp"
#include "market/marketStage.hpp"
#include "market/platformScript.hpp"
#include <algorithm>
#include <map>

namespace {

using Counter = int Market::*;
// The order matters: the duration test expects the first four to last up to longestBad months and
// the other four up to longestGood.
constexpr Counter counters[] = {&Market::bankenkrise,    &Market::legenden,        &Market::mitarbeitermangel,
                                &Market::gameCrash,      &Market::gameBoom,        &Market::strom,
                                &Market::auftragsflaute, &Market::konsoleProdCosts};

struct WorldEvents : MarketStage {
    // Lets months pass until an event has begun, and gives its counter.
    Counter NextEvent() {
        // A running event keeps others from starting, so all are cut off here. This only zeroes
        // the counters and doesn't run the end of an event.
        for (Counter counter : counters)
            *mS.*counter = 0;
        // The limit ends the search with nullptr if no event can come, where an endless loop would
        // hang the test.
        for (int month = 0; month < 100000; ++month) {
            UpdateZufall();
            for (Counter counter : counters)
                if (*mS.*counter > 0) return counter;
        }
        return nullptr;
    }
};

TEST_F(WorldEvents, LastByDifficultyAndOneAtATime) {
    // Each step of difficulty adds a month to the longest bad events and takes one from the
    // others, starting at 11: difficulty 3 gives 11 + 3 = 14 and 11 - 3 = 8.
    const struct {
        int difficulty, longestBad, longestGood;
    } cases[] = {{0, 11, 11}, {1, 12, 10}, {3, 14, 8}};
    // The power event needs both of these. Without them its entry would stay empty and fail below.
    mS->freischaltungRoomServerRaum = true;
    mS->forschung_FeaturesExist[Feature::online] = true;
    for (const auto& c : cases) {
        mS->schwierigkeit = c.difficulty;
        std::map<int, std::pair<int, int>> lengths; // of each event, the shortest and the longest
        for (int i = 0; i < 1500; ++i) {
            const Counter begun = NextEvent();
            const int which = int(std::ranges::find(counters, begun) - std::begin(counters));
            // On the first occurrence the length becomes both the shortest and the longest. Later
            // try_emplace leaves the entry alone and just returns it, and the next two lines widen
            // it.
            auto [length, first] = lengths.try_emplace(which, *mS.*begun, *mS.*begun);
            length->second.first = std::min(length->second.first, *mS.*begun);
            length->second.second = std::max(length->second.second, *mS.*begun);
            int running = 0;
            for (Counter counter : counters)
                running += *mS.*counter > 0;
            ASSERT_EQ(running, 1);
        }
        // Every event can be as short as 3 months, whatever the difficulty.
        for (int which = 0; which < 8; ++which)
            EXPECT_EQ(lengths[which], std::pair(3, which < 4 ? c.longestBad : c.longestGood))
                << "event " << which << " at difficulty " << c.difficulty;
    }
}

TEST_F(WorldEvents, CountDownUnlessTheCompanyWantsNone) {
    mS->gameBoom = 2;
    // Stops the countdown as well as new events, so an event that is running is frozen, not ended.
    mS->keinZufall = true;
    UpdateZufall();
    EXPECT_EQ(mS->gameBoom, 2);
    mS->keinZufall = false;
    UpdateZufall();
    UpdateZufall();
    for (Counter counter : counters)
        EXPECT_EQ(*mS.*counter, 0) << "nothing begins in the month in which an event ends";
}

TEST_F(WorldEvents, PowerMattersOnlyToThoseWithServers) {
    mS->freischaltungRoomServerRaum = true;
    // The server room alone isn't enough: as long as the world has no online feature, the power
    // event stays away.
    mS->forschung_FeaturesExist[Feature::online] = false;
    for (int i = 0; i < 300; ++i)
        ASSERT_NE(NextEvent(), &Market::strom);
}

TEST_F(WorldEvents, ScarcePartsMakeConsolesDearer) {
    platformScript& console = platformScript::Create(501);
    console.produktionsKosten = 200;
    while (NextEvent() != &Market::konsoleProdCosts)
        console.produktionsKosten = 200;
    // The cost rises by half, from 200 to 300, in the month in which the event begins.
    EXPECT_EQ(console.produktionsKosten, 300);
    // Lets the event run out by itself. NextEvent would zero the counter instead, and the way back
    // to 200 would go untested.
    while (mS->konsoleProdCosts > 0)
        UpdateZufall();
    EXPECT_EQ(console.produktionsKosten, 200);
}

TEST_F(WorldEvents, TellThemselvesOnceIfNothingElseIsOpen) {
    // Any open window will do. The event still begins, but it must not push that window aside.
    mS->menuState = MenuState::wizardIdea;
    NextEvent();
    EXPECT_EQ(mS->menuState, MenuState::wizardIdea);
    mS->menuState = MenuState::none;
    UpdateZufall();
    EXPECT_EQ(mS->menuState, MenuState::none) << "its window doesn't come later";

    // Each event leaves its window open, and the next one would then go unannounced, so the menu
    // is cleared before every further try.
    while (NextEvent() != &Market::gameBoom)
        mS->menuState = MenuState::none;
    EXPECT_EQ(mS->menuState, MenuState::worldEvent);
    EXPECT_EQ(mS->eventTitle, tS->text[623]);
}

} // namespace
