#include "building/buildObjectScript.hpp"
#include "building/construction.hpp"
#include "building/furnishing.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "rooms/roomScript.hpp"

// What a new room gets when the player leaves the furnishing to others. Numbers are kinds of furniture, as in
// data/tables/furniture.lua; one that stands in a list twice comes up twice as often.

namespace {

using namespace RoomType;
using Kinds = std::initializer_list<int>;
using ByQuality = std::array<int, 3>;

int OneOf(Kinds kinds) {
    return kinds.begin()[Rnd(0, int(kinds.size()))];
}

// Where workplaces stand along one axis, counted from the corner at the back on the right: the first, every
// so many, and how far the last keeps from the opposite wall.
struct Spacing {
    int start, step, end;
};

struct Plan {
    int typ;
    ByQuality kinds; // of its workplaces or machines; 0: ordinary desks
    Spacing z, x;
};
constexpr Plan plans[] = {
    {production, {11, 69, 108}, {1, 2, 0}, {1, 4, 1}}, {motionCapture, {109, 110, 111}, {2, 4, 1}, {3, 4, 0}},
    {server, {73, 104, 117}, {1, 2, -1}, {0, 1, -1}},  {warehouse, {67, 74, 103}, {1, 2, -1}, {0, 2, 0}},
    {training, {55, 56, 57}, {1, 2, 0}, {0, 2, 0}},    {sound, {100, 101, 102}, {1, 4, 1}, {0, 4, 2}},
    {grafik, {105, 106, 107}, {2, 3, 1}, {1, 3, 0}},   {console, {114, 115, 116}, {2, 2, 1}, {0, 2, 0}},
};
constexpr Plan deskPlan{development, {}, {2, 3, 1}, {0, 2, 0}};

class Furnisher {
public:
    Furnisher(roomScript& room, int quality) : room_(room), quality_(size_t(quality)) {}

    void Furnish() {
        if (!Is({motionCapture, server, warehouse, sound}) && !IsNarrow()) Corners();
        Buy(OneOf({7, 78, 79}), width_ / 2, depth_ / 2, 0);
        if (!Is({server, warehouse})) Walls();
        if (HasWorkplaces()) Workplaces();
        if (Is({office, breakRoom}) || (HasDesks() && !IsNarrow())) Cabinets();
    }

    int64_t WorkplaceCosts() const {
        if (!HasWorkplaces()) return 0;
        const int machine = OwnPlan().kinds[quality_], typicalDesk = quality_ == 0 ? 2 : 53;
        int64_t costs = 0;
        EachWorkplace([&](int, int) { costs += PriceOf(machine ? machine : typicalDesk); });
        return costs;
    }

private:
    bool Is(Kinds types) const { return std::ranges::count(types, room_.typ) > 0; }
    bool HasDesks() const {
        return Is({development, research, marketing, support, qualityAssurance, grafik, console});
    }
    bool HasWorkplaces() const { return !Is({office, toilet, breakRoom}); }
    // Too shallow for anything but its desks.
    bool IsNarrow() const { return HasDesks() && depth_ < 4; }

    glm::ivec2 CellAt(int dx, int dz) const { return {room_.posX - dx, room_.posZ - dz}; }

    static int PriceOf(int kind) { return Main<buildObjectScript>()->Sample(kind - 1).price; }

    // What the money doesn't cover is left out; something cheaper may still follow.
    void Buy(int kind, int dx, int dz, int rot) {
        Main<mainScript> mS_;
        const int price = PriceOf(kind);
        if (mS_->money < price) return;
        PutFurniture(kind, CellAt(dx, dz), rot, room_.ID);
        mS_->AddMoney(AusgabenBuero, price);
    }

    void BuyAtWall(int kind, int dx, int dz) {
        const glm::ivec2 cell = CellAt(dx, dz);
        if (cell != glm::ivec2(room_.doorX, room_.doorZ))
            Buy(kind, dx, dz, (int(YawOfWall(CellsOf(room_), cell)) + 90) % 360);
    }

    void Corners() {
        for (int dz : {0, depth_})
            for (int dx : {0, width_})
                Buy(OneOf({120, 43, 5, 86, 87, 81, 82, 27, 80}), dx, dz, dx == 0 ? 0 : 180);
    }

    void Walls() {
        const int step = room_.typ == toilet ? 1 : 2;
        const bool cramped = room_.typ == toilet && std::min(width_, depth_) < 3;
        for (int far = 0; far < (cramped ? 1 : 2); ++far) {
            for (int dx = 1; dx < width_; dx += step)
                WallPiece(dx, far * depth_, width_ >= depth_);
            for (int dz = 1; dz < depth_; dz += step)
                WallPiece(far * width_, dz, width_ < depth_);
        }
    }

    void WallPiece(int dx, int dz, bool longSide) {
        constexpr ByQuality cubicles{8, 121, 121}, bowls{9, 9, 44};
        if (room_.typ == toilet) return BuyAtWall((longSide ? cubicles : bowls)[quality_], dx, dz);
        if (!Chance(49)) return;
        BuyAtWall(OneOf({88, 89, 90, 91, 118, 119, 46, 47, room_.typ == training ? 58 : 88,
                         room_.typ == breakRoom ? 95 : 89}),
                  dx, dz);
    }

    Plan OwnPlan() const {
        const Plan* own = std::ranges::find(plans, room_.typ, &Plan::typ);
        Plan plan = own == std::end(plans) ? deskPlan : *own;
        if (IsNarrow()) plan.z = {1, 3, room_.typ == grafik ? 1 : 0};
        return plan;
    }

    template <class Visit> void EachWorkplace(Visit&& visit) const {
        const Plan plan = OwnPlan();
        for (int dz = plan.z.start; dz < depth_ - plan.z.end; dz += plan.z.step)
            for (int dx = plan.x.start; dx < width_ - plan.x.end; dx += plan.x.step)
                visit(dx, dz);
    }

    void Workplaces() {
        int kind = OwnPlan().kinds[quality_];
        if (kind == 0) kind = quality_ == 0 ? OneOf({1, 2, 48}) : OneOf({52, 53, 54});
        EachWorkplace([&](int dx, int dz) { Buy(kind, dx, dz, 0); });
    }

    void Cabinets() {
        for (int dz : {0, depth_})
            for (int dx = 1; dx < width_; dx += room_.typ == breakRoom ? 1 : 2) {
                if (Chance(1)) continue;
                BuyAtWall(
                    room_.typ == breakRoom
                        ? OneOf({12, 13, 14, 112, 10, 83, 84, 85, 113, 30, 77, 28, 12})
                        : OneOf({4, 6, 3, 29, 40, 41, 42, 24, 25, 26, 18, 19, 20, 29, 43, 5, 86, 87, 27, 80}),
                    dx, dz);
            }
    }

    roomScript& room_;
    size_t quality_;
    int width_ = std::abs(room_.sizeX), depth_ = std::abs(room_.sizeZ);
};

} // namespace

void CreateGrundausstattung(roomScript& room, int quality) {
    Furnisher(room, quality).Furnish();
}

int64_t WorkplaceCosts(roomScript& room, int quality) {
    return Furnisher(room, quality).WorkplaceCosts();
}
