/*
 * Takes contracts from the list to their payment or penalty, once for development and once for
 * production, and then follows games made to order. The contract tests run for both kinds through
 * the common base `Contract`, with a table for what differs. They empty the market first and put
 * in offers with known terms, so that rows and sums can be foretold. `WorkUntil` lets people work
 * while the calendar stands; tests of deadlines use `playUntil` instead, since weeks have to pass
 * there.
 */
#include "building/construction.hpp"
#include "business/firm.hpp"
#include "company/fromPrefab.hpp"
#include "company/states/contracts.hpp"
#include "company/states/release.hpp"
#include "contracts/auftragScript.hpp"
#include "contracts/auftragsspielScript.hpp"
#include "contracts/produktionsAuftragScript.hpp"
#include "engine/store/preferences.hpp"

// What the studio does to a publisher's order, played by buttons.

namespace {

using namespace RoomType;
namespace M = MenuState;

// Clears the market of one kind, so that the rows a test presses hold its own offers. It is also
// used while a question about an offer is open.
void WithdrawAll(std::string_view tag) {
    for (Object& offer : world().tagged(tag))
        offer.destroy();
}

// Starts the new offer before handing it out, so that the terms a test sets come after whatever
// the start does.
template <class Kind> Contract& Make() {
    Kind& offer = FromPrefab<Kind>();
    world().startWaiting();
    return offer;
}

// What differs between the two kinds. `toList` holds the presses that lead from the room's option
// to the list, and is empty where the option opens it directly.
struct Kind {
    std::string_view tag;
    Contract& (*make)();
    InRoom room;
    std::vector<std::string> toList;
    int smallJob; // work points or copies
    int penaltyNotice;
};
void PrintTo(const Kind& kind, std::ostream* out) {
    *out << kind.tag;
}
const Kind kinds[] = {
    {auftragScript::tag,
     Make<auftragScript>,
     {development, "Auftragsarbeit"},
     {"NORMAL"},
     150,
     M::contractPenalty},
    {produktionsAuftragScript::tag,
     Make<produktionsAuftragScript>,
     {production, "Auftrag"},
     {},
     40'500,
     M::productionPenalty},
};

// `kind` is a member with an initializer, so it is set before the constructor's body uses it. The
// fame starts at 10 to give the later checks a known base, and bookings are forgotten last, after
// the room has been paid.
struct Contracts : Firm, testing::WithParamInterface<Kind> {
    Contracts() {
        Build(kind.room.typ);
        if (Room().TakesStaff()) Staff(Room());
        WithdrawAll(kind.tag);
        mS->auftragsFame = 10;
        ForgetBookings();
    }
    // The penalty is a quarter of the pay: 8000 gives the $2,000 that the tests expect.
    Contract& Offer(int amount, int pay, int weeks = 10) {
        Contract& offer = kind.make();
        offer.auftragspunkteMax = amount;
        offer.gehalt = pay;
        offer.strafe = pay / 4;
        offer.wochen = weeks;
        return offer;
    }
    void OpenList() { Choose(kind.room.typ, kind.room.option, kind.toList); }
    roomScript& Room(int number = 0) const { return RoomOf(kind.room.typ, number); }
    // Null while the room has no contract, as happens between two of them.
    Contract* Job(int room = 0) const { return Room(room).JobAs<Contract>().get(); }

