/*
 * Finds the nearest object a ray hits, using a grid over the ground plan. nearestHit() passes the
 * ray to one shared Plan, which first takes over the Solids that changed since the last query,
 * then visits only the cells under the part of the ray between the lowest and highest box. Boxes
 * are kept in two forms: in the object's space for the closer test, and as one box in the world
 * for the cells and a quick refusal.
 */
#include "engine/view/solid.hpp"
#include "engine/scene/type.hpp"
#include "engine/view/modelView.hpp"
#include <algorithm>
#include <cmath>
#include <unordered_map>

static const auto known = component<Solid>().data<&Solid::boxes>();

namespace {

constexpr float reach = 500;
constexpr float cellSize = 4;

// Equal distances go to the lower object number, so the answer doesn't depend on the order in
// which cells are visited.
bool nearer(const Hit& one, const Hit& other) {
    if (!other.object) return true;
    if (one.distance != other.distance) return one.distance < other.distance;
    return one.object->number() < other.object->number();
}

// All solids by where they stand in the plan. A ray from above passes the heights at which there is anything
// within a few cells.
class Plan {
public:
    Hit nearest(const Ray& ray, uint32_t layers) {
        for (int number : Solid::takeChanged())
            take(number);
        ++look_;
        Hit nearest;
        Box path = partBetween(ray, low_, high_);
        if (path.empty()) return nearest;
        eachCell(path, [&](std::vector<int>& cell) {
            for (int number : cell) {
                Entry& entry = entries_[size_t(number)];
                // A solid that spans several cells is tested once per look: the mark is set even
                // when the ray misses it.
                if (std::exchange(entry.seenIn, look_) == look_ || ray.meets(entry.around) < 0) continue;
                Object& object = Solid::all()[size_t(number)]->object();
                // The layer is read at query time, so changing it needs no new entry in the plan.
                if (object.gone() || !(layers & layer(object.layer))) continue;
                float distance = meets(ray, entry, object.toWorld());
                if (distance < 0 || distance > reach) continue;
                if (const Hit hit{object, distance}; nearer(hit, nearest)) nearest = hit;
            }
        });
        return nearest;
    }

private:
    struct Entry {
        Box around;             // in the world
        std::vector<Box> boxes; // in the object's space
        unsigned seenIn = 0;    // the last look that came across it
    };

    static float meets(const Ray& ray, const Entry& entry, const glm::mat4& toWorld) {
        const Ray local = ray.inside(toWorld);
        float nearest = -1;
        for (const Box& box : entry.boxes)
            if (float distance = local.meets(box); distance >= 0 && (nearest < 0 || distance < nearest))
                nearest = distance;
        return nearest;
    }

    // The box around what a ray does between two heights.
    static Box partBetween(const Ray& ray, float low, float high) {
        float begin = 0, end = reach;
        // With low 0, high 4, a start at height 10 and along.y -0.5, the ray counts from 12 to 20.
        // A nearly level ray isn't cut, since the division would blow up, and keeps its full
        // reach.
        if (std::abs(ray.along.y) > 1e-6f) {
            float one = (low - ray.from.y) / ray.along.y, other = (high - ray.from.y) / ray.along.y;
            begin = std::max(begin, std::min(one, other));
            end = std::min(end, std::max(one, other));
        }
        Box part;
        if (begin > end) return part;
        part.add(ray.from + ray.along * begin);
        part.add(ray.from + ray.along * end);
        return part;
    }

    template <class Visit> void eachCell(const Box& area, Visit&& visit) {
        // Rounds down, not towards zero: -0.5 lies in cell -1, and 10 in cell 2.
        auto cell = [](float at) { return int(std::floor(at / cellSize)); };
        for (int x = cell(area.low.x); x <= cell(area.high.x); ++x)
            for (int z = cell(area.low.z); z <= cell(area.high.z); ++z)
                visit(cells_[uint64_t(uint32_t(x)) << 32 | uint32_t(z)]);
    }

    void take(int number) {
        if (entries_.size() <= size_t(number)) entries_.resize(size_t(number) + 1);
        Entry& entry = entries_[size_t(number)];
        // The old box must lead the way out before the entry is cleared, as it names the cells
        // that hold this number.
        if (!entry.around.empty())
            eachCell(entry.around, [&](std::vector<int>& cell) { std::erase(cell, number); });
        entry = {};
        const Solid* solid = Solid::all()[size_t(number)];
        if (!solid || !solid->acts()) return;
        if (parked(solid->object().worldPosition())) return;
        entry.boxes = solid->boxes.empty() ? modelBoxes(solid->object()) : solid->boxes;
        for (const Box& box : entry.boxes)
            entry.around.add(box.moved(solid->object().toWorld()));
        if (entry.around.empty()) return;
        eachCell(entry.around, [&](std::vector<int>& cell) { cell.push_back(number); });
        // The range only widens; a solid that leaves makes the search longer, not wrong.
        low_ = std::min(low_, entry.around.low.y);
        high_ = std::max(high_, entry.around.high.y);
    }

    static std::vector<Box> modelBoxes(const Object& object) {
        std::vector<Box> boxes;
        glm::mat4 inside = glm::inverse(object.toWorld());
        object.each<ModelView>([&](ModelView& view) {
            if (view.shown()) boxes.push_back(view.shown()->box.moved(inside * view.object().toWorld()));
        });
        return boxes;
    }

    std::vector<Entry> entries_; // by number
    std::unordered_map<uint64_t, std::vector<int>> cells_;
    float low_ = 0, high_ = 0; // between these heights lies everything
    unsigned look_ = 0;
};

Plan& plan() {
    static Plan plan;
    return plan;
}

} // namespace

Hit nearestHit(const Ray& ray, uint32_t layers) {
    return plan().nearest(ray, layers);
}
