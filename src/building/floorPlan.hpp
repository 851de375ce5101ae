#pragma once
#include "engine/scene/world.hpp"
#include "engine/view/box.hpp"

// A rectangle of cells, both ends included. Of a room it holds the walls too: they are its outermost cells.
struct Cells {
    glm::ivec2 low{0}, high{-1}; // x and z

    static Cells Between(glm::ivec2 one, glm::ivec2 other) {
        return {glm::min(one, other), glm::max(one, other)};
    }
    glm::ivec2 extent() const { return high - low; } // one less than the cells across
    glm::vec3 middle() const { return glm::vec3(low.x + high.x, 0, low.y + high.y) / 2.f; }
    // All that a box lies on.
    static Cells Under(const Box& box);
    Cells grown(int by) const { return {low - by, high + by}; }
    bool meets(const Cells& other) const {
        return glm::all(glm::lessThanEqual(glm::max(low, other.low), glm::min(high, other.high)));
    }
    bool holds(glm::ivec2 cell) const { return glm::clamp(cell, low, high) == cell; }
    // The way out of the rectangle from one of its cells: (0, 0) inside, diagonal at a corner.
    glm::ivec2 outwards(glm::ivec2 cell) const {
        return glm::ivec2(glm::equal(cell, high)) - glm::ivec2(glm::equal(cell, low));
    }
    template <class Visit> void each(Visit&& visit) const {
        for (int x = low.x; x <= high.x; ++x)
            for (int z = low.y; z <= high.y; ++z)
                visit(glm::ivec2(x, z));
    }
    bool operator==(const Cells&) const = default;
};

// The cell on which something stands, and the middle of a cell.
inline glm::ivec2 CellOf(const glm::vec3& place) {
    return glm::ivec2(glm::round(glm::vec2(place.x, place.z)));
}
inline glm::vec3 PlaceOf(glm::ivec2 cell) {
    return {cell.x, 0, cell.y};
}

// Where the building has floor, walls and doors, for whoever walks or furnishes. A wall is a thin slab on the
// edge of its cell, so people and furniture can stand on every cell that has floor. It sits on "Main".
class floorPlan : public Component {
public:
    static constexpr int size = 100; // buildings lie within 1 to 98
    static constexpr Cells site{{1, 1}, {size - 2, size - 2}};

    // The sides of a cell. A piece of wall that is turned by 90 degrees times the number stands on that side.
    enum Side { front, left, back, right };
    static constexpr glm::ivec2 towards[] = {{0, -1}, {-1, 0}, {0, 1}, {1, 0}};

    struct Cell {
        bool floor = false;
        uint8_t walls = 0, doors = 0; // 1 << Side; a side with a door has no wall
        uint8_t low = 0;              // those of the walls that the camera looks over
        int roomID = 0;               // also on the cells of its walls; 0 in the hall
    };
    // Outside the building there is a cell without anything.
    const Cell& at(glm::ivec2 cell) const;
    // Whether one can step from a cell to its neighbour on this side.
    bool Open(glm::ivec2 cell, int side) const;
    // The piece that stands in a doorway; it enters itself.
    Ref<Object>& DoorAt(glm::ivec2 cell) { return doors_.at(index(cell)); }

    // Grows with each change of walls or doors: paths that were planned before may be wrong.
    int revision = 0;

    Cells bounds; // around all floor

    // ---- For whoever builds
    void Survey(); // reads what the scene brought along
    void Enclose(const Cells& cells, glm::ivec2 door, int roomID);
    void Clear(const Cells& cells);
    // Whether the hall has a tile here that can be built on; one that a room covers counts too.
    bool HasGround(glm::ivec2 cell) const;
    void ShowGround(const Cells& cells, bool on);

private:
    static size_t index(glm::ivec2 cell) { return size_t(cell.x * size + cell.y); }

    std::vector<Cell> cells_ = std::vector<Cell>(size * size);
    std::vector<Ref<Object>> ground_ = std::vector<Ref<Object>>(size * size), doors_ = ground_;
};

// The cell that the player points at. A high wall stands for the cell before it: nobody means the floor that
// it hides.
glm::ivec2 PointedCell();
