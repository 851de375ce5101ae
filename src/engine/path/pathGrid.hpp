#pragma once
#include "engine/view/box.hpp"
#include <array>
#include <cstdint>
#include <span>
#include <vector>

// Finds ways over a floor. Its points lie half a unit apart, so that walls on the edges of cells block some
// and a door leaves one free. Heights don't count.
class PathGrid {
public:
    // Nobody passes a wall, and the grid ends behind the outermost ones. Furniture is walked around, and
    // squeezed past where there is no other way.
    void scan(std::span<const Box> walls, std::span<const Box> pieces);

    // Fills `way` with the corners of a short way that ends at `to`. False if walls part the two; to find
    // that out costs nothing.
    bool find(const glm::vec3& from, const glm::vec3& to, std::vector<glm::vec3>& way);
    // Whether somebody can stand there, clear of all furniture.
    bool isFree(const glm::vec3& place) const;
    // Whether the straight line between two places meets no wall.
    bool inSight(const glm::vec3& from, const glm::vec3& to) const;
    // Grows whenever ways that were found before may no longer hold.
    uint64_t edition() const { return edition_; }
    // The searches of this frame have taken their share of it: whoever can wait asks again later.
    bool busy() const;

private:
    enum Ground : uint8_t { open, furniture, wall };
    struct Visit {
        uint32_t search = 0; // the rest holds for this search only
        uint32_t cost = 0;
        uint8_t step = 0; // by which it was reached
        bool settled = false;
    };

    void block(const Box& box, Ground ground);
    void findRegions();
    int pointAt(const glm::vec3& place) const; // the nearest that is no wall; -1 outside the grid
    glm::ivec2 coordinates(int point) const { return {point % size_.x, point / size_.x}; }
    glm::vec3 placeOf(int point) const;
    bool isClear(int from, int to, Ground worst) const;
    void search(int from, int to);
    void straighten(std::vector<glm::vec3>& way) const;

    glm::ivec2 origin_{0}, size_{0}; // in points
    std::vector<Ground> ground_;
    std::vector<int> region_; // points between which there is a way have the same number
    uint64_t edition_ = 0;

    // Kept from search to search, so that none allocates.
    std::vector<Visit> visits_;
    std::array<std::vector<int>, 256> waiting_; // by their estimated cost, round and round
    std::vector<int> trail_;
    uint32_t searches_ = 0;
    uint64_t frame_ = 0;
    int effort_ = 0; // points visited in that frame
};
