#pragma once
#include "engine/sound/synth.hpp"
#include <algorithm>
#include <cmath>

// Keeps what is too loud within bounds. It acts at once and lets go slowly, so that nobody hears it.
class Limiter {
public:
    explicit Limiter(float highest) : highest_(highest), loudest_(highest) {}

    // Left and right in turns.
    void take(float* samples, size_t count) {
        static const float easing = std::exp(-1 / (0.3f * Recording::rate));
        for (size_t i = 0; i + 1 < count; i += 2) {
            loudest_ =
                std::max({std::abs(samples[i]), std::abs(samples[i + 1]), loudest_ * easing, highest_});
            samples[i] *= highest_ / loudest_;
            samples[i + 1] *= highest_ / loudest_;
        }
    }

private:
    float highest_, loudest_;
};
