/*
 * Rebuilds the path grid from walls and solid furniture, but not before somebody asks for it. Grid
 * compares its own mark and the floor plan's revision, and scans if either says that the grid is
 * outdated.
 */
#include "building/walkwaysScript.hpp"
#include "building/floorPlan.hpp"
#include "building/objectScript.hpp"

static const auto known = component<walkwaysScript>();

PathGrid& walkwaysScript::Grid() {
    if (stale_ || revision_ != Main<floorPlan>()->revision) Scan();
    return grid_;
}

void walkwaysScript::Scan() {
    const floorPlan& plan = *Main<floorPlan>();
    stale_ = false;
    revision_ = plan.revision;

    std::vector<Box> walls, pieces;
    plan.bounds.each([&](glm::ivec2 cell) {
        for (int side = 0; side < 4 && plan.at(cell).floor; ++side) {
            // An open side lets people through, so it gets no wall.
            if (plan.Open(cell, side)) continue;
            const glm::vec3 out = PlaceOf(floorPlan::towards[side]) / 2.f,
                            along = glm::abs(glm::vec3(out.z, 0, out.x));
            // A wall is a box without thickness, from corner to corner of the cell's edge: half a
            // cell out from the middle, and half a cell to both sides.
            walls.push_back({PlaceOf(cell) + out - along, PlaceOf(cell) + out + along});
        }
    });
    EachPlacedObject([&](const objectScript& piece) {
        if (!piece.solid.empty()) pieces.push_back(piece.Blocks());
    });
    grid_.scan(walls, pieces);
}
