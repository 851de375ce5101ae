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
    // Takes over what changed, and finds what the camera shows and what may cast a shadow onto that. `pixel`
    // is the size of one in the world.
    void look(const Sight& sight, float pixel);

    Drawing drawing; // its copies have the numbers of their ModelViews; then come particles

    // Gives a picture its number on the card.
    std::function<uint8_t(const Picture&)> pictureNumber;

private:
    // The parts of a view that differ from their place at rest.
    struct Pose {
        uint32_t at = 0, parts = 0;
        bool moving = false;
    };

    bool take(int number);
    void renew(int number);
    bool reserve(Pose& pose, uint32_t parts);
    bool pose(int number, bool anew = false);
    void movePoses();
    Box boxOf(int number) const;
    void sort(const Sight& sight);
    void findHighlighted();
    void addParticles();
    bool near(const Box& box) const;
    int kindOf(const Model* model);

    std::vector<int> kindOf_; // of each number's model in `kinds_`; -1 if it isn't to be drawn
    std::vector<Pose> posed_; // by number
    std::vector<int> moving_; // the numbers of those whose parts move by themselves
    std::unordered_map<uint32_t, std::vector<uint32_t>> freePoses_; // by their count of parts
    std::vector<const Model*> kinds_;
    std::vector<std::vector<Box>> partBoxes_; // by kind: around each part's own shapes, at rest
    std::unordered_map<const Model*, int> kindNumbers_;
    std::vector<int> counts_;
    size_t lasting_ = 0, lastingRuns_ = 0; // what of the order and runs isn't particles
    std::vector<Box> inTheAir_;            // where particles were
    Sight sight_{glm::mat4(0), {}};        // at the last look
    float pixel_ = 0;
};
