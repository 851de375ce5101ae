#pragma once
#include "engine/draw/color.hpp"
#include <glm/glm.hpp>
#include <span>

// A ribbon over the world that ends in an arrow.
struct WorldLine {
    glm::vec3 from, to;
    Color color;
    float width = 18;      // pixels
    float running = 0;     // how far its stripes have moved towards the end, in lengths of one stripe
    bool twoHeads = false; // it begins with an arrow too

    bool operator==(const WorldLine&) const = default;

    // Shows it in this frame only.
    void draw() const;
    // Those of this frame.
    static std::span<const WorldLine> all();
};
