/*
 * Founds a company the way a player does, by pressing captions and moving sliders page by page,
 * and then compares the choices with mS and the preferences. The steps have to follow the order of
 * the pages, because a caption can only be pressed while its page is open. Two shorter tests open
 * a single page directly to check a changed start year and the limit on skill points.
 */
#include "company/states/title.hpp"
#include "engine/store/preferences.hpp"
#include "interface/page.hpp"
#include "player.hpp"
#include <algorithm>

namespace {

struct NewCompanyTest : testing::Test, Player {};

TEST_F(NewCompanyTest, IsSetUpPageByPage) {
    press("New game");
    type("Company Name", "Nine Lives Software");
    pressAll(
        {"Country", "Sweden", "Gender", "Start conditions", "No tutorial", "No random events", "OK", "Next"});

    // Five points are to be spent, no fewer and no more.
    press("Next");
    // Next refuses to go on while points are left, and its message has to be closed before the
    // sliders can be used.
    EXPECT_EQ(Page()["Text"].text(), "You still have skill points to hand out. Don't be modest.");
    press("OK");
    // Sliders start at 1, so this takes three of the five points. Speed has to use up the rest, or
    // Next would refuse again.
    slide("Game design", 4);
    slide("Speed", 5);
    press("Special genre");
    // The date is only a notice: the genre can be chosen all the same, and is stored as 5 below.
    EXPECT_TRUE(sees("From Y1980 M11 W1")) << "the world doesn't know adventures yet";
    pressAll({"Adventure", "Next", "Fast", "2000", "Hard"});

    // The building has opened, with all that was chosen.
    EXPECT_EQ(world.scene(), "scene002");
    EXPECT_EQ(mS->companyName, "Nine Lives Software");
    EXPECT_EQ(mS->playerName, "The Boss"); // nothing was written
    EXPECT_EQ(mS->firmenStandort, 12);
    EXPECT_EQ(mS->playerCharacter, 1);
    EXPECT_TRUE(mS->tutorialDeaktivieren && mS->keinZufall && !mS->platformZufall);
    EXPECT_FLOAT_EQ(mS->spielgeschwindigkeit, 0.15f);
    // Years count from 1980 as 1, so 2000 is 21.
    EXPECT_EQ(mS->jahr, 21);
    EXPECT_EQ(mS->schwierigkeit, Difficulty::SCHWER);
    EXPECT_EQ(mS->money, 20 * 50000);
    // A start in 2000 opens the server room, but the support room depends on fans, and a new
    // company has none.
    EXPECT_TRUE(mS->freischaltungRoomServerRaum && !mS->freischaltungRoomSupport);
    EXPECT_EQ(preferences().whole("charSkill_gamedesign"), 4);
    EXPECT_EQ(preferences().whole("charSkill_spezialgenre"), 5);
}

TEST_F(NewCompanyTest, ForgetsAnEarlierStartYear) {
    // The late year comes first, so whatever it unlocked has to be gone again after choosing 1980.
    for (const char* year : {"2010", "1980"}) {
        open(MenuState::startYear);
        press(year);
    }
    EXPECT_EQ(mS->moneyFactor, 1);
    EXPECT_FALSE(mS->freischaltungEngine || mS->freischaltungRoomServerRaum);
    EXPECT_EQ(std::count(mS->forschung_Genre.begin(), mS->forschung_Genre.end(), 1), 3);
    EXPECT_LE(std::count(mS->forschung_themen.begin(), mS->forschung_themen.end(), 1), 3);
    EXPECT_EQ(mS->forschung_Sonstiges[0], 1) << "everybody can make the smallest games";
    EXPECT_EQ(mS->forschung_Sonstiges[1], 0);
}

TEST_F(NewCompanyTest, TakesBackPointsThatNobodyHas) {
    open(MenuState::bossSkills);
    slide("Game design", 10);
    // The slider is put back in a later frame, not during the move itself.
    wait(0.3f);
    // All five points on top of the starting 1 make 6, although the slider was pulled to 10.
    EXPECT_EQ(widget("Game design").value(), 6);
    EXPECT_EQ(widget("Points Left").text(), "0");
}

} // namespace
