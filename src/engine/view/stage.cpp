#include "engine/view/stage.hpp"
#include "engine/view/highlight.hpp"
#include "engine/view/particles.hpp"
#include <algorithm>
#include <glm/gtc/packing.hpp>
#include <numeric>

namespace {

constexpr float longestShadow = 4; // things this far outside the picture may still cast a shadow into it

} // namespace

void Stage::look(const Sight& sight) {
    Drawing& d = drawing;
    d.copiesChanged.clear();
    d.posesChanged = d.orderChanged = false;
    std::vector<int> fresh = ModelView::takeChanged();
    size_t count = ModelView::all().size();
    if (places_.empty()) { // whoever looked before this one may have taken the changes
        fresh.resize(count);
        std::iota(fresh.begin(), fresh.end(), 0);
        d.posesChanged = true;
    }
    if (places_.size() < count) {
        d.copies.resize(count);
        places_.resize(count);
        posed_.resize(count);
    }
    std::ranges::sort(fresh);
    for (int number : fresh) {
        take(number);
        auto& ranges = d.copiesChanged;
        if (!ranges.empty() && ranges.back().first + ranges.back().count == number)
            ++ranges.back().count;
        else
            ranges.push_back({number, 1});
    }
    d.order.resize(lasting_);
    d.runs.resize(lastingRuns_);
    if (!fresh.empty() || sight_ != sight) sort(sight);
    movePoses();
    findHighlighted();
    addParticles();
}

void Stage::take(int number) {
    const ModelView* view = ModelView::all()[size_t(number)];
    Place& place = places_[size_t(number)];
    Pose& posed = posed_[size_t(number)];
    if (!view || !view->acts() || !view->model || parked(view->object().worldPosition())) {
        place.kind = -1;
        return reserve(posed, 0);
    }
    bool still = !view->player_.used() && !view->hidden_;
    reserve(posed, still ? 0 : uint32_t(view->model->parts.size()));
    Box box = view->box();
    place = {box.center(), box.size() * 0.5f, kindOf(view->model)};

    Drawing::Copy& copy = drawing.copies[size_t(number)];
    copy.place(view->object().toWorld());
    for (size_t i = 0; i < 4; ++i)
        copy.dyes[i] = i < view->dyes.size() ? packed(view->dyes[i]) : 0;
    copy.tint = packed(view->tint_);
    copy.pose = posed.at;
    copy.offset = glm::packUnorm2x16(glm::fract(view->offset_));
    copy.blend = uint8_t(glm::clamp(view->lit, 0.f, 1.f) * 255);
    copy.picture = view->picture && pictureNumber ? pictureNumber(view->picture) : 0;
    copy.shadow = view->shadow;

    if (still) return;
    pose(number);
    if (posed.moving || !view->player_.moving()) return;
    posed.moving = true;
    moving_.push_back(number);
}

// Gives it room for this many parts among the poses. What stands still needs none.
void Stage::reserve(Pose& pose, uint32_t parts) {
    if (pose.parts == parts) return;
    if (pose.parts) freePoses_[pose.parts].push_back(pose.at);
    pose.parts = parts;
    pose.at = 0;
    if (!parts) return;
    std::vector<uint32_t>& free = freePoses_[parts];
    if (free.empty()) {
        free.push_back(uint32_t(drawing.poses.size()));
        drawing.poses.resize(drawing.poses.size() + parts);
    }
    pose.at = free.back();
    free.pop_back();
}

void Stage::pose(int number) {
    static std::vector<glm::mat4> parts;
    const ModelView& view = *ModelView::all()[size_t(number)];
    view.player_.pose(*view.model, view.hidden_, parts);
    for (size_t i = 0; i < parts.size(); ++i)
        drawing.poses[posed_[size_t(number)].at + i] = glm::mat3x4(glm::transpose(parts[i]));
    drawing.posesChanged = true;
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
        if (!moving || near(places_[size_t(number)])) pose(number);
        posed.moving = moving;
        return !moving;
    });
}

bool Stage::near(const Place& place) const {
    glm::vec3 middle = sight_.fromWorld * glm::vec4(place.middle, 1);
    for (int axis = 0; axis < 2; ++axis) {
        float reach = sight_.extent[axis] + longestShadow;
        for (int i = 0; i < 3; ++i)
            reach += std::abs(sight_.fromWorld[i][axis]) * place.half[i];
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
    for (size_t i = 0; i < places_.size(); ++i) {
        if (places_[i].kind < 0 || !near(places_[i])) continue;
        visible.push_back(int(i));
        ++counts_[size_t(places_[i].kind) + 1];
    }
    drawing.runs.clear();
    for (size_t kind = 0; kind < kinds_.size(); ++kind) {
        if (counts_[kind + 1]) drawing.runs.push_back({kinds_[kind], counts_[kind], counts_[kind + 1]});
        counts_[kind + 1] += counts_[kind];
    }
    // The ground comes last: where something stands on it, its pixels needn't be coloured.
    std::ranges::sort(drawing.runs, {},
                      [](const Drawing::Run& run) { return std::pair(-run.model->box.high.y, run.first); });
    drawing.order.resize(visible.size());
    for (int number : visible)
        drawing.order[size_t(counts_[size_t(places_[size_t(number)].kind)]++)] = number;
    drawing.orderChanged = true;
    lasting_ = drawing.order.size();
    lastingRuns_ = drawing.runs.size();
}

// An object doesn't tell when its layer changes, so all that is in view is asked.
void Stage::findHighlighted() {
    constexpr float reachOfLimbs = 0.6f; // beyond the box of a model at rest
    drawing.highlighted.clear();
    drawing.aroundHighlighted = {};
    for (const Drawing::Run& run : drawing.runs)
        for (int i = run.first; i < run.first + run.count; ++i) {
            const ModelView& view = *ModelView::all()[size_t(drawing.order[size_t(i)])];
            if (view.object().layer != Highlight::layer) continue;
            drawing.highlighted.push_back({run.model, i, 1});
            const Box seen = view.box().moved(sight_.fromWorld);
            drawing.aroundHighlighted.add(seen.low - reachOfLimbs);
            drawing.aroundHighlighted.add(seen.high + reachOfLimbs);
        }
}

void Stage::addParticles() {
    Drawing& d = drawing;
    d.copies.resize(places_.size());
    glm::mat4 toWorld = glm::inverse(sight_.fromWorld);
    glm::vec3 middle = toWorld[3], way = toWorld[2];
    if (way.y < 0) middle -= way * (middle.y / way.y); // on the ground
    for (const Particles* particles : Particles::all()) {
        if (!particles || !particles->acts() || particles->over()) continue;
        size_t first = d.copies.size();
        particles->add(d.copies, middle);
        d.runs.push_back({particles->kind->model, int(d.order.size()), int(d.copies.size() - first)});
        for (; first < d.copies.size(); ++first)
            d.order.push_back(int(first));
    }
    if (d.copies.size() == places_.size()) return;
    d.copiesChanged.push_back({int(places_.size()), int(d.copies.size() - places_.size())});
    d.orderChanged = true;
}

int Stage::kindOf(const Model* model) {
    auto [found, fresh] = kindNumbers_.try_emplace(model, int(kinds_.size()));
    if (fresh) kinds_.push_back(model);
    return found->second;
}
