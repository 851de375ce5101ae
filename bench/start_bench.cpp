#include "program.hpp"
#include <benchmark/benchmark.h>

// From the start of the program to the first picture of the title, with the player's cache filled.
static void StartToTitle(benchmark::State& state) {
    for (auto _ : state) {
        Program program;
        while (program.world.scene() != "sceneMain")
            program.frame(0.02f);
        program.frame(0.02f);
    }
}
BENCHMARK(StartToTitle)->Iterations(1)->Unit(benchmark::kMillisecond)->UseRealTime();
