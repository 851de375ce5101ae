#pragma once
#include "engine/draw/gl.hpp"
#include "engine/view/lines.hpp"
#include "engine/view/sight.hpp"

// Draws the lines of a frame over everything else of the world.
class LinePainter {
public:
    LinePainter();
    // Takes over the lines of this frame, and adds where they look different since the last call.
    void look(const Sight& sight, Patches& changed);
    void draw(const Sight& sight, const Patches& parts) const;

private:
    std::vector<WorldLine> lines_;
    Shader shader_;
    GlVertices none_; // its corners follow from their numbers
};
