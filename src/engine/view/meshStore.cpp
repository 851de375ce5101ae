/*
 * Packs the meshes of many models into one pair of buffers, so that one vertex array serves them
 * all. add() only notes where a mesh will lie, bind() uploads if anything was added, and draw()
 * needs both to have happened. Models are known by their address, so they must stay where they
 * are.
 */
#include "engine/view/meshStore.hpp"
#include <algorithm>
#include <span>

MeshStore::MeshStore() {
    glBindVertexArray(layout_);
    glBindBuffer(GL_ARRAY_BUFFER, corners_);
    // The vertex array remembers this binding, so bind() brings the indices along.
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, indices_);
    auto at = [](size_t bytes) { return reinterpret_cast<const void*>(bytes); };
    constexpr GLsizei size = sizeof(Vertex);
    glVertexAttribPointer(0, 3, GL_FLOAT, GL_FALSE, size, at(offsetof(Vertex, place)));
    glVertexAttribPointer(1, 3, GL_BYTE, GL_TRUE, size, at(offsetof(Vertex, normal)));
    glVertexAttribPointer(2, 2, GL_UNSIGNED_SHORT, GL_TRUE, size, at(offsetof(Vertex, onPicture)));
    // Stays whole numbers in the shader: material, part, shows and unused, which follow one
    // another in Vertex.
    glVertexAttribIPointer(3, 4, GL_UNSIGNED_BYTE, size, at(offsetof(Vertex, material)));
    for (GLuint i = 0; i < 4; ++i)
        glEnableVertexAttribArray(i);
}

void MeshStore::add(const Model& model) {
    if (places_.contains(&model)) return;
    // The totals so far are where the new mesh begins, so they grow only afterwards.
    places_[&model] = {vertices_, triangles_, std::ranges::any_of(model.mesh.vertices, &Vertex::shows)};
    vertices_ += model.mesh.vertices.size();
    triangles_ += model.mesh.triangles.size();
    complete_ = false;
}

void MeshStore::bind() {
    glBindVertexArray(layout_);
    if (complete_) return;
    complete_ = true;
    auto fill = [this](GLenum buffer, size_t size, auto&& part) {
        // This drops the old contents, so the known models are all written again, not just the new
        // ones.
        glBufferData(buffer, GLsizeiptr(size), nullptr, GL_STATIC_DRAW);
        for (const auto& [model, place] : places_) {
            auto [items, first] = part(model->mesh, place);
            constexpr size_t each = sizeof(items[0]);
            glBufferSubData(buffer, GLintptr(first * each), GLsizeiptr(items.size() * each), items.data());
        }
    };
    glBindBuffer(GL_ARRAY_BUFFER, corners_);
    fill(GL_ARRAY_BUFFER, vertices_ * sizeof(Vertex),
         [](const Mesh& mesh, Place place) { return std::pair(std::span(mesh.vertices), place.vertex); });
    fill(GL_ELEMENT_ARRAY_BUFFER, triangles_ * sizeof(uint16_t),
         [](const Mesh& mesh, Place place) { return std::pair(std::span(mesh.triangles), place.triangle); });
}

void MeshStore::draw(const Model& model, int copies, float smallest) const {
    uint32_t corners = model.mesh.cornersFrom(smallest);
    if (!corners) return;
    Place place = places_.at(&model);
    // The 16-bit indices count from the model's own first vertex. If that lies at 100, index 5
    // reads vertex 105.
    glDrawElementsInstancedBaseVertex(GL_TRIANGLES, GLsizei(corners), GL_UNSIGNED_SHORT,
                                      reinterpret_cast<const void*>(place.triangle * sizeof(uint16_t)),
                                      copies, GLint(place.vertex));
}
