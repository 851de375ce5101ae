#pragma once
#include "robot/grown.hpp"

// Every kind of job that a room can have, and how a player starts it in the fully grown company.
struct SampleJob {
    const char* name;
    int points; // the WorkPointKind that the staff make for it
    InRoom room;
    std::vector<std::string> presses = {}; // after the room's option
    Moves then = {};                       // what takes more than presses

    roomScript& Room() const { return RoomOf(room.typ); }
    void Start(RobotPlayer& player) const { Start(player, Room()); }
    void Start(RobotPlayer& player, const roomScript& where) const;
};

std::span<const SampleJob> SampleJobs();
const SampleJob& JobNamed(std::string_view name);

// The first room of each kind becomes idle and has staff, and there is something to choose in every list.
// "Haunted Harbour" stays in development in the third room, where nobody works.
void MakeRoomForJobs(RobotPlayer& player);

// The RoomType in which points of a WorkPointKind are made.
int RoomTypeFor(int kind);
// Gives an idle room of that type such a job and no end to it, for whoever wants to watch the staff at work.
void StartEndlessWork(RobotPlayer& player, roomScript& room, int kind);
