#pragma once
#include "company/states.hpp"
#include "company/states/research.hpp"
#include "engine/draw/picture.hpp"
#include <string>
#include <vector>

// The numbers are stored.
namespace ResearchKind {
enum { feature, genre, topic, misc, consolePart, count };
}

// The list of each.
inline constexpr int researchStates[] = {MenuState::researchFeatures, MenuState::researchGenres,
                                         MenuState::researchTopics, MenuState::researchMisc,
                                         MenuState::researchConsoleParts};

// Something that can be researched.
struct ResearchItem {
    int typ, slot;       // its ResearchKind, and which of those
    bool locked = false; // on offer, but something else has to come first

    const std::string& Name() const;
    std::string Hint() const;
    std::string Lock() const; // what an item of `misc` waits for, as a sentence; empty if for nothing
    Picture Icon() const;
    int Price() const;
    int Points() const;

    // Pays, and sets a room to work. If `automatic`, the next of its kind follows by itself.
    void Start(int roomID, bool automatic) const;
};

// What the world knows of a kind and the studio neither knows nor researches, in the order of research.
std::vector<ResearchItem> OpenResearch(int typ);
int GetNumForschung(int typ); // the figure behind the room's option
