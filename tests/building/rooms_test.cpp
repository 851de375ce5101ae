/*
 * Builds, furnishes, resizes and demolishes rooms mostly through a player's clicks and drags, then
 * compares money, map grid, dialogs and world objects with worked-out figures. A new room takes
 * two steps: an outline is drawn and confirmed with JA, then a click sets the door, and that click
 * pays. Tests about something else start from BuildRoom, where a last argument of -1 leaves the
 * room bare. Outlines include both corner cells, so {9, 7} to {13, 10} is 5x4 cells, but its floor
 * is charged as (13 - 9) * (10 - 7) = 12 squares.
 */
#include "building/doorScript.hpp"
#include "company/states/building.hpp"
#include "cornerShop.hpp"
#include "engine/view/camera.hpp"
#include "engine/view/highlight.hpp"
#include "engine/view/lines.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "interface/listScript.hpp"
#include "interface/overWorld.hpp"
#include "staff/pathfindScript.hpp"

namespace {

using namespace RoomType;
namespace M = MenuState;

TEST_F(Building, ARoomCostsWhatItsOutlineShowedOnceItsDoorStands) {
    const int64_t money = mS->money;
    pressAll({"RAUM", "#0"});
    drag({8, 0, 6}, {9, 0, 7});
    EXPECT_TRUE(sees("Needs at least 3x3 of free floor"));
    drag({8, 0, 6}, {14, 0, 12});
    EXPECT_FALSE(sees("of free floor"));
    // The sign floats over the outline, so the next drag starts from the floor that the pointer
    // hits through it. Had the sign caught the press, the 7x7 outline would have stayed.
    point({11, 1.25f, 9}); // on the sign with its size
    drag(PointedFloor(), {14, 0, 7});
    EXPECT_NE(widget("Size").text(), "7x7") << "the sign is in nobody's way";
    drag({14, 0, 7}, {10, 0, 10});
    EXPECT_EQ(widget("Size").text(), "5x4");
    // Cells 10 to 14 by 7 to 10 are charged as 4 * 3 = 12 squares at 500 each, and 2,000 for this
    // kind of room: 8,000.
    EXPECT_EQ(widget("Price").text(), "$8,000");
    press("JA");
    EXPECT_EQ(mS->menuState, M::placingDoor);
    EXPECT_EQ(mS->money, money);

    click({12, 0, 7});
    EXPECT_EQ(mS->menuState, M::none) << "the same click doesn't pick the door up again";
    EXPECT_EQ(mS->money, money - 8000);
    const roomScript& room = RoomOf(development);
    // A room is stored from its high corner with negative sizes: 14 - 4 = 10 and 10 - 3 = 7 give
    // back the low corner, whichever way the outline was drawn.
    EXPECT_EQ(std::tuple(room.posX, room.posZ, room.sizeX, room.sizeZ), std::tuple(14, 10, -4, -3));
    // A door takes two cells of the grid, its place in the wall and the cell before it, so that
    // nothing gets built in front of it. Cells inside hold the ID of the room.
    for (auto [x, z, code] : {std::tuple<int, int, int>{11, 7, MapGrid::wall},
                              {12, 7, MapGrid::door},
                              {12, 6, MapGrid::door},
                              {12, 8, room.ID},
                              {11, 6, MapGrid::free}})
        EXPECT_EQ(mS->mapArray.at(x, z), code) << x << ", " << z;
}

TEST_F(Building, OneFingerBuildsAndTwoOnlyMoveTheCamera) {
    // Touches are given as places in the world and projected to the screen with the camera of that
    // moment, since two fingers may have moved it. The wait lets frames pass, so that each touch
    // is handled before the next one.
    const auto finger = [&](long id, const glm::vec3& place, bool down) {
        input.touch(id, Camera::current()->project(place), down);
        wait(0.06f);
    };
    // Plays gestures that begin like a click but must not count as one: a second finger joins the
    // first, once on the building and once on the lawn, or the touch is taken away before the
    // finger lifts. Callers check that outline, door or desk is as it was.
    const auto calledOff = [&] {
        for (const glm::vec3& first : {glm::vec3(12, 0, 7), glm::vec3(-5, 0, 5)})
            for (bool down : {true, false}) {
                finger(1, first, down);
                finger(2, {14, 0, 9}, down);
            }
        finger(1, {12, 0, 7}, true);
        input.release(); // another window came up
        wait(0.06f);
    };
    pressAll({"RAUM", "#0"});
    // The finger lands outside the building and slides in. The outline starts at the first cell it
    // can use, 10, 7, and ends at 14, 10, which makes 5x4.
    for (const glm::vec3& place : {glm::vec3(-5, 0, 5), {10, 0, 7}, {14, 0, 10}}) // from the lawn
        finger(1, place, true);
    finger(1, {14, 0, 10}, false);
    calledOff();
    EXPECT_EQ(widget("Size").text(), "5x4");

    press("JA");
    calledOff();
    ASSERT_EQ(mS->menuState, M::placingDoor);
    finger(1, {11, 0, 7}, true);
    finger(1, {11, 0, 7}, false);
    EXPECT_EQ(mS->menuState, M::none);
    EXPECT_EQ(RoomOf(development).doorX, 11);

    pressAll({"OBJEKTE", "#1", "#0"});
    const auto tap = [&] {
        for (const bool down : {true, false})
            finger(1, {13, 0, 9}, down);
    };
    // With a finger there is no hovering, so the first tap brings the desk to the place and the
    // second one on the same place puts it down. The broken-off gestures between the two must
    // neither place the desk nor move it.
    tap();
    calledOff();
    EXPECT_EQ(RoomOf(development).CountDesks(), 0);
    tap();
    EXPECT_EQ(RoomOf(development).CountDesks(), 1) << "it still stood there";
}

TEST_F(Building, KnowsWhereARoomMayStand) {
    BuildRoom(*this, toilet, {{10, 8}, {12, 10}}, -1); // its door opens onto 11, 7
    // These two stand inside the last two outlines of the table: number 5 at 15, 14 forbids a
    // room, number 7 at 5, 5 does not.
    PutFurniture(5, {15, 14}, 0, 0);
    PutFurniture(7, {5, 5}, 0, 0);
    // A 3x3 outline has one cell on each side that is no corner. For {4, 10} to {6, 12} the doors
    // would open onto 5, 9 and 5, 13 and 3, 11 and 7, 11, so these four walls leave it without a
    // door.
    for (const auto& [x, z] : {std::pair(5, 9), {5, 13}, {3, 11}, {7, 11}})
        mS->mapArray.at(x, z) = MapGrid::wall;
    // Each refused outline should break the one rule it is named after, or a failure would no
    // longer tell which rule is gone. The toilet covers 10 to 12 by 8 to 10, so x = 12 is its wall
    // and x = 13 is free to build on.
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
        {"without a place for its door", development, {{4, 10}, {6, 12}}, false},
        {"over a plant", development, {{13, 12}, {16, 15}}, false},
        {"over the plain rug", development, {{4, 4}, {7, 7}}, true},
    };
    for (const auto& one : cases)
        EXPECT_EQ(CanBuild(one.typ, one.cells), one.allowed) << one.what;
    // A door at 13, 9 sits on the low x side and needs 12, 9 before it, which belongs to the
    // toilet.
    EXPECT_FALSE(TakesDoor({{13, 8}, {15, 10}}, {13, 9})) << "it would open onto the toilet's wall";
    EXPECT_FALSE(TakesDoor({{13, 8}, {15, 10}}, {15, 10})) << "a corner";
}

