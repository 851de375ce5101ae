/*
 * Turns walls and furniture into a grid of points and finds ways over it. `scan` marks the ground
 * and numbers its regions, and `find` compares those numbers before it searches. `search` then
 * leaves its points in `trail_`, which `straighten` cuts down to corners. The search buffers and
 * `trail_` are shared by these steps, so one grid can't run two searches at once. Before a scan,
 * or after one without walls, the grid is empty and every place counts as outside.
 */
#include "engine/path/pathGrid.hpp"
#include "engine/scene/world.hpp"
#include <algorithm>

namespace {

constexpr float pointsPerUnit = 2;
constexpr float elbowRoom = 0.15f; // that people keep from an obstacle
constexpr int margin = 2;          // points around the outermost walls
constexpr int effortPerFrame = 20000;

// 7 to 5 stands close to the true length of a diagonal, 1.41. Squeezing onto a furniture point
// costs as much extra as six straight steps.
constexpr uint32_t straightCost = 5, diagonalCost = 7, squeezeCost = 30;
// The straight steps must come first: `search` takes each index from `straightSteps` on for a
// diagonal.
constexpr glm::ivec2 steps[] = {{1, 0}, {-1, 0}, {0, 1}, {0, -1}, {1, 1}, {-1, 1}, {1, -1}, {-1, -1}};
constexpr size_t straightSteps = 4;

// Half as much again as the straight way: the search then heads for its goal instead of trying every way
// that is as good, and `straighten` takes out most of what that adds.
uint32_t estimate(glm::ivec2 offset) {
    // An offset of (4, 2) gives (5 * 4 + 2 * 2) * 3 / 2 = 36, while two diagonal and two straight
    // steps cost 24.
    const auto x = uint32_t(std::abs(offset.x)), z = uint32_t(std::abs(offset.y));
    return (straightCost * std::max(x, z) + (diagonalCost - straightCost) * std::min(x, z)) * 3 / 2;
}

glm::vec2 inPoints(const glm::vec3& place) {
    return glm::vec2(place.x, place.z) * pointsPerUnit;
}

} // namespace

// ---- What is in the way

void PathGrid::scan(std::span<const Box> walls, std::span<const Box> pieces) {
    Box all;
    for (const Box& box : walls)
        all.add(box);
    const glm::ivec2 originBefore = origin_;
    origin_ = all.empty() ? glm::ivec2(0) : glm::ivec2(glm::floor(inPoints(all.low))) - margin;
    // Both ends count, hence the 1. Walls from x = 0 to 10 cover points 0 to 20; with the margin
    // the grid runs from -2 to 22, which is 25 points.
    size_ = all.empty() ? glm::ivec2(0) : glm::ivec2(glm::ceil(inPoints(all.high))) + margin + 1 - origin_;

    const auto before = std::exchange(ground_, std::vector(size_t(size_.x * size_.y), open));
    // Furniture goes first, so that a wall overwrites it where both cover a point.
    for (const Box& box : pieces)
        block(box, furniture);
    for (const Box& box : walls)
        block(box, wall);
    // A rim of wall spares the searches every test for the grid's end.
    for (int x = 0; x < size_.x; ++x)
        ground_[size_t(x)] = ground_[ground_.size() - 1 - size_t(x)] = wall;
    for (int z = 0; z < size_.y; ++z)
        ground_[size_t(z * size_.x)] = ground_[size_t((z + 1) * size_.x - 1)] = wall;

    // The same ground at the same origin leaves the edition alone, so ways found earlier still
    // hold.
    if (ground_ == before && origin_ == originBefore) return;
    ++edition_;
    visits_.resize(ground_.size());
    findRegions();
}

void PathGrid::block(const Box& box, Ground ground) {
    // Rounding inwards takes just the points inside the widened box. A thin wall at x = 3 reaches
    // from 5.7 to 6.3 in points and blocks only 6. Clamping cuts off what sticks out of the grid.
    const glm::ivec2 first = glm::max(glm::ivec2(glm::ceil(inPoints(box.low - elbowRoom))) - origin_, 0);
    const glm::ivec2 last =
        glm::min(glm::ivec2(glm::floor(inPoints(box.high + elbowRoom))) - origin_, size_ - 1);
    for (int z = first.y; z <= last.y; ++z)
        for (int x = first.x; x <= last.x; ++x)
            ground_[size_t(z * size_.x + x)] = ground;
}

