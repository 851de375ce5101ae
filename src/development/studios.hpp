#pragma once
#include "games/gameScript.hpp"
#include "rooms/roomJobs.hpp"
#include "text/textScript.hpp"
#include <span>

// What the improvements cost, and what each adds to the best point that the staff can make for it. By Studio.
class studioScript : public Component {
public:
    std::vector<std::vector<int>> preisImp, stars;
};

// A room that improves games before their release, in six steps that each have to be researched.
struct Studio {
    static constexpr int slots = 6;
    using Slots = std::array<bool, slots>;

    JobSlot job;
    Slots GameDevelopment::*done;
    float GameDevelopment::*points; // that its work adds to
    TextTable textScript::*names;
    const char* name;     // of what it does
    int firstResearch;    // among the misc items
    bool ladders = false; // the even and the odd steps each build on the one before

    size_t Number() const; // among `studios`
    const std::string& Name(int slot) const;
    Picture Icon(int slot) const;
    int Price(int slot) const;
    bool Researched(int slot) const;
    std::span<const int> Needs(int slot) const;          // features that it builds on; one of them will do
    bool Suits(const gameScript& game, int slot) const;  // it has such a feature, or none is needed
    bool InWork(const gameScript& game, int slot) const; // in any room; of a ladder, any of its steps

    // Has the room work them off, lowest first. They are paid for already.
    void Start(int roomID, const gameScript& game, Slots queue) const;
};

extern const std::array<Studio, 4> studios; // gameplay, sound, graphics, motion capture