TEST_F(Building, WallsStandWhereTheyStopPeople) {
    const roomScript& room = BuildRoom(*this, development, {{9, 7}, {12, 11}}, -1);
    std::map<std::pair<int, int>, int> seen; // sides of cells, as the floor plan counts them
    for (const Object* piece : room.object().children()) {
        if (piece->tag() != Name("Wall") && piece->tag() != Name("Door")) continue;
        const glm::ivec2 cell = CellOf(piece->position());
        // Quarter turns become bits: a piece turned by 180 degrees is side 2 and sets bit 4.
        const int side = int(piece->angles().y) / 90;
        seen[{cell.x, cell.y}] |= 1 << side;
        // A corner piece closes two sides, its own and the one before it. Adding 3 modulo 4 steps
        // back without going negative: side 0 gives side 3, so both together are 1 + 8 = 9.
        if (piece->name().starts_with("Corner")) seen[{cell.x, cell.y}] |= 1 << (side + 3) % 4;
    }
    CellsOf(room).each([&](glm::ivec2 cell) {
        const floorPlan::Cell& there = Main<floorPlan>()->at(cell);
        // Cells in the middle have no piece, and the map gives 0 for them, so a wall that the
        // floor plan holds there without a piece to show for it fails as well.
        EXPECT_EQ(seen[std::pair(cell.x, cell.y)], there.walls | there.doors) << cell.x << ", " << cell.y;
    });
}

