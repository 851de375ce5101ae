/*
 * Holds the rules for where a room may stand, and enters rooms into the building or takes them
 * out. Two records have to agree: mapArray with one code for each cell, and floorPlan with walls
 * and doors by side. CreateRoom and ClearMapArray change both, and SetAllDoors then marks the
 * doors in mapArray. What is seen is separate: SetWalls makes the pieces, for outlines as well as
 * for built rooms, and RemoveMyWalls and RemoveMyFloor find them again by their tags.
 */
#include "building/construction.hpp"
#include "building/objectScript.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/states/title.hpp"
#include "rooms/roomScript.hpp"

static const auto known = component<roomPieces>()
                              .data<&roomPieces::ground, &roomPieces::wall, &roomPieces::corner,
                                    &roomPieces::door, &roomPieces::frontHeight>();

namespace {

// Beyond the grid all is wall.
int CodeAt(glm::ivec2 cell) {
    return MapGrid::inside(cell.x, cell.y) ? Main<mainScript>()->mapArray.at(cell.x, cell.y) : MapGrid::wall;
}

// Cells beyond the grid are passed over, so callers needn't check those at its edge.
void SetCode(glm::ivec2 cell, int code) {
    if (MapGrid::inside(cell.x, cell.y)) Main<mainScript>()->mapArray.at(cell.x, cell.y) = code;
}

glm::ivec2 DoorOf(const roomScript& room) {
    return {room.doorX, room.doorZ};
}

// Furniture in the hall has to make way first. Only the plain rug may be built over.
bool HoldsLooseObject(const Cells& cells) {
    constexpr int rug = 7;
    // A piece counts with every cell under its box: from x = 3.6 to 5.2 it lies on cells 4 and 5,
    // and one shared cell is enough.
    for (const objectScript& piece : world().all<objectScript>())
        if (!piece.rS_ && piece.typ != rug && cells.meets(Cells::Under(piece.Covers()))) return true;
    return false;
}

void RemovePieces(roomScript& room, std::initializer_list<Name> tags) {
    // A copy, so that destroying pieces can't disturb the list that is being walked.
    const std::vector<Object*> children = room.object().children();
    for (auto piece = children.rbegin(); piece != children.rend(); ++piece)
        if (std::ranges::count(tags, (*piece)->tag()) > 0) (*piece)->destroy();
}

} // namespace

// Works for both ways of measuring. Position (3, 4) with size (4, 5) and position (7, 9) with size
// (-4, -5) both give the cells from (3, 4) to (7, 9).
Cells CellsOf(const roomScript& room) {
    return Cells::Between({room.posX, room.posZ}, {room.posX + room.sizeX, room.posZ + room.sizeZ});
}

std::string SizeText(const Cells& cells) {
    return std::to_string(cells.extent().x + 1) + "x" + std::to_string(cells.extent().y + 1);
}

// ---- The rules

int LeastExtent(int typ) {
    using namespace RoomType;
    // An extent of 4 means 5 cells across, 3 of them between the wall cells; an extent of 2 leaves
    // just 1.
    if (typ == motionCapture) return 4;
    return typ == production || typ == sound || typ == grafik ? 3 : 2;
}

// A room that is being resized must be out of the grid already, or its own cells would count as
// taken.
bool CanBuild(int typ, const Cells& cells) {
    const glm::ivec2 extent = cells.extent();
    if (std::min(extent.x, extent.y) < LeastExtent(typ)) return false;
    if (!floorPlan::site.holds(cells.low) || !floorPlan::site.holds(cells.high)) return false;
    // Counts cells, walls included: 6 by 5 makes 30 and passes only if anzGrounds is at least 31.
    if ((extent.x + 1) * (extent.y + 1) >= Main<mainScript>()->anzGrounds) return false;

    Main<floorPlan> plan;
    bool free = true, door = false;
    cells.each([&](glm::ivec2 cell) {
        // The cell before another room's door carries the door code, not the free one, so no room
        // can be built in front of it.
        free = free && CodeAt(cell) == MapGrid::free && plan->HasGround(cell);
        door = door || TakesDoor(cells, cell);
    });
    return free && door && !HoldsLooseObject(cells);
}

bool TakesDoor(const Cells& cells, glm::ivec2 cell) {
    const glm::ivec2 out = cells.outwards(cell);
    // The sum is 0 inside, 1 on a side and 2 at a corner, so corners take no door. A cell beyond
    // the rectangle but in line with a side can give 1 too, hence holds() below.
    const bool straight = std::abs(out.x) + std::abs(out.y) == 1;
    return cells.holds(cell) && straight && CodeAt(cell + out) != MapGrid::wall;
}

// ---- The building

