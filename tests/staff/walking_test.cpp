/*
 * Shakes a loft by building, demolishing, furnishing and resizing at random while a dozen
 * employees walk about in it. The parameter seeds both the player and the fixture's own random
 * source. Each round calls Rebuild and then Watch for some frames, and Watch compares the
 * positions before and after each frame with the floor plan. After the last round the plan is left
 * alone for 900 frames, and only then are desks, rooms and reservations judged. Watch also notes
 * who has worked, and the final checks rely on it.
 */
#include "building/buildRoomScript.hpp"
#include "building/walkwaysScript.hpp"
#include "company/states/building.hpp"
#include "player.hpp"
#include "robot/gameMoves.hpp"
#include "rooms/roomScript.hpp"
#include "staff/looks.hpp"
#include "staff/pathfindScript.hpp"

namespace {

// A loft in which rooms come and go at random, around a dozen restless people.
struct Restless : testing::TestWithParam<int>, Player {
    // The parameter's parity decides on mitarbeiterKI: 2, 4 and 6 run with it, 1, 3 and 5 without.
    Restless() : Player(uint64_t(GetParam())) {
        mS->allesFreischalten = true;
        found("Moonbase", "Easy", "2010");
        MoveTo(*this, 4);
        mS->AddMoney(UmsatzSonstiges, 50'000'000);
        mS->mitarbeiterKI = GetParam() % 2 == 0;
        mS->spielgeschwindigkeit = 0; // no news, no sickness
        // The IDs are fixed at 100 to 111 so that the test can find number 100 again and fire it.
        for (int i = 0; i < 12; ++i)
            MakeEmployee(i, {17, 0, 4}).ID = 100 + i;
    }

    // The rooms are listed before anything changes, so the resizing and the moves below use only
    // rooms that were there already. They are held as Ref because one of them may be demolished on
    // the way, and its emptied Ref is dropped before the list is used again. A room whose sizeX is
    // 0 is neither demolished nor resized.
    void Rebuild() {
        std::vector<Ref<roomScript>> rooms;
        for (roomScript& room : Rooms())
            rooms.emplace_back(room);
        roomScript& some = *rooms[size_t(chance.whole(0, int(rooms.size())))];
        if (some.sizeX != 0 && chance.whole(0, 3) == 0) RoomAbreissen(some);
        for (int i = 0; i < 12; ++i)
            TryToBuild();
        for (int i = 0; i < 30; ++i)
            TryToFurnish();
        std::erase_if(rooms, [](const Ref<roomScript>& room) { return !room; });
        if (rooms.back()->sizeX != 0) TryToResize(*rooms.back());
        // Whoever has no desk is moved at least once. Up to four more tries follow while neither a
        // desk nor a room has come of it.
        for (characterScript& person : world.all<characterScript>())
            for (int tries = 0; tries < 5 && !person.oS_ && (tries == 0 || !person.rS_); ++tries)
                person.ChangeRoom(rooms[size_t(chance.whole(0, int(rooms.size())))]->ID);
    }

    // The upper bound of whole is exclusive: the corner lies at 4 to 27 by 4 to 21, and the
    // opposite one is 2 to 7 cells further on each axis. Development stands twice among the kinds
    // and so comes up in two of five tries.
    void TryToBuild() {
        constexpr int kinds[] = {RoomType::development, RoomType::development, RoomType::sound,
                                 RoomType::toilet, RoomType::breakRoom};
        const glm::ivec2 corner(chance.whole(4, 28), chance.whole(4, 22));
        const Cells cells{corner, corner + glm::ivec2(chance.whole(2, 8), chance.whole(2, 8))};
        const int typ = kinds[chance.whole(0, 5)];
        if (!CanBuild(typ, cells)) return;
        roomScript& room = MakeRoom(typ);
        room.CreateNewRoom();
        std::tie(room.posX, room.posZ, room.sizeX, room.sizeZ) =
            std::tuple(corner.x, corner.y, cells.extent().x, cells.extent().y);
        // The first cell that takes a door gets it, and each later one takes it over with a chance
        // of one in four, so that doors turn up in varied places. A doorX of 0 can mean "none yet"
        // because the corner's x is at least 4.
        cells.each([&](glm::ivec2 cell) {
            if (TakesDoor(cells, cell) && (room.doorX == 0 || chance.whole(0, 4) == 0))
                std::tie(room.doorX, room.doorZ) = std::pair(cell.x, cell.y);
        });
        CreateRoom(room);
        BuyFurniture(ListFurniture(typ, cells, 0, chance), room);
    }

