/*
 * Collects the vertices and triangles of models in two growing lists and uploads these as a whole.
 * add() appends a mesh and marks the buffers as out of date, bind() refills them when needed, and
 * draw() picks a model's stretch by its noted place. A model that was never added makes draw()
 * throw.
 */
#include "engine/view/mesh_store.hpp"

MeshStore::MeshStore() {
    glBindVertexArray(layout_);
    glBindBuffer(GL_ARRAY_BUFFER, corners_);
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, indices_);
    auto at = [](size_t bytes) { return reinterpret_cast<const void*>(bytes); };
    constexpr GLsizei size = sizeof(Vertex);
    glVertexAttribPointer(0, 3, GL_FLOAT, GL_FALSE, size, at(offsetof(Vertex, place)));
    // Normalized, so that a byte of 127 arrives as 1. The fourth byte is left out.
    glVertexAttribPointer(1, 3, GL_BYTE, GL_TRUE, size, at(offsetof(Vertex, normal)));
    glVertexAttribPointer(2, 2, GL_UNSIGNED_SHORT, GL_TRUE, size, at(offsetof(Vertex, onPicture)));
    glVertexAttribIPointer(3, 4, GL_UNSIGNED_BYTE, size, at(offsetof(Vertex, material)));
    for (GLuint i = 0; i < 4; ++i)
        glEnableVertexAttribArray(i);
}

void MeshStore::add(const Model& model) {
    const Mesh& mesh = model.mesh();
    // Taken before the lists grow, so it points at the first items of this mesh.
    Place place{triangles_.size(), GLint(vertices_.size())};
    // A model that is already there keeps its place, and nothing is appended twice.
    if (!places_.try_emplace(&model, place).second) return;
    vertices_.insert(vertices_.end(), mesh.vertices.begin(), mesh.vertices.end());
    triangles_.insert(triangles_.end(), mesh.triangles.begin(), mesh.triangles.end());
    complete_ = false;
}

void MeshStore::bind() {
    glBindVertexArray(layout_);
    if (complete_) return;
    complete_ = true;
    glBindBuffer(GL_ARRAY_BUFFER, corners_);
    glBufferData(GL_ARRAY_BUFFER, GLsizeiptr(vertices_.size() * sizeof(Vertex)), vertices_.data(),
                 GL_STATIC_DRAW);
    // The index buffer needs no binding of its own here, as it belongs to the vertex array.
    glBufferData(GL_ELEMENT_ARRAY_BUFFER, GLsizeiptr(triangles_.size() * sizeof(uint16_t)), triangles_.data(),
                 GL_STATIC_DRAW);
}

void MeshStore::draw(const Model& model, int copies, float smallest) const {
    const Place& place = places_.at(&model);
    uint32_t corners = model.mesh().cornersFrom(smallest);
    if (!corners) return;
    // The start is given in bytes: a mesh whose first index is number 300 begins at byte 600.
    glDrawElementsInstancedBaseVertex(GL_TRIANGLES, GLsizei(corners), GL_UNSIGNED_SHORT,
                                      reinterpret_cast<const void*>(place.first * sizeof(uint16_t)), copies,
                                      place.corner);
}
