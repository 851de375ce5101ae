/*
 * Finds the two keys around a time and mixes them, holding the first and last key beyond the ends.
 */
#include "engine/view/clip.hpp"

Clip::Key Clip::Key::towards(const Key& other, float share) const {
    return {glm::mix(time, other.time, share), glm::mix(turn, other.turn, share),
            glm::mix(shift, other.shift, share), glm::mix(size, other.size, share)};
}

Clip::Key Clip::Track::at(float time) const {
    // A track needs at least one key.
    if (time <= keys.front().time) return keys.front();
    for (size_t i = 1; i < keys.size(); ++i) {
        const Key &before = keys[i - 1], &after = keys[i];
        if (time >= after.time) continue;
        // Here before.time <= time < after.time, so two keys at the same time never divide by
        // zero.
        float share = (time - before.time) / (after.time - before.time);
        // Soft turns a share of 0.25 into 0.15625.
        return before.towards(after, soft ? share * share * (3 - 2 * share) : share);
    }
    return keys.back();
}
