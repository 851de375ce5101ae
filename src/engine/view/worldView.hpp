#pragma once
#include <memory>

// Draws the world as the current camera sees it, over the whole viewport of the window's frame buffer.
// Needs an OpenGL 3.3 core context; objects that don't change cost nothing from frame to frame.
class WorldView {
public:
    // What the player's machine can bear.
    enum Quality {
        Plain,  // no shadows
        Low,    // hard ones
        Medium, // soft ones
        High,   // soft ones, and the smoothest edges
    };

    explicit WorldView(Quality quality = High);
    ~WorldView();

    void quality(Quality quality);
    void draw();

private:
    struct Parts;
    std::unique_ptr<Parts> parts_;
};
