#pragma once
#include "engine/view/model.hpp"

// Models to be drawn, in the form that the graphics card reads, and what of it changed since it was last
// drawn.
struct Drawing {
    // One model in the world.
    struct Copy {
        glm::vec4 rows[3];     // from the model into the world
        uint32_t dyes[4] = {}; // red, green, blue and opacity of 8 bits each; 0 leaves the palette's own
        uint32_t tint = 0;     // likewise
        uint32_t pose = 0;     // the place of its first part in `poses`
        uint32_t offset = 0;   // of its picture, 16 bits each way
        uint8_t blend = 0;     // 255 is fully
        uint8_t picture = 0;   // 0 for none
        uint8_t shadow = 1;    // whether it casts one
        uint8_t unshaded = 0;  // whether none falls on it

        void place(const glm::mat4& toWorld);
        glm::mat4 toWorld() const;
    };
    // Neighbours in `order` that share a model.
    struct Run {
        const Model* model;
        int first, count;
    };
    struct Range {
        int first, count;
    };

    std::vector<Copy> copies;
    std::vector<Box> boxes; // around each copy in the world; without them all are drawn for every part
    std::vector<int> order; // which copies are drawn, sorted by model
    std::vector<Run> runs;
    std::vector<Run> highlighted;   // those of them that stand out, one by one
    Box aroundHighlighted;          // as the camera sees it
    std::vector<glm::mat3x4> poses; // of single parts, as three rows; the first ones are at rest

    std::vector<Box> changed; // the places in the world that look different, before and after
    std::vector<Range> copiesChanged;
    bool orderChanged = true, posesChanged = true;

    Drawing() : poses(Model::mostParts, glm::mat3x4(1)) {}
};
