#pragma once
#include <cstdint>

// A stream of chance that can be seeded, stored and continued.
class Random {
public:
    explicit Random(uint64_t seed = 1) : state(seed) {}

    // A whole number from `low` to `high` - 1; `low` when there is nothing between.
    int whole(int low, int high);
    // A number from one to the other, both included, in either order.
    float real(float one, float other);

    uint64_t state;

private:
    uint64_t next();
};
