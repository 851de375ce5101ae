#pragma once
#include "building/floorPlan.hpp"
#include "engine/random.hpp"

class roomScript;

// What a new room gets when the player leaves the furnishing to others. It is listed before the room stands,
// so that the player sees what all of it costs.

struct ListedPiece {
    int kind;
    glm::ivec2 cell;
    int rot;
    bool atWall; // makes way for the door
};
using FurnitureList = std::vector<ListedPiece>;

// For a room of this RoomType on these cells: its workplaces first, decoration last. Quality is 0, 1 or 2.
// The same chance gives the same list.
FurnitureList ListFurniture(int typ, const Cells& cells, int quality, Random chance);
// Of all that is left beside a door on this cell.
int64_t PriceOf(const FurnitureList& list, glm::ivec2 door);
// In its order. What can't be paid is left out.
void BuyFurniture(const FurnitureList& list, roomScript& room);
