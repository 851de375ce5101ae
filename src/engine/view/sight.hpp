#pragma once
#include <glm/glm.hpp>

// What a camera shows: all it takes to draw.
struct Sight {
    glm::mat4 fromWorld{1}; // x right, y up, z away, in world units
    glm::vec2 extent{1};    // half the width and height of the picture

    glm::vec3 way() const { return glm::transpose(glm::mat3(fromWorld))[2]; }
    bool operator==(const Sight&) const = default;
};