TEST_F(Building, WhateverIsCancelledLeavesAllAsItWas) {
    roomScript& room = BuildRoom(*this, development, {{9, 7}, {15, 12}});
    wait(0.5f);
    const std::vector<int> grid = Grid();
    const SavedCompany company = Saved(1);
    // Backs out of whatever is open and compares the world with the state before: the grid, the
    // saved company, the furniture and the leftovers of drawing. Each caller below stops at
    // another step, and all use the same room, so one that leaves something behind also spoils
    // those after it.
    const auto leave = [&](const char* what) {
        // Dialogs and building steps can lie on top of each other, so closing is repeated more
        // often than the deepest case needs.
        for (int i = 0; i < 4; ++i)
            closeDialog();
        wait(0.1f);
        EXPECT_EQ(Grid(), grid) << what;
        SavedCompany now = Saved(1);
        now["fate"] = company.at("fate"); // the draft of a room has drawn an ID
        EXPECT_SAME(now, company) << what;
        // Furniture may be hidden or moved to another layer while a room is being changed, so it
        // has to be alive, active and back on its usual layer.
        for (const Ref<objectScript>& piece : room.objectScripts)
            EXPECT_TRUE(piece && piece->object().active() &&
                        piece->object().child("GFX")->layer == objectScript::layer)
                << what;
        EXPECT_FALSE(world.find("Outline") || world.find("New Door") || world.find("Pointed Cell")) << what;
        EXPECT_FALSE(Highlight::current()->red) << what;
    };
    pressAll({"RAUM", "#0"});
    drag({4, 0, 4}, {7, 0, 8});
    leave("a new room, as it is drawn");
    pressAll({"RAUM", "#0"});
    drag({4, 0, 4}, {7, 0, 8});
    press("JA");
    leave("a new room, at its door");
    Resize(room, {{9, 7}, {18, 9}});
    leave("a resize, at its door");
    // Aims at the door itself, at height 1 and close to the outer edge of its cell, rather than at
    // the floor.
    click({room.doorX, 1, room.doorZ - 0.45f});
    ASSERT_EQ(mS->menuState, M::movingDoor);
    leave("a door on its way");
    pressAll({"OBJEKTE", "#0", "#0"});
    click({5, 0, 6});
    leave("a desk on the pointer");
    ChooseOption(*this, room, "Resize");
    // The old room is shown with its own size, 9 to 15 by 7 to 12, until something new is drawn.
    EXPECT_EQ(widget("Size").text(), "7x6");
    EXPECT_FALSE(sees("of free floor")) << "nothing is drawn that could be refused";
    leave("a resize, before anything is drawn");
    // The new outline shares no cell with the room, so no piece could stay. NEIN leads from the
    // door back to drawing, and a click on the lawn then clears the outline to 0x0.
    Resize(room, {{4, 4}, {7, 7}});
    press("NEIN");
    click({-5, 0, 5});
    EXPECT_EQ(widget("Size").text(), "0x0");
    leave("a resize that left all furniture out, and was rubbed out");
    ChooseOption(*this, room, "RemoveRoom");
    leave("a demolition");
}

