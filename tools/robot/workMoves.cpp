/*
 * Sets a room to work on a job of a given kind and then raises the points it needs so high that it
 * goes on and on. A table tells for each kind the room type, the option to choose and the presses
 * that follow. The job is started through the dialogs first, and its points are changed last,
 * because there is nothing to change before.
 */
#include "robot/workMoves.hpp"
#include "business/auftragScript.hpp"
#include "company/monatsScript.hpp"
#include "market/platformScript.hpp"
#include "research/engineScript.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"
#include "rooms/roomTask.hpp"

namespace {

namespace Kind = WorkPointKind;
namespace In = RoomType;
constexpr int endless = 5'000'000; // work points

// The room type, the word to choose in its options, and the words for the dialogs after it,
// pressed in this order.
struct Start {
    int typ;
    std::string option;
    std::vector<std::string> presses;
};
// "#0" takes the first row of a list. Gameplay has no presses, as StartEndlessWork gives it to
// StartGame. Kinds that aren't here make at() throw.
const std::map<int, Start> starts = {
    {Kind::gameplay, {In::development, "Game", {}}},
    {Kind::engine,
     {In::development,
      "Engine",
      {"NEW_ENGINE", "RANDOM", "GENRE", "#0", "FEATURES", "Scrolling", "JA", "JA"}}},
    {Kind::contract, {In::development, "Auftragsarbeit", {"NORMAL", "#0", "JA"}}},
    {Kind::addon, {In::development, "GameUpdate", {"UPDATE", "#0", "#2", "JA"}}},
    {Kind::patch, {In::development, "GameUpdate", {"PATCH", "#0", "JA"}}},
    {Kind::localisation, {In::development, "GameUpdate", {"LOKA", "#0", "ALLE", "JA"}}},
    {Kind::research, {In::research, "Thema", {"#0"}}},
    {Kind::training, {In::training, "Training", {"#0"}}},
    {Kind::fanCampaign, {In::support, "Support", {"#0"}}},
    {Kind::marketing, {In::marketing, "Marketing", {"GAMES", "#0"}}},
    {Kind::bugFixing, {In::qualityAssurance, "Bugs", {"#0"}}},
    {Kind::report, {In::qualityAssurance, "Spielbericht", {"CREATE", "#0"}}},
    {Kind::gameplayPolish, {In::qualityAssurance, "Gameplay", {"#0", "JA"}}},
    {Kind::soundPolish, {In::sound, "Sound", {"#0", "JA"}}},
    {Kind::grafikPolish, {In::grafik, "Grafik", {"#0", "JA"}}},
    {Kind::motionCapture, {In::motionCapture, "Motion", {"#0", "JA"}}},
    {Kind::console, {In::console, "NeueKonsole", {"HANDHELD", "RANDOM", "JA"}}},
};

void MakeEndless(roomScript& room, int kind) {
    // Links the room to its job first, as the tests below go by those pointers. Those that are
    // null are passed over.
    room.LinkJobs();
    if (room.gS_) room.gS_->needPoints = endless;
    if (room.eS_) room.eS_->arbeitspunkteMax = endless;
    if (room.aS_) room.aS_->auftragspunkteMax = endless;
    if (room.consoleS_) room.consoleS_->punkteMax = endless;
    if (room.task_) room.task_->punkteMax = endless;
    // Bugs have a count of their own in the game at work, apart from the points above.
    if (kind == Kind::bugFixing) room.GameAtWork()->pointsBugs = endless;
}

} // namespace

int RoomTypeFor(int kind) {
    return starts.at(kind).typ;
}

void StartEndlessWork(RobotPlayer& player, roomScript& room, int kind) {
    SitThrough(player);
    std::ranges::fill(player.mS->forschung_Sonstiges, 1); // the studios' methods
    // Asks for contracts before the dialog opens, because the presses for this kind take the first
    // row there.
    if (kind == Kind::contract) Main<monatsScript>()->Auftrag(true);
    if (kind == Kind::gameplay) {
        // The room's ID keeps the names apart when several rooms work on games.
        StartGame(player, room, {.name = "Forever " + std::to_string(room.ID)});
    } else {
        ChooseOption(player, room, starts.at(kind).option);
        PressAll(player, starts.at(kind).presses);
    }
    SitThrough(player);
    MakeEndless(room, kind);
}