void CreateRoom(roomScript& room) {
    if (room.sizeX == 0) return;
    const Cells cells = CellsOf(room);
    // A built room is measured from its corner at the back on the right.
    room.posX = cells.high.x;
    room.posZ = cells.high.y;
    room.sizeX = -cells.extent().x;
    room.sizeZ = -cells.extent().y;
    // Before SetAllDoors, which passes over rooms that aren't placed.
    room.placed = true;

    // The door's cell gets the wall code here as well; SetAllDoors has to follow to put the door
    // code over it.
    cells.each([&](glm::ivec2 cell) {
        SetCode(cell, cells.outwards(cell) == glm::ivec2(0) ? room.ID : MapGrid::wall);
    });
    SetAllDoors();
    Main<floorPlan> plan;
    plan->Enclose(cells, DoorOf(room), room.ID);

    RemoveMyWalls(room);
    RemoveMyFloor(room);
    // After RemoveMyFloor, which has just switched the hall's tiles on; the other way round they
    // would lie under the room's floor.
    plan->ShowGround(cells, false);
    SetWalls(cells, DoorOf(room), *room.object().get<roomPieces>(), room.object());
    // A scene that starts does this once for all its rooms.
    if (Main<mainScript> mS_; !mS_->invisWalls && mS_->menuState != MenuState::starting)
        Main<logicScript>()->SetWallTransparent(false);
}

// Position and size stay in the room, so CellsOf still works afterwards. The door fields don't
// survive.
void ClearMapArray(roomScript& room) {
    if (room.sizeX == 0) return;
    const Cells cells = CellsOf(room);
    cells.each([](glm::ivec2 cell) { SetCode(cell, MapGrid::free); });
    Main<floorPlan>()->Clear(cells);

    const glm::ivec2 door = DoorOf(room);
    // (0, 0) can stand for no door because it lies outside the site, where CanBuild lets no room
    // reach.
    if (door == noDoor) return;
    if (const glm::ivec2 before = door + cells.outwards(door); CodeAt(before) == MapGrid::door)
        SetCode(before, MapGrid::free);
    // Must come before SetAllDoors: the room still counts as placed, and its old door would be
    // marked again.
    room.doorX = room.doorZ = 0;
    SetAllDoors(); // another one may open onto the same cell
}

// Only adds marks. ClearMapArray has to take away those of a door that is gone.
void SetAllDoors() {
    // Changes free cells only, so a wall or a room's inside that lies before a door keeps its
    // code.
    auto keepFree = [](glm::ivec2 cell) {
        if (CodeAt(cell) == MapGrid::free) SetCode(cell, MapGrid::door);
    };
    for (const roomScript& room : Rooms()) {
        if (!room.placed || DoorOf(room) == noDoor) continue;
        SetCode(DoorOf(room), MapGrid::door);
        keepFree(DoorOf(room) + CellsOf(room).outwards(DoorOf(room)));
    }
    for (const Object& doorway : world().tagged("Doorway")) // of the boss's office
        keepFree(CellOf(doorway.worldPosition()));
}

void RemoveMyWalls(roomScript& room) {
    RemovePieces(room, {"Wall", "Door"});
}

void RemoveMyFloor(roomScript& room) {
    RemovePieces(room, {"Ground"});
    Main<floorPlan>()->ShowGround(CellsOf(room), true);
}

void RoomAbreissen(roomScript& room) {
    Main<mainScript> mS_;
    if (mS_->menuState != MenuState::loading && room.sizeX != 0) { // else the whole building is being left
        mS_->PlaySound("SoundRemoveRoom");
        // The order with the next line is free, since this leaves the room's position and size
        // alone.
        ClearMapArray(room);
        Main<floorPlan>()->ShowGround(CellsOf(room), true);
    }
    room.object().destroy();
}

// A corner is turned like the second of its two walls, counted from the front over the left.
float YawOfWall(const Cells& cells, glm::ivec2 cell) {
    constexpr float byWayOut[3][3] = {{90, 90, 180}, {0, 0, 180}, {0, 270, 270}}; // x, then z
    // Adding 1 turns -1 to 1 into an index. The right side, (1, 0), reads row 2, column 1: 270.
    // The corner at the front on the left, (-1, -1), reads 90, the yaw of the left wall.
    const glm::ivec2 out = cells.outwards(cell);
    return byWayOut[out.x + 1][out.y + 1];
}

void SetWalls(const Cells& cells, glm::ivec2 door, const roomPieces& pieces, Object& parent) {
    // The camera looks over the walls in front and on the left.
    const auto stand = [&](const Template& piece, glm::ivec2 cell, float yaw, bool inFront) {
        piece.make(PlaceOf(cell), {0, yaw, 0}, &parent).resize({1, inFront ? pieces.frontHeight : 1, 1});
    };
    cells.each([&](glm::ivec2 cell) {
        pieces.ground.make(PlaceOf(cell), {}, &parent);
        const glm::ivec2 out = cells.outwards(cell);
        if (out == glm::ivec2(0)) return;
        const bool corner = out.x != 0 && out.y != 0;
        // With noDoor no cell matches, and the outline is closed all round.
        if (cell == door) return stand(pieces.door, cell, YawOfWall(cells, cell), false);
        // At (-1, -1) both walls are low and at (1, 1) both are high, so one corner piece will do.
        // The other two corners get two walls: at (1, -1) a high one turned by 270 and a low one
        // turned by 0.
        if (!corner || out.x == out.y)
            return stand(corner ? pieces.corner : pieces.wall, cell, YawOfWall(cells, cell),
                         out.x + out.y < 0);
        // Here a high wall meets a low one.
        stand(pieces.wall, cell, out.x < 0 ? 90 : 270, out.x < 0);
        stand(pieces.wall, cell, out.y < 0 ? 0 : 180, out.y < 0);
    });
}
