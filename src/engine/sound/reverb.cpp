#include "engine/sound/reverb.hpp"

namespace {

constexpr float feedback = 0.82f; // how long it lasts
constexpr float damping = 0.35f;  // walls swallow the high tones first
// Lengths at 44,100 steps a second, without common factors, so that no pitch rings.
constexpr int combLengths[] = {1116, 1188, 1277, 1356, 1422, 1557};
constexpr int passLengths[] = {556, 441, 341};
constexpr int between = 23; // the right side is a little longer

} // namespace

Reverb::Reverb(float rate) {
    for (Side* side : {&left_, &right_}) {
        auto fit = [&](Line& line, int length) {
            line.past.resize(size_t(float(length + (side == &right_ ? between : 0)) * rate / 44100));
        };
        for (size_t i = 0; i < side->combs.size(); ++i)
            fit(side->combs[i], combLengths[i]);
        for (size_t i = 0; i < side->passes.size(); ++i)
            fit(side->passes[i], passLengths[i]);
    }
}

std::pair<float, float> Reverb::step(float input) {
    return {left_.step(input), right_.step(input)};
}

float Reverb::Side::step(float input) {
    float sum = 0;
    for (Line& line : combs) {
        float& past = line.past[line.at];
        sum += past;
        line.soft = past * (1 - damping) + line.soft * damping;
        past = input + line.soft * feedback;
        if (++line.at == line.past.size()) line.at = 0;
    }
    for (Line& line : passes) {
        float& past = line.past[line.at];
        float out = past - sum;
        past = sum + past * 0.5f;
        sum = out;
        if (++line.at == line.past.size()) line.at = 0;
    }
    return sum / 6;
}
