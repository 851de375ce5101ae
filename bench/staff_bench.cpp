#include "allocations.hpp"
#include "building/autoFurnishing.hpp"
#include "building/buildRoomScript.hpp"
#include "building/construction.hpp"
#include "building/furnishing.hpp"
#include "building/walkwaysScript.hpp"
#include "company/states/building.hpp"
#include "processorTime.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"
#include "robot/jobMoves.hpp"
#include "savegame/saveScript.hpp"
#include "staff/looks.hpp"
#include <benchmark/benchmark.h>

namespace {

using namespace RoomType;

// The grown company on the campus: 60 rooms of all kinds, each with a job, and 2,000 pieces of furniture, of
// which 40 are presses and 200 are shelves. Those of its staff who find no desk stroll about their rooms.
class BusyCampus : public RobotPlayer {
public:
    explicit BusyCampus(int staff) {
        constexpr int campus = 11;
        Grow(*this);
        mS->AddMoney(UmsatzSonstiges, 2'000'000'000);
        MoveTo(*this, campus);
        Build();
        Furnish();
        SitThrough(*this);
        Occupy();
        Employ(staff);
        lookAt({25, 0, 25});
    }

    static int Count(bool ObjectUses::*use) {
        const auto pieces = ::world().all<objectScript>();
        return int(
            std::count_if(pieces.begin(), pieces.end(), [use](const objectScript& one) { return one.*use; }));
    }

private:
    static constexpr size_t rooms = 60, pieces = 2000;
    static constexpr int presses = 40, shelves = 200;

    // One of each kind, then as many as hold the shelves and presses; all others develop.
    static int KindOf(int number) {
        if (number < count) return number;
        return number < count + 13 ? warehouse : number < count + 18 ? production : development;
    }

    void Build() {
        for (int z = 5; z < floorPlan::size; z += 10) {
            for (int x = 5; x < floorPlan::size && rooms_.size() < rooms; ++x) {
                const Cells cells{{x, z}, {x + 8, z + 7}};
                const int typ = KindOf(int(rooms_.size()));
                if (!CanBuild(typ, cells) || !TakesDoor(cells, {x + 1, z})) continue;
                roomScript& room = MakeRoom(typ);
                room.CreateNewRoom();
                std::tie(room.posX, room.posZ, room.sizeX, room.sizeZ) = std::tuple(x + 8, z + 7, -8, -7);
                std::tie(room.doorX, room.doorZ) = std::pair(x + 1, z);
                CreateRoom(room);
                rooms_.emplace_back(room);
                x += 9;
            }
        }
    }

    void Furnish() {
        constexpr int press = 11, shelf = 103, plant = 5;
        for (roomScript& room : rooms_) {
            if (room.typ == production)
                Fill(room, press, [] { return Count(&ObjectUses::isProduktion) < presses; });
            else if (room.typ == warehouse)
                Fill(room, shelf, [] { return Count(&ObjectUses::isLagerplatz) < shelves; });
            else
                BuyFurniture(ListFurniture(room.typ, CellsOf(room), 1, Random()), room);
        }
        for (roomScript& room : rooms_)
            Fill(room, plant,
                 [&] { return world.all<objectScript>().size() < pieces && room.objectScripts.size() < 40; });
    }

    void Fill(const roomScript& room, int kind, const std::function<bool()>& wanted) {
        CellsOf(room).each([&](glm::ivec2 cell) {
            if (!wanted()) return;
            objectScript& piece = PutFurniture(kind, cell, 0, room.ID);
            if (!Fits(piece)) piece.object().destroy();
        });
        frame(0);
    }

    void Occupy() {
        namespace Kind = WorkPointKind;
        constexpr int kinds[] = {
            Kind::gameplay,       Kind::research, Kind::marketing,   Kind::fanCampaign,  Kind::motionCapture,
            Kind::gameplayPolish, Kind::training, Kind::soundPolish, Kind::grafikPolish, Kind::console};
        for (int kind : kinds)
            for (roomScript& room : rooms_)
                if (room.typ == RoomTypeFor(kind) && !room.IsOnWork()) StartEndlessWork(*this, room, kind);
        for (roomScript& room : rooms_) {
            if (room.typ == production) room.SetProduktion(GameNamed("Star Plumber"), 50'000'000, false);
            if (room.typ == office) RoomOf(development).Koordinieren(room);
        }
    }

    // Room by room, each with a break due within the next minutes.
    void Employ(int staff) {
        for (size_t next = 0; int(world.all<characterScript>().size()) < staff; ++next) {
            const roomScript& room = rooms_[next % rooms_.size()];
            if (!room.TakesStaff()) continue;
            characterScript& one = MakeEmployee(int(next) % LookCount(), room.Centre());
            one.ID = NewPersonID();
            one.want_beduerfniss = float(mS->roomQualitaet - int(next % 300));
            one.ChangeRoom(room.ID);
        }
    }

    std::vector<std::reference_wrapper<roomScript>> rooms_;
};

constexpr size_t frames = 3000;

// Plays a little over two months at the highest speed, and keeps the time of each frame that was quicker than
// before. The counters tell what was going on.
void Play(benchmark::State& state, std::vector<double>& times) {
    BusyCampus campus(int(state.range(0)));
    for (int speed : {4, int(state.range(1))}) { // everybody sets out, and all messages run their course
        campus.mS->gameSpeedOrg = speed;
        for (int i = 0; i < 300; ++i) {
            campus.closeDialog();
            campus.frame(0.1f);
        }
    }
    double allocating = 0, seated = 0;
    for (double& time : times) {
        campus.closeDialog();
        const size_t asked = allocations();
        const double began = ProcessorMilliseconds();
        campus.frame(1.f / 60);
        time = std::min(time, ProcessorMilliseconds() - began);
        allocating += allocations() != asked;
        for (const characterScript& one : campus.world.all<characterScript>())
            seated += one.isOnWork;
    }
    state.counters = {{"longest_ms", std::ranges::max(times)},
                      {"allocating", allocating / frames},
                      {"seated", seated / frames},
                      {"rooms", double(campus.world.all<roomScript>().size())},
                      {"pieces", double(campus.world.all<objectScript>().size())},
                      {"presses", BusyCampus::Count(&ObjectUses::isProduktion)},
                      {"shelves", BusyCampus::Count(&ObjectUses::isLagerplatz)}};
}

// All of a frame but the drawing. The same weeks are played three times, since the longest frame of a single
// run only tells when the machine was busy with something else.
void frameOnBusyCampus(benchmark::State& state) {
    std::vector<double> times(frames, std::numeric_limits<double>::max());
    for (int run = 0; run < 3; ++run)
        Play(state, times);
    for (auto time = times.begin(); state.KeepRunning(); ++time)
        state.SetIterationTime(*time / 1e3);
}
BENCHMARK(frameOnBusyCampus)
    ->ArgNames({"staff", "speed"})
    ->Args({200, 0})
    ->ArgsProduct({{50, 200, 800}, {4}})
    ->Iterations(frames)
    ->UseManualTime()
    ->Unit(benchmark::kMicrosecond);

// From the first room to the far end and back, around all the others.
void pathAcrossCampus(benchmark::State& state) {
    BusyCampus campus(50);
    PathGrid& grid = Main<walkwaysScript>()->Grid();
    const Cells floor = Main<floorPlan>()->bounds;
    const glm::vec3 from = RoomOf(development).Centre(), to = PlaceOf({floor.high.x - 20, floor.high.y - 2});
    std::vector<glm::vec3> way;
    for (auto _ : state)
        if (!grid.find(from, to, way) || !grid.find(to, from, way))
            return state.SkipWithError("there is no way");
    state.counters["ways"] = 2;
}
BENCHMARK(pathAcrossCampus)->Iterations(200)->Unit(benchmark::kMicrosecond);

// A room is built, resized and torn down among 200 people. The counters are the longest frame of each, from
// the player's first step until everybody has a new path.
void rebuildingOnCampus(benchmark::State& state) {
    BusyCampus campus(200);
    Main<buildRoomScript> builder;
    const Cells small{{24, 80}, {30, 86}}, large{{24, 80}, {34, 90}};
    const auto timed = [&](const char* job, const std::function<void()>& step) {
        const double began = ProcessorMilliseconds();
        step();
        campus.frame(1.f / 60);
        state.counters[job] = std::max<double>(state.counters[job], ProcessorMilliseconds() - began);
    };
    const auto goOn = [&](const char* job) {
        campus.mS->gameSpeedOrg = 4;
        for (int i = 0; i < 60; ++i)
            timed(job, [] {});
        campus.mS->gameSpeedOrg = 0;
        SitThrough(campus);
    };
    const auto finish = [&](const char* job, const Cells& cells) {
        timed(job, [&] { builder->Draw(cells); });
        timed(job, [&] { builder->AcceptOutline(); });
        campus.point(PlaceOf(cells.low + glm::ivec2(1, 0)));
        timed(job, [&] { campus.click(PlaceOf(cells.low + glm::ivec2(1, 0))); }); // a few frames as one
        while (campus.mS->menuState == MenuState::movingObject) // pictures that have lost their wall
            timed(job, [&] { campus.widget("SELL").press(); });
        goOn(job);
    };
    goOn("idle_ms");
    for (auto _ : state) {
        builder->NewRoom(development);
        roomScript& room = *builder->myRoomScript;
        builder->autoBuild = true;
        finish("build_ms", small);
        timed("resize_ms", [&] { builder->ChangeRaumgroesse(room); });
        finish("resize_ms", large);
        if (CellsOf(room) != large || !room.placed) return state.SkipWithError("the room wasn't built");
        ChooseOption(campus, room, "RemoveRoom");
        timed("demolish_ms", [&] { campus.widget("JA").press(); });
        goOn("demolish_ms");
    }
}
BENCHMARK(rebuildingOnCampus)->Iterations(5)->Unit(benchmark::kMillisecond);

// Scene, rooms, furniture and people, to the end of their first frame.
void loadingCampus(benchmark::State& state) {
    BusyCampus campus(200);
    campus.frame();
    Main<saveScript>()->SaveBuffer(0);
    for (auto _ : state) {
        campus.restore(0);
        campus.frame();
    }
    state.counters["pieces"] = double(campus.world.all<objectScript>().size());
}
BENCHMARK(loadingCampus)->Iterations(5)->Unit(benchmark::kMillisecond);

} // namespace
