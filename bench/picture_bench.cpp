/*
 * Times complete frames, the program's step and the drawing together, for the title, a staffed
 * garage and that garage with the staff list open. The player's world is brought to the wanted
 * state first, then a Display is made and some untimed frames are run before the measured ones.
 */
#include "company/states/staff.hpp"
#include "display.hpp"
#include "engine/draw/gl.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"
#include "staff/freePersonalScript.hpp"
#include <benchmark/benchmark.h>

// A whole frame at 1280 × 720, really drawn. Run it alone: another bench switches the driver off.
static void wholeFrame(benchmark::State& state) {
    enum { title, garage, dialog };
    ::setenv("SDL_VIDEODRIVER", "offscreen", 0);
    RobotPlayer player;
    if (state.range(0) != title) {
        player.found("Bench", "Easy");
        player.mS->money = 1'000'000;
        roomScript& room = BuildRoom(player, RoomType::development, {{9, 6}, {17, 13}}, 1);
        // Hires while somebody is on offer and otherwise lets four weeks pass, until there are six
        // people.
        while (world().all<characterScript>().size() < 6)
            world().all<freePersonalScript>().size() > 0 ? (void)Hire(player, room) : player.weeks(4);
        SitThrough(player);
        player.mS->gameSpeedOrg = 1;
        player.wait(10); // until they sit
    }
    if (state.range(0) == dialog) player.open(MenuState::staffList);
    player.mS->quality = int(state.range(1));
    Display display;
    const auto frame = [&] {
        player.frame();
        display.draw();
        // Waits until the device has finished, so the real time includes its work.
        glFinish();
    };
    for (int i = 0; i < 12; ++i) // until the blur is there
        frame();
    for (auto _ : state)
        frame();
}
BENCHMARK(wholeFrame)
    ->ArgNames({"title_garage_dialog", "quality"})
    ->ArgsProduct({{0, 1, 2}, {0, 2}})
    ->Iterations(30)
    ->UseRealTime()
    ->Unit(benchmark::kMillisecond);
