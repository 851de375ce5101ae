/*
 * Renders a list of tones into one stereo recording. play() runs each tone through one or two
 * voices, shapes them with the envelope and adds them to a shared stage: a dry stereo track and a
 * single track for the room. render() then adds the reverb, folds the tail of a loop back onto its
 * beginning, evens out the loudness and trims the silence at the end. The order matters, since the
 * loudness is measured on the finished sum.
 */
#include "engine/sound/synth.hpp"
#include "engine/random.hpp"
#include "engine/sound/limiter.hpp"
#include "engine/sound/reverb.hpp"
#include <algorithm>
#include <array>
#include <cmath>
#include <numbers>

namespace {

constexpr float rate = Recording::rate;
constexpr float pi = std::numbers::pi_v<float>;

// Of a phase counted in turns.
float sine(float phase) {
    constexpr int size = 2048;
    // Filled at the first call. The extra entry at the end lets the last step read its right
    // neighbour.
    static const auto table = [] {
        std::array<float, size + 1> values;
        for (int i = 0; i <= size; ++i)
            values[size_t(i)] = std::sin(2 * pi * float(i) / size);
        return values;
    }();
    float at = (phase - std::floor(phase)) * size;
    // A tiny negative phase can round up to a full turn, 2048; held at 2047, it still reads the
    // last entry.
    size_t left = std::min(size_t(at), size_t(size - 1));
    return table[left] + (table[left + 1] - table[left]) * (at - float(left));
}

// Rounds the jump of a saw or a square, which would whistle otherwise. `step` is the phase of one sample.
float rounding(float phase, float step) {
    // Runs from -1 at the jump up to 0 one sample later; the other branch climbs from 0 to 1 just
    // before it. A saw, which takes this away, thus meets at 0 from both sides.
    if (phase < step) {
        float t = phase / step;
        return t + t - t * t - 1;
    }
    if (phase > 1 - step) {
        float t = (phase - 1) / step;
        return t * t + t + t + 1;
    }
    return 0;
}

// A state-variable filter (Simper's form): what lies below and above a pitch.
struct Filter {
    float ring = 0, first = 0, second = 0;
    float a1 = 0, a2 = 0, a3 = 0, k = 0;

    // Needs `ring` set before. It leaves the filter's memory alone, so the pitch can move while a
    // sound runs. The cap keeps the tangent from running away near half the rate.
    void tune(float pitch) {
        float g = std::tan(pi * std::min(pitch, rate * 0.45f) / rate);
        // Less damping means more ringing: 1.4 at ring 0, 0.05 at ring 1.
        k = 1.4f - 1.35f * ring;
        a1 = 1 / (1 + g * (g + k));
        a2 = g * a1;
        a3 = g * a2;
    }
    // Returns the low part and changes the input to the high one.
    float step(float& input) {
        float v3 = input - second;
        float v1 = a1 * first + a2 * v3;
        float v2 = second + a2 * first + a3 * v3;
        first = 2 * v1 - first;
        second = 2 * v2 - second;
        input = input - k * v1 - v2;
        return v2;
    }
};

// One half of a tone, with its own place between left and right.
class Voice {
public:
    // Keeps a reference, so the tone must outlive the voice. 1200 cents are an octave: 440 becomes
    // 880.
    Voice(const Tone& tone, float cents, uint64_t seed)
        : tone_(tone), pitch_(tone.pitch * std::exp2(cents / 1200)), noise_(seed) {
        low_.ring = high_.ring = tone.ring;
        if (tone.thin > 0) high_.tune(tone.thin);
    }

