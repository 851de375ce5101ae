#pragma once
#include "engine/draw/gl.hpp"
#include "engine/view/model.hpp"
#include <unordered_map>

// The meshes of all models that were ever drawn, in the memory of the graphics card.
class MeshStore {
public:
    MeshStore();
    // New models must be added before bind().
    void add(const Model& model);
    void bind();
    bool showsPicture(const Model& model) const { return places_.at(&model).showsPicture; }
    // Leaves out shapes that are smaller than asked, in world units.
    void draw(const Model& model, int copies, float smallest) const;

private:
    struct Place {
        size_t vertex, triangle; // of its first ones
        bool showsPicture;
    };
    std::unordered_map<const Model*, Place> places_;
    size_t vertices_ = 0, triangles_ = 0;
    bool complete_ = true;
    GlVertices layout_;
    GlBuffer corners_, indices_;
};
