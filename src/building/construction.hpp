#pragma once
#include "building/floorPlan.hpp"
#include "engine/data/template.hpp"

class roomScript;

// What may be built where, and how a room gets into the building and out of it. None of this costs money.

// What a room is put together from. It sits on the room's template.
struct roomPieces : Component {
    Template ground, wall, corner, door;
    float frontHeight = 1; // of the walls that the camera looks over, against the others
};

constexpr glm::ivec2 noDoor{0, 0};

Cells CellsOf(const roomScript& room);    // walls included
std::string SizeText(const Cells& cells); // "5x4"

// ---- The rules

int LeastExtent(int typ); // of a RoomType, from wall to wall: one less than the cells across
// Whether a room of this RoomType may stand here: large enough, on free floor, and with a wall for its door.
bool CanBuild(int typ, const Cells& cells);
// Whether this cell of a room that isn't in the grid may hold its door: on a side that faces free floor.
bool TakesDoor(const Cells& cells, glm::ivec2 cell);

// ---- The building

// Enters a room into the grid where its fields say, and gives it floor, walls and door.
void CreateRoom(roomScript& room);
// Takes it out of the grid, and its door with it. What is seen of it stays.
void ClearMapArray(roomScript& room);
// Keeps the cell before each door free of rooms.
void SetAllDoors();
void RemoveMyWalls(roomScript& room);
void RemoveMyFloor(roomScript& room); // the hall's own floor shows again
// Demolishes it with all that stands in it. Refund and dust are the caller's business.
void RoomAbreissen(roomScript& room);

// Lays a rectangle out below `parent`: a floor, and around it walls that face outwards.
void SetWalls(const Cells& cells, glm::ivec2 door, const roomPieces& pieces, Object& parent);
float YawOfWall(const Cells& cells, glm::ivec2 cell);
