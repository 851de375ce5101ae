#pragma once
#include "engine/view/box.hpp"
#include "engine/view/material.hpp"
#include <cstdint>
#include <vector>

// A corner of a mesh, in the form that the graphics card reads.
struct Vertex {
    glm::vec3 place{0};
    int8_t normal[4] = {};      // 127 is 1
    uint16_t onPicture[2] = {}; // 65535 is its right or upper edge
    uint8_t material = 0;
    uint8_t part = 0;
    uint8_t shows = 0; // 0 only the material, 1 the model's picture on it
    uint8_t unused = 0;
};

struct Mesh {
    std::vector<Vertex> vertices;
    std::vector<uint16_t> triangles; // three corners each, clockwise as seen from outside
};
