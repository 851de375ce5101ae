/*
 * Times the dialogs for making a new game in a studio with a long history. OldStudio builds that
 * history once per run, Reach brings the studio to the dialog under test, and the loop then either
 * refills it and runs a frame or just calls it. The dialog's number comes in as the benchmark's
 * argument and its name goes out as the label.
 */
#include "company/dialogTable.hpp"
#include "company/fromPrefab.hpp"
#include "company/states/concept.hpp"
#include "games/gameScript.hpp"
#include "robot/grown.hpp"
#include <benchmark/benchmark.h>

namespace {

namespace M = MenuState;

// A studio that knows every topic and has released 2,000 games, beside 5,000 of its rivals.
struct OldStudio : RobotPlayer {
    OldStudio() {
        Grow(*this, Growth::research);
        std::ranges::fill(mS->forschung_themen, 1);
        for (int i = 0; i < 7000; ++i) {
            gameScript& game = FromPrefab<gameScript>();
            game.InitNewGame();
            game.fertig = game.veroeffentlicht = game.review = game.verkaufEnde = true;
            game.playerGame = i < 2000;
            // Spreads games evenly over the genres, with topic and genre sharing one number.
            game.maingenre = game.thema = i % Genre::count;
        }
        wait(0.2f);
    }
};

// One inner list means one argument, so each dialog gets a run of its own.
const std::vector<std::vector<int64_t>> dialogs = {{M::wizardIdea, M::wizardFocus, M::wizardFeatures,
                                                    M::pickTopic, M::pickPlatform, M::pickPredecessor,
                                                    M::pickRemaster}};

// Filling it and the frame in which it shows, drawing aside.
void fillWizardDialog(benchmark::State& state) {
    OldStudio studio;
    // Reached before the loop, so the way there isn't timed.
    if (!Reach(studio, int(state.range(0)))) return state.SkipWithError("no way there");
    for (auto _ : state) {
        RefillDialog();
        studio.frame();
    }
    state.SetLabel(std::string(MenuState::NameOf(int(state.range(0)))));
}
BENCHMARK(fillWizardDialog)->ArgsProduct(dialogs)->Iterations(20)->Unit(benchmark::kMillisecond);

// What it adds to a frame while nothing changes.
void idleWizardDialog(benchmark::State& state) {
    OldStudio studio;
    if (!Reach(studio, int(state.range(0)))) return state.SkipWithError("no way there");
    // No studio.frame() here: the dialog's own call is all that is timed.
    for (auto _ : state)
        CallDialog("");
    state.SetLabel(std::string(MenuState::NameOf(int(state.range(0)))));
}
BENCHMARK(idleWizardDialog)->ArgsProduct(dialogs)->Iterations(2000)->Unit(benchmark::kMicrosecond);

} // namespace
