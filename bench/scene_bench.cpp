/*
 * Measures the basic work of a World with 10,000 objects: making, destroying, finding and walking
 * over them. The benchmarks share fill, which gives every object a numbered name, the tag and one
 * Thing.
 */
#include "engine/scene/world.hpp"
#include <benchmark/benchmark.h>

namespace {

constexpr int many = 10'000;

struct Thing : Component {
    static constexpr std::string_view tag = "Thing", prefix = "THING_";
    int value = 1;
};

// Objects with a name of their own, a common tag and one component.
void fill(World& world) {
    // Made once, so that the loop doesn't build the Name again for each object.
    const Name tag = Thing::tag;
    for (int i = 0; i < many; ++i) {
        Object& object = world.make(std::string(Thing::prefix) + std::to_string(i));
        object.retag(tag);
        object.add<Thing>();
    }
}

void makeObjects(benchmark::State& state) {
    for (auto _ : state) {
        World world;
        fill(world);
        state.PauseTiming();
        // The next scene clears the objects while the clock stands, so that the destructor of
        // World, which runs after it resumes, isn't left with them.
        world.openScene("");
        state.ResumeTiming();
    }
    state.SetItemsProcessed(state.iterations() * many);
}
BENCHMARK(makeObjects)->Unit(benchmark::kMillisecond);

// In the order in which they were made, as lists are emptied, or all at once by the next scene.
void destroyObjects(benchmark::State& state) {
    for (auto _ : state) {
        state.PauseTiming();
        World world;
        fill(world);
        state.ResumeTiming();
        // With 1 each object is destroyed singly before the scene changes; with 0 the change does
        // it all.
        if (state.range(0))
            for (Object& object : world.tagged(Thing::tag))
                object.destroy();
        world.openScene("");
    }
    state.SetItemsProcessed(state.iterations() * many);
}
BENCHMARK(destroyObjects)->ArgName("one_by_one")->Arg(0)->Arg(1)->Unit(benchmark::kMillisecond);

void findByNumber(benchmark::State& state) {
    World world;
    fill(world);
    long number = 0;
    for (auto _ : state) {
        benchmark::DoNotOptimize(world.find<Thing>(number));
        // 7919 shares no factor with 10,000, so the steps 0, 7919, 5838, 3757 and so on reach
        // every number once before they repeat, and not in the order of making.
        number = (number + 7919) % many;
    }
}
BENCHMARK(findByNumber);

void walkTag(benchmark::State& state) {
    World world;
    fill(world);
    for (auto _ : state) {
        int sum = 0;
        for (Thing& thing : world.all<Thing>())
            sum += thing.value;
        benchmark::DoNotOptimize(sum);
    }
    state.SetItemsProcessed(state.iterations() * many);
}
BENCHMARK(walkTag)->Unit(benchmark::kMicrosecond);

} // namespace
