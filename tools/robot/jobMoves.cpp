#include "robot/jobMoves.hpp"
#include "business/auftragsspielScript.hpp"
#include "business/produktionsAuftragScript.hpp"
#include "company/monatsScript.hpp"
#include "market/platformScript.hpp"
#include "robot/gameMoves.hpp"

namespace {

using namespace RoomType;

Moves Wizard(const char* name) {
    return [name](RobotPlayer& player) {
        FillWizard(player, {.name = name});
        player.press("JA");
    };
}

// Picks a game from the open list, and presses on.
Moves For(const char* game, std::vector<std::string> presses = {}) {
    return [game, presses](RobotPlayer& player) {
        PressGame(player, GameNamed(game));
        PressAll(player, presses);
    };
}

void OrderCopies(RobotPlayer& player) {
    PressGame(player, GameNamed("Star Plumber"));
    player.type("Typed", "200000");
    player.press("OK");
}

const SampleJob jobs[] = {
    {"Game", {development, "Game"}, {}, Wizard("Sofa Safari")},
    {"ContractGame", {development, "Auftragsarbeit"}, {"GAME", "#0", "JA"}, Wizard("")},
    {"OnlineAddon", {development, "GameUpdate"}, {"MMOADDON", "#0", "#1", "JA", "JA"}},
    {"Engine",
     {development, "Engine"},
     {"NEW_ENGINE", "RANDOM", "GENRE", "#0", "FEATURES", "Scrolling", "JA", "JA"}},
    {"Contract", {development, "Auftragsarbeit"}, {"NORMAL", "Automatic", "#0", "JA"}},
    {"Addon", {development, "GameUpdate"}, {"UPDATE"}, For("Star Plumber", {"#0", "#4", "JA"})},
    {"Patch", {development, "GameUpdate"}, {"PATCH"}, For("Star Plumber", {"JA"})},
    {"Localisation", {development, "GameUpdate"}, {"LOKA"}, For("Star Plumber", {"French", "JA"})},
    {"Research", {research, "Thema"}, {"Automatic", "#0"}},
    {"Copies", {production, "Produce"}, {}, OrderCopies},
    {"CopiesForOthers", {production, "Auftrag"}, {"#0", "JA"}},
    {"Marketing", {marketing, "Marketing"}, {"GAMES", "#1"}},
    {"ConsoleMarketing", {marketing, "Marketing"}, {"KONSOLE", "#1"}},
    {"Fans", {support, "Support"}, {"#0"}},
    {"Motion", {motionCapture, "Motion"}, {"#0", "JA"}},
    {"Bugs", {qualityAssurance, "Bugs"}, {}, For("Robot Rodeo")},
    {"Gameplay", {qualityAssurance, "Gameplay"}, {"#0", "#2", "JA"}},
    {"Report", {qualityAssurance, "Spielbericht"}, {"CREATE", "Automatic"}, For("Star Plumber")},
    {"Training", {training, "Training"}, {"#0"}},
    {"Sound", {sound, "Sound"}, {"#0", "JA"}},
    {"Graphics", {grafik, "Grafik"}, {"#0", "JA"}},
    {"Console", {console, "NeueKonsole"}, {"HANDHELD", "RANDOM", "JA"}},
};

// "look company jobPatch a.png" shows a room at work, and "optionsPatch" what it then offers.
const struct Pictures {
    Pictures() {
        for (const SampleJob& job : jobs) {
            const auto work = [&job](RobotPlayer& player) {
                MakeRoomForJobs(player);
                job.Start(player);
                const int week = player.mS->woche;
                player.playUntil([&] { return player.mS->woche != week; });
                SitThrough(player);
                player.lookAt(job.Room().Centre());
                player.wait(1);
            };
            Snapshot(std::string("job") + job.name, work);
            Snapshot(std::string("options") + job.name, [&job, work](RobotPlayer& player) {
                work(player);
                OpenOptions(player, job.Room());
            });
        }
    }
} pictures;

} // namespace

void SampleJob::Start(RobotPlayer& player) const {
    ChooseOption(player, Room(), room.option);
    PressAll(player, presses);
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
        PressOver(player, RoomOf(development, 2), "Assign");
    }
    RoomOf(production).EndProduction();
    std::ranges::fill(player.mS->forschung_Sonstiges, 1); // years of research
    GameNamed("Star Plumber").pointsBugs = 200;
    GameNamed("Robot Rodeo").pointsBugs = 30;

    Main<monatsScript> month;
    month->Auftrag(true);
    month->Auftragsspiele(true);
    player.mS->prefabs[produktionsAuftragScript::prefab].make();
    player.frame();
    for (auftragsspielScript& offer : world().tagged<auftragsspielScript>("Auftragsspiel"))
        offer.platform = platformScript::PC;
    SitThrough(player);
}
