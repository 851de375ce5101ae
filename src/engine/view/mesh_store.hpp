#pragma once
#include "engine/draw/gl.hpp"
#include "engine/view/model.hpp"
#include <unordered_map>

// The meshes of all models that were ever drawn, in one buffer of the graphics card.
class MeshStore {
public:
    MeshStore();
    // Uploads the model if it is new. To be called before bind().
    void add(const Model& model);
    void bind();
    // Leaves out shapes that are smaller than asked, in world units.
    void draw(const Model& model, int copies, float smallest) const;

private:
    struct Place {
        size_t first;
        GLint corner;
    };
    std::unordered_map<const Model*, Place> places_;
    std::vector<Vertex> vertices_;
    std::vector<uint16_t> triangles_;
    bool complete_ = true;
    GlVertices layout_;
    GlBuffer corners_, indices_;
};