TEST_F(Building, ADoorMovesForFreeThoughTheWallsAreLow) {
    const roomScript& room = BuildRoom(*this, development, {{9, 7}, {15, 12}}, -1);
    const int64_t money = mS->money;
    // The flag reads the wrong way round: with invisWalls false the walls are sunk below the
    // floor, which the loop at the end checks by their height.
    clickOn(Main<interfaceScript>()->interface_Objects[Hud::invisWalls]);
    ASSERT_FALSE(mS->invisWalls);
    click({room.doorX, 1, room.doorZ - 0.45f});
    ASSERT_EQ(mS->menuState, M::movingDoor);
    click({15, 0, 9});
    EXPECT_EQ(mS->menuState, M::none);
    EXPECT_EQ(mS->money, money);
    // The old doorway has to be closed and the cell before it given back, or 10, 6 would stay
    // blocked for good.
    EXPECT_EQ(mS->mapArray.at(10, 7), MapGrid::wall);
    EXPECT_EQ(mS->mapArray.at(10, 6), MapGrid::free);
    EXPECT_EQ(mS->mapArray.at(15, 9), MapGrid::door);
    // Moving the door puts up wall pieces anew, and these must come out lowered like the others.
    for (const Object* piece : room.object().children())
        if (piece->tag() == Name("Wall")) {
            EXPECT_LT(piece->position().y, 0);
        }
}

TEST_F(Building, AResizePaysForGrowthAndHandsBackWhatIsInTheWay) {
    roomScript& room = BuildRoom(*this, development, {{9, 7}, {13, 10}}, -1);
    // One piece for each fate: 12, 8 lies in both outlines, 9, 10 falls outside when the low side
    // moves to x = 10, and 13, 9 is on the old wall that moves away to x = 16.
    const Ref<objectScript> stays = Buy(*this, 5, {12, 8}), outside = Buy(*this, 86, {9, 10}),
                            picture = Buy(*this, 46, {13, 9});
    const int64_t money = mS->money;
    Resize(room, {{10, 7}, {16, 10}});
    click({11, 0, 7});
    // Only the growth is paid: 6 * 3 = 18 squares less the old 4 * 3 = 12, at 500 each, makes
    // 3,000.
    EXPECT_EQ(mS->money, money - (18 - 12) * 500);
    EXPECT_TRUE(stays);

    ASSERT_EQ(mS->menuState, M::movingObject);
    EXPECT_FALSE(outside);
    // Pieces in the way come to the pointer one after the other, and neither Escape nor a menu key
    // may end that, since the old object is gone already.
    escape();
    key(SDLK_F1);
    ASSERT_EQ(mS->menuState, M::movingObject) << "it is put down or sold, and never lost";
    // SELL ignores presses for a moment after a piece has come up, so that a double click does not
    // sell the next one too. The wait gets past that pause.
    wait(0.5f);
    press("SELL");
    EXPECT_EQ(mS->money, money - 3000 + 90);
    ASSERT_EQ(mS->menuState, M::movingObject) << "the picture has lost its wall";
    EXPECT_FALSE(widget("SELL").interactable()) << "the second click of two";
    EXPECT_FALSE(picture);
    // A picture needs a wall behind it: 14, 8 is in the middle of the room, 16, 9 is on its new
    // side.
    click({14, 0, 8});
    EXPECT_FALSE(widget("OK").interactable());
    click({16, 0, 9});
    press("OK");
    EXPECT_EQ(mS->menuState, M::none);
    EXPECT_EQ(mS->money, money - 3000 + 90) << "it was paid for";
    EXPECT_EQ(world.all<objectScript>().size(), 2u);
}

