/*
 * Keeps the triangles of a mesh ordered by the size of their shapes, so that leaving out small
 * ones means drawing a shorter front part. endShape() is called after the triangles of each shape,
 * sortShapes() once after the last, and cornersFrom() relies on that order.
 */
#include "engine/view/mesh.hpp"
#include <algorithm>
#include <cmath>

uint32_t Mesh::cornersFrom(float size) const {
    // With sizes 4, 2, 1 that end at 30, 66, 90, asking for 2 gives 66, and asking for 5 gives 0.
    auto end =
        std::ranges::partition_point(shapes, [size](const Shape& shape) { return shape.size >= size; });
    return end == shapes.begin() ? 0 : std::prev(end)->end;
}

// What counts is how much of it can be seen at most: a wire is small, however long.
void Mesh::endShape(size_t begin) {
    if (begin == triangles.size()) return;
    Box box;
    for (size_t i = begin; i < triangles.size(); ++i)
        box.add(vertices[triangles[i]].place);
    glm::vec3 size = box.size();
    // A wire of 0.01 by 0.01 by 4 has 0.04 as its largest face, so its size is 0.2.
    float area = std::max({size.x * size.y, size.y * size.z, size.z * size.x});
    shapes.push_back({std::sqrt(area), uint32_t(triangles.size())});
}

void Mesh::sortShapes() {
    struct Piece {
        Shape shape;
        uint32_t begin;
    };
    std::vector<Piece> pieces;
    uint32_t begin = 0;
    for (const Shape& shape : shapes) {
        pieces.push_back({shape, begin});
        // A shape begins where the one before it ended, which holds only until they are sorted.
        begin = shape.end;
    }
    std::ranges::stable_sort(pieces,
                             [](auto& one, auto& other) { return one.shape.size > other.shape.size; });
    std::vector<uint16_t> sorted;
    shapes.clear();
    for (const Piece& piece : pieces) {
        sorted.insert(sorted.end(), triangles.begin() + piece.begin, triangles.begin() + piece.shape.end);
        shapes.push_back({piece.shape.size, uint32_t(sorted.size())});
    }
    triangles = std::move(sorted);
}
