#include "engine/view/stage.hpp"
#include <algorithm>
#include <glm/gtc/packing.hpp>

namespace {

constexpr float longestShadow = 4; // things this far outside the picture may still cast a shadow into it
constexpr int mostParts = 64;

uint32_t packed(const Color& color) {
    return glm::packUnorm4x8({color.r, color.g, color.b, color.a});
}

void writeRows(const glm::mat4& from, glm::vec4* rows) {
    for (int row = 0; row < 3; ++row)
        rows[row] = {from[0][row], from[1][row], from[2][row], from[3][row]};
}

} // namespace

void Stage::look(const Camera& camera) {
    changed.clear();
    posesChanged = orderChanged = false;
    if (poses.empty()) { // what stands still shares one block of parts at rest
        poses.resize(mostParts, glm::mat3x4(1));
        posesChanged = true;
    }
    std::vector<int> fresh = ModelView::takeChanged();
    std::ranges::sort(fresh);
    size_t count = ModelView::all().size();
    if (records.size() < count) {
        records.resize(count);
        places_.resize(count);
        posed_.resize(count);
    }
    for (int number : fresh) {
        take(number);
        if (!changed.empty() && changed.back().first + changed.back().count == number)
            ++changed.back().count;
        else
            changed.push_back({number, 1});
    }
    if (!fresh.empty() || view_ != camera.fromWorld() || extent_ != camera.extent()) sort(camera);
    movePoses();
}

void Stage::take(int number) {
    const ModelView* view = ModelView::all()[size_t(number)];
    Place& place = places_[size_t(number)];
    place.kind = -1;
    if (view && !view->gone() && view->enabled() && view->object().active() && view->model &&
        !parked(view->object().worldPosition()))
        place.kind = kindOf(view->model);
    uint32_t parts = place.kind >= 0 && (view->player_.used() || view->hidden_)
                         ? uint32_t(view->model->parts().size())
                         : 0;
    Pose& posed = posed_[size_t(number)];
    if (posed.parts != parts) {
        if (posed.parts) freePoses_[posed.parts].push_back(posed.at);
        auto& free = freePoses_[parts];
        if (parts && free.empty()) {
            free.push_back(uint32_t(poses.size()));
            poses.resize(poses.size() + parts);
        }
        posed.at = parts ? free.back() : 0;
        if (parts) free.pop_back();
        posed.parts = parts;
    }
    if (place.kind < 0) return;

    Box box = view->box();
    place.middle = box.center();
    place.half = box.size() * 0.5f;
    Record& record = records[size_t(number)];
    writeRows(view->object().toWorld(), record.rows);
    for (size_t i = 0; i < 4; ++i)
        record.dyes[i] = i < view->dyes.size() ? packed(view->dyes[i]) : 0;
    record.tint = packed(view->tint_);
    record.pose = posed.at;
    record.offset = glm::packHalf2x16(view->offset_);
    record.blend = uint8_t(glm::clamp(view->blend_, 0.f, 1.f) * 255);
    record.picture = view->picture && pictureNumber ? pictureNumber(view->picture) : 0;
    record.shadow = view->shadow;
    if (parts) pose(number);
    if (parts && view->player_.moving() && !posed.moving) {
        posed.moving = true;
        moving_.push_back(number);
    }
}

void Stage::pose(int number) {
    static std::vector<glm::mat4> parts;
    const ModelView& view = *ModelView::all()[size_t(number)];
    view.player_.pose(*view.model, view.hidden_, parts);
    for (size_t i = 0; i < parts.size(); ++i)
        writeRows(parts[i], &poses[posed_[size_t(number)].at + i][0]);
    posesChanged = true;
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
    glm::vec3 middle = view_ * glm::vec4(place.middle, 1);
    for (int axis = 0; axis < 2; ++axis) {
        float reach = extent_[axis] + longestShadow;
        for (int i = 0; i < 3; ++i)
            reach += std::abs(view_[i][axis]) * place.half[i];
        if (std::abs(middle[axis]) > reach) return false;
    }
    return true;
}

// A counting sort: two walks over the places, none over the models.
void Stage::sort(const Camera& camera) {
    view_ = camera.fromWorld();
    extent_ = camera.extent();
    static std::vector<int> visible;
    visible.clear();
    counts_.assign(kinds_.size() + 1, 0);
    for (size_t i = 0; i < places_.size(); ++i) {
        if (places_[i].kind < 0 || !near(places_[i])) continue;
        visible.push_back(int(i));
        ++counts_[size_t(places_[i].kind) + 1];
    }
    runs.clear();
    for (size_t kind = 0; kind < kinds_.size(); ++kind) {
        if (counts_[kind + 1]) runs.push_back({kinds_[kind], counts_[kind], counts_[kind + 1]});
        counts_[kind + 1] += counts_[kind];
    }
    order.resize(visible.size());
    for (int number : visible)
        order[size_t(counts_[size_t(places_[size_t(number)].kind)]++)] = number;
    orderChanged = true;
}

int Stage::kindOf(const Model* model) {
    auto [found, fresh] = kindNumbers_.try_emplace(model, int(kinds_.size()));
    if (fresh) kinds_.push_back(model);
    return found->second;
}