    float step(float seconds) {
        // The count starts at 0, so the first sample already sets the turn and tunes the low
        // filter.
        if (count_++ % 32 == 0) follow(seconds);
        phase_ += turn_;
        phase_ -= std::floor(phase_);
        float value = wave();
        if (tone_.dark > 0) value = low_.step(value);
        if (tone_.thin > 0) high_.step(value);
        return value;
    }

private:
    // What glides is set anew every few samples.
    void follow(float seconds) {
        float way = std::min(seconds / tone_.length, 1.0f);
        // Glides by ratio, as ears hear it: from 200 to 800 it is at 400 halfway. The detuning in
        // pitch_ stays.
        float pitch = tone_.slide > 0 ? pitch_ * std::pow(tone_.slide / tone_.pitch, way) : pitch_;
        if (tone_.shake > 0) pitch *= std::exp2(tone_.shake / 1200 * sine(tone_.speed * seconds));
        turn_ = pitch / rate;
        // After `dull` seconds about a twentieth of the depth is left.
        bright_ = tone_.depth * std::exp(-3 * seconds / tone_.dull);
        if (tone_.dark > 0)
            low_.tune(tone_.darkEnd > 0 ? tone_.dark * std::pow(tone_.darkEnd / tone_.dark, way)
                                        : tone_.dark);
    }

    float wave() {
        switch (tone_.wave) {
        case Tone::Sine:
            if (tone_.depth == 0) return sine(phase_);
            second_ += turn_ * tone_.ratio;
            second_ -= std::floor(second_);
            // The second sine pushes the phase of the first. Its strength is in radians, hence the
            // division into turns.
            return sine(phase_ + bright_ * sine(second_) / (2 * pi));
        case Tone::Triangle:
            return 4 * std::abs(phase_ - 0.5f) - 1;
        case Tone::Saw:
            return 2 * phase_ - 1 - rounding(phase_, turn_);
        case Tone::Square: {
            // A square jumps twice a turn; this is the phase seen from the jump in the middle.
            float half = phase_ < 0.5f ? phase_ + 0.5f : phase_ - 0.5f;
            return (phase_ < 0.5f ? 1.0f : -1.0f) + rounding(phase_, turn_) - rounding(half, turn_);
        }
        case Tone::Noise:
            return noise_.real(-1, 1);
        }
        return 0;
    }

