/*
 * Furnishes a room in two stages: first a list of pieces with their cells and rotations, then its
 * price or its purchase. Furnisher builds the list step by step, and a piece whose cell is already
 * covered is dropped, so earlier steps win over later ones. PriceOf and BuyFurniture leave out the
 * same wall piece at the door through MakesWay, which keeps the price shown in line with what is
 * bought.
 */
#include "building/autoFurnishing.hpp"
#include "building/buildObjectScript.hpp"
#include "building/construction.hpp"
#include "building/furnishing.hpp"
#include "company/mainScript.hpp"
#include "rooms/roomScript.hpp"

// Numbers are kinds of furniture, as in data/tables/furniture.lua; one that stands in a list twice comes up
// twice as often.

namespace {

using namespace RoomType;
using Kinds = std::initializer_list<int>;
using ByQuality = std::array<int, 3>;

// ---- What chance chooses from

constexpr Kinds plainDesks{1, 2, 48}, betterDesks{52, 53, 54}, rugs{7, 78, 79};
// Copier, heater, bin, fan, fire extinguisher, cupboards, lamp and plants.
constexpr Kinds alongWalls{4, 6, 3, 29, 40, 41, 42, 24, 25, 26, 18, 19, 20, 29, 43, 5, 86, 87, 27, 80};
// Drinks, snacks, games, music, a freezer and armchairs.
constexpr Kinds forBreaks{12, 13, 14, 112, 10, 83, 84, 85, 113, 30, 77, 28, 12};
// An aquarium, a lamp, plants, a suit of armour, a globe, a fan and a fire extinguisher.
constexpr Kinds inCorners{120, 43, 5, 86, 87, 81, 82, 27, 80};
constexpr int landscape = 88, abstract = 89, blackboard = 58, dartboard = 95; // on walls

// Kinds count from 1, templates from 0: kind 48 is template 47.
const objectScript& Sample(int kind) {
    return Main<buildObjectScript>()->Sample(kind - 1);
}

// Where workplaces stand along one axis, counted from the corner at the back on the right: the first, every
// so many, and how far the last keeps from the opposite wall.
struct Spacing {
    // The last offset stays below the room's extent minus end. With an extent of 6, {2, 3, 1}
    // gives only 2, since 5 < 5 fails; an end of -1 lets offset 6 itself be used.
    int start, step, end;
};

struct Plan {
    int typ;
    ByQuality kinds; // of its workplaces or machines; 0: ordinary desks
    Spacing z, x;
};
// The three kinds are indexed by quality: a server room of quality 1 gets kind 104.
constexpr Plan plans[] = {
    {production, {11, 69, 108}, {1, 2, 0}, {1, 4, 1}}, {motionCapture, {109, 110, 111}, {2, 4, 1}, {3, 4, 0}},
    {server, {73, 104, 117}, {1, 2, -1}, {0, 1, -1}},  {warehouse, {67, 74, 103}, {1, 2, -1}, {0, 2, 0}},
    {training, {55, 56, 57}, {1, 2, 0}, {0, 2, 0}},    {sound, {100, 101, 102}, {1, 4, 1}, {0, 4, 2}},
    {grafik, {105, 106, 107}, {2, 3, 1}, {1, 3, 0}},   {console, {114, 115, 116}, {2, 2, 1}, {0, 2, 0}},
};
// For room types that have no entry above. Its kinds are all 0, which makes Workplaces draw a desk
// by chance.
constexpr Plan deskPlan{development, {}, {2, 3, 1}, {0, 2, 0}};

class Furnisher {
public:
    Furnisher(int typ, const Cells& cells, int quality, Random chance)
        : typ_(typ), cells_(cells), quality_(size_t(quality)), chance_(chance) {}

    // The order decides both who gets a cell and which random numbers each step draws, so moving a
    // step changes the lists of all rooms. The list is moved out at the end, so a Furnisher serves
    // for one call.
    FurnitureList List() {
        if (!Is({office, toilet, breakRoom})) Workplaces();
        if (Is({office, breakRoom}) || (HasDesks() && !IsNarrow())) Cabinets();
        if (!Is({server, warehouse})) Walls();
        if (!Is({motionCapture, server, warehouse, sound}) && !IsNarrow()) Corners();
        Add(OneOf(rugs), width_ / 2, depth_ / 2, 0);
        return std::move(list_);
    }

private:
    // The upper bound must be excluded, as the number is used as an index.
    int OneOf(Kinds kinds) { return kinds.begin()[chance_.whole(0, int(kinds.size()))]; }
    bool Chance(int percent) { return chance_.whole(0, 100) < percent; }

    bool Is(Kinds types) const { return std::ranges::count(types, typ_) > 0; }
    bool HasDesks() const {
        return Is({development, research, marketing, support, qualityAssurance, grafik, console});
    }
    // Too shallow for anything but its desks.
    bool IsNarrow() const { return HasDesks() && depth_ < 4; }

    // Only workplaces and rugs are larger than a cell, and those aren't turned.
    bool IsTaken(int kind, glm::ivec2 cell) const {
        // Tests the new piece by its own cell alone, against the whole footprint of those listed.
        // Large workplaces therefore have to come before the small pieces around them.
        return std::ranges::any_of(list_, [&](const ListedPiece& other) {
            const Box& covers = Sample(other.kind).footprint;
            return !MayShareACell(Sample(kind), Sample(other.kind)) &&
                   Cells::Under({covers.low + PlaceOf(other.cell), covers.high + PlaceOf(other.cell)})
                       .holds(cell);
        });
    }

