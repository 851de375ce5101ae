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

// True in so many of a hundred cases.
inline bool Chance(int percent) {
    return Rnd(0, 100) < percent;
}

// One of all there are, each as likely as the others; none if there is none.
template <class T> Ref<T> RndOf() {
    std::vector<T*> all;
    for (T& one : world().all<T>())
        all.push_back(&one);
    return all.empty() ? nullptr : all[size_t(Rnd(0, int(all.size())))];
}

// A number from `first` up to `end` - 1 that no object with this prefix bears yet.
inline int FreeID(std::string_view prefix, int end, int first = 1) {
    int id;
    do
        id = Rnd(first, end);
    while (world().find(prefix, id));
    return id;
}
