/*
 * Merges every new rectangle into a list of at most twelve. It is cut to the picture, rounded
 * outwards to whole pixels and joined with whatever it overlaps. If the list is full, it also
 * joins the patch that grows least by it.
 */
#include "engine/draw/patches.hpp"
#include <algorithm>

namespace {

constexpr size_t most = 12; // each costs a few commands to the device for all that reaches into it

Patches::Patch around(const Patches::Patch& one, const Patches::Patch& other) {
    return {glm::min(one.low, other.low), glm::max(one.high, other.high)};
}

int area(const Patches::Patch& patch) {
    return patch.size().x * patch.size().y;
}

} // namespace

Patches Patches::whole(glm::ivec2 picture) {
    Patches all(picture);
    all.addAll();
    return all;
}

Patches Patches::wider() const {
    Patches wider(picture_);
    for (const Patch& patch : patches_)
        wider.add(patch.low - 1, patch.high + 1);
    return wider;
}

void Patches::add(glm::vec2 low, glm::vec2 high) {
    const glm::vec2 edge(picture_);
    Patch patch{glm::floor(glm::clamp(low, {0, 0}, edge)), glm::ceil(glm::clamp(high, {0, 0}, edge))};
    if (patch.size().x <= 0 || patch.size().y <= 0) return;

    // It swallows those that it overlaps, and as it grows, perhaps more of them.
    for (size_t i = 0; i < patches_.size();) {
        if (!patches_[i].meets(patch.low, patch.high)) {
            ++i;
            continue;
        }
        patch = around(patch, patches_[i]);
        patches_[i] = patches_.back();
        patches_.pop_back();
        i = 0;
    }
    if (patches_.size() < most) return patches_.push_back(patch);

    // The pixels a patch would gain: one of 10 x 10 stretched to 30 x 10 wastes 300 - 100 = 200.
    const auto waste = [&patch](const Patch& other) { return area(around(patch, other)) - area(other); };
    const auto nearest = std::ranges::min_element(patches_, {}, waste);
    patch = around(patch, *nearest);
    patches_.erase(nearest);
    // The erased patch left room, but the joined one may overlap others now, so it goes through
    // the whole check again.
    add(patch.low, patch.high);
}
