#pragma once
#include "engine/data/value.hpp"
#include "engine/view/clip.hpp"
#include "engine/view/mesh.hpp"
#include <string>
#include <string_view>
#include <vector>

// A piece of the world's looks, as a file in data/models describes it: shapes in named parts, and the clips
// that move the parts. Shared by all objects that show it.
struct Model {
    // A part turns about its pivot and takes the parts that hang on it along.
    struct Part {
        std::string name;
        int parent = -1;
        glm::vec3 pivot{0};
    };

    static constexpr size_t mostParts = 64; // objects hide them by the bits of one number

    std::string name;
    std::vector<Part> parts{{}}; // the first one is the model itself
    Mesh mesh;
    std::vector<Clip> clips;
    Box box; // around all parts at rest

    const Clip* clip(std::string_view name) const;
    int part(std::string_view name) const; // its position, or -1

    // The model of this name, or none. The first call reads them all.
    static const Model* find(std::string_view name);
    static std::vector<std::string> names();
};

bool readValue(const Value& value, const Model*& to);
const char* valueName(const Model* const&);
