#pragma once
#include "engine/draw/color.hpp"
#include "engine/scene/component.hpp"
#include "engine/view/listed.hpp"
#include <string>

// One line of letters that stands in the world: a name on a sign. Its middle is its object's place; it runs
// along the object's x axis and is read looking along its z axis. Writing the same text again costs nothing.
class WorldText : public Component, public Listed<WorldText> {
public:
    std::string text;
    Color color;
    float size = 0.5f; // of the letters, in world units
    float width = 0;   // the letters of a longer text shrink to fit; 0 has no limit
};
