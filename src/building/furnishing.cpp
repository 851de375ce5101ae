/*
 * Judges where furniture may stand, turns it to the walls and places it without the pointer. Fits
 * runs its tests in order: floor, room and walls, then a wall at the back if the piece needs one,
 * then the other placed pieces. Nothing is kept between calls, since floor plan and furniture are
 * read afresh. TurnToWalls reads the walls from the floor plan, so the plan must already hold the
 * new ones.
 */
#include "building/furnishing.hpp"
#include "building/buildObjectScript.hpp"
#include "engine/view/highlight.hpp"
#include "rooms/roomScript.hpp"

static bool IsClearOfWalls(const objectScript& piece, const Cells& cells) {
    Main<floorPlan> plan;
    const int room = plan->at(cells.low).roomID;
    bool clear = true;
    cells.each([&](glm::ivec2 cell) {
        const floorPlan::Cell& here = plan->at(cell);
        clear = clear && here.floor && here.roomID == room && (piece.onFloor || !here.doors);
        // Two directions are enough: an edge between two covered cells lies at the back or the
        // right of one of them.
        for (int side : {floorPlan::back, floorPlan::right})
            clear = clear && (!cells.holds(cell + floorPlan::towards[side]) || plan->Open(cell, side));
    });
    return clear;
}

bool MayShareACell(const objectScript& one, const objectScript& other) {
    // A rug goes with whatever is no rug, but two rugs never share a cell.
    if (one.onFloor || other.onFloor) return one.onFloor != other.onFloor;
    // A flat picture tolerates a desk, but not a cupboard that needs the wall itself.
    return (one.onWallFlach && !other.onlyOnWall) || (other.onWallFlach && !one.onlyOnWall);
}

bool Fits(const objectScript& piece, glm::ivec2 away) {
    const Cells under = Cells::Under(piece.Covers()), cells{under.low + away, under.high + away};
    if (!IsClearOfWalls(piece, cells)) return false;
    if (piece.onlyOnWall && !RotationAtWall(piece, cells.low, 0)) return false;
    bool free = true;
    EachPlacedObject([&](const objectScript& other) {
        constexpr int reach = 4; // of the largest pieces, from their own cell
        // The visit can't be broken off, so the rest is skipped once something is in the way. A
        // piece whose own cell is more than `reach` cells outside is never compared, so `reach`
        // must grow with the largest footprint.
        if (!free || &other == &piece || !cells.grown(reach).holds({other.posX, other.posZ})) return;
        free = MayShareACell(piece, other) || !cells.meets(Cells::Under(other.Covers()));
    });
    return free;
}

// Side 0 gives 90 degrees, side 1 gives 180, side 2 gives 270 and side 3 gives 0. Without the
// wanted wall the last one found wins.
std::optional<int> RotationAtWall(const objectScript& piece, glm::ivec2 cell, int wanted) {
    const floorPlan::Cell& here = Main<floorPlan>()->at(cell);
    // What hangs flat finds no hold on a low wall.
    const int walls = piece.onWallFlach ? here.walls & ~here.low : here.walls;
    std::optional<int> found;
    for (int side = 0; side < 4; ++side)
        if (walls & 1 << side && found != wanted) found = (side + 1) * 90 % 360;
    return found;
}

void SetRed(bool on) {
    if (Highlight* highlight = Highlight::current()) highlight->red = on;
}

objectScript& PutFurniture(int kind, glm::ivec2 cell, int rot, int roomID) {
    objectScript& piece = Main<buildObjectScript>()->Make(kind);
    piece.SetObjectAtLoading(cell.x, cell.y, float(rot), roomID);
    return piece;
}

// ---- When a room is resized

Furniture InTheWay(const roomScript& room, const Cells& outline) {
    const auto stays = [&](const objectScript& piece) {
        const glm::ivec2 cell(piece.posX, piece.posZ);
        // A rug is judged by its own cell, so it may reach over the outline and still stay.
        const Cells covered = piece.onFloor ? Cells{cell, cell} : Cells::Under(piece.Covers());
        const bool inside = outline.holds(covered.low) && outline.holds(covered.high);
        return inside && !(piece.onlyOnWall && outline.outwards(cell) == glm::ivec2(0));
    };
    Furniture found;
    for (const Ref<objectScript>& piece : room.objectScripts)
        if (piece && !stays(*piece)) found.push_back(piece);
    return found;
}

void TurnToWalls(const roomScript& room) {
    for (const Ref<objectScript>& piece : room.objectScripts)
        if (piece && piece->placed && piece->onlyOnWall)
            piece->TurnTo(
                RotationAtWall(*piece, {piece->posX, piece->posZ}, piece->rot).value_or(piece->rot));
}
