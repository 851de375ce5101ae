#pragma once
#include <vector>

// The ground plan of the building, cell by cell.
class MapGrid {
public:
    static constexpr int size = 200;
    enum { free = 0, wall = 1, door = 3 }; // anything else is the ID of the room that holds the cell

    int& at(int x, int z) { return cells_[size_t(x * size + z)]; }
    static bool inside(int x, int z) { return x >= 0 && z >= 0 && x < size && z < size; }
    void clear() { cells_.assign(cells_.size(), free); }

private:
    std::vector<int> cells_ = std::vector<int>(size_t(size) * size);
};

struct Map {
    MapGrid mapArray;   // as it is built
    int anzGrounds = 0; // floor tiles that can be built on
};
