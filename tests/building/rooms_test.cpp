#include "building/buildObjectScript.hpp"
#include "building/buildRoomScript.hpp"
#include "building/furnishing.hpp"
#include "business/immobilienScript.hpp"
#include "player.hpp"
#include "robot/grown.hpp"
#include "saved.hpp"
#include "staff/characterScript.hpp"

namespace {

using namespace RoomType;
using M = MenuState::Named;

// A rich company in the corner shop, whose floor can be built on from 4, 4 to 19, 15.
struct Building : testing::Test, Player {
    Building() {
        mS->beschleunigterStart = mS->allesFreischalten = true;
        found("Moonbase", "Easy", "2010");
        weeks(1);
        mS->gameSpeedOrg = 0;
        for (int i = 0; i < 10; ++i)
            closeDialog();
        wait(0.5f);
    }
    std::vector<int> Grid() {
        std::vector<int> codes;
        Main<floorPlan>()->bounds.each([&](glm::ivec2 cell) {
            codes.insert(codes.end(), {mS->mapArray.at(cell.x, cell.y), Main<floorPlan>()->at(cell).walls});
        });
        return codes;
    }
    void Resize(roomScript& room, const Cells& cells) {
        ChooseOption(*this, room, "Resize");
        drag(PlaceOf(cells.low), PlaceOf(cells.high));
        press("JA");
    }
};

TEST_F(Building, ARoomCostsWhatItsOutlineShowedOnceItsDoorStands) {
    const int64_t money = mS->money;
    PressAll(*this, {"RAUM", "#0"});
    drag({14, 0, 7}, {10, 0, 10});
    EXPECT_EQ(widget("Size").text(), "5x4");
    EXPECT_EQ(widget("Price").text(), "$8,000");
    press("JA");
    EXPECT_EQ(mS->menuState, M::placingDoor);
    EXPECT_EQ(mS->money, money);

    click({12, 0, 7});
    EXPECT_EQ(mS->menuState, M::none) << "the same click doesn't pick the door up again";
    EXPECT_EQ(mS->money, money - 8000);
    const roomScript& room = RoomOf(development);
    EXPECT_EQ(std::tuple(room.posX, room.posZ, room.sizeX, room.sizeZ), std::tuple(14, 10, -4, -3));
    for (auto [x, z, code] : {std::tuple<int, int, int>{11, 7, MapGrid::wall},
                              {12, 7, MapGrid::door},
                              {12, 6, MapGrid::door},
                              {12, 8, room.ID},
                              {11, 6, MapGrid::free}})
        EXPECT_EQ(mS->mapArray.at(x, z), code) << x << ", " << z;
}

TEST_F(Building, KnowsWhereARoomMayStand) {
    BuildRoom(*this, toilet, {{10, 8}, {12, 10}}, -1); // its door opens onto 11, 7
    PutFurniture(5, {15, 14}, 0, 0);
    PutFurniture(7, {5, 5}, 0, 0);
    const struct {
        const char* what;
        int typ;
        Cells cells;
        bool allowed;
    } cases[] = {
        {"the smallest", development, {{13, 8}, {15, 10}}, true},
        {"too narrow", development, {{13, 8}, {14, 12}}, false},
        {"too small for presses", production, {{13, 8}, {15, 10}}, false},
        {"too small for a stage", motionCapture, {{13, 8}, {16, 11}}, false},
        {"on another's wall", development, {{12, 8}, {15, 10}}, false},
        {"before its door", development, {{10, 5}, {12, 7}}, false},
        {"on the outer corridor", development, {{3, 5}, {6, 8}}, false},
        {"over a plant", development, {{13, 12}, {16, 15}}, false},
        {"over the plain rug", development, {{4, 4}, {7, 7}}, true},
    };
    for (const auto& one : cases)
        EXPECT_EQ(CanBuild(one.typ, one.cells), one.allowed) << one.what;
    EXPECT_FALSE(TakesDoor({{13, 8}, {15, 10}}, {13, 9})) << "it would open onto the toilet's wall";
    EXPECT_FALSE(TakesDoor({{13, 8}, {15, 10}}, {15, 10})) << "a corner";
}

TEST_F(Building, WhateverIsCancelledLeavesAllAsItWas) {
    roomScript& room = BuildRoom(*this, development, {{9, 7}, {15, 12}});
    wait(0.5f);
    const std::vector<int> grid = Grid();
    const SavedCompany company = Saved(1);
    const auto leave = [&](const char* what) {
        for (int i = 0; i < 4; ++i)
            closeDialog();
        wait(0.1f);
        EXPECT_EQ(Grid(), grid) << what;
        SavedCompany now = Saved(1);
        now["fate"] = company.at("fate"); // the draft of a room has drawn an ID
        EXPECT_SAME(now, company) << what;
        for (const Ref<objectScript>& piece : room.objectScripts)
            EXPECT_TRUE(piece && piece->object().active()) << what;
    };
    PressAll(*this, {"RAUM", "#0"});
    drag({4, 0, 4}, {7, 0, 8});
    press("JA");
    leave("a new room, at its door");
    Resize(room, {{9, 7}, {18, 9}});
    leave("a resize, at its door");
    click({room.doorX, 1, room.doorZ - 0.45f});
    ASSERT_EQ(mS->menuState, M::movingDoor);
    leave("a door on its way");
    PressAll(*this, {"OBJEKTE", "#0", "#0"});
    click({5, 0, 6});
    leave("a desk on the pointer");
}

TEST_F(Building, AResizePaysForGrowthAndHandsBackWhatIsInTheWay) {
    roomScript& room = BuildRoom(*this, development, {{9, 7}, {13, 10}}, -1);
    const Ref<objectScript> stays = Buy(*this, 5, {12, 8}), outside = Buy(*this, 86, {9, 10}),
                            picture = Buy(*this, 46, {13, 9});
    const int64_t money = mS->money;
    Resize(room, {{10, 7}, {16, 10}});
    click({11, 0, 7});
    EXPECT_EQ(mS->money, money - (18 - 12) * 500);
    EXPECT_TRUE(stays);

    ASSERT_EQ(mS->menuState, M::movingObject);
    EXPECT_FALSE(outside);
    press("SELL");
    EXPECT_EQ(mS->money, money - 3000 + 90);
    ASSERT_EQ(mS->menuState, M::movingObject) << "the picture has lost its wall";
    EXPECT_FALSE(picture);
    click({14, 0, 8});
    EXPECT_FALSE(widget("OK").interactable());
    click({16, 0, 9});
    press("OK");
    EXPECT_EQ(mS->menuState, M::none);
    EXPECT_EQ(mS->money, money - 3000 + 90) << "it was paid for";
    EXPECT_EQ(world.tagged("Object").size(), 2u);
}

TEST_F(Building, KnowsWhereFurnitureMayStand) {
    const roomScript& room = BuildRoom(*this, development, {{9, 7}, {15, 12}}, -1); // its door is at 10, 7
    enum { desk = 1, radiator = 3, plant = 5, rug = 7, poster = 46 };
    PutFurniture(desk, {13, 9}, 0, room.ID);
    PutFurniture(poster, {12, 12}, 270, room.ID);
    const struct {
        const char* what;
        int kind;
        glm::ivec2 cell;
        bool fits;
    } cases[] = {
        {"beside the desk", desk, {15, 9}, true},
        {"into the desk", desk, {14, 9}, false},
        {"through the wall", desk, {9, 10}, false},
        {"in the doorway", plant, {10, 7}, false},
        {"under the desk", rug, {13, 9}, true},
        {"before the poster", plant, {12, 12}, true},
        {"over the poster", poster, {12, 12}, false},
        {"a radiator there", radiator, {12, 12}, false},
        {"a poster in mid-air", poster, {11, 10}, false},
        {"a poster on the low front", poster, {8, 3}, false},
        {"in the hall", desk, {6, 6}, true},
        {"out of doors", plant, {1, 1}, false},
    };
    for (const auto& one : cases) {
        objectScript& ghost = Main<buildObjectScript>()->Make(one.kind);
        ghost.object().place(PlaceOf(one.cell));
        EXPECT_EQ(Fits(ghost), one.fits) << one.what;
        ghost.object().destroy();
    }
}

TEST_F(Building, FurnitureIsPaidForOnlyWhenItStands) {
    mS->money = 700;
    EXPECT_EQ(Buy(*this, 1, {6, 6})->roomID, 0);
    EXPECT_EQ(mS->money, 200);
    EXPECT_FALSE(Buy(*this, 5, {6, 6})) << "the desk is in the way";
    PressAll(*this, {"OBJEKTE", "#0", "#0"});
    EXPECT_EQ(mS->menuState, M::furnitureItems) << "a second desk is too dear";
    EXPECT_EQ(mS->money, 200);
}

TEST_F(Building, EveryKindOfRoomIsFurnishedWithinItsWallsAtEverySize) {
    for (int typ = 0; typ < count; ++typ)
        for (int extent : {2, 3, 4, 8}) {
            const Cells cells{{8, 6}, {8 + extent, 6 + extent}};
            if (!CanBuild(typ, cells)) continue;
            mS->money = 100'000'000;
            roomScript& room = BuildRoom(*this, typ, cells, (typ + extent) % 3);
            int64_t bill = extent * extent * 500 + Main<buildRoomScript>()->preisRooms[size_t(typ)];
            for (const Ref<objectScript>& piece : room.objectScripts) {
                bill += piece->price;
                const Cells covered = Cells::Under(piece->Covers());
                EXPECT_TRUE(cells.holds(covered.low) && cells.holds(covered.high))
                    << typ << ", " << extent << ": " << piece->typ;
            }
            EXPECT_EQ(mS->money, 100'000'000 - bill);
            EXPECT_TRUE(extent < 8 || (room.CountDesks() > 0) == (room.TakesStaff() && typ != office)) << typ;
            ChooseOption(*this, room, "RemoveRoom");
            press("JA");
            EXPECT_EQ(world.tagged("Object").size(), 0u);
        }
}

TEST_F(Building, AMoveTakesThePeopleAndLeavesTheRoomsUnlessTheDiskRefuses) {
    Hire(*this, BuildRoom(*this, development, {{9, 7}, {15, 12}}));
    wait(0.5f);
    const SavedCompany company = Saved(1);
    std::filesystem::remove(SaveSlot::File(saveScript::handOver));
    std::filesystem::create_directories(SaveSlot::File(saveScript::handOver) / "in the way");
    MoveTo(*this, 2);
    EXPECT_EQ(mS->menuState, M::notMoved);
    EXPECT_SAME(Saved(1), company);
    problems.clear();

    std::filesystem::remove_all(SaveSlot::File(saveScript::handOver));
    const int64_t money =
        mS->money - Main<immobilienScript>()->GetImmobilienpreis(2) + Main<immobilienScript>()->GetRefund();
    MoveTo(*this, 2);
    EXPECT_EQ(world.scene(), "scene003");
    EXPECT_EQ(mS->money, money);
    EXPECT_EQ(world.tagged("Character").size(), 2u);
    EXPECT_EQ(world.tagged("Room").size() + world.tagged("Object").size(), 1u);
}

TEST(Studio, ComesBackFromASaveAsItWas) {
    Player player;
    Grow(player);
    player.wait(10); // until the counters on the screen have arrived
    const SavedCompany company = Saved(1);
    player.restore(1);
    EXPECT_SAME(Saved(2), company);
}

} // namespace
