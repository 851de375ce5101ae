/*
 * Turns ModelViews and particles into lists a painter can draw: copies and boxes by view number,
 * an order of the visible ones, and runs of it that share a model. look() cuts off the last
 * frame's particles, renews the views that reported a change, sorts again if anything changed or
 * the sight moved, then advances moving poses, collects highlighted views and appends new
 * particles. Boxes of whatever looks different, before and after, gather in drawing.changed.
 */
#include "engine/view/stage.hpp"
#include "engine/view/highlight.hpp"
#include "engine/view/particles.hpp"
#include <algorithm>
#include <cstring>
#include <glm/gtc/packing.hpp>
#include <numeric>

namespace {

constexpr float longestShadow = 4; // things this far outside the picture may still cast a shadow into it

// The three stored rows become the upper part of the matrix; glm fills in 0, 0, 0, 1 as the last.
glm::mat4 asMatrix(const glm::mat3x4& rows) {
    return glm::mat4(glm::transpose(rows));
}

// How far a change of place takes the corner of a box that it moves most, or farther.
float farthest(const Box& box, const glm::mat4& change) {
    if (box.empty()) return 0;
    const glm::vec3 half = box.size() * 0.5f;
    // The middle's way plus each axis's share can't be less than any corner's way. A pure shift by
    // 0.1 leaves the axes at zero and gives 0.1.
    float way = glm::length(glm::vec3(change * glm::vec4(box.center(), 1)));
    for (int axis = 0; axis < 3; ++axis)
        way += glm::length(glm::vec3(change[axis])) * half[axis];
    return way;
}

} // namespace

void Stage::look(const Sight& sight, float pixel) {
    Drawing& d = drawing;
    d.changed.clear();
    d.copiesChanged.clear();
    d.posesChanged = d.orderChanged = false;
    pixel_ = pixel;
    std::vector<int> fresh = ModelView::takeChanged();
    size_t count = ModelView::all().size();
    if (kindOf_.empty()) { // whoever looked before this one may have taken the changes
        fresh.resize(count);
        std::iota(fresh.begin(), fresh.end(), 0);
        d.posesChanged = true;
    }
    d.copies.resize(count); // without the particles
    d.boxes.resize(count);
    kindOf_.resize(count, -1);
    posed_.resize(count);
    // Sorted numbers let neighbours share a range: 3, 4, 5 and 9 become {3, 3} and {9, 1}.
    std::ranges::sort(fresh);
    for (int number : fresh) {
        if (!take(number)) continue;
        auto& ranges = d.copiesChanged;
        if (!ranges.empty() && ranges.back().first + ranges.back().count == number)
            ++ranges.back().count;
        else
            ranges.push_back({number, 1});
    }
    d.order.resize(lasting_);
    d.runs.resize(lastingRuns_);
    // sort() also stores the sight that the steps after it use, so it has to come first.
    if (!d.changed.empty() || sight_ != sight) sort(sight);
    movePoses();
    findHighlighted();
    addParticles();
}

// Whether it looks different now.
bool Stage::take(int number) {
    const auto at = size_t(number);
    const Drawing::Copy copy = drawing.copies[at];
    const Box box = drawing.boxes[at];
    const int kind = kindOf_[at];
    const size_t changes = drawing.changed.size();
    renew(number);
    // pose() adds a box to the changed ones when it writes, and that growth is the sign of it.
    const bool posed = drawing.changed.size() > changes;
    if (kind == kindOf_[at] && !posed && std::memcmp(&copy, &drawing.copies[at], sizeof copy) == 0)
        return false;
    // Both the place it left and the one it takes must be drawn again.
    if (kind >= 0) drawing.changed.push_back(box);
    if (kindOf_[at] >= 0) drawing.changed.push_back(drawing.boxes[at] = boxOf(number));
    return true;
}