    const Kind& kind = GetParam();
};

TEST_P(Contracts, ArePaidOnceAndFollowEachOtherUntilThatIsCalledOff) {
    // The pays differ, so each sum booked later tells which contract it came from.
    for (int pay : {1000, 2000, 4000})
        Offer(kind.smallJob, pay);
    OpenList();
    player.pressAll({"Automatic", "#0", "NEIN", "#0", "JA"});
    WorkUntil([&] { return Job()->auftragspunkte > 0; });
    ExpectSurvivesSaving(player);
    EXPECT_EQ(Booked(UmsatzAuftrag), 0);

    const size_t history = mS->historyArray.size();
    // The pointer is checked first because the room may be empty for a moment between the first
    // contract and the second.
    WorkUntil([&] { return Job() && Job()->gehalt == 2000; });
    EXPECT_EQ(Booked(UmsatzAuftrag), 1000);
    // Only development writes a finished contract into the history.
    EXPECT_EQ(mS->historyArray.size() - history, kind.room.typ == development ? 1u : 0u);

    // Called off while the second contract is under way. That one is still finished and paid, but
    // the third stays on the market.
    Choose(kind.room.typ, "EndAuto");
    WorkUntil([&] { return !Room().IsOnWork(); });
    EXPECT_FALSE(Room().IsOnWork());
    EXPECT_EQ(Booked(UmsatzAuftrag), 2000);
    EXPECT_EQ(Booked(AusgabenSonstiges), 0);
    EXPECT_EQ(Booked(AusgabenProduktion), 0) << "the client's copies cost nothing";
    // Two finished contracts have raised the fame by half a point in all.
    EXPECT_EQ(mS->auftragsFame, 10.5f);
    EXPECT_EQ(world().tagged(kind.tag).size(), 1u);

    OpenList();
    EXPECT_FALSE(player.widget("Automatic").checked()) << "it wasn't taken by itself";
    player.pressAll({"Automatic", "#0", "JA"});
    WorkUntil([&] { return !Room().IsOnWork(); });
    EXPECT_EQ(Booked(UmsatzAuftrag), 4000) << "the last one, which none follows";
}

TEST_P(Contracts, AreFinedOnceWhenDroppedLateOrLeftWithoutARoom) {
    // Far more work than can be done in the test, so it can only end by being dropped or late.
    const Contract& job = Offer(100'000'000, 8000);
    OpenList();
    player.pressAll({"#0", "JA"});
    WorkUntil([&] { return job.auftragspunkte > 0; });
    Choose(kind.room.typ, "AuftragAbbrechen");
    EXPECT_EQ(mS->menuState, kind.penaltyNotice);
    EXPECT_TRUE(player.sees("$2,000"));
    SitThrough(player);
    EXPECT_EQ(Booked(AusgabenSonstiges), 2000);
    // A dropped contract goes back on offer with its work wiped out. The fame stays at 10, so
    // dropping costs only the penalty.
    EXPECT_TRUE(job.IsOffer());
    EXPECT_EQ(job.auftragspunkte, 0);
    EXPECT_EQ(mS->auftragsFame, 10);

    // The second round tears the room down first: a contract without a room still runs out and is
    // fined.
    for (bool demolished : {false, true}) {
        WithdrawAll(kind.tag);
        const Contract& late = Offer(100'000'000, 8000, 1);
        OpenList();
        player.pressAll({"#0", "JA"});
        if (demolished) RoomAbreissen(Room()); // no button does that to a busy room
        // The calendar has to move here. At 0 weeks the contract is in its last week, and the
        // penalty comes only after it.
        ASSERT_TRUE(player.playUntil([&] { return late.wochen == 0; }, 2));
        EXPECT_EQ(Booked(AusgabenSonstiges), 0) << "its last week counts";
        ASSERT_TRUE(player.playUntil(kind.penaltyNotice, 2));
        // Two more weeks would bring a second fine to light.
        player.weeks(2);
        SitThrough(player);
        EXPECT_EQ(Booked(AusgabenSonstiges), 2000);
    }
    // The two missed deadlines together cost half a point.
    EXPECT_EQ(mS->auftragsFame, 9.5f);
    EXPECT_EQ(Booked(UmsatzAuftrag), 0);
}

TEST_P(Contracts, GoWithTheirJobToAnotherRoomAndAreNotLateOnceDone) {
    Contract& job = Offer(kind.smallJob, 1000);
    OpenList();
    player.pressAll({"#0", "JA"});
    Build(kind.room.typ);
    Choose(kind.room.typ, "Verschieben");
    PressOver(player, Room(1), "Open");
    // With the first room gone, the second becomes number 0, so `Room()` and `Job()` below mean
    // the new place of the contract.
    Choose(kind.room.typ, "RemoveRoom", {"JA"});
    if (Room().TakesStaff()) Staff(Room());
    ASSERT_EQ(Job(), &job);

    // The last point arrives, and the deadline passes, before the contract has its next step.
    WorkUntil([&] { return job.auftragspunkte > 0; });
    // One point is missing: with 37 done, the maximum becomes 38.
    job.auftragspunkteMax = job.auftragspunkte + 1;
    if (Room().JobAs<auftragScript>()) Room().JobAs<auftragScript>()->Entwicklung(1);
    job.fertig = true;
    // Past the deadline, as 0 would still be in time. Being done must count for more, so it is
    // paid and not fined.
    job.wochen = -1;
    SitThrough(player);
    EXPECT_EQ(Booked(UmsatzAuftrag), 1000);
    EXPECT_EQ(Booked(AusgabenSonstiges), 0);
    EXPECT_FALSE(Room().IsOnWork());
}

TEST_P(Contracts, AreSortedAndTurnedDownAndMayVanishUnderTheQuestion) {
    // Work, pay and weeks each give another order: the list opens with the most work first (300,
    // 200, 100), then sorts by the longest time (9, 5, 4 weeks).
    Offer(300, 1000, 5);
    Offer(100, 2000, 9);
    Offer(200, 3000, 4);
    using Column = std::vector<std::string>;
    OpenList();
    EXPECT_EQ(player.column("Pay"), (Column{"$1,000", "$3,000", "$2,000"}));
    player.press("ABGABE");
    EXPECT_EQ(player.column("Pay"), (Column{"$2,000", "$1,000", "$3,000"}));
    player.press("GEHALT");
    // By pay the order is 3000, 2000, 1000, so row 1 is the $2,000 offer.
    player.pressRow(1, "Remove");
    EXPECT_EQ(player.column("Pay"), (Column{"$3,000", "$1,000"}));

    // Opens the question for an offer that then disappears. The menu must close and the room stay
    // without work.
    player.pressRow(0);
    WithdrawAll(kind.tag);
    player.wait(0.1f);
    EXPECT_EQ(mS->menuState, M::none);
    EXPECT_FALSE(Room().IsOnWork());
}
INSTANTIATE_TEST_SUITE_P(Played, Contracts, testing::ValuesIn(kinds),
                         [](const auto& one) { return std::string(one.param.tag); });

// A saved room for which the building has no place any more leaves its project without one.
TEST_F(Firm, FindsRoomForAProjectBeforeTheNextContract) {
    roomScript &lost = Build(development), &room = Build(development);
    gameScript& project = StartGame(player, lost, {.name = "Homeless"});
    WithdrawAll(auftragScript::tag);
    // Two are needed: one to work on, and one that "Automatic" could take next. Otherwise the
    // project would have no rival for the room.
    for (int offer = 0; offer < 2; ++offer)
        Make<auftragScript>();
    ChooseOption(player, room, "Auftragsarbeit");
    player.pressAll({"NORMAL", "Automatic", "#0", "JA"});
    // Cuts the link on both sides before the room is torn down, so that the project remains,
    // without a room.
    project.roomID = lost.workID = -1;
    RoomAbreissen(lost);

    // Finishes the contract in one step. The project must get the room before the second contract
    // does.
    room.JobAs<auftragScript>()->Entwicklung(1'000'000);
    SitThrough(player);
    EXPECT_EQ(room.workID, project.ID);
    EXPECT_EQ(room.auftragID, -1);
}

struct ContractGame : Firm {
    ContractGame() {
        Staff(Build(development));
        WithdrawAll(auftragsspielScript::tag);
        // The start comes first and the terms after it. The Ref turns false once the offer has
        // left the market.
        offer = FromPrefab<auftragsspielScript>();
        world().startWaiting();
        offer->gameName = "To Order";
        offer->genre = offer->size = offer->bewertung = 0;
        offer->platform = platformScript::PC;
        offer->wochen = 100;
    }
    Ref<auftragsspielScript> offer;
};

TEST_F(ContractGame, IsMadeToItsTermsAndPaidOnDelivery) {
    // Noted now, since the offer is gone as soon as its game is begun.
    const int pay = offer->gehalt;
    Choose(development, "Auftragsarbeit", {"GAME", "#0", "JA"});
    SitThrough(player);
    ASSERT_TRUE(offer) << "leaving the wizard leaves it on the market";
    EXPECT_FALSE(RoomOf(development).IsOnWork());

    Choose(development, "Auftragsarbeit", {"GAME", "#0", "JA"});
    FillWizard(player, {});
    player.press("JA");
    EXPECT_FALSE(offer);
    ExpectSurvivesSaving(player);
    FinishGame(player, GameNamed("To Order"));
    ASSERT_TRUE(player.playUntil(M::contractGameFinished, 2));
    // The weeks left have moved from the offer to the game and have gone down from 100.
    EXPECT_LT(GameNamed("To Order").auftrag_wochen, 100);
    // The game is finished but not yet paid. The pay is booked while the dialogs are sat through,
    // and nothing earlier may count.
    ForgetBookings();
    SitThrough(player);
    EXPECT_EQ(Booked(UmsatzAuftrag), pay);
    EXPECT_EQ(preferences().whole("ACH_ASPIEL"), 1);
    EXPECT_FALSE(RoomOf(development).IsOnWork());
}

TEST_F(ContractGame, WithoutItsDevKitCanOnlyBeTurnedDown) {
    // Any platform the studio doesn't own will do, so it doesn't matter that the last one found
    // wins.
    for (const platformScript& platform : world().all<platformScript>())
        if (!platform.imBesitz) offer->platform = platform.ID;
    Choose(development, "Auftragsarbeit", {"GAME", "#0"});
    EXPECT_EQ(mS->menuState, M::contractGames);
    player.pressRow(0, "Remove");
    EXPECT_FALSE(offer);
}

} // namespace
