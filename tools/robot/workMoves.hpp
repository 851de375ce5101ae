#pragma once
#include "robot/moves.hpp"

// Work that never ends, for whoever wants to watch the staff at it. It needs the fully grown company.

// The RoomType in which points of a WorkPointKind are made.
int RoomTypeFor(int kind);
// Gives an idle room of that type such a job, by its options.
void StartEndlessWork(RobotPlayer& player, roomScript& room, int kind);
