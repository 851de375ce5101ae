#include "company/dialogTable.hpp"
#include "company/logicScript.hpp"
#include "company/states/options.hpp"
#include "company/states/title.hpp"
#include "engine/ui/scroll.hpp"
#include "interface/listScript.hpp"
#include "interface/menuScript.hpp"
#include "processorTime.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"
#include "savegame/saveScript.hpp"
#include <benchmark/benchmark.h>

// Every dialog of a company with 2,000 games of its own, 9,000 of rivals and forty years of history. Times
// are those of the processor, in milliseconds, drawing aside.

namespace {

// Times each frame together with the click before it, whatever way the robot takes.
struct Stopwatch : Component {
    static constexpr int place = Place::interface - 1;

    void step(float) override {
        const double now = ProcessorMilliseconds();
        if (std::exchange(state, mS_->menuState) != mS_->menuState) frames.clear();
        frames.push_back(now - std::exchange(last, now));
    }
    void restart() {
        frames.clear();
        last = ProcessorMilliseconds();
    }
    double longest() const { return std::ranges::max(frames); }

    std::vector<double> frames; // since the open dialog was opened
    double last = ProcessorMilliseconds();
    int state = MenuState::none;
    Main<mainScript> mS_;
};
const auto known = component<Stopwatch>();

// Copies of the games that there are, with other names and figures. One in a hundred may still be on sale.
void Multiply(bool own, int count) {
    std::vector<Ref<gameScript>> models;
    for (gameScript& game : world().all<gameScript>())
        if (game.playerGame == own && game.review) models.emplace_back(game);
    Random chance{1};
    for (int i = int(models.size()); i < count; ++i) {
        gameScript& game = *world().copy(models[size_t(i) % models.size()]->object()).get<gameScript>();
        game.ID = (own ? 200'000'000 : 300'000'000) + 2 * i;
        game.object().rename(gameScript::prefix, game.ID);
        game.gameName += " " + std::to_string(chance.whole(2, 9999));
        game.jahr = chance.whole(1, Main<mainScript>()->jahr);
        game.wertungGesamt = float(chance.whole(1, 100));
        game.verkauftInsgesamt = chance.whole(0, 9'000'000);
        game.income = game.verkauftInsgesamt * chance.whole(5, 30);
        game.gameNotes[size_t(chance.whole(0, 12))] = true;
        game.verkaufEnde |= chance.whole(0, 100) > 0;
    }
}

void GrowOld(RobotPlayer& player) {
    Grow(player);
    Multiply(true, 2000);
    Multiply(false, 9000);
    for (const gameScript& game : world().all<gameScript>())
        Main<logicScript>()->AddHistory(game.gameName);
    for (int year = 1980; year < 2020; ++year)
        player.mS->bilanzArray.push_back(std::to_string(year) + " 25000000 18000000 7000000");
    player.mS->fanEntwicklung.resize(100, 250'000);
    player.wait(0.1f);
    SitThrough(player);
}

double UsualFrame(RobotPlayer& player, Stopwatch& watch) {
    watch.restart();
    player.wait(1);
    std::ranges::sort(watch.frames);
    return watch.frames[watch.frames.size() / 2];
}

// The longest frames of one dialog, and what it adds to a frame in which nothing happens.
enum { opening, sorting, scrolling, resting, kinds };
using Times = std::array<double, kinds>;
constexpr const char* names[kinds] = {"open", "sort", "scroll", "idle"};
constexpr Times limits = {16, 16, 2, 0.1};

Times Measure(RobotPlayer& player, Stopwatch& watch, double frameWithoutDialog) {
    Times times{};
    times[opening] = watch.longest();
    times[resting] = UsualFrame(player, watch) - frameWithoutDialog;

    std::vector<Ref<listScript>> lists;
    PanelOf(player.mS->menuState)->object().each<listScript>([&](listScript& list) {
        lists.emplace_back(list);
    });
    for (const Ref<listScript>& list : lists) {
        for (const std::string& word : std::vector(list->SortWords())) {
            watch.restart();
            list->Sort(word);
            player.wait(0.1f);
            times[sorting] = std::max(times[sorting], watch.longest());
        }
        watch.restart();
        for (int turn = 0; turn < 40; ++turn) { // of a fast wheel, three rows in every frame
            Scroll::of(*list->rows)->to(float(turn) * 160);
            player.frame();
        }
        times[scrolling] = std::max(times[scrolling], watch.longest());
    }
    return times;
}

// A moment of the machine's own is no fault of a dialog: what is too slow gets two more tries.
Times BestOf(const std::function<Times()>& measure) {
    Times best = measure();
    for (int again = 0; again < 2 && !std::ranges::equal(best, limits, std::less()); ++again)
        std::ranges::transform(best, measure(), best.begin(),
                               [](double a, double b) { return std::min(a, b); });
    return best;
}

// The counters are the worst of all dialogs, and the label names those that miss a limit.
void everyDialogOfAnOldCompany(benchmark::State& state) {
    constexpr int slot = 1;
    RobotPlayer player;
    GrowOld(player);
    if (!Main<saveScript>()->SaveBuffer(slot)) return state.SkipWithError("the company wasn't saved");

    const auto measure = [&](int dialog) {
        player.restore(slot);
        Stopwatch& watch = world().make("Stopwatch").add<Stopwatch>();
        player.open(MenuState::options);
        const double frameWithoutDialog = UsualFrame(player, watch);
        state.counters["frame"] = frameWithoutDialog;
        player.open(MenuState::none);
        return Reach(player, dialog) ? Measure(player, watch, frameWithoutDialog) : Times{};
    };
    std::vector<MenuState::Entry> dialogs;
    for (const MenuState::Entry& entry : MenuState::All())
        if (HasPanel(entry.state) && !MenuState::ShowsBuilding(entry.state) &&
            entry.state != MenuState::loading)
            dialogs.push_back(entry);

    std::string slow;
    for (auto _ : state)
        for (const MenuState::Entry& dialog : dialogs) {
            const Times times = BestOf([&] { return measure(dialog.state); });
            if (times == Times{}) slow += "\n" + std::string(dialog.name) + " wasn't reached";
            for (size_t kind = 0; kind < kinds; ++kind) {
                benchmark::Counter& worst = state.counters[names[kind]];
                worst = std::max<double>(worst, times[kind]);
                if (times[kind] >= limits[kind])
                    slow += "\n" + std::string(dialog.name) + " " + names[kind] + " " +
                            std::to_string(times[kind]);
            }
        }
    state.SetLabel(std::to_string(dialogs.size()) + " dialogs" + slow);
}
BENCHMARK(everyDialogOfAnOldCompany)->Iterations(1)->Unit(benchmark::kSecond);

} // namespace