TEST_F(Building, EveryKindOfRoomIsFurnishedWithinItsWallsAtEverySize) {
    for (int typ = 0; typ < count; ++typ)
        for (int extent : {2, 3, 4, 8}) {
            const Cells cells{{8, 6}, {8 + extent, 6 + extent}};
            if (!CanBuild(typ, cells)) continue;
            // Plenty of money keeps the furnishing from being cut short. It is set anew for each
            // room, so the bill can be taken from a round figure.
            mS->money = 100'000'000;
            roomScript& room = BuildRoom(*this, typ, cells, (typ + extent) % 3);
            // An extent of 8 means 9x9 cells and 8 * 8 * 500 = 32,000 for the floor, to which the
            // price of the kind of room and of each piece is added.
            int64_t bill = extent * extent * 500 + Main<buildRoomScript>()->preisRooms[size_t(typ)];
            for (const Ref<objectScript>& piece : room.objectScripts) {
                bill += piece->price;
                const Cells covered = Cells::Under(piece->Covers());
                EXPECT_TRUE(cells.holds(covered.low) && cells.holds(covered.high))
                    << typ << ", " << extent << ": " << piece->typ;
            }
            EXPECT_EQ(mS->money, 100'000'000 - bill);
            // In small rooms the desks may not fit, so the check for them counts at extent 8
            // alone. An office takes staff but is not expected to have a counted desk.
            EXPECT_TRUE(extent < 8 || (room.CountDesks() > 0) == (room.TakesStaff() && typ != office)) << typ;
            ChooseOption(*this, room, "RemoveRoom");
            press("JA");
            EXPECT_EQ(world.all<objectScript>().size(), 0u);
        }
}

TEST_F(Building, NewRoomsGetTheWorkplacesThatFitTheirSize) {
    // Extents are the high corner less the low one, so {4, 4} is an outline of 5x5 cells. The
    // member pointer names the flag by which the pieces are counted.
    const struct {
        int typ;
        glm::ivec2 extent;
        int quality;
        bool ObjectUses::*use;
        int pieces;
    } cases[] = {
        {development, {4, 4}, 0, &ObjectUses::isDesk, 2},
        {development, {8, 8}, 1, &ObjectUses::isDesk, 8},
        {development, {6, 3}, 2, &ObjectUses::isDesk, 3},
        {grafik, {7, 3}, 0, &ObjectUses::isDesk, 2},
        {sound, {8, 8}, 0, &ObjectUses::isDesk, 4},
        {server, {4, 4}, 0, &ObjectUses::isServer, 10},
        {production, {8, 4}, 1, &ObjectUses::isProduktion, 4},
        {toilet, {2, 2}, 0, &ObjectUses::isWC, 2},
        {toilet, {4, 3}, 2, &ObjectUses::isWC, 9}, // all along its walls, but for the door
    };
    for (const auto& one : cases) {
        mS->money = 100'000'000;
        roomScript& room = BuildRoom(*this, one.typ, {{8, 6}, glm::ivec2(8, 6) + one.extent}, one.quality);
        EXPECT_EQ(std::ranges::count_if(room.objectScripts, [&](auto& piece) { return *piece.*one.use; }),
                  one.pieces)
            << one.typ << ", " << one.extent.x;
        RoomAbreissen(room);
    }
}

