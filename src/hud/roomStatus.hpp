#pragma once
#include "rooms/jobStatus.hpp"

class roomScript;

// What the panel over a room tells: of its job, or of what is stored or coordinated there.
struct RoomStatus : JobStatus {
    bool unstaffed = false; // nobody has a desk there to do it

    // False if there is nothing to tell.
    bool Describe(const roomScript& room);
};
