#pragma once
#include "engine/view/camera.hpp"
#include "engine/view/model_view.hpp"
#include <functional>
#include <unordered_map>

// All that can be drawn, in the form that the graphics card reads. Only what changed since the last frame is
// written anew; everything else costs one look at its box, and none while the camera rests.
class Stage {
public:
    // One ModelView.
    struct Record {
        glm::vec4 rows[3];     // from the model into the world
        uint32_t dyes[4] = {}; // red, green, blue and opacity of 8 bits each; 0 leaves the palette's own
        uint32_t tint = 0;     // likewise
        uint32_t pose = 0;     // the place of its first part in `poses`
        uint32_t offset = 0;   // of its picture, two halves
        uint8_t blend = 0;     // 255 is fully
        uint8_t picture = 0;   // 0 for none
        uint8_t shadow = 0;    // whether it casts one
        uint8_t unused = 0;
    };
    // Neighbours in `order` that share a model.
    struct Run {
        const Model* model;
        int first, count;
    };
    // A range of things that changed in the last look.
    struct Range {
        int first, count;
    };

    // Takes over what changed, and finds what the camera shows and what may cast a shadow onto that.
    void look(const Camera& camera);

    std::vector<Record> records; // by the number of their ModelView
    std::vector<Range> changed;
    std::vector<glm::mat3x4> poses; // of single parts, as three rows
    bool posesChanged = true;
    std::vector<int> order; // the numbers of what is to be drawn, sorted by model
    bool orderChanged = true;
    std::vector<Run> runs;

    // Gives a picture its number on the card.
    std::function<uint8_t(const Picture&)> pictureNumber;

private:
    // What looking around needs, side by side in memory.
    struct Place {
        glm::vec3 middle{0}, half{0}; // of its box in the world
        int kind = -1;                // of its model in `kinds_`; -1 if it isn't to be drawn
    };
    // The parts of a view that differ from their place at rest.
    struct Pose {
        uint32_t at = 0, parts = 0;
        bool moving = false;
    };

    void take(int number);
    void pose(int number);
    void movePoses();
    void sort(const Camera& camera);
    bool near(const Place& place) const;
    int kindOf(const Model* model);

    std::vector<Place> places_;
    std::vector<Pose> posed_; // by number
    std::vector<int> moving_; // the numbers of those whose parts move by themselves
    std::unordered_map<uint32_t, std::vector<uint32_t>> freePoses_; // by their count of parts
    std::vector<const Model*> kinds_;
    std::unordered_map<const Model*, int> kindNumbers_;
    std::vector<int> counts_;
    glm::mat4 view_{0}; // the camera's, at the last look
    glm::vec2 extent_{0};
};
