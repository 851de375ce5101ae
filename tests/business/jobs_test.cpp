/*
 * Plays the work that rooms do besides making games, from the press that starts a job to the
 * booking of its price or pay. The four jobs in the table share one fixture and one test, while
 * engines, help between rooms and contracts have their own. A test starts a job through an option
 * of the room, lets time run until a condition holds, and sits through the dialogs that come up.
 * Money is checked against the yearly balance `jb`, and half-done work is saved on the way.
 */
#include "company/states/contracts.hpp"
#include "contracts/auftragScript.hpp"
#include "events/offers.hpp"
#include "games/newGameScript.hpp"
#include "player.hpp"
#include "research/engineScript.hpp"
#include "robot/grown.hpp"
#include "rooms/roomTask.hpp"
#include "saved.hpp"

// What rooms do besides making games, played by buttons.

namespace {

using namespace RoomType;
// Outlives the single tests, each of which has its own Player. The table below needs it because
// its functions can't capture anything.
const Main<mainScript> mS_;

// Adds up everybody in the training room, so the test needn't know who learns. Gains of people in
// other rooms don't count.
double Programming() {
    double sum = 0;
    for (const characterScript& one : world().all<characterScript>())
        if (one.roomID == RoomOf(training).ID) sum += one.programmierung;
    return sum;
}

// One row of the table. The test compares `effect` before and after the work, so it must return
// something that the finished job raises, whatever its unit.
struct Job {
    const char* name;
    InRoom room;
    std::vector<std::string> presses;
    int category;       // under which it is paid
    double (*effect)(); // grows by it
};
void PrintTo(const Job& job, std::ostream* out) {
    *out << job.name;
}
const Job jobs[] = {
    {"Research",
     {research, "Thema"},
     {"#0"},
     AusgabenForschung,
     [] { return double(std::ranges::count(mS_->forschung_themen, 1)); }},
    {"Training", {training, "Training"}, {"#0"}, AusgabenTraining, Programming},
    {"Fans", {support, "Support"}, {"#0"}, AusgabenSupport, [] { return double(mS_->fans); }},
    {"Marketing",
     {marketing, "Marketing"},
     {"GAMES", "#0"},
     AusgabenMarketing,
     [] { return double(GameNamed("Slow").marketing); }},
};

// The game "Slow" stands in the second development room, as rooms are counted from 0. The
// marketing row looks it up by this name, so the two must stay the same.
struct RoomJob : testing::TestWithParam<Job> {
    RoomJob() {
        Grow(player, Growth::staff);
        StartGame(player, RoomOf(development, 1), {.name = "Slow"}); // nobody works there
    }
    roomScript& Room() const { return RoomOf(GetParam().room.typ); }
    // Returns the price, and checks that the money fell by just what the category grew: with 1000
    // before and 900 after, 100 must have been booked. Waiting dialogs are closed before the first
    // reading, so that whatever they book isn't taken for the price.
    int64_t Start() {
        SitThrough(player);
        const int64_t money = mS_->money, booked = mS_->jb[GetParam().category];
        ChooseOption(player, Room(), GetParam().room.option);
        player.pressAll(GetParam().presses);
        EXPECT_EQ(money - mS_->money, mS_->jb[GetParam().category] - booked);
        return money - mS_->money;
    }
    Player player;
};

TEST_P(RoomJob, IsPaidCancelledSavedHalfDoneAndFinished) {
    const int64_t price = Start(), paid = mS_->money;
    ASSERT_GT(price, 0);
    // Cancelling may give back anything from nothing to the whole price, but no more than was
    // paid.
    ChooseOption(player, Room(), "Abbrechen");
    EXPECT_FALSE(Room().IsOnWork());
    EXPECT_GE(mS_->money, paid);
    EXPECT_LE(mS_->money, paid + price);

    // Measured after the cancelled attempt, so that only the second, finished one can make the
    // difference.
    const double before = GetParam().effect();
    Start();
    ASSERT_TRUE(player.playUntil([&] { return Room().JobAs<RoomTask>()->GetFortschritt() > 30; }));
    ExpectSurvivesSaving(player);
    ASSERT_TRUE(Room().IsOnWork());
    player.playUntil([&] { return !Room().IsOnWork(); });
    SitThrough(player);
    EXPECT_GT(GetParam().effect(), before);
}
INSTANTIATE_TEST_SUITE_P(Played, RoomJob, testing::ValuesIn(jobs),
                         [](const auto& one) { return one.param.name; });

TEST(OwnEngine, IsMadeSavedHalfDoneAndUsed) {
    Player player;
    Grow(player, Growth::staff);
    // Counts as researched from here on, so that "Scrolling" can be chosen below. The same index
    // is checked in the new game at the end.
    mS_->forschung_Features[1] = 1; // scrolling
    ChooseOption(player, RoomOf(development), "Engine");
    player.press("NEW_ENGINE");
    player.type("Typed", "Treadmill");
    player.pressAll({"GENRE", "#0", "FEATURES", "Scrolling", "JA", "JA"});
    ASSERT_TRUE(
        player.playUntil([] { return RoomOf(development).JobAs<engineScript>()->arbeitspunkte > 0; }));
    ExpectSurvivesSaving(player);
    player.playUntil([] { return !RoomOf(development).IsOnWork(); });
    SitThrough(player);

    ChooseOption(player, RoomOf(development), "Game");
    // Choosing the engine for a new game must bring its features along.
    player.pressAll({"ENGINE", "Treadmill"});
    EXPECT_TRUE(Main<newGameScript>()->gS_->features[1]);
}

TEST(Cooperation, LetsOneRoomWorkOnAnothersGameUntilItIsCalledOff) {
    Player player;
    Grow(player, Growth::staff);
    StartGame(player, RoomOf(development, 1), {.name = "Joint"}); // nobody works there
    ChooseOption(player, RoomOf(development), "SuppDevelopment");
    PressOver(player, RoomOf(development, 1), "Open");
    // Progress can only come from the helping room, since the game's own room is empty.
    ASSERT_TRUE(player.playUntil([] { return GameNamed("Joint").GetFortschritt() > 10; }));
    ExpectSurvivesSaving(player);

    ChooseOption(player, RoomOf(development), "SuppAbbrechen");
    const int progress = GameNamed("Joint").GetFortschritt();
    const int month = mS_->monat;
    // Waits for another month rather than a later one, so it also ends when December turns into
    // January. The progress must then be exactly what it was at the calling off.
    player.playUntil([&] { return mS_->monat != month; });
    EXPECT_FALSE(RoomOf(development).IsOnWork());
    EXPECT_TRUE(RoomOf(development, 1).IsOnWork());
    EXPECT_EQ(GameNamed("Joint").GetFortschritt(), progress);
}

TEST(ContractWork, KeepsItsHelpersWhenItRepeats) {
    Player player;
    Grow(player, Growth::staff);
    // More than one offer is needed, or there would be nothing to repeat with.
    for (int offer = 0; offer < 3; ++offer)
        Auftrag(true);
    SitThrough(player);
    roomScript &helper = RoomOf(development), &room = RoomOf(development, 1);
    ChooseOption(player, room, "Auftragsarbeit");
    player.pressAll({"NORMAL", "Automatic", "#0", "JA"});
    ChooseOption(player, helper, "SuppDevelopment");
    PressOver(player, room, "Open");

    const int first = room.auftragID;
    auftragScript& job = *room.JobAs<auftragScript>();
    // Leaves 20 points to do, so with 500 wanted it would stand at 480. The end then comes through
    // ordinary work.
    job.auftragspunkte = job.auftragspunkteMax - 20;
    // Between two contracts the room may have none, which is -1, so a mere change of the number
    // isn't enough.
    ASSERT_TRUE(player.playUntil([&] { return room.auftragID != first && room.auftragID != -1; }));
    player.wait(0.5f);
    EXPECT_EQ(helper.suppDev, room.ID);
    EXPECT_EQ(helper.auftragID, room.auftragID);

    // Without the repetition the room falls idle after this contract, and the helper must stop
    // with it.
    ChooseOption(player, room, "EndAuto");
    auftragScript& last = *room.JobAs<auftragScript>();
    last.auftragspunkte = last.auftragspunkteMax - 20;
    player.playUntil([&] { return !room.IsOnWork(); });
    SitThrough(player);
    player.wait(0.5f);
    EXPECT_FALSE(helper.IsOnWork());
}

TEST(ContractWork, PaysOrFinesExactlyOnce) {
    Player player;
    Grow(player, Growth::staff);
    const auto accept = [&](int room) -> auftragScript& {
        Auftrag(true);
        SitThrough(player);
        ChooseOption(player, RoomOf(development, room), "Auftragsarbeit");
        player.pressAll({"NORMAL", "#0", "JA"});
        return *RoomOf(development, room).JobAs<auftragScript>();
    };

    auftragScript& done = accept(0);
    done.auftragspunkte = done.auftragspunkteMax - 20;
    const int pay = done.gehalt;
    ExpectSurvivesSaving(player);
    player.playUntil([] { return !RoomOf(development).IsOnWork(); });
    SitThrough(player);
    // Compares the whole year's sum, so a second payment would show.
    EXPECT_EQ(mS_->jb[UmsatzAuftrag], pay);

    const int penalty = accept(1).strafe; // nobody works there
    // At 0 weeks the contract isn't fined yet. Other expenses up to here are taken into `before`,
    // which leaves the penalty alone in the difference.
    ASSERT_TRUE(player.playUntil([] { return RoomOf(development, 1).JobAs<auftragScript>()->wochen == 0; }));
    SitThrough(player);
    const int64_t before = mS_->jb[AusgabenSonstiges];
    ASSERT_TRUE(player.playUntil(MenuState::contractPenalty));
    SitThrough(player);
    EXPECT_EQ(mS_->jb[AusgabenSonstiges] - before, penalty);
    EXPECT_FALSE(RoomOf(development, 1).IsOnWork());
}

} // namespace
