#pragma once
#include "engine/view/drawing.hpp"
#include "engine/view/modelView.hpp"
#include "engine/view/sight.hpp"
#include <functional>
#include <unordered_map>

// Keeps the drawing of all ModelViews up to date. Only what changed since the last frame is written anew;
// everything else costs one look at its box, and none while the camera rests.
class Stage {
public:
    // Takes over what changed, and finds what the camera shows and what may cast a shadow onto that.
    void look(const Sight& sight);

    Drawing drawing; // its copies have the numbers of their ModelViews; then come particles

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
    void reserve(Pose& pose, uint32_t parts);
    void pose(int number);
    void movePoses();
    void sort(const Sight& sight);
    void findHighlighted();
    void addParticles();
    bool near(const Place& place) const;
    int kindOf(const Model* model);

    std::vector<Place> places_;
    std::vector<Pose> posed_; // by number
    std::vector<int> moving_; // the numbers of those whose parts move by themselves
    std::unordered_map<uint32_t, std::vector<uint32_t>> freePoses_; // by their count of parts
    std::vector<const Model*> kinds_;
    std::unordered_map<const Model*, int> kindNumbers_;
    std::vector<int> counts_;
    size_t lasting_ = 0, lastingRuns_ = 0; // what of the order and runs isn't particles
    Sight sight_{glm::mat4(0), {}};        // at the last look
};
