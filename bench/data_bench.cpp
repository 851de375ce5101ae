#include "engine/data/scenes.hpp"
#include "engine/data/template.hpp"
#include "engine/scene/world.hpp"
#include <benchmark/benchmark.h>
#include <fstream>

namespace {

// As large as an ordinary widget: 250 panels hold 10,000 of them.
struct Thing : Component {
    std::string text, hint;
    float width = 0, height = 0, gap = 0, padding[4] = {}, color[8] = {};
    int flow = 0, columns = 0;
};
const auto thing =
    component<Thing>().data<&Thing::text, &Thing::hint, &Thing::width, &Thing::gap, &Thing::flow>();
struct ThingList : Component {
    std::vector<Ref<Thing>> things;
    std::vector<Template> rows;
};
const auto list = component<ThingList>().data<&ThingList::things, &ThingList::rows>();

// A data folder with 250 panels of 40 widgets, a row of 10 widgets, and a building of 98 by 98 tiles.
struct Folder {
    std::filesystem::path path = std::filesystem::temp_directory_path() / "data_bench";
    Folder() {
        write("words/things.lua",
              "function label(t) return object { at = t.at, Thing { text = t[1], width = 3 } } end\n"
              "function row(t) t[#t + 1] = Thing { flow = 1, gap = 8 } return object(t) end\n");
        for (int panel = 0; panel < 250; ++panel) {
            std::string text =
                "object { parent = 'Canvas', active = false, widgets = 'ThingList.things', ThingList {},\n";
            for (int i = 0; i < 13; ++i) {
                std::string n = std::to_string(i);
                text += "  row { label { 'Caption " + n + "' }, label { '0', at = " + n + " } },\n";
            }
            write("panels/" + std::to_string(panel) + ".lua", text + "}\n");
        }
        write("shared.lua", "files { 'panels' } object 'Canvas' {}\n"
                            "template 'Row' { row { label { 'a' }, label { 'b' }, label { 'c' }, label { 'd' "
                            "}, label { 'e' },"
                            " label { 'f' }, label { 'g' }, label { 'h' }, label { 'i' } } }\n"
                            "main { ThingList { rows = { 'Row' } } }\n");
        std::string rows;
        for (int i = 0; i < 98; ++i)
            rows += std::string(98, '.') + "\n";
        write("scenes/building.lua", "files { 'shared' }");
        write("scenes/other.lua", "files { 'shared' }");
        write("scenes/tiles.lua",
              "template 'Tile' { object 'ground' { tag = 'Ground', Thing {} } }\nobject 'Base' {}\n"
              "plan { parent = 'Base', legend = { ['.'] = 'Tile' }, rows = [[\n" +
                  rows + "]] }");
    }
    void write(const std::string& name, const std::string& text) {
        std::filesystem::create_directories((path / name).parent_path());
        std::ofstream(path / name) << text;
    }
} const folder;

void open(benchmark::State& state, const char* before, const char* scene) {
    for (auto _ : state) {
        state.PauseTiming();
        {
            Scenes scenes(folder.path);
            World world;
            world.maker = [&](World&, const std::string& name) { scenes.open(name); };
            if (before) world.openScene(before);
            state.ResumeTiming();
            world.openScene(scene);
            state.PauseTiming();
        }
        state.ResumeTiming();
    }
}
BENCHMARK_CAPTURE(open, panels_first_time, nullptr, "building")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(open, panels_in_another_scene, "other", "building")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(open, panels_again, "building", "building")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(open, tiles_first_time, nullptr, "tiles")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(open, tiles_again, "tiles", "tiles")->Unit(benchmark::kMillisecond);

void makeThousandRows(benchmark::State& state) {
    Scenes scenes(folder.path);
    World world;
    world.maker = [&](World&, const std::string& name) { scenes.open(name); };
    world.openScene("building");
    for (auto _ : state) {
        Object& parent = world.make("list");
        const Template row = world.find("Main")->get<ThingList>()->rows[0];
        for (int i = 0; i < 1000; ++i)
            row.make(&parent);
        state.PauseTiming();
        parent.destroy();
        world.frame(0.01f);
        state.ResumeTiming();
    }
}
BENCHMARK(makeThousandRows)->Unit(benchmark::kMillisecond);

} // namespace
