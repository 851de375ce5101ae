#pragma once
#include <cstddef>

class roomScript;

// Something for which the player chooses another room in the building, while the dialog of that state is
// open.
struct RoomChoice {
    int state;
    size_t hue; // of the line from the selected room to the pointer
    bool (*suits)(const roomScript& room, const roomScript& selected);
    void (*make)(roomScript& room, roomScript& selected);
};

// What the player is choosing a room for now, or none.
const RoomChoice* OpenChoice();
// Whether the room suits it.
bool MayBeChosen(const roomScript& room);
