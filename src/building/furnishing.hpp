#pragma once
#include "building/floorPlan.hpp"
#include "building/objectScript.hpp"
#include <optional>

// ---- Where furniture may stand

// Whether a piece may stay where it is, or so many cells from there: on the floor, clear of walls, doorways
// and other furniture.
bool Fits(const objectScript& piece, glm::ivec2 away = {0, 0});
// Pictures hang above what stands on the floor, and rugs lie below it. Only their own like is in their way.
bool MayShareACell(const objectScript& one, const objectScript& other);
// How it is turned with its back to a wall of this cell; `wanted`, if there is such a wall. None without
// walls.
std::optional<int> RotationAtWall(const objectScript& piece, glm::ivec2 cell, int wanted);
// Whatever stands out is shown red from now on, or no longer.
void SetRed(bool on);

// ---- Furniture without the pointer

// Stands a piece of a kind on a cell, for free and without asking whether it fits. Room 0 is the hall.
objectScript& PutFurniture(int kind, glm::ivec2 cell, int rot, int roomID);

// ---- When a room is resized

using Furniture = std::vector<Ref<objectScript>>;
// Those pieces of a room that this outline cuts through or leaves out.
Furniture InTheWay(const roomScript& room, const Cells& outline);
// What hangs on a wall may have it on another side of its cell now.
void TurnToWalls(const roomScript& room);