void Stage::renew(int number) {
    const ModelView* view = ModelView::all()[size_t(number)];
    int& kind = kindOf_[size_t(number)];
    Pose& posed = posed_[size_t(number)];
    if (!view || !view->acts() || !view->model || parked(view->object().worldPosition())) {
        kind = -1;
        // Gives its room back; movePoses() later drops the number from moving_ because no parts
        // are left.
        reserve(posed, 0);
        return;
    }
    bool still = !view->player_.used() && !view->hidden_;
    const bool anew = reserve(posed, still ? 0 : uint32_t(view->model->parts.size()));
    kind = kindOf(view->model);

    Drawing::Copy& copy = drawing.copies[size_t(number)];
    copy.place(view->object().toWorld());
    for (size_t i = 0; i < 4; ++i)
        copy.dyes[i] = i < view->dyes.size() ? packed(view->dyes[i]) : 0;
    copy.tint = packed(view->tint_);
    copy.pose = posed.at;
    // Only the fraction counts, as the packing holds 0 to 1: 1.25 becomes 0.25.
    copy.offset = glm::packUnorm2x16(glm::fract(view->offset_));
    copy.blend = uint8_t(glm::clamp(view->lit, 0.f, 1.f) * 255);
    copy.picture = view->picture && pictureNumber ? pictureNumber(view->picture) : 0;
    copy.shadow = view->shadow;
    copy.unshaded = view->unshaded_;

    if (still) return;
    pose(number, anew);
    // `moving` is true exactly while the number is in moving_, which keeps it from being listed
    // twice.
    if (posed.moving || !view->player_.moving()) return;
    posed.moving = true;
    moving_.push_back(number);
}

// Gives it room for this many parts among the poses, and tells whether that is a new place. What stands still
// needs none.
bool Stage::reserve(Pose& pose, uint32_t parts) {
    if (pose.parts == parts) return false;
    // Places are reused only for the same count of parts, so each fits exactly.
    if (pose.parts) freePoses_[pose.parts].push_back(pose.at);
    pose.parts = parts;
    pose.at = 0;
    if (!parts) return false;
    std::vector<uint32_t>& free = freePoses_[parts];
    if (free.empty()) {
        free.push_back(uint32_t(drawing.poses.size()));
        drawing.poses.resize(drawing.poses.size() + parts);
    }
    pose.at = free.back();
    free.pop_back();
    // A reused place may still hold another view's pose, so the caller must write it without
    // comparing.
    return true;
}

// Whoever has moved by less than anybody could see keeps the pose that is shown: most people only breathe.
bool Stage::pose(int number, bool anew) {
    constexpr float visible = 0.25f; // pixels
    static std::vector<glm::mat4> parts;
    const ModelView& view = *ModelView::all()[size_t(number)];
    view.player_.pose(*view.model, view.hidden_, parts);
    const std::vector<Box>& boxes = partBoxes_[size_t(kindOf_[size_t(number)])];
    glm::mat3x4* shown = &drawing.poses[posed_[size_t(number)].at];
    // Compared with the shown pose, not the last computed one, so small steps add up until they
    // are visible. With pixels of 0.02 units the limit is 0.005.
    for (size_t i = 0; i < parts.size() && !anew; ++i)
        anew = farthest(boxes[i], parts[i] - asMatrix(shown[i])) > visible * pixel_;
    if (!anew) return false;
    drawing.changed.push_back(drawing.boxes[size_t(number)]);
    for (size_t i = 0; i < parts.size(); ++i)
        shown[i] = glm::mat3x4(glm::transpose(parts[i]));
    drawing.posesChanged = true;
    return true;
}

// Whoever came to rest is posed once more, for its last stretch.
void Stage::movePoses() {
    std::erase_if(moving_, [this](int number) {
        Pose& posed = posed_[size_t(number)];
        if (!posed.parts) {
            posed.moving = false;
            return true;
        }
        bool moving = ModelView::all()[size_t(number)]->player_.moving();
        Box& box = drawing.boxes[size_t(number)];
        // Those out of view are left as they are while they move, but one that stopped is posed
        // wherever it is, as it leaves the list now.
        if ((!moving || near(box)) && pose(number)) drawing.changed.push_back(box = boxOf(number));
        posed.moving = moving;
        return !moving;
    });
}

// Around all parts in the pose that is shown.
Box Stage::boxOf(int number) const {
    const ModelView& view = *ModelView::all()[size_t(number)];
    const Pose& posed = posed_[size_t(number)];
    if (!posed.parts) return view.box();
    const std::vector<Box>& parts = partBoxes_[size_t(kindOf_[size_t(number)])];
    Box box;
    for (size_t i = 0; i < parts.size(); ++i)
        if (!parts[i].empty()) box.add(parts[i].moved(asMatrix(drawing.poses[posed.at + i])));
    return box.moved(view.object().toWorld());
}

// Tests only the picture's two axes; depth never rules a box out. With an extent of 10 and an
// unturned box of half size 1, the middle may lie up to 15 away.
bool Stage::near(const Box& box) const {
    const glm::vec3 middle = sight_.fromWorld * glm::vec4(box.center(), 1), half = box.size() * 0.5f;
    for (int axis = 0; axis < 2; ++axis) {
        float reach = sight_.extent[axis] + longestShadow;
        for (int i = 0; i < 3; ++i)
            reach += std::abs(sight_.fromWorld[i][axis]) * half[i];
        if (std::abs(middle[axis]) > reach) return false;
    }
    return true;
}

