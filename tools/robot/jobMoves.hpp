#pragma once
#include "robot/grown.hpp"

// Every kind of job that a room can have, and how a player starts it in the fully grown company.
struct SampleJob {
    const char* name;
    InRoom room;
    std::vector<std::string> presses; // after the room's option
    Moves then = {};                  // what takes more than presses

    roomScript& Room() const { return RoomOf(room.typ); }
    void Start(RobotPlayer& player) const;
};

std::span<const SampleJob> SampleJobs();
const SampleJob& JobNamed(std::string_view name);

// The first room of each kind becomes idle and has staff, and there is something to choose in every list.
// "Haunted Harbour" stays in development in the third room, where nobody works.
void MakeRoomForJobs(RobotPlayer& player);
