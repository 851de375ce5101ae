/*
 * Moves `state` on by a constant and mixes a copy into each number, so saving `state` is enough to
 * continue the stream. An empty range in `whole` draws nothing.
 */
#include "engine/random.hpp"

uint64_t Random::next() {
    uint64_t z = state += 0x9e3779b97f4a7c15;
    z = (z ^ (z >> 30)) * 0xbf58476d1ce4e5b9;
    z = (z ^ (z >> 27)) * 0x94d049bb133111eb;
    return z ^ (z >> 31);
}

int Random::whole(int low, int high) {
    if (high <= low) return low;
    uint64_t span = uint64_t(int64_t(high) - low);
    // Scales 32 random bits to the span: halfway through, a span of 6 gives `low` + 3.
    return int(low + int64_t(((next() >> 32) * span) >> 32));
}

float Random::real(float one, float other) {
    constexpr double top = double((1ull << 53) - 1);
    return float(one + (double(other) - one) * (double(next() >> 11) / top));
}
