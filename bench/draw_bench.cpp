#include "engine/draw/painter.hpp"
#include "engine/draw/pictureSource.hpp"
#include "engine/draw/window.hpp"
#include "engine/input/input.hpp"
#include <benchmark/benchmark.h>
#include <epoxy/gl.h>

namespace {

// One window for all: the driver's own start is not what is measured here.
struct Stage {
    Input input;
    Screen screen;
    Window window{"bench"};
    Fonts fonts;
    Painter painter;
};

Stage& stage() {
    setenv("SDL_VIDEODRIVER", "offscreen", 0);
    static Stage made;
    return made;
}

// A screen full of rows: 2,000 boxes, icons and letters that change nothing from frame to frame. Handing them
// to the device is included, the device's own work is not.
void paintInterface(benchmark::State& state) {
    Painter& painter = stage().painter;
    const Picture icon("Genres/0");
    const auto rows = [&] {
        painter.canvas({1280, 720}, 1);
        for (int row = 0; row < 60; ++row) {
            const Rect area{{float(row % 3) * 420, float(row / 3) * 35}, {410, 33}};
            painter.box(area, {.fill = {1, 1, 1, 1}, .radius = 6});
            painter.picture(icon, {area.at, {32, 32}});
            painter.text(fonts().layout("Dungeon of the Moon", {.oneLine = true}, 300), area, {0, 0, 0, 1},
                         {0.2f, 0.5f});
            painter.text(fonts().layout("1,250,000 $", {.bold = true}), area, {0, 0, 0, 1}, {1, 0.5f});
        }
    };
    for (auto _ : state) {
        painter.hold(rows);
        state.PauseTiming();
        painter.draw(Patches::whole({1280, 720}));
        glFinish();
        state.ResumeTiming();
    }
}
BENCHMARK(paintInterface)->Unit(benchmark::kMicrosecond)->Iterations(100); // a device in software is slow

// As when a list of thousands opens.
void layOutNewTexts(benchmark::State& state) {
    stage();
    std::vector<std::string> names(3000);
    for (size_t i = 0; i < names.size(); ++i)
        names[i] = "Dungeon of the Moon " + std::to_string(i);
    for (auto _ : state) {
        for (const std::string& name : names)
            benchmark::DoNotOptimize(fonts().layout(name, {}, 200));
        state.PauseTiming();
        fonts().language("en"); // forgets them all
        state.ResumeTiming();
    }
}
BENCHMARK(layOutNewTexts)->Unit(benchmark::kMicrosecond);

void layOutKnownText(benchmark::State& state) {
    stage();
    for (auto _ : state)
        benchmark::DoNotOptimize(fonts().layout("Dungeon of the Moon", {}, 200));
}
BENCHMARK(layOutKnownText);

// A picture at its first appearance, out of the cache folder.
void drawIcon(benchmark::State& state) {
    stage();
    const PictureSource& icon = sourceOf(Picture("Genres/0"));
    for (auto _ : state)
        benchmark::DoNotOptimize(icon.draw(48, 48));
}
BENCHMARK(drawIcon)->Unit(benchmark::kMicrosecond);

} // namespace