    const Tone& tone_;
    float pitch_;
    Random noise_;
    Filter low_, high_;
    float phase_ = 0, second_ = 0, turn_ = 0, bright_ = 0;
    unsigned count_ = 0;
};

float envelope(const Tone& tone, float seconds) {
    float volume = 1;
    // Quarter waves: two noises that cross-fade stay equally loud.
    if (seconds < tone.attack) volume = std::sin(pi / 2 * seconds / tone.attack);
    // Starts from a factor of 1, so a tone that is still in its attack goes on without a jump.
    if (seconds > tone.length)
        volume *= std::cos(pi / 2 * std::min((seconds - tone.length) / tone.release, 1.0f));
    return volume;
}

struct Stage {
    std::vector<float> dry, room; // left and right in turns; the room hears one sum
};

void play(const Tone& tone, Stage& stage, uint64_t seed) {
    size_t start = size_t(std::max(tone.at, 0.0f) * rate);
    size_t count = size_t((tone.length + tone.release) * rate);
    // The factor for one sample that leaves a thousandth after `fade` seconds. Cutting off at 1.3
    // times that is then hardly audible.
    float dying = tone.fade > 0 ? std::pow(0.001f, 1 / (tone.fade * rate)) : 1;
    if (tone.fade > 0) count = std::min(count, size_t(tone.fade * 1.3f * rate));

    int halves = tone.spread > 0 ? 2 : 1;
    for (int half = 0; half < halves; ++half) {
        float side = halves == 1 ? 0 : half ? 0.7f : -0.7f;
        // Squares of left and right add up to 1, so the place doesn't change the power: in the
        // middle both are 0.71.
        float angle = (std::clamp(tone.pan + side, -1.0f, 1.0f) + 1) * pi / 4;
        float left = std::cos(angle), right = std::sin(angle);
        float volume = tone.volume / float(halves);
        // render() hands out every second seed, so the two halves of each tone get noise of their
        // own.
        Voice voice(tone, side * tone.spread, seed + uint64_t(half));
        for (size_t i = 0; i < count; ++i, volume *= dying) {
            float seconds = float(i) / rate;
            float value = voice.step(seconds) * volume * envelope(tone, seconds);
            stage.dry[2 * (start + i)] += value * left;
            stage.dry[2 * (start + i) + 1] += value * right;
            stage.room[start + i] += value * tone.room;
        }
    }
}

// The root mean square of the loudest tenth of a second, without the deep tones that ears hardly notice.
float loudness(const std::vector<float>& samples) {
    constexpr size_t window = size_t(rate / 10) * 2;
    constexpr float keep = 0.97f; // a high-pass at about 200 Hz
    float before[2]{}, high[2]{};
    double sum = 0, loudest = 0;
    for (size_t i = 0; i < samples.size(); ++i) {
        float& h = high[i % 2];
        h = keep * (h + samples[i] - before[i % 2]);
        before[i % 2] = samples[i];
        sum += double(h) * h;
        // The last window may be short but is divided by the full length, so a very short sound
        // counts as quieter.
        if ((i + 1) % window == 0 || i + 1 == samples.size()) {
            loudest = std::max(loudest, sum);
            sum = 0;
        }
    }
    return float(std::sqrt(loudest / window));
}

void master(std::vector<float>& samples, float volume) {
    constexpr float even = 0.14f, highest = 0.85f;
    float loud = loudness(samples), peak = 0;
    for (float sample : samples)
        peak = std::max(peak, std::abs(sample));
    if (peak == 0) return;
    // The stricter bound wins: loudness 0.07 and peak 1 allow 2 and 0.85, so 0.85. Only a volume
    // above 1 can then exceed `highest`, and the limiter takes that down.
    float gain = volume * std::min(even / std::max(loud, 1e-6f), highest / peak);
    for (float& sample : samples)
        sample *= gain;
    Limiter(highest).take(samples.data(), samples.size());
}

} // namespace

Recording render(const std::vector<Tone>& tones, const Mix& mix, std::stop_token stop) {
    constexpr float echo = 2; // seconds until the room is silent
    // At least the loop's length, so that cutting to it below has enough samples.
    float end = mix.loop;
    for (const Tone& tone : tones)
        end = std::max(end, tone.at + tone.length + tone.release);
    size_t count = size_t((end + echo) * rate) + 1;
    Stage stage{std::vector<float>(2 * count), std::vector<float>(count)};
    for (size_t i = 0; i < tones.size() && !stop.stop_requested(); ++i)
        play(tones[i], stage, i * 2 + 1);
    if (stop.stop_requested()) return {};

    std::vector<float>& samples = stage.dry;
    Reverb room(rate);
    for (size_t i = 0; i < count; ++i) {
        auto [left, right] = room.step(stage.room[i]);
        samples[2 * i] += left;
        samples[2 * i + 1] += right;
    }

    if (mix.loop > 0) {
        // What is still heard when the loop begins anew belongs to its beginning.
        size_t length = 2 * size_t(mix.loop * rate);
        // The length is even, so left falls on left. A long tail goes round more than once: with a
        // loop of 1 second, what sounds at 3.2 lands on 0.2.
        for (size_t i = length; i < samples.size(); ++i)
            samples[i % length] += samples[i];
        samples.resize(length);
    }
    master(samples, mix.volume);
    // A loop keeps its quiet end, for trimming would shorten its beat. Otherwise a pair goes only
    // if both sides are silent, and one pair stays.
    if (mix.loop == 0) {
        constexpr float silence = 0.0005f;
        while (samples.size() > 2 && std::abs(samples[samples.size() - 1]) < silence &&
               std::abs(samples[samples.size() - 2]) < silence)
            samples.resize(samples.size() - 2);
    }
    return {std::move(samples)};
}
