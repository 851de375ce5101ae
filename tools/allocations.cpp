/*
 * Replaces the plain global new and delete with malloc and free and counts the requests, so that a
 * caller can compare allocations() before and after a stretch of code.
 */
#include "allocations.hpp"
#include <atomic>
#include <cstdlib>
#include <new>

// Tests and benches have this in place of the library's own.

static std::atomic<size_t> count = 0;

size_t allocations() {
    return count;
}

void* operator new(size_t size, const std::nothrow_t&) noexcept {
    ++count;
    // malloc may answer a request for 0 bytes with null, which would pass for a lack of memory.
    return std::malloc(size ? size : 1);
}
void* operator new(size_t size) {
    if (void* memory = operator new(size, std::nothrow)) return memory;
    throw std::bad_alloc();
}
void operator delete(void* memory) noexcept {
    std::free(memory);
}
void operator delete(void* memory, size_t) noexcept {
    std::free(memory);
}
