#pragma once
#include <ctime>

// How long this thread has kept a processor busy until now. What other programs do doesn't count.
inline double ProcessorMilliseconds() {
    timespec now{};
    ::clock_gettime(CLOCK_THREAD_CPUTIME_ID, &now);
    return double(now.tv_sec) * 1e3 + double(now.tv_nsec) / 1e6;
}
