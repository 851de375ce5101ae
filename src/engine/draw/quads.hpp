#pragma once
#include "engine/draw/gl.hpp"
#include "engine/draw/patches.hpp"
#include <cstdint>
#include <functional>
#include <glm/glm.hpp>
#include <vector>

// One flat thing as the device gets it. Lengths in pixels, origin at the lower left.
struct Quad {
    enum Kind { Box, Shadow, Sprite, Line };

    glm::vec4 area{0}; // left, bottom, width, height; of a line: both ends
    glm::vec4 clip{0}; // left, bottom, right, top
    // Heights: it appears from the first to the second, and is gone from the third to the fourth.
    glm::vec4 fade{-2, -1, 1e6f, 1e6f};
    glm::vec4 place{0}; // of a sprite on its page: left, top, width, height
    uint32_t color = 0, below = 0, border = 0;
    float page = 0;
    float opacity = 1; // of all of it, border included
    float radius = 0;
    float width = 0; // of the border or line; how far a shadow fades
    float share = 1; // of a round fill
    float kind = Box;
};

// The quads of a painter's frame, and those of the frame before. Hands them to the device in one call for
// each part of the picture.
class Quads {
public:
    Quads();
    void add(const Quad& quad) { waiting_.push_back(quad); }

    // What the painter's methods of these names do.
    void hold(const std::function<void()>& paint);
    void compare(Patches& changed) const;
    void draw(const Patches& parts);

    std::function<void()> bindPages; // the pictures of those that wait
    // The pages were emptied: neither what waits nor what was drawn last can be told from them any more.
    void pagesEmptied();

private:
    std::vector<Quad> waiting_, drawn_;
    std::vector<Quad> within_; // a part of the picture
    bool known_ = false;       // `drawn_` is what the picture shows
    bool void_ = false;        // `waiting_` must be painted once more
    Shader shader_;
    GLint screenAt_;
    GlVertices vertices_;
    GlBuffer buffer_;
};
