#pragma once
#include "engine/scene/world.hpp"

// The two draws that decide the market and the company. Whatever is only to be seen or heard draws from
// world().effects, so that the same seed gives the same history.

// A whole number from a up to b - 1; a when there is nothing between.
inline int Rnd(int a, int b) {
    return world().fate.whole(a, b);
}

// A number between a and b, both included, in either order.
inline float RndF(float a, float b) {
    return world().fate.real(a, b);
}
