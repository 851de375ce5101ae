#pragma once
#include "company/state/unlocks.hpp"
#include <string>
#include <vector>

class roomScript;

// Something that a room can be told to do.
struct RoomOption {
    int typ; // of the rooms that offer it
    bool (*offered)(const roomScript& room);
    std::string_view word;
    std::string_view label;                  // in English
    int state;                               // the dialog that it opens for the room,
    void (*act)(roomScript& room) = nullptr; // or what it does at once
    bool Unlocks::*unlock = nullptr;

    std::string Label(const roomScript& room) const;
    std::string Lock(const roomScript& room) const; // why it can't be chosen yet; empty if it can
    void Choose(roomScript& room) const;
};

// What a room offers now, in the order of its list.
std::vector<const RoomOption*> OptionsOf(const roomScript& room);
