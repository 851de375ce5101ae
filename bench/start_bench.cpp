#include "program.hpp"
#include <benchmark/benchmark.h>
#include <chrono>
#include <filesystem>

// From the start of the program until the title can be seen, by the clock. Run it alone, and twice: the first
// time it fills the cache that a player has from the second day on.
static void StartToTitle(benchmark::State& state) {
    using Time = std::chrono::steady_clock;
    const auto cache = std::filesystem::canonical("/proc/self/exe").replace_filename("cache");
    ::setenv("XDG_CACHE_HOME", cache.c_str(), 1);
    for (auto _ : state) {
        Program program;
        for (auto last = Time::now(); program.world.find("Start");) {
            const auto now = Time::now();
            program.frame(std::chrono::duration<float>(now - std::exchange(last, now)).count());
        }
    }
}
BENCHMARK(StartToTitle)->Iterations(1)->Unit(benchmark::kMillisecond)->UseRealTime();