// A counting sort: two walks over the places, none over the models.
void Stage::sort(const Sight& sight) {
    sight_ = sight;
    static std::vector<int> visible;
    visible.clear();
    counts_.assign(kinds_.size() + 1, 0);
    for (size_t i = 0; i < kindOf_.size(); ++i) {
        if (kindOf_[i] < 0 || !near(drawing.boxes[i])) continue;
        visible.push_back(int(i));
        ++counts_[size_t(kindOf_[i]) + 1];
    }
    drawing.runs.clear();
    for (size_t kind = 0; kind < kinds_.size(); ++kind) {
        // Counts of 2, 0 and 3 give runs {0, 2} and {2, 3}, while counts_ turns into the start of
        // each kind: 0, 2, 2.
        if (counts_[kind + 1]) drawing.runs.push_back({kinds_[kind], counts_[kind], counts_[kind + 1]});
        counts_[kind + 1] += counts_[kind];
    }
    // The ground comes last: where something stands on it, its pixels needn't be coloured.
    std::ranges::sort(drawing.runs, {},
                      [](const Drawing::Run& run) { return std::pair(-run.model->box.high.y, run.first); });
    // The runs may be sorted before this is filled, since each keeps its own `first`; counts_
    // moves on with every number placed.
    drawing.order.resize(visible.size());
    for (int number : visible)
        drawing.order[size_t(counts_[size_t(kindOf_[size_t(number)])]++)] = number;
    drawing.orderChanged = true;
    lasting_ = drawing.order.size();
    lastingRuns_ = drawing.runs.size();
}

// An object doesn't tell when its layer changes, so all that is in view is asked.
void Stage::findHighlighted() {
    // Has to run before addParticles(): the numbers of particles lie beyond those of the
    // ModelViews.
    drawing.highlighted.clear();
    drawing.aroundHighlighted = {};
    for (const Drawing::Run& run : drawing.runs)
        for (int i = run.first; i < run.first + run.count; ++i) {
            const auto number = size_t(drawing.order[size_t(i)]);
            if (ModelView::all()[number]->object().layer != Highlight::layer) continue;
            drawing.highlighted.push_back({run.model, i, 1});
            drawing.aroundHighlighted.add(drawing.boxes[number].moved(sight_.fromWorld));
        }
}

void Stage::addParticles() {
    Drawing& d = drawing;
    // Where particles were last time must be drawn again even if none are there now.
    d.changed.insert(d.changed.end(), inTheAir_.begin(), inTheAir_.end());
    inTheAir_.clear();
    glm::mat4 toWorld = glm::inverse(sight_.fromWorld);
    glm::vec3 middle = toWorld[3], way = toWorld[2];
    // Slides along `way` to height 0: from height 10 with way.y -0.8, by 12.5 times `way`.
    if (way.y < 0) middle -= way * (middle.y / way.y); // on the ground
    for (const Particles* particles : Particles::all()) {
        if (!particles || !particles->acts() || particles->over()) continue;
        size_t first = d.copies.size();
        particles->add(d.copies, middle);
        d.runs.push_back({particles->kind->model, int(d.order.size()), int(d.copies.size() - first)});
        Box around;
        for (; first < d.copies.size(); ++first) {
            d.order.push_back(int(first));
            d.boxes.push_back(particles->kind->model->box.moved(d.copies[first].toWorld()));
            around.add(d.boxes.back());
        }
        inTheAir_.push_back(around);
    }
    if (d.copies.size() == kindOf_.size()) return;
    d.changed.insert(d.changed.end(), inTheAir_.begin(), inTheAir_.end());
    d.copiesChanged.push_back({int(kindOf_.size()), int(d.copies.size() - kindOf_.size())});
    d.orderChanged = true;
}

// A model's vertices are walked once, when it first turns up; its number is then its index in
// kinds_ and partBoxes_ alike. A part without vertices keeps an empty box.
int Stage::kindOf(const Model* model) {
    auto [found, fresh] = kindNumbers_.try_emplace(model, int(kinds_.size()));
    if (fresh) {
        kinds_.push_back(model);
        partBoxes_.emplace_back(model->parts.size());
        for (const Vertex& vertex : model->mesh.vertices)
            partBoxes_.back()[vertex.part].add(vertex.place);
    }
    return found->second;
}
