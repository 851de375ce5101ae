/*
 * Measures the processor time for drawing a crowded building and for finding what the pointer hits
 * in it. Building fills a world with tiles, furniture and people and keeps those who walk in a
 * list; walk() then runs a world frame and shifts them a little. Both benchmarks do one round of
 * their work before the timed loop, so that the first, costlier pass isn't counted.
 */
#include "engine/draw/window.hpp"
#include "engine/scene/world.hpp"
#include "engine/view/camera.hpp"
#include "engine/view/modelView.hpp"
#include "engine/view/solid.hpp"
#include "engine/view/worldView.hpp"
#include <benchmark/benchmark.h>
#include <cstdlib>

namespace {

// A full building: 9,600 floor tiles, 2,000 pieces of furniture, 200 people, half of whom walk about.
struct Building {
    Screen screen;
    World world;
    Camera& camera = world.make("Camera").add<Camera>();
    std::vector<Object*> walkers;

    Building() {
        camera.size = 25; // all the way out
        camera.object().place({30, 15, 30});
        camera.object().turn({50, 45, 0});
        // 98 tiles to a row, so x and z run from 1 to 98. The model changes after every 100 tiles:
        // tile 250 is Floor2 at x 55, z 3.
        for (int i = 0; i < 9600; ++i)
            add("Floor" + std::to_string(i / 100 % 16), i % 98 + 1, i / 98 + 1);
        for (int i = 0; i < 2000; ++i)
            add("Object" + std::to_string(i % 121 + 1), i % 49 * 2 + 1, i / 49 * 2 + 1);
        for (int i = 0; i < 200; ++i) {
            ModelView& person = add("Man" + std::to_string(i % 4 + 1), i % 20 * 4 + 1, i / 20 * 8 + 1);
            person.play(i % 2 ? "Walk" : "Sit");
            // Odd numbers walk, which gives 100 walkers.
            if (i % 2) walkers.push_back(&person.object());
        }
        world.frame(0.01f);
    }
    ModelView& add(const std::string& model, int x, int z) {
        Object& object = world.make(model);
        object.place({x, 0, z});
        object.add<Solid>();
        ModelView& view = object.add<ModelView>();
        view.show(model);
        return view;
    }
    void walk() {
        world.frame(0.016f);
        for (Object* walker : walkers)
            walker->place(walker->position() + glm::vec3(0.01f, 0, 0));
    }
};

// What the processor does to have the building drawn. The driver takes the commands and draws nothing, since
// a machine without a graphics card would draw on the processor too.
void drawBuilding(benchmark::State& state) {
    // The last argument 0 keeps a value already set in the environment. Both must be set before
    // the window is made.
    setenv("GALLIUM_NOOP", "true", 0);
    setenv("SDL_VIDEODRIVER", "offscreen", 0);
    Building building;
    Window window("Bench");
    WorldView view(WorldView::High, true);
    // look() collects what changed, and a frame without changes skips the drawing.
    const auto draw = [&] {
        Patches changed({1280, 720});
        view.look(changed);
        if (!changed.empty()) view.draw(changed);
    };
    draw();
    for (auto _ : state) {
        // 0 stands still, 1 lets people walk, 2 also moves the camera, its x stepping through 30
        // to 39 with the frame number.
        if (state.range(0) > 0) building.walk();
        if (state.range(0) > 1) building.camera.object().place({30 + building.world.frames() % 10, 15, 30});
        draw();
    }
}
BENCHMARK(drawBuilding)->ArgName("still_walking_panning")->DenseRange(0, 2)->Unit(benchmark::kMillisecond);

void pickInBuilding(benchmark::State& state) {
    Building building;
    nearestHit(building.camera.ray({0, 0}));
    float x = 0;
    for (auto _ : state) {
        building.walk();
        // Steps 37 at a time up to 1221, then starts at 0 again, so that rounds pick at different
        // places.
        x = x > 1200 ? 0 : x + 37;
        benchmark::DoNotOptimize(nearestHit(building.camera.ray({x, 300})));
    }
}
BENCHMARK(pickInBuilding)->Unit(benchmark::kMicrosecond);

} // namespace
