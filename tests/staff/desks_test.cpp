/*
 * Lets time pass without any player input and checks where people go by themselves: to work, back
 * home, to a free desk, into a course or to a piece of furniture for a break. Tests arrange rooms
 * and desks first and switch mitarbeiterKI on where people are to choose a room. LetThemThink
 * covers the choice, and Until covers the walk that follows it. The boss gets kiDisable where a
 * second person on the move would blur the result.
 */
#include "building/construction.hpp"
#include "building/furnishing.hpp"
#include "robot/jobMoves.hpp"
#include "staffed.hpp"

// Where people go when the player leaves them to it.

namespace {

using namespace RoomType;

struct LeftAlone : Staffed {
    // Long enough for everybody to have looked round twice.
    void LetThemThink() {
        // 45 steps of 0.1 make 4.5 seconds.
        for (int i = 0; i < 45; ++i)
            Pass(0.1f, 0);
    }
};

TEST_F(LeftAlone, IdleStaffGoWhereThereIsWorkAndComeBack) {
    roomScript &home = RoomOf(research), &busy = RoomOf(development, 1);
    characterScript& one = Seat(home);
    Boss().kiDisable = true;
    StartEndlessWork(*this, busy, WorkPointKind::gameplay);

    mS->mitarbeiterKI = true;
    // Each setting comes with the value that keeps people at home.
    const std::pair<bool*, bool> obstacles[] = {
        {&mS->mitarbeiterKI, false}, {&one.kiDisable, true}, {&home.lock, true}, {&busy.lock, true}};
    // One obstacle at a time is set and then lifted again, so each must be enough alone. After the
    // loop none is left, and the same person moves.
    for (const auto& [setting, hinders] : obstacles) {
        *setting = hinders;
        LetThemThink();
        EXPECT_EQ(one.roomID, home.ID);
        *setting = !hinders;
    }
    LetThemThink();
    EXPECT_EQ(one.roomID, busy.ID);
    EXPECT_EQ(std::pair(home.amountWorkers, busy.amountWorkers), std::pair(0, 1));
    EXPECT_TRUE(Until([&] { return one.isOnWork; }));

    busy.JobAs<gameScript>()->fertig = true; // it only waits for its release
    LetThemThink();
    EXPECT_EQ(one.roomID, home.ID);
    EXPECT_TRUE(one.oS_);
}

TEST_F(LeftAlone, WhoeverIsSentToARoomBelongsThere) {
    roomScript &home = RoomOf(research), &other = RoomOf(marketing);
    characterScript& one = Seat(home);
    // Assigned to the old room at first, so the test can tell whether the assignment moves along.
    one.roomIDmanuell = home.ID;
    Boss().kiDisable = true;
    PutFurniture(1, CellOf(other.Centre()), 0, other.ID);
    mS->mitarbeiterKI = true;
    // Called on the destination, with the room whose staff are to come. If only roomID changed,
    // people left to themselves could drift back home.
    other.RoomZuweisen(home.ID);
    LetThemThink();
    EXPECT_EQ(one.roomID, other.ID);
}

TEST_F(LeftAlone, WhoeverHasNoDeskTakesTheOldestThatIsFree) {
    roomScript &first = RoomOf(development), &second = RoomOf(development, 1);
    // Leaves open the two development rooms and the training room, which has seats but must be
    // passed over.
    for (roomScript& room : Rooms())
        room.lock = &room != &first && &room != &second && room.typ != training;
    // Swaps the first room's desks for a single new one, so the second room now has the older
    // ones.
    for (const Ref<objectScript>& piece : first.objectScripts)
        if (piece->isDesk) piece->object().destroy();
    const objectScript& newest = PutFurniture(1, CellOf(first.Centre()), 0, first.ID);
    Boss().ChangeRoom(0);
    LetThemThink();
    // Without mitarbeiterKI nobody looks for a desk alone.
    EXPECT_FALSE(Boss().oS_);

    mS->mitarbeiterKI = true;
    LetThemThink();
    EXPECT_EQ(Boss().roomID, second.ID) << "and no seat in a course";
    EXPECT_EQ(newest.workerID, -1);
}

TEST_F(LeftAlone, ACourseOnlyDrawsThoseWhoCanStillLearn) {
    characterScript &pupil = Seat(RoomOf(research)), &master = Seat(RoomOf(marketing));
    // A single skill at 100 is enough to keep the master out of this course.
    master.programmierung = 100;
    Boss().kiDisable = true;
    StartEndlessWork(*this, RoomOf(training), WorkPointKind::training);
    mS->mitarbeiterKI = true;
    LetThemThink();
    EXPECT_EQ(pupil.roomID, RoomOf(training).ID);
    EXPECT_EQ(master.roomID, RoomOf(marketing).ID);
}

TEST_F(LeftAlone, StaffOutliveTheirDeskAndTheirRoom) {
    roomScript& room = RoomOf(development);
    characterScript& one = Seat(room);
    // Noted before the desk goes, to tell the replacement from it.
    const int sold = one.arbeitsplatzID;
    one.oS_->object().destroy();
    EXPECT_TRUE(Until([&] { return one.isOnWork && one.arbeitsplatzID != sold; }));

    RoomAbreissen(room);
    const glm::vec3 seat = one.object().position();
    EXPECT_TRUE(Until([&] { return glm::distance(one.object().position(), seat) > 2; }));
    EXPECT_EQ(std::tuple(one.roomID, one.roomIDmanuell, one.arbeitsplatzID, one.isOnWork),
              std::tuple(0, -1, -1, false));
}

TEST_F(LeftAlone, ABreakIsDueAfterStaminaAndOfficeQualityAndLastsItsTime) {
    roomScript& room = RoomOf(development);
    characterScript& one = Seat(room);
    pathfindScript& legs = *one.pfS_;
    // The break falls due at stamina plus office quality. With 30 and 40, the need starts at 65 of
    // 70: too low for the first 4 seconds, but reached later.
    one.want_beduerfniss = one.ausdauer + float(mS->roomQualitaet) - 5;
    EXPECT_FALSE(Until([&] { return !legs.Sits(); }, 4));
    EXPECT_TRUE(Until([&] { return one.want_beduerfniss < 1 && legs.Sits(); }, 200));

    const struct {
        Errand errand;
        int kind; // of the furniture
        float seconds;
    } breaks[] = {{Errand::WC, 9, 10},           {Errand::Drink, 10, 10},         {Errand::Snack, 13, 10},
                  {Errand::Arcade, 14, 10},      {Errand::Music, 30, 10},         {Errand::Sessel, 17, 10},
                  {Errand::Schrank_High, 40, 4}, {Errand::Schrank_Low, 18, 1.5f}, {Errand::Trash, 29, 2},
                  {Errand::Kopierer, 4, 3.15f}};
    // Clears the room down to the person's own desk, so that each errand can only lead to the
    // piece put in for it.
    for (const Ref<objectScript>& piece : room.objectScripts)
        if (piece && piece != one.oS_) piece->object().destroy();
    for (const auto& [errand, kind, seconds] : breaks) {
        SCOPED_TRACE(kind);
        objectScript& piece = PutFurniture(kind, {room.posX, room.posZ + room.sizeZ + 1}, 0, room.ID);
        one.want_beduerfniss = 50;
        legs.GoToObject(errand);
        // The piece is claimed as soon as somebody sets out and counts as occupied only on
        // arrival, which is when the timing starts.
        EXPECT_TRUE(piece.inUse);
        ASSERT_TRUE(Until([&] { return piece.occupied; }));
        int tenths = 0;
        // The limit of 200 steps, 20 seconds, ends the loop if the piece is never given up.
        for (; piece.inUse && tenths < 200; ++tenths)
            Pass(0.1f);
        // In tenths of a second: 3.15 seconds are 31.5, so 30 to 33 steps pass.
        EXPECT_NEAR(tenths, seconds * 10, 1.5);
        EXPECT_EQ(one.want_beduerfniss, 0);
        ASSERT_TRUE(Until([&] { return one.isOnWork; }));
        piece.object().destroy();
    }
}

} // namespace
