/*
 * Checks when CheckFreischaltung opens one of the unlock flags in mS, and what Condition says
 * about a flag that is still shut. Opening a flag also sets menuState to unlocked, and nothing
 * further opens until that window is gone. The tests therefore put menuState back to none before
 * they expect another unlock. Fans, money, research, dates and games in the world are the inputs.
 */
#include "bareStudio.hpp"
#include "company/states/messages.hpp"
#include "events/freischaltungScript.hpp"
#include "games/gameScript.hpp"
#include "text/condition.hpp"
#include <functional>
#include <gtest/gtest.h>

namespace {

using U = Unlocks;

struct UnlocksTest : testing::Test {
    BareStudio studio;
    Main<mainScript> mS;
    Main<freischaltungScript> unlocks;

    // Another studio's is one that the player releases.
    gameScript& AddGame(bool released, int npc = -1) {
        // The tag matters as much as the script: the table test finds the games of the previous
        // case by it, and an untagged game would live on and spoil the next one.
        gameScript& game = world().make("Game").add<gameScript>();
        game.object().retag(gameScript::tag);
        // Set for another studio's game too, so npcID alone tells the two apart.
        game.playerGame = true;
        game.veroeffentlicht = released;
        game.npcID = npc;
        return game;
    }
    void AddReviewed(float score) {
        gameScript& game = AddGame(true);
        game.review = true;
        game.wertungGesamt = score;
    }
    // Goes through pointers to members, so a flag added to unlockFlags is covered without a change
    // here.
    void Set(bool open) {
        for (auto flag : unlockFlags)
            (*mS).*flag = open;
    }
};

TEST_F(UnlocksTest, EachHasItsCondition) {
    // Neighbouring cases stand on both sides of a limit: 4999 fans are too few and 5000 enough.
    // Bugs of 49.4 keep alpha testing shut and 49.6 open it, so that limit lies between the two,
    // whereas a rating of 69.9 isn't rounded up to the 70 that a successor needs. Games of other
    // studios count for the research room, but neither for alpha testing nor for the second
    // platform.
    const struct {
        bool U::*flag;
        bool opens;
        std::function<void()> given;
    } cases[] = {
        {&U::freischaltungRoomSupport, false, [&] { mS->fans = 4999; }},
        {&U::freischaltungRoomSupport, true, [&] { mS->fans = 5000; }},
        {&U::freischaltungRoomForschung, false, [&] { AddGame(false); }},
        {&U::freischaltungRoomForschung, true, [&] { AddGame(true, 3); }},
        {&U::freischaltungRoomAlphaTesting, false, [&] { AddGame(false).pointsBugs = 49.4f; }},
        {&U::freischaltungRoomAlphaTesting, false, [&] { AddGame(false, 3).pointsBugs = 90; }},
        {&U::freischaltungRoomAlphaTesting, true, [&] { AddGame(false).pointsBugs = 49.6f; }},
        {&U::freischaltungNachfolger, false, [&] { AddGame(true).wertungGesamt = 90; }}, // not reviewed yet
        {&U::freischaltungNachfolger, false, [&] { AddReviewed(69.9f); }},
        {&U::freischaltungNachfolger, true, [&] { AddReviewed(70); }},
        {&U::freischaltungPlatform2, false, [&] { AddGame(true), AddGame(true, 3); }},
        {&U::freischaltungPlatform2, true, [&] { AddGame(true), AddGame(true); }},
        {&U::freischaltungEngine, false, [&] { mS->forschung_Features[4] = 0; }}, // the two of the start
        {&U::freischaltungEngine, true, [&] { mS->forschung_Features[4] = 1; }},
        {&U::freischaltungLizenz, true, [&] { mS->money = 1'000'000, mS->kredit = 1; }},
        {&U::freischaltungRoomProduktion, false, [&] { mS->money = 1'000'000, mS->kredit = 1; }},
        {&U::freischaltungRoomTraining, false, [] {}}, // still in the first building
        {&U::freischaltungRoomMarketing, false, [&] { studio.SetDate(1982, 1, 1); }},
        {&U::freischaltungRoomMarketing, true, [&] { studio.SetDate(1982, 1, 2); }},
        {&U::freischaltungRoomServerRaum, true, [&] { mS->forschung_Features[16] = 1; }},
    };
    for (size_t i = 0; i < std::size(cases); ++i) {
        SCOPED_TRACE(i);
        // Only games, the menu and the flags are reset between cases. Fans, money, research and
        // the date carry over, so a case that depends on one of them has to set it itself.
        for (Object& game : world().tagged(gameScript::tag))
            game.destroy();
        mS->menuState = MenuState::none;
        // Every flag but the one in question is open, so nothing else can unlock and take the
        // window in its place.
        Set(true);
        (*mS).*cases[i].flag = false;
        cases[i].given();
        unlocks->CheckFreischaltung();
        EXPECT_EQ((*mS).*cases[i].flag, cases[i].opens);
        // Checks the announcement as well: a flag that stays shut must not bring up the window.
        EXPECT_EQ(mS->menuState, cases[i].opens ? MenuState::unlocked : MenuState::none);
    }
}

TEST_F(UnlocksTest, SayWhenTheWorldWillHaveWhatTheyNeed) {
    // Year 21 is 2000 and year 22 is 2001. The first entry has the same number but is about a
    // genre. If its kind were ignored, the feature would seem to have arrived in 2000 and the text
    // would lack its year in January 2001.
    mS->history = {{{21, 2}, HistoryEvent::Genre, Feature::online},
                   {{22, 2}, HistoryEvent::Feature, Feature::online}};
    const std::string& needed = studio.tS->freischaltung_Short[15];
    studio.SetDate(2001, 1);
    EXPECT_EQ(Condition(&U::freischaltungRoomServerRaum), needed + " (2001)");
    // The month of the event already counts as arrived, so the year disappears in February 2001.
    studio.SetDate(2001, 2);
    EXPECT_EQ(Condition(&U::freischaltungRoomServerRaum), needed);
}

TEST_F(UnlocksTest, OneAfterTheOther) {
    // Enough for the support room, while the money below is enough for licences. Both conditions
    // hold from the first call on, so only the open window can delay the second unlock.
    mS->fans = 5000;
    mS->money = 250'000;
    unlocks->CheckFreischaltung();
    unlocks->CheckFreischaltung(); // the first is still being read
    EXPECT_TRUE(mS->freischaltungRoomSupport);
    EXPECT_EQ(mS->freischaltungString, studio.tS->freischaltung_Text[12]);
    EXPECT_EQ(unlocks->GetFreischaltungen(), 1);
    // Stands for the player closing the window. The next call then finds the licences still due.
    mS->menuState = MenuState::none;
    unlocks->CheckFreischaltung();
    EXPECT_TRUE(mS->freischaltungLizenz);
    EXPECT_EQ(mS->freischaltungString, studio.tS->freischaltung_Text[6]);
}

} // namespace
