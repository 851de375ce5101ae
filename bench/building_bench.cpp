#include "allocations.hpp"
#include "building/furnishing.hpp"
#include "company/fromPrefab.hpp"
#include "engine/view/modelView.hpp"
#include "engine/view/solid.hpp"
#include "games/gameScript.hpp"
#include "robot/robotPlayer.hpp"
#include "staff/looks.hpp"
#include <benchmark/benchmark.h>

namespace {

// A company after many years, in the largest building: 9,600 floor tiles, 2,000 pieces of furniture, 200
// people and 5,000 games, of which 200 are on sale.
struct FullBuilding : RobotPlayer {
    FullBuilding() {
        found("Bench");
        for (int i = 0; i < 9600; ++i)
            add("ground", "Floor1", i % 98 + 1, i / 98 + 1).retag("Ground");
        for (int i = 0; i < 2000; ++i)
            addFurniture(i);
        for (int i = 0; i < 200; ++i)
            addPerson(i);
        for (int i = 0; i < 5000; ++i)
            addGame(i % 25 == 0);
        wait(0.2f);
    }

private:
    Object& add(const std::string& name, const std::string& model, int x, int z) {
        Object& object = world.make(name);
        object.place({x, 0, z});
        object.add<Solid>();
        object.add<ModelView>().show(model);
        return object;
    }
    void addFurniture(int number) {
        PutFurniture(number % 121 + 1, {number % 49 * 2 + 1, number / 49 * 2 + 1}, 0, 0);
    }
    void addPerson(int number) {
        MakeEmployee(number % LookCount(), {number % 20 * 4 + 1, 0, number / 20 * 8 + 1}).ID = number + 2;
    }
    void addGame(bool onSale) {
        gameScript& game = FromPrefab<gameScript>();
        game.InitNewGame();
        game.fertig = game.veroeffentlicht = game.review = true;
        game.verkaufEnde = !onSale;
    }
};

// All of a frame but the drawing, while the calendar stands still and while it runs.
void frameInFullBuilding(benchmark::State& state) {
    FullBuilding building;
    if (!building.mS->InBuilding()) return state.SkipWithError("no company was founded");
    building.mS->gameSpeedOrg = int(state.range(0));
    long allocating = 0; // frames: the figures on the screen are written anew now and then
    for (auto _ : state) {
        const size_t before = allocations();
        building.frame();
        allocating += allocations() != before;
    }
    state.counters["allocating"] = double(allocating) / double(state.iterations());
}
BENCHMARK(frameInFullBuilding)->ArgName("speed")->Arg(0)->Arg(1)->Unit(benchmark::kMicrosecond);

} // namespace
