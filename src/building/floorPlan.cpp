/*
 * Records floor, walls and doors for each cell, and finds the cell at which the player points.
 * Survey reads the pieces that the scene brings along; Enclose and Clear then keep the record in
 * step with rooms that come and go. All three raise `revision`. A wall or door is one bit for its
 * side of the cell, which Open reads from both neighbours and PointedCell uses to stop at high
 * walls.
 */
#include "building/floorPlan.hpp"
#include "company/mainScript.hpp"
#include "engine/input/input.hpp"
#include "engine/view/camera.hpp"
#include "rooms/roomScript.hpp"

static const auto known = component<floorPlan>();

namespace {
constexpr int sides = 4;

uint8_t Bit(int side) {
    // Takes numbers outside 0 to 3, as callers pass side + 2 and side - 1. For -1 the remainder is
    // -1, adding 4 makes 3, and the bit is 8.
    return uint8_t(1 << (side % sides + sides) % sides);
}
} // namespace

Cells Cells::Under(const Box& box) {
    return {CellOf(box.low), CellOf(box.high)};
}

const floorPlan::Cell& floorPlan::at(glm::ivec2 cell) const {
    static const Cell outside;
    return site.holds(cell) ? cells_[index(cell)] : outside;
}

// The wall between two cells may belong to either, so both are asked: the neighbour for its
// opposite side, two further on. A door leaves no wall bit and lets one through. `side` must be 0
// to 3, as it is an index too.
bool floorPlan::Open(glm::ivec2 cell, int side) const {
    const Cell &from = at(cell), &to = at(cell + towards[side]);
    return from.floor && to.floor && !(from.walls & Bit(side)) && !(to.walls & Bit(side + 2));
}

void floorPlan::Survey() {
    Box all;
    auto read = [&](const char* tag, auto&& note) {
        for (Object& piece : world().tagged(tag))
            if (const glm::ivec2 cell = CellOf(piece.worldPosition()); site.holds(cell)) {
                cells_[index(cell)].floor = true;
                all.add(PlaceOf(cell));
                note(piece, index(cell));
            }
    };
    read("Ground", [this](Object& tile, size_t at) { ground_[at] = tile; });
    read("Office", [this](Object&, size_t at) { cells_[at].roomID = roomScript::bossOffice; });
    const auto sideOf = [](const Object& piece) { return int(std::round(piece.angles().y / 90)); };
    read("Door", [&](Object& piece, size_t at) { cells_[at].doors |= Bit(sideOf(piece)); });
    read("Wall", [&](Object& piece, size_t at) {
        const int side = sideOf(piece);
        cells_[at].walls |= Bit(side);
        // A corner is turned like the second of its walls, so the other is one side back: a yaw of
        // 90 means left and front.
        if (piece.name() == "corner") cells_[at].walls |= Bit(side - 1);
        if (piece.name() == "low") cells_[at].low |= Bit(side);
    });
    if (!all.empty()) bounds = Cells::Under(all);
    ++revision;
}

void floorPlan::Enclose(const Cells& cells, glm::ivec2 door, int roomID) {
    cells.each([&](glm::ivec2 cell) {
        if (!site.holds(cell)) return;
        // Replaces the whole cell, so nothing of an earlier wall remains. `low` stays 0, which is
        // enough for PointedCell: it asks only about right and back, and SetWalls makes those
        // high.
        Cell made{.floor = true, .roomID = roomID};
        // Each side that leads out of the rectangle gets a wall, so a corner cell has two bits. On
        // the door's cell that side becomes a door instead.
        for (int side = 0; side < sides; ++side)
            if (!cells.holds(cell + towards[side])) (cell == door ? made.doors : made.walls) |= Bit(side);
        cells_[index(cell)] = made;
    });
    ++revision;
}

void floorPlan::Clear(const Cells& cells) {
    cells.each([this](glm::ivec2 cell) {
        // The cell belongs to the hall again: it has floor, no walls, and room ID 0.
        if (site.holds(cell)) cells_[index(cell)] = {.floor = true};
    });
    ++revision;
}

bool floorPlan::HasGround(glm::ivec2 cell) const {
    return site.holds(cell) && ground_[index(cell)];
}

void floorPlan::ShowGround(const Cells& cells, bool on) {
    cells.each([&](glm::ivec2 cell) {
        if (HasGround(cell)) ground_[index(cell)]->activate(on);
    });
}

glm::ivec2 PointedCell() {
    constexpr float wallHeight = 2, step = 0.05f;
    const Ray ray = Camera::current()->ray(input().pointer());
    const auto cellAt = [&](float height) {
        // Follows the ray to a given height. From 10 up, falling 0.5 for each unit, it meets the
        // floor after (0 - 10) / -0.5 = 20 units. The ray must not be level.
        return CellOf(ray.from + ray.along * ((height - ray.from.y) / ray.along.y));
    };
    if (!Main<mainScript>()->invisWalls) return cellAt(0); // they are lowered

    // Down the view, which leads to the back and to the right.
    const Main<floorPlan> plan;
    // Begins where the ray passes the top of the walls and goes down in steps of 0.05, so walls
    // are met in the order in which the view meets them.
    glm::ivec2 cell = cellAt(wallHeight);
    for (float height = wallHeight; height > 0; height -= step) {
        const glm::ivec2 next = cellAt(std::max(height - step, 0.f));
        for (const int side : {floorPlan::right, floorPlan::back}) {
            const glm::ivec2 beyond = cell + floorPlan::towards[side];
            // Goes no further than the ray has come. From (4, 4) to (5, 4) the step to the right
            // is taken, but the one to the back would reach (5, 5) and is left out.
            if (glm::any(glm::greaterThan(beyond, next))) continue;
            const floorPlan::Cell& here = plan->at(cell);
            // A high wall or a door on the side to be crossed ends the search at the cell before
            // it. Walls marked low are looked over.
            if ((here.walls | here.doors) & ~here.low & Bit(side)) return cell;
            cell = beyond;
        }
    }
    return cell;
}