    // The piece is put down first and asked afterwards whether it fits, so one that doesn't must
    // be destroyed again.
    void TryToFurnish() {
        const glm::ivec2 cell(chance.whole(4, 34), chance.whole(4, 28));
        objectScript& piece = PutFurniture(chance.whole(1, objectScript::Kinds() + 1), cell,
                                           90 * chance.whole(0, 4), Main<floorPlan>()->at(cell).roomID);
        if (!Fits(piece)) piece.object().destroy();
    }

    // By the player's own buttons. Where the outline or every door is refused, it is called off.
    void TryToResize(const roomScript& room) {
        // The speed is kept and put back at the end, so that the frames that follow run at the
        // test's own speed whatever the dialogs did to it.
        const int speed = mS->gameSpeedOrg;
        Cells cells = CellsOf(room);
        cells.high += glm::ivec2(chance.whole(-1, 2), chance.whole(-1, 2));
        ChooseOption(*this, room, "Resize");
        drag(PlaceOf(cells.low), PlaceOf(cells.high));
        if (widget("JA").interactable()) press("JA");
        // The doors are tried cell by cell along the low edge. The loop ends as soon as one is
        // accepted, since that changes the menu state.
        for (int x = cells.low.x + 1; x < cells.high.x && mS->menuState == MenuState::placingResizedDoor; ++x)
            click({x, 0, cells.low.y});
        for (int i = 0; i < 100 && mS->menuState == MenuState::movingObject; ++i)
            wait(0.5f), press("SELL"); // what no longer fits
        SitThrough(*this);
        mS->gameSpeedOrg = speed;
    }

    // One frame, in which nobody walks through a wall. Jumps are for those who have no way.
    void Watch() {
        std::vector<std::pair<characterScript*, glm::vec3>> before;
        for (characterScript& person : world.all<characterScript>())
            before.emplace_back(&person, person.object().position());
        closeDialog();
        frame(0.05f);
        PathGrid& grid = Main<walkwaysScript>()->Grid();
        std::vector<glm::vec3> way;
        for (const auto& [person, from] : before) {
            const glm::ivec2 step = CellOf(person->object().position()) - CellOf(from);
            // Only a step across one of the four sides is judged. If that side is closed, the grid
            // must find no way between the two places. The assertion leaves Watch alone, which is
            // why the loop over the rounds asks for HasFailure().
            for (int side = 0; side < 4; ++side)
                if (step == floorPlan::towards[side] && !Main<floorPlan>()->Open(CellOf(from), side)) {
                    ASSERT_FALSE(grid.find(from, person->object().position(), way))
                        << from.x << ", " << from.z;
                }
            if (person->isOnWork) seated.insert(person->ID);
        }
    }

    Random chance{uint64_t(GetParam())};
    std::set<int> seated;
};

TEST_P(Restless, NobodyIsEverStuck) {
    mS->gameSpeedOrg = 2;
    for (int round = 0; round < 8 && !HasFailure(); ++round) {
        Rebuild();
        for (characterScript& person : world.all<characterScript>())
            person.want_beduerfniss = chance.whole(0, 2) * 10000.f;
        for (int i = chance.whole(5, 150); i > 0; --i)
            Watch();
        if (round == 4) world.find<characterScript>(100)->Fire();
    }
    // Whoever sat down during the rebuilding doesn't count: a desk held at the end must have been
    // worked at within these last 900 frames.
    seated.clear();
    for (int i = 0; i < 900; ++i)
        Watch();

    int errands = 0, desks = 0;
    for (const characterScript& person : world.all<characterScript>()) {
        EXPECT_TRUE(!person.oS_ || seated.contains(person.ID)) << person.ID;
        // To be in a room without a desk is fine only where the room has more workers than desks.
        EXPECT_TRUE(person.oS_ || !person.rS_ || person.rS_->amountWorkers > person.rS_->CountDesks())
            << person.ID;
        EXPECT_TRUE(!person.grabbed && person.gfx->active() && person.object().position().y == 0)
            << person.ID;
        // People add and furniture subtracts, so both sums must end at 0. With two people on a
        // break and three pieces in use, errands would be -1: one piece is reserved for nobody.
        errands += int(person.pfS_->errand) < kindsOfBreak;
        desks += bool(person.oS_);
    }
    // Without this the balance of the desks would hold even if nobody had one.
    EXPECT_GT(desks, 0);
    EachPlacedObject([&](const objectScript& piece) {
        errands -= piece.inUse;
        desks -= piece.workerID != -1;
    });
    EXPECT_EQ(errands, 0) << "all that is reserved is somebody's goal";
    EXPECT_EQ(desks, 0);
}
INSTANTIATE_TEST_SUITE_P(Plans, Restless, testing::Range(1, 7));

} // namespace
