#pragma once
#include "engine/draw/color.hpp"
#include "engine/draw/gl.hpp"
#include <functional>

// Draws a rim around shapes, and a veil over them, on top of everything else of the world.
class RimPainter {
public:
    RimPainter();
    // Of the rim, in pixels.
    static float width(glm::ivec2 picture);
    // `shapes` draws them in white; `area` holds them all and their rims, in pixels: left, bottom, right,
    // top.
    void draw(const std::function<void()>& shapes, glm::vec4 area, const Color& color, float veil,
              glm::ivec2 pixels);

private:
    void resize(glm::ivec2 pixels);

    Shader shader_;
    GlTexture shapes_;
    GlTarget target_;
    GlVertices none_; // its corners follow from their numbers
    glm::ivec2 pixels_{0};
};
