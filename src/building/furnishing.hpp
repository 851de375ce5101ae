#pragma once
#include "building/floorPlan.hpp"
#include "building/objectScript.hpp"
#include <optional>

// ---- Where furniture may stand

// Whether a piece may stay where it is: on the floor, clear of walls, doorways and other furniture.
bool Fits(const objectScript& piece);
// How it is turned with its back to a wall of this cell; `wanted`, if there is such a wall. None without
// walls.
std::optional<int> RotationAtWall(const objectScript& piece, glm::ivec2 cell, int wanted);
// Whatever stands out is shown red from now on, or no longer.
void SetRed(bool on);

// ---- Furniture without the pointer

// Stands a piece of a kind on a cell, for free and without asking whether it fits. Room 0 is the hall.
objectScript& PutFurniture(int kind, glm::ivec2 cell, int rot, int roomID);
// Buys a newly built room what its kind of work needs, as far as the money goes. Quality is 0, 1 or 2.
void CreateGrundausstattung(roomScript& room, int quality);
// About what the desks or machines of that will cost; the rest is cheap.
int64_t WorkplaceCosts(roomScript& room, int quality);

// ---- While a room is resized

// Those of its pieces turn red that this outline cuts through or leaves out.
void MarkFurniture(const roomScript& room, const Cells& outline);
// The outline is accepted: the red pieces go out of sight.
void HideMarkedFurniture(const roomScript& room);
// All are in sight again, and none is red.
void RestoreFurniture(const roomScript& room);
// The room is built: the red pieces come back on the pointer, one after the other.
void HandBackMarkedFurniture(const roomScript& room);