    // Offsets count down from the high corner: with high at (10, 8), dx 2 and dz 1 give cell (8,
    // 7). A piece that finds its cell taken is left out without a substitute.
    void Add(int kind, int dx, int dz, int rot, bool atWall = false) {
        const glm::ivec2 cell = cells_.high - glm::ivec2(dx, dz);
        if (!IsTaken(kind, cell)) list_.push_back({kind, cell, rot, atWall});
    }

    // Turns the piece a quarter from the yaw of the wall at its cell; 270 wraps round to 0.
    void AddAtWall(int kind, int dx, int dz) {
        const int wall = int(YawOfWall(cells_, cells_.high - glm::ivec2(dx, dz)));
        Add(kind, dx, dz, (wall + 90) % 360, true);
    }

    void Workplaces() {
        const Plan* own = std::ranges::find(plans, typ_, &Plan::typ);
        Plan plan = own == std::end(plans) ? deskPlan : *own;
        // The usual rows start at 2 and keep 1 free, which leaves none in a depth of 3, as 2 < 2
        // fails. Starting at 1 gives one row there.
        if (IsNarrow()) plan.z = {1, 3, typ_ == grafik ? 1 : 0};
        int kind = plan.kinds[quality_];
        // Drawn once, so all desks of a room are alike.
        if (kind == 0) kind = quality_ == 0 ? OneOf(plainDesks) : OneOf(betterDesks);
        for (int dz = plan.z.start; dz < depth_ - plan.z.end; dz += plan.z.step)
            for (int dx = plan.x.start; dx < width_ - plan.x.end; dx += plan.x.step)
                Add(kind, dx, dz, 0);
    }

    void Cabinets() {
        // The two opposite sides, without their corners, which Corners fills later.
        for (int dz : {0, depth_})
            for (int dx = 1; dx < width_; dx += typ_ == breakRoom ? 1 : 2) {
                // Leaves a gap now and then, about one in a hundred.
                if (Chance(1)) continue;
                AddAtWall(OneOf(typ_ == breakRoom ? forBreaks : alongWalls), dx, dz);
            }
    }

    void Walls() {
        const int step = typ_ == toilet ? 1 : 2;
        // A toilet less than 3 deep or wide gets pieces on one wall of each pair only.
        const bool cramped = typ_ == toilet && std::min(width_, depth_) < 3;
        for (int far = 0; far < (cramped ? 1 : 2); ++far) {
            for (int dx = 1; dx < width_; dx += step)
                WallPiece(dx, far * depth_, width_ >= depth_);
            for (int dz = 1; dz < depth_; dz += step)
                WallPiece(far * width_, dz, width_ < depth_);
        }
    }

    void WallPiece(int dx, int dz, bool longSide) {
        constexpr ByQuality cubicles{8, 121, 121}, bowls{9, 9, 44};
        // Toilets return before the chance below, so no position is skipped at random. Cubicles go
        // to the longer walls, bowls to the shorter; in a square room the walls along x count as
        // long.
        if (typ_ == toilet) return AddAtWall((longSide ? cubicles : bowls)[quality_], dx, dz);
        if (!Chance(49)) return;
        // Ten entries: landscape and abstract come up twice each, but in a training room the
        // blackboard takes one share of landscape, and in a break room the dartboard one of
        // abstract.
        AddAtWall(
            OneOf({landscape, abstract, 90, 91, 118, 119, 46, 47, typ_ == training ? blackboard : landscape,
                   typ_ == breakRoom ? dartboard : abstract}),
            dx, dz);
    }

    void Corners() {
        // Added without atWall, so these don't make way for a door.
        for (int dz : {0, depth_})
            for (int dx : {0, width_})
                Add(OneOf(inCorners), dx, dz, dx == 0 ? 0 : 180);
    }

    int typ_;
    Cells cells_;
    size_t quality_;
    Random chance_;
    // Computed from cells_, which must stay declared before them.
    int width_ = cells_.extent().x, depth_ = cells_.extent().y;
    FurnitureList list_;
};

bool MakesWay(const ListedPiece& piece, glm::ivec2 door) {
    return piece.atWall && piece.cell == door;
}

} // namespace

FurnitureList ListFurniture(int typ, const Cells& cells, int quality, Random chance) {
    return Furnisher(typ, cells, quality, chance).List();
}

int64_t PriceOf(const FurnitureList& list, glm::ivec2 door) {
    int64_t sum = 0;
    for (const ListedPiece& piece : list)
        if (!MakesWay(piece, door)) sum += Sample(piece.kind).price;
    return sum;
}

void BuyFurniture(const FurnitureList& list, roomScript& room) {
    Main<mainScript> mS_;
    for (const ListedPiece& piece : list) {
        if (MakesWay(piece, {room.doorX, room.doorZ})) continue;
        const int price = Sample(piece.kind).price;
        // Goes on after a piece that is too dear: with 60 left, one for 80 is skipped and a later
        // one for 50 still bought.
        if (mS_->money < price) continue;
        PutFurniture(piece.kind, piece.cell, piece.rot, room.ID);
        mS_->AddMoney(AusgabenBuero, price);
    }
}
