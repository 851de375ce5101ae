#include "building/construction.hpp"
#include "building/furnishing.hpp"
#include "building/objectScript.hpp"
#include "company/fromPrefab.hpp"
#include "company/states/contracts.hpp"
#include "company/states/office.hpp"
#include "company/states/release.hpp"
#include "company/states/research.hpp"
#include "processorTime.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"
#include <benchmark/benchmark.h>

namespace {

using namespace RoomType;

// The grown company with 40 presses and 200 shelves. Of the old games on record the first 2,000 are its own.
struct Factory : RobotPlayer {
    explicit Factory(int64_t oldGames) {
        Grow(*this);
        constexpr int smallPress = 11, largeShelf = 99;
        FillUp(production, smallPress, 40);
        FillUp(warehouse, largeShelf, 200);
        for (int i = 0; i < oldGames; ++i)
            AddOldGame(i);
        SitThrough(*this);
    }

private:
    // They stand in each other, which makes no difference to their work.
    void FillUp(int typ, int kind, int count) {
        const roomScript& room = RoomOf(typ);
        for (const Ref<objectScript>& piece : room.objectScripts)
            count -= piece && (piece->isProduktion || piece->isLagerplatz);
        for (; count > 0; --count)
            PutFurniture(kind, CellsOf(room).low + glm::ivec2(2, 2), 0, room.ID);
    }
    void AddOldGame(int number) {
        gameScript& game = FromPrefab<gameScript>();
        game.InitNewGame();
        game.fertig = game.veroeffentlicht = game.review = game.verkaufEnde = true;
        game.maingenre = game.thema = number % Genre::count;
        game.playerGame = number < 2000;
        game.budgetGame = number % 2;
        game.lagerbestand = game.playerGame ? 100 : 0;
    }
};

// All of a frame but the drawing, at the highest speed, while every press makes copies.
void frameWhilePressesRun(benchmark::State& state) {
    Factory factory(state.range(0));
    if (RoomOf(production).IsOnWork()) ChooseOption(factory, RoomOf(production), "ProduktionAbbrechen");
    Produce(factory, GameNamed("Star Plumber"), 20'000'000);
    const InRoom jobs[] = {
        {research, "Thema"}, {marketing, "Marketing"}, {support, "Support"}, {training, "Training"}};
    for (const InRoom& job : jobs) {
        if (RoomOf(job.typ).IsOnWork()) continue;
        ChooseOption(factory, RoomOf(job.typ), job.option);
        if (job.typ == marketing) factory.press("GAMES");
        factory.pressAll({"Automatic", "#0"});
    }
    factory.mS->spielgeschwindigkeit = 0; // weeks and months have benches of their own
    factory.mS->gameSpeedOrg = 4;
    double worst = 0;
    for (auto _ : state) {
        const double start = ProcessorMilliseconds();
        factory.mS->menuState = MenuState::none;
        factory.frame();
        worst = std::max(worst, ProcessorMilliseconds() - start);
    }
    state.counters["worst ms"] = worst;
    state.counters["copies"] = RoomOf(production).produziert;
}
BENCHMARK(frameWhilePressesRun)
    ->ArgName("old games")
    ->Arg(0)
    ->Arg(7000)
    ->Iterations(2000)
    ->Unit(benchmark::kMillisecond);

// The frame in which each list of the business opens, in milliseconds. The very first time a list also
// reads the files of the pictures that nobody has seen yet: the worst of those frames is given beside.
void openBusinessLists(benchmark::State& state) {
    using namespace MenuState;
    Factory factory(7000);
    double worst = 0;
    for (auto _ : state)
        for (int list : {publishingOffers, engineMarket, licenceOffers, devKits, copyProtections, budgetGames,
                         bundleGames, contractWork, contractGames, productionContracts, productionGames,
                         stockGames, withdrawGames, gameCampaigns, campaignGames, fanCampaigns}) {
            const double start = ProcessorMilliseconds();
            factory.mS->menuState = list;
            factory.frame();
            const double took = ProcessorMilliseconds() - start;
            state.counters[std::string(MenuState::NameOf(list))] = took;
            state.counters["worst"] = worst = std::max(worst, took);
            SitThrough(factory);
        }
}
BENCHMARK(openBusinessLists)->Iterations(2)->Unit(benchmark::kMillisecond);

} // namespace
