/*
 * Packs a matrix into three rows and back; the last row of an affine matrix is always 0, 0, 0, 1.
 */
#include "engine/view/drawing.hpp"

void Drawing::Copy::place(const glm::mat4& toWorld) {
    glm::mat4 across = glm::transpose(toWorld);
    for (int row = 0; row < 3; ++row)
        rows[row] = across[row];
}

glm::mat4 Drawing::Copy::toWorld() const {
    return glm::transpose(glm::mat4(rows[0], rows[1], rows[2], {0, 0, 0, 1}));
}
