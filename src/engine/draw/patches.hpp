#pragma once
#include <glm/glm.hpp>
#include <vector>

// The parts of a picture that have to be drawn anew: a few rectangles that don't overlap, in pixels from the
// lower left.
class Patches {
public:
    struct Patch {
        glm::ivec2 low, high;
        glm::ivec2 size() const { return high - low; }
        // Whether a rectangle reaches into it.
        bool meets(glm::vec2 otherLow, glm::vec2 otherHigh) const {
            return otherHigh.x > float(low.x) && otherHigh.y > float(low.y) && otherLow.x < float(high.x) &&
                   otherLow.y < float(high.y);
        }
    };

    explicit Patches(glm::ivec2 picture) : picture_(picture) {}
    static Patches whole(glm::ivec2 picture);

    // Whatever lies outside the picture is left out.
    void add(glm::vec2 low, glm::vec2 high);
    Patches wider() const; // by a pixel on each side
    void addAll() { patches_ = {{{0, 0}, picture_}}; }

    glm::ivec2 picture() const { return picture_; } // its size
    bool empty() const { return patches_.empty(); }
    bool all() const { return patches_.size() == 1 && patches_[0].size() == picture_; }
    auto begin() const { return patches_.begin(); }
    auto end() const { return patches_.end(); }

private:
    glm::ivec2 picture_;
    std::vector<Patch> patches_;
};
