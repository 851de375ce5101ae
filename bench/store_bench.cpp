/*
 * Times writing a company of generated games and desks to a file and reading it back. Two record
 * families say which arrays of Game and Desk are saved and how a loaded object is made; their
 * constants must exist before anything looks a family up by name. fill() puts the objects into the
 * current world, save() writes both families to bench.txt, and loadCompany checks and reads that
 * file into a new world in each round.
 */
#include "engine/store/files.hpp"
#include "record/record.hpp"
#include <benchmark/benchmark.h>

namespace {

// As much as a long company holds: 2,000 games with all their values, and a full building.
// Companies of the other benches are saved with these families too, so their names are taken by no other.
struct Game : Component {
    std::array<int, 82> numbers{};
    std::array<int64_t, 26> sums{};
    std::array<float, 41> points{};
    std::array<bool, 164> flags{};
    std::array<std::string, 6> texts{"Dungeon of the Seventh Moon"};
};
struct Desk : Component {
    std::array<int, 8> numbers{};
    float progress = 0;
};

// Makes the object in world(), so a World must be alive when this is called.
template <class T> T* add(const char* tag) {
    Object& object = world().make("");
    object.retag(tag);
    return &object.add<T>();
}

// The counts repeat the array sizes in Game and have to change with them.
const auto games = records<Game>("Bench games", "Game")
                       .flat("benchGames", "bench")
                       .ints<&Game::numbers>(82)
                       .longs<&Game::sums>(26)
                       .floats<&Game::points>(41)
                       .bools<&Game::flags>(164)
                       .texts<&Game::texts>(6)
                       .make([](const Game&) { return add<Game>("Game"); });
const auto desks = records<Desk>("Bench desks", "Object")
                       .packed("benchDesks", "bench_")
                       .ints<&Desk::numbers>(8)
                       .floats<&Desk::progress>(1)
                       .make([](const Desk&) { return add<Desk>("Object"); });
// Must match the names given to records above, since they are looked up by these strings.
constexpr const char* families[] = {"Bench games", "Bench desks"};

bool save() {
    SaveWriter writer;
    for (const char* family : families)
        RecordFamily::find(family)->write(writer);
    return replaceFile(userFolder() / "bench.txt", writer.finish());
}

void fill() {
    for (int i = 0; i < 2000; ++i)
        add<Game>("Game");
    for (int i = 0; i < 3000; ++i)
        add<Desk>("Object");
}

void saveCompany(benchmark::State& state) {
    World world;
    fill();
    for (auto _ : state)
        if (!save()) state.SkipWithError("the disk refused");
}
BENCHMARK(saveCompany)->Unit(benchmark::kMillisecond);

// Reads, checks and makes every object.
void loadCompany(benchmark::State& state) {
    {
        // This world ends with its block, so the games counted below can only come from the file.
        World world;
        fill();
        save();
    }
    for (auto _ : state) {
        World world;
        // A file that can't be read becomes empty text.
        SaveReader reader(readFile(userFolder() / "bench.txt").value_or(""));
        if (!reader.damage().empty()) state.SkipWithError("damaged");
        // Both families are checked before either is read, so the timing covers the two passes.
        for (const char* family : families)
            if (!RecordFamily::find(family)->check(reader).empty()) state.SkipWithError("refused");
        for (const char* family : families)
            RecordFamily::find(family)->read(reader);
        if (world.tagged("Game").size() != 2000) state.SkipWithError("games are missing");
    }
}
BENCHMARK(loadCompany)->Unit(benchmark::kMillisecond);

} // namespace
