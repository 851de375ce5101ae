#pragma once
#include <cstddef>

// How often the program has asked for memory until now: a frame in which nothing changes must not.
size_t allocations();