TEST_F(Building, AFurnishedRoomCostsWhatWasShownAndItsWorkplacesComeFirst) {
    // Adds up the figures of a price text. Commas are skipped, any other sign ends a figure, and
    // the space added at the end closes one that stands last.
    const auto shown = [this] { // "$8,000 + Furniture ($2,400)" is 10,400
        int64_t sum = 0, figure = 0;
        for (char sign : widget("Price").text() + " ") {
            if (std::isdigit(sign)) figure = 10 * figure + (sign - '0');
            if (sign != ',' && !std::isdigit(sign)) sum += std::exchange(figure, 0);
        }
        return sum;
    };
    // The bare room is 36 * 500 + 2,000 = 20,000, and three desks at the lowest price of 7,000 add
    // 21,000, so the list must show at least 41,000.
    constexpr int room = 6 * 6 * 500 + 2000, allDesks = 3;
    // The choice of furniture outlives the dialog: the loop opens it again and relies on what is
    // set here.
    pressAll({"RAUM", "Furnish", "PLUS", "PLUS", "CANCEL"});
    for (int64_t left : {1'000'000, 18'000, 3'000, 0}) {
        mS->money = room + left;
        pressAll({"RAUM", "#0"});
        drag({9, 0, 6}, {15, 0, 12});
        const int64_t listed = shown();
        EXPECT_GE(listed, room + allDesks * 7000) << "however little is left";
        drag({9, 0, 6}, {15, 0, 10});
        drag({9, 0, 6}, {15, 0, 12});
        EXPECT_EQ(shown(), listed) << "the same outline gets the same furniture";
        press("JA");
        // A door takes the place of a piece, so the price may fall between the outline and the
        // door but not rise.
        point({10, 0, 12}); // where a cabinet would stand
        const int64_t price = shown();
        EXPECT_LE(price, listed);
        click({10, 0, 12});

        roomScript& built = RoomOf(development);
        // With a million left the shown price is paid exactly. In the other rounds the money ends
        // first, so less is bought than shown, and the balance stops at or above zero.
        EXPECT_EQ(mS->money == room + left - price, left == 1'000'000) << left;
        EXPECT_GE(mS->money, 0);
        // 18,000 covers the dearest desk, 3,000 not even the cheapest.
        EXPECT_EQ(built.CountDesks() > 0, left >= 18'000) << left; // one costs 7,000 to 15,000
        EXPECT_EQ(built.objectScripts.size() > size_t(built.CountDesks()), left > 0)
            << "cheaper things are bought all the same";
        RoomAbreissen(built);
    }
}

TEST_F(Building, ADoorDoesNotMoveBehindFurniture) {
    const roomScript& room = BuildRoom(*this, toilet, {{9, 7}, {13, 11}});
    click({room.doorX, 1, room.doorZ - 0.45f});
    ASSERT_EQ(mS->menuState, M::movingDoor);
    // The place would be good for a door but for the toilet furniture by that wall. The refused
    // click leaves the door on the pointer, so another place can be tried.
    point({13, 0, 9});
    EXPECT_TRUE(sees("Furniture is in the way"));
    click({13, 0, 9});
    ASSERT_EQ(mS->menuState, M::movingDoor);
    point({10, 0, 7});
    EXPECT_FALSE(sees("Furniture is in the way"));
    click({10, 0, 7});
    EXPECT_EQ(mS->menuState, M::none);
}

TEST_F(Building, ALockedRoomSaysWhatItWaitsFor) {
    // Both flags have to be off, as either might open the room and take the hint away.
    mS->freischaltungRoomSupport = mS->allesFreischalten = false;
    press("RAUM");
    for (const auto& [row, hint] : {std::pair(8, "To unlock this: Win 5,000 fans"), {15, "The smallest"}})
        EXPECT_TRUE(
            widget("List").object().get<listScript>()->Reveal(size_t(row)).tooltip().starts_with(hint));
}

TEST_F(Building, ADemolitionPaysHalfTheFurnitureAndLeavesTheNeighboursDoorFree) {
    BuildRoom(*this, toilet, {{10, 8}, {12, 10}}, -1); // its door opens onto 11, 7
    const std::vector<int> grid = Grid();
    pressAll({"RAUM", "#0"});
    // The new room's door at 11, 6 and the toilet's at 11, 8 both open onto 11, 7. Demolition must
    // leave that shared cell marked for the toilet, which the comparison with the old grid proves.
    drag({9, 0, 4}, {13, 0, 6});
    press("JA");
    click({11, 0, 6});
    const roomScript& room = RoomOf(development);
    ASSERT_EQ(room.doorZ, 6);
    // The odd price shows the rounding: each piece gives 1001 / 2 = 500, together 1,000, where
    // half of the sum would be 1,001.
    PutFurniture(5, {10, 5}, 0, room.ID).price = PutFurniture(5, {12, 5}, 0, room.ID).price = 1001;

    const int64_t money = mS->money;
    ChooseOption(*this, room, "RemoveRoom");
    EXPECT_EQ(widget("Refund").text(), "$1,000");
    press("JA");
    EXPECT_EQ(mS->money, money + 1000);
    EXPECT_EQ(Grid(), grid);
}

TEST_F(Building, ACancelledProjectPaysBackWhatIsNotWorkedOff) {
    const roomScript& room = BuildRoom(*this, development, {{9, 7}, {15, 12}});
    // Gives what cancelling changes in the account, negative if it costs money. The money is read
    // after the dialog is open, so just JA is measured.
    const auto cancel = [&] {
        ChooseOption(*this, room, "ProjektAbbrechen");
        const int64_t money = mS->money;
        press("JA");
        EXPECT_FALSE(room.IsOnWork());
        return mS->money - money;
    };
    gameScript& game = StartGame(*this, room, {.name = "Half Baked"});
    game.devKosten = 12'345;
    game.fertigeFeatures = 1;
    ASSERT_GT(game.GetFortschritt(), 0);
    // One percent of 12,345 is cut to 123. At a progress of 10 the refund would be 12,345 - 1,230
    // = 11,115.
    const int left = 12'345 - 123 * game.GetFortschritt();
    EXPECT_EQ(cancel(), left);

    // Ordered work is charged for instead of refunded, with a quarter of its pay: 80,000 / 4 =
    // 20,000.
    gameScript& ordered = StartGame(*this, room, {.name = "To Order"});
    ordered.auftrag = true;
    ordered.auftrag_gehalt = 80'000;
    EXPECT_EQ(cancel(), -20'000);

    // The room vanishes while the question about it is open, and the menu has to close by itself
    // within a frame.
    ChooseOption(*this, room, "RemoveRoom");
    room.object().destroy();
    frame();
    EXPECT_EQ(mS->menuState, M::none) << "a question about nothing holds nobody";
}

TEST_F(Building, ADoorOpensForWhoeverIsNearAndACubicleClosesBehindItsVisitor) {
    const roomScript& room = BuildRoom(*this, toilet, {{10, 8}, {13, 11}}, -1);
    const objectScript& cubicle = PutFurniture(8, {13, 10}, 0, room.ID);
    const doorAnimScript& door = *Main<floorPlan>()->DoorAt({room.doorX, room.doorZ})->get<doorAnimScript>();
    const doorWCScript& cubicleDoor = *cubicle.object().child("GFX")->get<doorWCScript>();
    EXPECT_FALSE(door.IsOpen());

    characterScript& boss = *world.find<characterScript>(characterScript::player);
    boss.object().place({11, 0, 5});
    lookAt({11, 0, 8});
    while (!cubicle.inUse) // only now and then does somebody go to another room for a break
        boss.pfS_->GoToObject(Errand::WC);
    // The steps have to come in this order: the room's door opens for the boss, the cubicle shuts
    // behind him, the room's door closes once nobody is near, and the cubicle opens when he is
    // done. The cubicle is inUse from the moment he is sent, but occupied when he is in it.
    ASSERT_TRUE(playUntil([&] { return door.IsOpen(); }));
    EXPECT_TRUE(cubicleDoor.IsOpen());
    ASSERT_TRUE(playUntil([&] { return !cubicleDoor.IsOpen(); }));
    EXPECT_TRUE(cubicle.occupied);
    EXPECT_TRUE(playUntil([&] { return !door.IsOpen(); }));
    EXPECT_TRUE(playUntil([&] { return cubicleDoor.IsOpen(); }));
}

TEST_F(Building, ALineJoinsTwoRoomsWhileTheyWorkTogether) {
    const roomScript& team = BuildRoom(*this, development, {{4, 5}, {8, 9}});
    const roomScript& manager = BuildRoom(*this, office, {{12, 7}, {16, 11}});
    // Lines are looked at after a fresh frame, and counted by their start at the manager's room,
    // so lines from elsewhere don't matter.
    const auto lines = [&] {
        frame();
        return std::ranges::count(WorldLine::all(), manager.Centre(), &WorldLine::from);
    };
    EXPECT_EQ(lines(), 0);
    ChooseOption(*this, manager, "Koordinieren");
    EXPECT_EQ(lines(), 1) << "to the pointer";
    // The line stays one in number, but now ends at the team's room instead of following the
    // pointer.
    PressOver(*this, team, "Open");
    EXPECT_EQ(lines(), 1);
    mS->invisConnections = true;
    EXPECT_EQ(lines(), 0);
    mS->invisConnections = false;
    ChooseOption(*this, team, "RemoveRoom");
    EXPECT_EQ(lines(), 0) << "behind a dialog";
    press("JA");
    EXPECT_EQ(lines(), 0);
}

} // namespace