void PathGrid::findRegions() {
    region_.assign(ground_.size(), 0);
    int regions = 0;
    // Numbers a point as it is pushed, so none is pushed twice. Walls keep region 0, and the rim
    // stops the spread before it leaves the grid.
    auto reach = [&](int point) {
        if (ground_[size_t(point)] == wall || region_[size_t(point)]) return;
        region_[size_t(point)] = regions;
        trail_.push_back(point);
    };
    trail_.clear();
    for (size_t seed = 0; seed < ground_.size(); ++seed) {
        if (ground_[seed] == wall || region_[seed]) continue;
        ++regions;
        reach(int(seed));
        while (!trail_.empty()) {
            const int point = trail_.back();
            trail_.pop_back();
            // Straight neighbours are enough: `search` goes diagonally only where both straight
            // points beside the step are open.
            for (int neighbour : {point + 1, point - 1, point + size_.x, point - size_.x})
                reach(neighbour);
        }
    }
}

// ---- Places and points

int PathGrid::pointAt(const glm::vec3& place) const {
    const glm::vec2 exact = inPoints(place) - glm::vec2(origin_);
    // Written as a negation so that a NaN is turned away too. The upper bound leaves room for the
    // corner one point further on.
    if (!(exact.x >= 0 && exact.y >= 0 && exact.x < float(size_.x - 1) && exact.y < float(size_.y - 1)))
        return -1;
    int nearest = -1;
    // More than any corner can be away, which is at most 1.41 points. If all four are wall, the
    // result stays -1 even inside the grid.
    float least = 9;
    for (glm::ivec2 corner : {glm::ivec2{0, 0}, {1, 0}, {0, 1}, {1, 1}}) {
        const glm::ivec2 at = glm::ivec2(exact) + corner;
        const int point = at.y * size_.x + at.x;
        const float distance = glm::distance(exact, glm::vec2(at));
        if (ground_[size_t(point)] == wall || distance >= least) continue;
        nearest = point;
        least = distance;
    }
    return nearest;
}

bool PathGrid::isFree(const glm::vec3& place) const {
    const int point = pointAt(place);
    return point >= 0 && ground_[size_t(point)] == open;
}

glm::vec3 PathGrid::placeOf(int point) const {
    const glm::vec2 place = glm::vec2(coordinates(point) + origin_) / pointsPerUnit;
    return {place.x, 0, place.y};
}

// Whether the line between two points passes nothing worse than `worst`, on either side of it.
bool PathGrid::isClear(int from, int to, Ground worst) const {
    const glm::ivec2 offset = coordinates(to) - coordinates(from);
    int length = std::abs(offset.x), ahead = offset.x < 0 ? -1 : 1;
    int drift = std::abs(offset.y), aside = offset.y < 0 ? -size_.x : size_.x;
    // From here on `ahead` is the index step along the longer axis and `aside` the one along the
    // shorter.
    if (length < drift) std::swap(length, drift), std::swap(ahead, aside);

    // Relies on the order of `Ground`, from open to wall.
    auto blocked = [&](int point) { return ground_[size_t(point)] > worst; };
    // `between` / `length` tells how far the line has drifted towards the next row. For an offset
    // of (4, 2) it goes 2, then 4, which moves `point` one row aside and leaves 0. Between rows
    // both neighbours must be clear.
    for (int step = 0, point = from, between = 0; step < length; ++step) {
        point += ahead;
        between += drift;
        if (between >= length) {
            // The line changes rows within this step. On a pure diagonal these are the two points
            // whose corners it would cut.
            if (blocked(point) || blocked(point - ahead + aside)) return false;
            point += aside;
            between -= length;
        }
        if (blocked(point) || (between > 0 && blocked(point + aside))) return false;
    }
    return true;
}

bool PathGrid::inSight(const glm::vec3& from, const glm::vec3& to) const {
    const int first = pointAt(from), last = pointAt(to);
    return first >= 0 && last >= 0 && isClear(first, last, furniture);
}

