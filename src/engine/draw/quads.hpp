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

// Collects quads and hands them to the device, in one call for each part of the picture. A painter has some.
//
// Who draws frame after frame holds them back, to see first what differs from the last one:
//
//     quads().hold([&] { ui().draw(painter); });
//     quads().compare(changed);
//     quads().draw(changed);
class Quads {
public:
    Quads();
    ~Quads();
    void add(const Quad& quad) { waiting_.push_back(quad); }
    // Draws them over what is there.
    void draw(const Patches& parts);

    // Lets `paint` run, which draws a whole frame, and keeps what comes of it until draw(). It may run twice,
    // if room must be made for its pictures.
    void hold(const std::function<void()>& paint);
    bool held() const { return held_; }
    // Adds where they look different from those that were drawn last.
    void compare(Patches& changed) const;

    std::function<void()> bindPages; // the pictures of those that wait
    // The pages were emptied: neither what waits nor what was drawn last can be told from them any more.
    void pagesEmptied();

private:
    std::vector<Quad> waiting_, drawn_;
    std::vector<Quad> within_; // a part of the picture
    bool known_ = false;       // `drawn_` is what the picture shows
    bool held_ = false, void_ = false;
    Shader shader_;
    GLint screenAt_;
    GlVertices vertices_;
    GlBuffer buffer_;
};

// Those of the latest painter.
Quads& quads();
