/*
 * Keeps how one object's model looks and calls changed() when that alters. Setters that go through
 * set() stay quiet if the value is the same, so they may be called over and over, while play(),
 * speed() and leaveOutShadows() report each time.
 */
#include "engine/view/modelView.hpp"
#include "engine/log.hpp"
#include "engine/view/camera.hpp"

const component<ModelView> ModelView::known =
    component<ModelView>()
        .data<&ModelView::model, &ModelView::dyes, &ModelView::picture, &ModelView::clip, &ModelView::shadow,
              &ModelView::lit>();

namespace {
template <class T> bool set(T& field, const T& value) {
    if (field == value) return false;
    field = value;
    return true;
}
} // namespace

void ModelView::made() {
    if (!clip.empty()) play(clip);
    changed();
}

void ModelView::show(std::string_view name) {
    const Model* found = Model::find(name);
    if (!found && !name.empty()) logProblem("there is no model '" + std::string(name) + "'");
    if (!set(model, found)) return;
    // The clip and the hidden bits belong to the parts of the model before. Showing the same model
    // again returns above and keeps both.
    player_ = {};
    hidden_ = 0;
    changed();
}

void ModelView::tint(const Color& color) {
    if (set(tint_, color)) changed();
}

void ModelView::blend(float share) {
    if (set(lit, share)) changed();
}

void ModelView::showPicture(const Picture& shown) {
    if (set(picture, shown)) changed();
}

void ModelView::offset(glm::vec2 shift) {
    if (set(offset_, shift)) changed();
}

void ModelView::showPart(std::string_view name, bool on) {
    int part = model ? model->part(name) : -1;
    if (part < 0) return logProblem("there is no part '" + std::string(name) + "' to show");
    // Part 3 has the bit 8. Only the named part is marked, and the shift holds for part numbers
    // below 64.
    uint64_t bit = uint64_t(1) << part;
    if (set(hidden_, on ? hidden_ & ~bit : hidden_ | bit)) changed();
}

void ModelView::leaveOutShadows() {
    shadow = false;
    unshaded_ = true;
    changed();
}

Box ModelView::box() const {
    return model ? model->box.moved(object().toWorld()) : Box();
}

bool ModelView::seen() const {
    // The model is tested before box() is asked, and without a current camera nothing counts as
    // seen.
    if (!enabled() || !object().active() || !model || parked(object().worldPosition())) return false;
    const Camera* camera = Camera::current();
    return camera && camera->sees(box());
}

void ModelView::play(std::string_view name, float speed, float from) {
    const Clip* found = model ? model->clip(name) : nullptr;
    if (!found) return logProblem("there is no clip '" + std::string(name) + "' to play");
    player_.play(*found, speed, from);
    changed();
}

void ModelView::speed(float speed) {
    player_.speed(speed);
    changed();
}

// The player keeps its clip, so a later speed() can go on with it.
void ModelView::stop() {
    speed(0);
}
