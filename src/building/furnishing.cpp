#include "building/furnishing.hpp"
#include "building/buildObjectScript.hpp"
#include "building/walkwaysScript.hpp"
#include "engine/view/highlight.hpp"
#include "rooms/roomScript.hpp"

namespace {

// Pictures hang above what stands on the floor, and rugs lie below it. Only their own like is in their way.
bool MayShareACell(const objectScript& one, const objectScript& other) {
    if (one.onFloor || other.onFloor) return one.onFloor != other.onFloor;
    return (one.onWallFlach && !other.onlyOnWall) || (other.onWallFlach && !one.onlyOnWall);
}

bool IsClearOfWalls(const objectScript& piece, const Cells& cells) {
    Main<floorPlan> plan;
    const int room = plan->at(cells.low).roomID;
    bool clear = true;
    cells.each([&](glm::ivec2 cell) {
        const floorPlan::Cell& here = plan->at(cell);
        clear = clear && here.floor && here.roomID == room && (piece.onFloor || !here.doors);
        for (int side : {floorPlan::back, floorPlan::right})
            clear = clear && (!cells.holds(cell + floorPlan::towards[side]) || plan->Open(cell, side));
    });
    return clear;
}

bool IsMarked(const objectScript& piece) {
    return piece.object().child("GFX")->layer == Highlight::layer;
}

template <class Visit> void EachPiece(const roomScript& room, Visit&& visit) {
    for (const Ref<objectScript>& piece : room.objectScripts)
        if (piece) visit(*piece);
}

} // namespace

bool Fits(const objectScript& piece) {
    const Cells cells = Cells::Under(piece.Covers());
    if (!IsClearOfWalls(piece, cells)) return false;
    if (piece.onlyOnWall && !RotationAtWall(piece, cells.low, 0)) return false;
    bool free = true;
    EachPlacedObject([&](const objectScript& other) {
        constexpr int reach = 4; // of the largest pieces, from their own cell
        if (!free || &other == &piece || !cells.grown(reach).holds({other.posX, other.posZ})) return;
        free = MayShareACell(piece, other) || !cells.meets(Cells::Under(other.Covers()));
    });
    return free;
}

std::optional<int> RotationAtWall(const objectScript& piece, glm::ivec2 cell, int wanted) {
    const floorPlan::Cell& here = Main<floorPlan>()->at(cell);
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

// ---- While a room is resized

void MarkFurniture(const roomScript& room, const Cells& outline) {
    EachPiece(room, [&](const objectScript& piece) {
        const glm::ivec2 cell(piece.posX, piece.posZ);
        const Cells covered = piece.onFloor ? Cells{cell, cell} : Cells::Under(piece.Covers());
        const bool inside = outline.holds(covered.low) && outline.holds(covered.high);
        piece.StandOut(!inside || (piece.onlyOnWall && outline.outwards(cell) == glm::ivec2(0)));
    });
    SetRed(true);
}

void HideMarkedFurniture(const roomScript& room) {
    EachPiece(room, [](const objectScript& piece) { piece.object().activate(!IsMarked(piece)); });
    SetRed(false);
}

void RestoreFurniture(const roomScript& room) {
    EachPiece(room, [](const objectScript& piece) {
        piece.object().activate(true);
        piece.StandOut(false);
    });
    SetRed(false);
}

void HandBackMarkedFurniture(const roomScript& room) {
    EachPiece(room, [](objectScript& piece) {
        if (IsMarked(piece)) return Main<buildObjectScript>()->HandBack(piece);
        // Its wall may be on another side of its cell now.
        if (piece.onlyOnWall)
            piece.TurnTo(RotationAtWall(piece, {piece.posX, piece.posZ}, piece.rot).value_or(piece.rot));
    });
    Main<walkwaysScript>()->Rescan();
}
