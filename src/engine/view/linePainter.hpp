#pragma once
#include "engine/draw/gl.hpp"
#include "engine/view/lines.hpp"
#include "engine/view/sight.hpp"

// Draws the lines of a frame over everything else of the world.
class LinePainter {
public:
    LinePainter();
    void draw(std::span<const WorldLine> lines, const Sight& sight, glm::ivec2 pixels) const;

private:
    Shader shader_;
    GlVertices none_; // its corners follow from their numbers
};
