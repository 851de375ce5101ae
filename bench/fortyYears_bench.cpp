#include "robot/manager.hpp"
#include "savegame/saveScript.hpp"
#include "staff/characterScript.hpp"
#include <benchmark/benchmark.h>

namespace {

constexpr int slot = 1;

// A company that the ordinary manager has run from 1980 to 2020. The first to ask plays it, in about a
// minute.
struct Veteran : RobotPlayer {
    Veteran() {
        found("Veteran");
        static const bool played = Play();
        if (played) restore(slot);
    }

private:
    bool Play() {
        Manager manager(*this, Manager::ordinary);
        constexpr int lastYear = 41;
        while (mS->jahr < lastYear && manager.PlayWeek()) {
        }
        closeDialog();
        return mS->jahr == lastYear && Main<saveScript>()->SaveBuffer(slot);
    }
};

// All of a frame but the drawing, with everybody at work.
void frameAfterFortyYears(benchmark::State& state) {
    Veteran company;
    company.mS->gameSpeedOrg = 4;
    company.wait(20);
    for (auto _ : state) {
        state.PauseTiming();
        company.closeDialog();
        state.ResumeTiming();
        company.frame(1.f / 60);
    }
    state.counters = {{"staff", double(company.world.all<characterScript>().size())},
                      {"games", double(company.world.all<gameScript>().size())}};
}
BENCHMARK(frameAfterFortyYears)->Iterations(3000)->Unit(benchmark::kMicrosecond);

void saveAfterFortyYears(benchmark::State& state) {
    Veteran company;
    for (auto _ : state)
        if (!Main<saveScript>()->SaveBuffer(slot)) return state.SkipWithError("it wasn't saved");
}
BENCHMARK(saveAfterFortyYears)->Unit(benchmark::kMillisecond);

// With its building.
void loadAfterFortyYears(benchmark::State& state) {
    Veteran company;
    for (auto _ : state)
        company.restore(slot);
}
BENCHMARK(loadAfterFortyYears)->Unit(benchmark::kMillisecond);

} // namespace