// ---- Searching

bool PathGrid::busy() const {
    // The effort counts only for the frame of the latest search; in a later frame the grid isn't
    // busy.
    return frame_ == world().frames() && effort_ > effortPerFrame;
}

bool PathGrid::find(const glm::vec3& from, const glm::vec3& to, std::vector<glm::vec3>& way) {
    way.clear();
    const int first = pointAt(from), last = pointAt(to);
    if (first < 0 || last < 0 || region_[size_t(first)] != region_[size_t(last)]) return false;

    if (std::exchange(frame_, world().frames()) != frame_) effort_ = 0;
    search(first, last);
    straighten(way);
    // The way ends at the exact place asked for, not at its nearest point, and at height 0.
    way.push_back({to.x, 0, to.z});
    return true;
}

// A* between two points of one region. Leaves the points of the way in `trail_`.
void PathGrid::search(int from, int to) {
    const glm::ivec2 goal = coordinates(to);
    for (auto& points : waiting_)
        points.clear();
    // A new search number makes all older visits void, which spares clearing them.
    visits_[size_t(from)] = {++searches_};
    uint32_t lowest = estimate(goal - coordinates(from));
    // A bucket serves every 256th cost. That is unambiguous because one step adds at most 37 to
    // the cost and 11 to the estimate, so what waits never lies a full round apart.
    waiting_[lowest % waiting_.size()].push_back(from);

    // Both points must share a region, as `find` has checked. Otherwise the buckets would run
    // empty and the loop would never end.
    for (;;) {
        while (waiting_[lowest % waiting_.size()].empty())
            ++lowest;
        std::vector<int>& next = waiting_[lowest % waiting_.size()];
        const int point = next.back();
        next.pop_back();
        if (point == to) break;
        Visit& here = visits_[size_t(point)];
        // A point waits once for each better cost found; after its first turn the other entries
        // are stale.
        if (std::exchange(here.settled, true)) continue;
        ++effort_;

        const glm::ivec2 toGoal = goal - coordinates(point);
        for (uint8_t i = 0; i < std::size(steps); ++i) {
            const int alongX = point + steps[i].x, alongZ = point + steps[i].y * size_.x;
            const int neighbour = alongX + alongZ - point;
            const Ground ground = ground_[size_t(neighbour)];
            const bool diagonal = i >= straightSteps;
            if (ground == wall || (diagonal && (ground_[size_t(alongX)] || ground_[size_t(alongZ)])))
                continue;

            const uint32_t cost =
                here.cost + (diagonal ? diagonalCost : straightCost) + (ground ? squeezeCost : 0);
            Visit& there = visits_[size_t(neighbour)];
            if (there.search == searches_ && (there.settled || there.cost <= cost)) continue;
            there = {searches_, cost, i};
            // The estimate can fall by more than a step costs, so the sum may drop below `lowest`.
            // Its bucket has been passed already and would come round only much later.
            waiting_[std::max(lowest, cost + estimate(toGoal - steps[i])) % waiting_.size()].push_back(
                neighbour);
        }
    }

    // Undoes the recorded steps from the goal back to the start, then turns the list round.
    trail_.assign(1, to);
    while (trail_.back() != from) {
        const glm::ivec2 step = steps[visits_[size_t(trail_.back())].step];
        trail_.push_back(trail_.back() - step.x - step.y * size_.x);
    }
    std::ranges::reverse(trail_);
}

// Keeps only the points of the trail at which somebody has to turn.
void PathGrid::straighten(std::vector<glm::vec3>& way) const {
    constexpr size_t farthest = 24; // points that anybody looks ahead
    way.push_back(placeOf(trail_[0]));
    for (size_t corner = 0; corner + 1 < trail_.size();) {
        // Tries the farthest point first and comes nearer until the line is open. The very next
        // point is taken untested, so the loop moves on even where the trail squeezes past
        // furniture.
        size_t next = std::min(corner + farthest, trail_.size() - 1);
        while (next > corner + 1 && !isClear(trail_[corner], trail_[next], open))
            --next;
        way.push_back(placeOf(trail_[corner = next]));
    }
}
