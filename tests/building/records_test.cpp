/*
 * Saves companies, loads them and compares the result. A sound one must come back the same. For
 * the others, DamagedStudio writes a save with a single fault in it and loads that while the sound
 * company is running: either the load is refused and the running company stays untouched, or the
 * fault is mended and the rest arrives. Each fault is a row in a table, with a function that does
 * the damage and, where it is mended, one that tells whether it was.
 */
#include "company/states/refusals.hpp"
#include "cornerShop.hpp"
#include "text/textScript.hpp"

namespace {

using namespace RoomType;
namespace M = MenuState;

TEST(Studio, ComesBackFromASaveAsItWas) {
    Player player;
    Grow(player);
    player.wait(10); // until the counters on the screen have arrived
    const SavedCompany company = Saved(1);
    player.restore(1);
    EXPECT_SAME(Saved(2), company);
}

// Two rooms and two plants, and a second save of them with something wrong in it.
struct DamagedStudio : Building {
    // `apply` is a plain function pointer, so its lambdas can't capture anything. `mended` may
    // capture, as `lost` does, and stays empty where the load is refused.
    struct Damage {
        const char* what;
        void (*apply)(roomScript& room, objectScript& plant);
        std::function<bool()> mended = {};
    };
    // The order counts: Plant(0) is the plant of the development room and Plant(1) that of the
    // toilet, which is the one that gets damaged.
    DamagedStudio() {
        PutFurniture(5, {6, 6}, 0, BuildRoom(*this, development, {{4, 5}, {8, 9}}, -1).ID);
        PutFurniture(86, {14, 9}, 0, BuildRoom(*this, toilet, {{12, 7}, {16, 11}}, -1).ID);
        Main<saveScript>()->SaveBuffer(0);
    }
    static objectScript& Plant(int number = 1) {
        // The colons reach the function; plain `world` would be the fixture's member, which a
        // static method can't use.
        return *std::next(::world().all<objectScript>().begin(), number);
    }
    // Does it to the toilet and its plant, and loads that from the sound company.
    void Load(const Damage& damage) {
        restore(0);
        damage.apply(RoomOf(toilet), Plant());
        Main<saveScript>()->SaveBuffer(1);
        // The damage was done to the running company, so the sound one is loaded again before the
        // faulty file is tried. The clock is stopped so that `before` still holds when the load is
        // refused.
        restore(0);
        mS->gameSpeedOrg = 0;
        wait(0.1f);
        before = Saved(2);
        // The menu counts slots from one, so this is the file that SaveBuffer(1) wrote. Saved(2)
        // uses another slot and leaves it alone.
        load("Slot 2");
    }
    SavedCompany before;
};

TEST_F(DamagedStudio, IsRefusedWhereNoSenseCanBeMadeOfIt) {
    // Kinds of furniture run from 1 to Kinds(), so both 0 and the number after the last are tried.
    // INT_MIN is a size that can't even be negated without overflow.
    const Damage cases[] = {
        {"an unknown room", [](roomScript& room, objectScript&) { room.typ = count; }},
        {"a room off the grid", [](roomScript& room, objectScript&) { room.posX = 250; }},
        {"a room as large as can be", [](roomScript& room, objectScript&) { room.sizeZ = INT_MIN; }},
        {"a room without an ID", [](roomScript& room, objectScript&) { room.ID = 0; }},
        {"a door in mid-air", [](roomScript& room, objectScript&) { room.doorZ += 2; }},
        {"no furniture", [](roomScript&, objectScript& plant) { plant.typ = 0; }},
        {"unknown furniture",
         [](roomScript&, objectScript& plant) { plant.typ = objectScript::Kinds() + 1; }},
        {"furniture off the grid", [](roomScript&, objectScript& plant) { plant.posZ = -1; }},
    };
    for (const Damage& damage : cases) {
        Load(damage);
        EXPECT_EQ(mS->menuState, M::saveCorrupted) << damage.what;
        EXPECT_SAME(Saved(2), before) << damage.what;
    }
}

TEST_F(DamagedStudio, IsMendedWhereThatCostsOneRoomAtMost) {
    // Two rooms remain, the boss's office and the development room, and the floor at 9, 12 to 12,
    // 15 can be built on.
    const auto lost = [&] {
        return world.all<roomScript>().size() == 2 && CanBuild(toilet, {{9, 12}, {12, 15}});
    };
    // Moving the toilet by 6 takes it from 12 to 6, into the development room, which reaches to 8.
    // Angles go to the nearest quarter turn: 91 becomes 90, and 359 becomes 360, which is 0. The
    // place in the catalogue follows from the kind: 86 has 85.
    const Damage cases[] = {
        {"a room out of doors", [](roomScript& room, objectScript&) { room.posX += 40, room.doorX += 40; },
         lost},
        {"a room in another", [](roomScript& room, objectScript&) { room.posX -= 6, room.doorX -= 6; }, lost},
        {"a room's ID twice", [](roomScript& room, objectScript&) { room.ID = RoomOf(development).ID; },
         lost},
        {"a room without width", [](roomScript& room, objectScript&) { room.sizeX = 0; }, lost},
        {"half a door", [](roomScript& room, objectScript&) { room.doorZ = 0; },
         [] { return RoomOf(toilet).doorX == 0; }},
        {"no name", [](roomScript& room, objectScript&) { room.roomName = ""; },
         [] { return RoomOf(toilet).ShownName() == Main<textScript>()->rooms[toilet]; }},
        {"links to nobody",
         [](roomScript& room, objectScript&) {
             room.suppDev = room.koordinieren = room.workID = room.patchID = 77;
         },
         [] { return !RoomOf(toilet).IsOnWork() && RoomOf(toilet).suppDev == -1; }},
        {"furniture of no room",
         [](roomScript&, objectScript& plant) { plant.roomID = 77, plant.posX = 10, plant.posZ = 13; },
         [] {
             // The plant now stands at 10, 13, inside the area that `lost` finds free, so the same
             // question must be answered with no: it belongs to no room but still takes its cell.
             return !Plant().rS_ && !CanBuild(toilet, {{9, 12}, {12, 15}});
         }},
        {"a plant's ID twice", [](roomScript&, objectScript& plant) { plant.ID = Plant(0).ID; },
         [] { return Plant().ID != Plant(0).ID; }},
        {"the ID of the boss's desk", [](roomScript&, objectScript& plant) { plant.ID = 1; },
         [] { return Plant().ID != 1; }},
        {"a degree too far", [](roomScript&, objectScript& plant) { plant.rot = 91; },
         [] { return Plant().rot == 90; }},
        {"a degree short", [](roomScript&, objectScript& plant) { plant.rot = 359; },
         [] { return Plant().rot == 0; }},
        {"another's place in the catalogue", [](roomScript&, objectScript& plant) { plant.selObj = 500; },
         [] { return Plant().selObj == 85; }},
    };
    for (const Damage& damage : cases) {
        Load(damage);
        wait(0.5f);
        EXPECT_EQ(mS->menuState, M::none) << damage.what;
        // Both plants survive each of these faults, even when the room around one is lost.
        EXPECT_EQ(world.all<objectScript>().size(), 2u) << damage.what;
        EXPECT_TRUE(damage.mended()) << damage.what;
    }
}

} // namespace
