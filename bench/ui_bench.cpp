#include "allocations.hpp"
#include "engine/draw/fonts.hpp"
#include "engine/input/input.hpp"
#include "engine/input/screen.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/label.hpp"
#include "engine/ui/pictureBox.hpp"
#include "engine/ui/scroll.hpp"
#include "engine/ui/ui.hpp"
#include <benchmark/benchmark.h>

namespace {

struct Stage {
    Stage() { world.make("canvas").add<Canvas>(); }
    Widget& root() { return *world.find("canvas")->get<Widget>(); }

    void frame() {
        constexpr float seconds = 1 / 60.f;
        ui.events(seconds);
        world.frame(seconds);
        ui.layout();
        input.endFrame();
    }
    // A row as lists have them: a picture and eight texts.
    void addRow(Widget& list, int number) {
        Widget& row = world.make("row", &list.object()).add<Widget>();
        row.flow = Flow::Row;
        row.minHeight = 48;
        world.make("picture", &row.object()).add<PictureBox>().widget().width = 32;
        for (int i = 0; i < 8; ++i)
            world.make("text", &row.object()).add<Label>().write("text " + std::to_string(number * 8 + i));
    }

    World world;
    Input input;
    Screen screen;
    Fonts fonts;
    Ui ui;
};

// The one frame in which a player opens a list of 3,000 rows: all are made, those in view are laid out.
void openLongList(benchmark::State& state) {
    Stage stage;
    for (auto _ : state) {
        Widget& list = stage.world.make("list", &stage.root().object()).add<Scroll>().widget();
        for (int i = 0; i < 3000; ++i)
            stage.addRow(list, i);
        stage.frame();
        state.PauseTiming();
        list.object().destroy();
        stage.frame();
        state.ResumeTiming();
    }
}
BENCHMARK(openLongList)->Unit(benchmark::kMillisecond);

// One frame of gliding through it.
void scrollLongList(benchmark::State& state) {
    Stage stage;
    Scroll& list = stage.world.make("list", &stage.root().object()).add<Scroll>();
    for (int i = 0; i < 3000; ++i)
        stage.addRow(list.widget(), i);
    stage.frame();
    float offset = 0;
    for (auto _ : state) {
        list.to(offset += 20);
        if (offset > 100'000) offset = 0;
        stage.frame();
    }
}
BENCHMARK(scrollLongList)->Unit(benchmark::kMicrosecond);

// A frame in which nothing changes, with 250 closed panels, an open one and an HUD of 300 widgets.
void idleFrame(benchmark::State& state) {
    Stage stage;
    for (int i = 0; i < 280; ++i) {
        Widget& panel = stage.world.make("panel", &stage.root().object()).add<Widget>();
        panel.flow = Flow::Column;
        for (int row = 0; row < 10; ++row)
            stage.addRow(panel, row);
        if (i >= 250) continue;
        panel.alpha(0);
        panel.scale(0);
        for (Object* child : panel.object().children())
            child->activate(false);
    }
    for (int i = 0; i < 3; ++i)
        stage.frame();
    const size_t before = allocations();
    for (auto _ : state)
        stage.frame();
    state.counters["allocations"] = double(allocations() - before) / double(state.iterations());
}
BENCHMARK(idleFrame)->Unit(benchmark::kMicrosecond);

} // namespace
