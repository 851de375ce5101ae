#include "engine/store/files.hpp"
#include "engine/store/save_reader.hpp"
#include "engine/store/save_writer.hpp"
#include <benchmark/benchmark.h>

namespace {

// As much as a long company holds: 2,000 games, each with some 230 values and a few texts.
constexpr size_t games = 2000;

std::string company() {
    SaveWriter writer;
    writer.put("games", int(games));
    writer.put("numbers", std::vector<int>(games * 140, 12345));
    writer.put("sums", std::vector<long>(games * 10, 1'234'567));
    writer.put("parts", std::vector<float>(games * 20, 0.5f));
    writer.put("flags", std::vector<bool>(games * 60, true));
    writer.put("texts", std::vector<std::string>(games * 5, "Dungeon of the Seventh Moon"));
    for (size_t i = 0; i < 3000; ++i)
        writer.put("object_data_" + std::to_string(i), std::vector<int>(20, 7));
    return writer.finish();
}

void saveCompany(benchmark::State& state) {
    for (auto _ : state)
        if (!replaceFile(userFolder() / "bench.txt", company())) state.SkipWithError("the disk refused");
}
BENCHMARK(saveCompany)->Unit(benchmark::kMillisecond);

void loadCompany(benchmark::State& state) {
    replaceFile(userFolder() / "bench.txt", company());
    for (auto _ : state) {
        SaveReader reader(readFile(userFolder() / "bench.txt").value_or(""));
        if (!reader.damage().empty()) state.SkipWithError("damaged");
        benchmark::DoNotOptimize(reader.get<std::vector<int>>("numbers"));
        benchmark::DoNotOptimize(reader.get<std::vector<long>>("sums"));
        benchmark::DoNotOptimize(reader.get<std::vector<float>>("parts"));
        benchmark::DoNotOptimize(reader.get<std::vector<bool>>("flags"));
        benchmark::DoNotOptimize(reader.get<std::vector<std::string>>("texts"));
        for (size_t i = 0; i < 3000; ++i)
            benchmark::DoNotOptimize(reader.get<std::vector<int>>("object_data_" + std::to_string(i)));
    }
}
BENCHMARK(loadCompany)->Unit(benchmark::kMillisecond);

} // namespace
