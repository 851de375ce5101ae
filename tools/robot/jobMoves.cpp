#include "robot/jobMoves.hpp"
#include "building/construction.hpp"
#include "company/fromPrefab.hpp"
#include "contracts/auftragScript.hpp"
#include "contracts/auftragsspielScript.hpp"
#include "contracts/produktionsAuftragScript.hpp"
#include "engine/view/camera.hpp"
#include "events/offers.hpp"
#include "hud/roomStatus.hpp"
#include "market/platformScript.hpp"
#include "research/engineScript.hpp"
#include "robot/gameMoves.hpp"
#include "rooms/roomTask.hpp"

namespace {

using namespace RoomType;
namespace Kind = WorkPointKind;
constexpr int byMachines = -1;

Moves Wizard(const char* name) {
    return [name](RobotPlayer& player) {
        std::string fresh = name; // no two games have the same
        for (const gameScript& game : world().all<gameScript>())
            if (*name && game.gameName.starts_with(name)) fresh += "!";
        FillWizard(player, {.name = fresh});
        player.press("JA");
    };
}

// Picks a game from the open list, and presses on.
Moves For(const char* game, std::vector<std::string> presses = {}) {
    return [game, presses](RobotPlayer& player) {
        PressGame(player, GameNamed(game));
        player.pressAll(presses);
    };
}

void OrderCopies(RobotPlayer& player) {
    PressGame(player, GameNamed("Star Plumber"));
    player.type("Typed", "200000");
    player.press("OK");
}

void Localise(RobotPlayer& player) {
    PressGame(player, GameNamed("Star Plumber"));
    player.pressRow(2, "", "Languages");
    player.press("JA");
}

void DesignEngine(RobotPlayer& player) {
    AddScrolling(player);
    player.press("JA");
}

const SampleJob jobs[] = {
    {"Game", Kind::gameplay, {development, "Game"}, {}, Wizard("Sofa Safari")},
    {"ContractGame", Kind::gameplay, {development, "Auftragsarbeit"}, {"GAME", "#0", "JA"}, Wizard("")},
    {"OnlineAddon", Kind::gameplay, {development, "GameUpdate"}, {"MMOADDON", "#0", "#1", "JA", "JA"}},
    {"Engine",
     Kind::engine,
     {development, "Engine"},
     {"NEW_ENGINE", "RANDOM", "GENRE", "#0", "FEATURES"},
     DesignEngine},
    {"Contract", Kind::contract, {development, "Auftragsarbeit"}, {"NORMAL", "Automatic", "#0", "JA"}},
    {"Addon", Kind::addon, {development, "GameUpdate"}, {"UPDATE"}, For("Star Plumber", {"#0", "#4", "JA"})},
    {"Patch", Kind::patch, {development, "GameUpdate"}, {"PATCH"}, For("Star Plumber", {"JA"})},
    {"Localisation", Kind::localisation, {development, "GameUpdate"}, {"LOKA"}, Localise},
    {"Research", Kind::research, {research, "Thema"}, {"Automatic", "#0"}},
    {"Copies", byMachines, {production, "Produce"}, {}, OrderCopies},
    {"CopiesForOthers", byMachines, {production, "Auftrag"}, {"#0", "JA"}},
    {"Marketing", Kind::marketing, {marketing, "Marketing"}, {"GAMES", "#1"}},
    {"ConsoleMarketing", Kind::marketing, {marketing, "Marketing"}, {"KONSOLE", "#1"}},
    {"Fans", Kind::fanCampaign, {support, "Support"}, {"#0"}},
    {"Motion", Kind::motionCapture, {motionCapture, "Motion"}, {"#0", "JA"}},
    {"Bugs", Kind::bugFixing, {qualityAssurance, "Bugs"}, {}, For("Robot Rodeo")},
    {"Gameplay", Kind::gameplayPolish, {qualityAssurance, "Gameplay"}, {"#0", "#2", "JA"}},
    {"Report",
     Kind::report,
     {qualityAssurance, "Spielbericht"},
     {"CREATE", "Automatic"},
     For("Star Plumber")},
    {"Training", Kind::training, {training, "Training"}, {"#0"}},
    {"Sound", Kind::soundPolish, {sound, "Sound"}, {"#0", "JA"}},
    {"Graphics", Kind::grafikPolish, {grafik, "Grafik"}, {"#0", "JA"}},
    {"Console", Kind::console, {console, "NeueKonsole"}, {"HANDHELD", "RANDOM", "JA"}},
};

// From near by, once the work has begun.
void Watch(RobotPlayer& player, const roomScript& room) {
    const int week = player.mS->woche;
    RoomStatus status;
    player.playUntil([&] { return player.mS->woche != week || (status.Describe(room) && status.share > 0); });
    SitThrough(player);
    player.mS->gameSpeedOrg = 0;
    world().find("Camera")->get<Camera>()->size = 10;
    player.lookAt(room.Centre());
    player.wait(1);
}

Moves Joins(int typ, int number, const char* option) {
    return [=](RobotPlayer& player) {
        ChooseOption(player, RoomOf(typ, number), option);
        PressOver(player, RoomOf(development), "Open");
        Watch(player, RoomOf(typ, number));
    };
}
const Snapshot helping("jobHelping", Joins(development, 2, "SuppDevelopment")),
    coordinating("jobCoordinating", Joins(office, 0, "Koordinieren"));

// "look company jobPatch a.png" shows a room at work, and "optionsPatch" what it then offers.
const struct Pictures {
    Pictures() {
        for (const SampleJob& job : jobs) {
            const auto work = [&job](RobotPlayer& player) {
                MakeRoomForJobs(player);
                job.Start(player);
                Watch(player, job.Room());
            };
            Snapshot(std::string("job") + job.name, work);
            Snapshot(std::string("options") + job.name, [&job, work](RobotPlayer& player) {
                work(player);
                OpenOptions(player, job.Room());
            });
        }
    }
} pictures;

// Each job in a small room of its own.
const Snapshot everyJob("everyJob", [](RobotPlayer& player) {
    constexpr int hangar = 10;
    MakeRoomForJobs(player);
    player.mS->AddMoney(UmsatzSonstiges, 100'000'000);
    MoveTo(player, hangar);
    player.mS->gameSpeedOrg = 0;
    auto build = [&player, built = 0](int typ) mutable -> roomScript& {
        const glm::ivec2 corner = 8 + glm::ivec2(built % 7, built / 7) * 6;
        ++built;
        return BuildRoom(player, typ, {corner, corner + LeastExtent(typ)});
    };
    while (build(development).IsOnWork()) {
    } // projects that came along go on there
    for (const SampleJob& job : jobs)
        job.Start(player, build(job.room.typ));
});

const SampleJob& JobFor(int kind) {
    return *std::ranges::find(jobs, kind, &SampleJob::points);
}

void MakeEndless(roomScript& room, int kind) {
    constexpr int endless = 5'000'000; // work points
    room.LinkJobs();
    if (const auto game = room.JobAs<gameScript>()) game->needPoints = endless;
    if (const auto engine = room.JobAs<engineScript>()) engine->arbeitspunkteMax = endless;
    if (const auto contract = room.JobAs<Contract>()) contract->auftragspunkteMax = endless;
    if (const auto console = room.JobAs<platformScript>()) console->punkteMax = endless;
    if (const auto task = room.JobAs<RoomTask>()) task->punkteMax = endless;
    if (kind == Kind::bugFixing) room.job->Game()->pointsBugs = endless;
}

// Years of research, bugs to remove and contract work to take.
void FillLists(RobotPlayer& player) {
    std::ranges::fill(player.mS->forschung_Sonstiges, 1);
    for (gameScript& game : world().all<gameScript>()) {
        if (game.gameName == "Star Plumber") game.pointsBugs = 200;
        if (game.gameName == "Robot Rodeo") game.pointsBugs = 30;
    }
    Auftrag(true);
}

} // namespace

void SampleJob::Start(RobotPlayer& player, const roomScript& where) const {
    ChooseOption(player, where, room.option);
    player.pressAll(presses);
    if (then) then(player);
    SitThrough(player);
}

std::span<const SampleJob> SampleJobs() {
    return jobs;
}

const SampleJob& JobNamed(std::string_view name) {
    return *std::ranges::find(jobs, name, &SampleJob::name);
}

void MakeRoomForJobs(RobotPlayer& player) {
    if (RoomOf(development).IsOnWork()) {
        ChooseOption(player, RoomOf(development), "Verschieben");
        PressOver(player, RoomOf(development, 2), "Open");
    }
    RoomOf(production).EndProduction();

    FillLists(player);
    Auftragsspiele(true);
    FromPrefab<produktionsAuftragScript>();
    player.frame();
    for (auftragsspielScript& offer : world().all<auftragsspielScript>())
        offer.platform = platformScript::PC;
    SitThrough(player);
}

int RoomTypeFor(int kind) {
    return JobFor(kind).room.typ;
}

void StartEndlessWork(RobotPlayer& player, roomScript& room, int kind) {
    FillLists(player);
    SitThrough(player);
    JobFor(kind).Start(player, room);
    MakeEndless(room, kind);
}
