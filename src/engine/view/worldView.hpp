#pragma once
#include "engine/draw/patches.hpp"
#include <memory>

// Draws the world as the current camera sees it, which must be there. Needs an OpenGL 3.3 core context;
// objects that don't change cost nothing from frame to frame.
class WorldView {
public:
    // What the player's machine can bear.
    enum Quality {
        Plain,  // no shadows
        Low,    // hard ones
        Medium, // soft ones
        High,   // soft ones, and the smoothest edges
    };

    // A processor that draws pays for each pixel, so it draws only the parts that have changed. A graphics
    // card is quicker with everything `atOnce` than with one part after the other.
    WorldView(Quality quality, bool atOnce);
    ~WorldView();

    void quality(Quality quality);
    // Adds where the picture has changed since the last call.
    void look(Patches& changed);
    // Draws at least those parts of it, onto what is the target of drawing.
    void draw(const Patches& parts);

private:
    struct Parts;
    std::unique_ptr<Parts> parts_;
};
