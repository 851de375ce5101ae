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
    // Where the triangles of a shape end, and how large it is, in world units.
    struct Shape {
        float size;
        uint32_t end;
    };

    std::vector<Vertex> vertices;
    std::vector<uint16_t> triangles; // three corners each, clockwise as seen from outside
    std::vector<Shape> shapes;       // the largest first

    // How many of the triangles' corners belong to shapes of at least this size.
    uint32_t cornersFrom(float size) const;
    // Closes a shape that began with this corner of a triangle.
    void endShape(size_t begin);
    void sortShapes();
};
