/*
 * Measures how long a scene takes to open from a data folder on disk, and how long a template
 * takes to be made a thousand times. A single constant folder is written during static
 * initialization, before main runs, and the benchmarks read from it. Each builds its own Scenes on
 * that path and a World whose maker hands the name of the wanted scene to Scenes. The clock is
 * stopped around preparation and clearing up.
 */
#include "engine/data/reader.hpp"
#include "engine/data/scenes.hpp"
#include "engine/data/template.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/widget.hpp"
#include <benchmark/benchmark.h>
#include <fstream>

namespace {

// The generated files refer to this type by name: the panels give 'Dialogs.widgets' as their list,
// and the main block of shared.lua fills rows. Renaming it or a field means changing those texts
// too.
struct Dialogs : Component {
    std::vector<Ref<Widget>> widgets;
    std::vector<Template> rows;
};
const auto dialogs = component<Dialogs>().data<&Dialogs::widgets, &Dialogs::rows>();

// A data folder with 250 panels of some 40 widgets, a row of 10, and a building of 98 by 98 tiles.
struct Folder {
    std::filesystem::path path = std::filesystem::temp_directory_path() / "data_bench";
    Folder() {
        // The path is the same in every run, so files left by an earlier one have to go first.
        std::filesystem::remove_all(path);
        std::filesystem::create_directories(path);
        // Without the recursive option this copies the files directly in the folder, but none from
        // folders below it.
        std::filesystem::copy(dataFolder() / "words", path / "words");
        std::string lines;
        // Twelve lines of a row, a label and a value make 36 entries; the panel itself and its
        // cancel bring them to 38.
        for (int i = 0; i < 12; ++i)
            lines += "  row { label 'Caption', value { at = " + std::to_string(i) + " } },\n";
        for (int i = 0; i < 250; ++i)
            write("panels/" + std::to_string(i) + ".lua",
                  "panel 'Panel' { title = 'Panel', parent = 'Canvas', widgets = 'Dialogs.widgets', Dialogs "
                  "{},\n" +
                      lines + "  cancel {} }\n");
        write("shared.lua",
              "files { 'panels' }\n"
              "main { Dialogs { rows = { 'Row' } } }\n"
              "object 'Canvas' { Widget {} }\n"
              "template 'Row' { listrow { label '1', label '2', label '3', label '4', label '5', label '6',"
              " icon {}, icon {}, icon {} } }\n");
        write("scenes/building.lua", "files { 'shared' }");
        write("scenes/other.lua", "files { 'shared' }");
        std::string rows;
        for (int i = 0; i < 98; ++i)
            rows += std::string(98, '.') + "\n";
        // Each dot of the plan stands for one Tile, so 98 rows of 98 dots ask for 9,604 of them.
        write("scenes/tiles.lua",
              "template 'Tile' { object 'ground' { tag = 'Ground', Dialogs {} } }\nobject 'Base' {}\n"
              "plan { parent = 'Base', legend = { ['.'] = 'Tile' }, rows = [[\n" +
                  rows + "]] }");
    }
    void write(const std::string& name, const std::string& text) {
        std::filesystem::create_directories((path / name).parent_path());
        std::ofstream(path / name) << text;
    }
} const folder;

// Opens before without timing it, then times scene in the same World with the same Scenes. A null
// before leaves both fresh, which is the first-time case; naming the same scene twice measures
// opening it again.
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
            if (!scenes.problems(scene).empty()) state.SkipWithError(scenes.problems(scene)[0].c_str());
        }
        // The inner block has ended here, so World and Scenes were destroyed while the clock stood
        // still.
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
        const Template row = world.find("Main")->get<Dialogs>()->rows[0];
        for (int i = 0; i < 1000; ++i)
            row.make(&parent);
        // Only making the rows is timed, not taking down their list or the frame after that.
        state.PauseTiming();
        parent.destroy();
        world.frame(0.01f);
        state.ResumeTiming();
    }
}
BENCHMARK(makeThousandRows)->Unit(benchmark::kMillisecond);

} // namespace
