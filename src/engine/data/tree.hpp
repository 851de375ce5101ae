#pragma once
#include "engine/scene/name.hpp"
#include "engine/scene/type.hpp"
#include <memory>
#include <vector>

// Objects with their components as data describes them: checked once, made any number of times.
struct ObjectTree {
    struct Part {
        Name name, tag;
        int parent = -1; // always an earlier part
        int layer = 0;
        bool active = true;
        glm::vec3 position{0}, angles{0}, scale{1};
    };
    struct Piece {
        int part;
        const Type* type;
        std::unique_ptr<Component> model; // holds the values; every object gets a copy
    };
    // A component's reference to a part; where two set the same place, the later one counts.
    struct Link {
        int piece;
        const Field* field;
        size_t at;
        int part;
    };
    // Another tree that is made as it is, in large numbers: the tiles of a building.
    struct Stamp {
        const ObjectTree* tree;
        int parent;
        glm::vec3 position, angles;
    };

    std::vector<Part> parts;
    std::vector<Piece> pieces;
    std::vector<Link> links;
    std::vector<Stamp> stamps;

    // Makes all objects and returns the first one. Components start later, like all that is made.
    Object& make(Object* parent = nullptr) const { return make(parent, parts[0].position, parts[0].angles); }
    Object& make(Object* parent, const glm::vec3& position, const glm::vec3& angles) const;
};
