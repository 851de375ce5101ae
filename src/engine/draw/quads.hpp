#pragma once
#include "engine/draw/color.hpp"
#include "engine/draw/gl.hpp"
#include <cstdint>
#include <glm/glm.hpp>
#include <vector>

// One flat thing as the device gets it. Lengths in pixels, origin at the lower left.
struct Quad {
    enum Kind { Box, Shadow, Sprite, Line };

    glm::vec4 area{0};  // left, bottom, width, height; of a line: both ends
    glm::vec4 clip{0};  // left, bottom, right, top
    glm::vec4 place{0}; // of a sprite on its page: left, top, width, height
    uint32_t color = 0, below = 0, border = 0;
    float page = 0;
    float opacity = 1; // of all of it, border included
    float radius = 0;
    float width = 0; // of the border or line; how far a shadow fades
    float share = 1; // of a round fill
    float kind = Box;
};

// Collects quads and hands them to the device in one call.
class Quads {
public:
    Quads();
    void add(const Quad& quad) { waiting_.push_back(quad); }
    // Draws over what is there, with the atlas pages that are bound.
    void draw(glm::ivec2 screen);

private:
    std::vector<Quad> waiting_;
    Shader shader_;
    GLint screenAt_;
    GlVertices vertices_;
    GlBuffer buffer_;
};
