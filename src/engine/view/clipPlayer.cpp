/*
 * Works out the pose of a model's parts from the world's clock alone. `now_` is the clip that
 * plays and `before_` the one it replaced, frozen at the moment of play(). pose() mixes from the
 * frozen one to the running one during the first 0.2 seconds, then uses only `now_`.
 */
#include "engine/view/clipPlayer.hpp"
#include "engine/scene/turn.hpp"
#include "engine/scene/world.hpp"
#include <cmath>
#include <glm/gtc/matrix_transform.hpp>

namespace {
constexpr double passing = 0.2; // seconds from one clip's pose to the next one's
} // namespace

float ClipPlayer::Run::time() const {
    float time = from + speed * float(world().seconds() - since);
    if (!clip->loops) return glm::clamp(time, 0.f, clip->length);
    time = std::fmod(time, clip->length);
    // fmod keeps the sign: backwards in a clip of 2 seconds, -0.5 becomes 1.5.
    return time < 0 ? time + clip->length : time;
}

void ClipPlayer::play(const Clip& clip, float speed, float from) {
    // Must come before `now_` is replaced. Speed 0 holds the old pose, and `since` marks the start
    // of the passage.
    if (now_.clip) before_ = {now_.clip, now_.time(), 0, world().seconds()};
    now_ = {&clip, from, speed, world().seconds()};
}

void ClipPlayer::speed(float speed) {
    if (!now_.clip || speed == now_.speed) return;
    // Starts again from the time reached; otherwise the new speed would also apply to the seconds
    // already gone, and the pose would jump.
    now_ = {now_.clip, now_.time(), speed, world().seconds()};
}

bool ClipPlayer::playing() const {
    if (!now_.clip || now_.speed == 0) return false;
    float time = now_.time();
    return now_.clip->loops || (now_.speed > 0 ? time < now_.clip->length : time > 0);
}

bool ClipPlayer::moving() const {
    return playing() || (before_.clip && world().seconds() - before_.since <= passing);
}

void ClipPlayer::Run::pose(std::vector<Clip::Key>& parts) const {
    if (!clip) return;
    // Parts without a track keep the key they came with, which pose() sets to rest.
    for (const Clip::Track& track : clip->tracks)
        parts[size_t(track.part)] = track.at(time());
}

void ClipPlayer::pose(const Model& model, uint64_t hidden, std::vector<glm::mat4>& parts) const {
    static std::vector<Clip::Key> keys, before; // kept for their memory
    size_t count = model.parts.size();
    keys.assign(count, {});
    now_.pose(keys);
    auto share = float((world().seconds() - before_.since) / passing);
    if (before_.clip && share < 1) {
        before.assign(count, {});
        before_.pose(before);
        for (size_t i = 0; i < count; ++i)
            keys[i] = before[i].towards(keys[i], share);
    }
    parts.resize(count);
    // A parent must stand before its children in `model.parts`, because its finished matrix is
    // read here.
    for (size_t i = 0; i < count; ++i) {
        const Model::Part& part = model.parts[i];
        glm::mat4 own = glm::translate(glm::mat4(1), part.pivot + keys[i].shift) * turnBy(keys[i].turn);
        // Bit i belongs to part i. The size of 0 reaches the children through the product with
        // their parent's matrix.
        float size = hidden >> i & 1 ? 0 : keys[i].size;
        // Moves the pivot to the origin first, so that scaling and turning happen about it.
        own = glm::translate(glm::scale(own, glm::vec3(size)), -part.pivot);
        parts[i] = part.parent < 0 ? own : parts[size_t(part.parent)] * own;
    }
}
