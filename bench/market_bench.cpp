#include "events/rivalGames.hpp"
#include "games/gameScript.hpp"
#include "robot/robotPlayer.hpp"
#include <benchmark/benchmark.h>

namespace {

void FillMarket(int games) {
    while (int(world().all<gameScript>().size()) < games)
        CreateNPCGame(-1, -1);
}

// The whole history with all rivals and platforms, without a picture.
void FortyYears(benchmark::State& state) {
    for (auto _ : state) {
        RobotPlayer player;
        player.found("Moonbase");
        player.years(40);
    }
}
BENCHMARK(FortyYears)->Iterations(1)->Unit(benchmark::kMillisecond);

// With so many games on record, most of which have left the market long ago.
void AYearWithGames(benchmark::State& state) {
    RobotPlayer player;
    player.found("Moonbase");
    FillMarket(int(state.range(0)));
    player.years(6);
    for (auto _ : state)
        player.years(1);
}
BENCHMARK(AYearWithGames)->Arg(500)->Arg(1000)->Arg(3000)->Arg(9000)->Unit(benchmark::kMillisecond);

void AFrameWithGames(benchmark::State& state) {
    RobotPlayer player;
    player.found("Moonbase");
    FillMarket(int(state.range(0)));
    player.years(6);
    player.mS->gameSpeedOrg = 0; // nothing new happens
    for (auto _ : state)
        player.wait(0.01f);
}
BENCHMARK(AFrameWithGames)->Arg(500)->Arg(1000)->Arg(3000)->Arg(9000)->Unit(benchmark::kMicrosecond);

} // namespace
