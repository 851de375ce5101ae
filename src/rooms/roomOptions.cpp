/*
 * Decides which options a room offers and carries out the one that is chosen. A constant table
 * pairs a kind of room and a condition with a label, a menu state and, where a dialog isn't
 * enough, a function. OptionsOf filters that table, Label and Lock supply the texts for a line,
 * and Choose tests the line once more before it changes anything. The dialogs learn which room is
 * meant from the selected room that Choose stores in the main script.
 */
#include "rooms/roomOptions.hpp"
#include "business/auftragScript.hpp"
#include "business/produktionsAuftragScript.hpp"
#include "company/mainScript.hpp"
#include "games/gameScript.hpp"
#include "games/newGameScript.hpp"
#include "interface/tutorialScript.hpp"
#include "release/gameMenuScripts.hpp"
#include "research/research.hpp"
#include "rooms/roomScript.hpp"
#include "rooms/roomTask.hpp"
#include "text/condition.hpp"
#include "text/textScript.hpp"

namespace {

const Main<mainScript> mS_;
const Main<textScript> tS_;

// ---- When an option is offered

using Room = const roomScript&;
bool Always(Room) {
    return true;
}
bool Idle(Room room) {
    return !room.IsOnWork();
}
bool Busy(Room room) {
    return room.IsOnWork();
}
// A helper carries copies of the other room's slots, so the conditions below rule it out before
// they read a slot. Otherwise it could cancel work that belongs to the room it helps.
bool Helps(Room room) {
    return room.suppDev != -1;
}
bool OnGame(Room room) {
    return !Helps(room) && room.workID != -1;
}
// Covers both sorts of contract, so development and production rooms can share this condition and
// GiveUpContract.
bool OnContract(Room room) {
    return !Helps(room) && (room.auftragID != -1 || room.produktionsauftragID != -1);
}
// What is left of a busy room once helping and contracts are taken out, so its way to cancel never
// appears beside theirs.
bool OnProject(Room room) {
    return Busy(room) && !Helps(room) && !OnContract(room);
}
bool OnCopies(Room room) {
    return room.produktionID != -1;
}
bool Repeats(Room room) {
    return !Helps(room) && room.RepeatsJob();
}
// Online and Offline exclude each other. The server's two lines for the switch differ only in them
// and in the label, so exactly one is offered.
bool Online(Room room) {
    return !room.serverOffline;
}
bool Offline(Room room) {
    return room.serverOffline;
}

// ---- What the options do that need more than a dialog

void NewGame(roomScript& room) {
    Main<newGameScript>()->NewGame(room);
    Main<tutorialScript>()->Done(14);
}
// Choose has already set the state to none; this puts the fitting question in its place. A game
// made under contract gets a dialog of its own.
void CancelProject(roomScript& room) {
    mS_->menuState = room.gS_ && room.gS_->auftrag ? MenuState::cancelContractGame : MenuState::cancelProject;
}
void ShowProject(roomScript& room) {
    // The game is used untested: this relies on OnGame, which Choose has checked just before,
    // after linking the jobs anew.
    Main<gameMenuScripts>()->OpenFor(*room.gS_, MenuState::developmentReport);
}
void ChangePlatforms(roomScript& room) {
    Main<newGameScript>()->ChangePlatforms(*room.gS_);
}
void GiveUpContract(roomScript& room) {
    // Without aS_ the contract must be paS_, which is dereferenced untested; OnContract has to
    // hold here.
    Contract& contract = room.aS_ ? static_cast<Contract&>(*room.aS_) : *room.paS_;
    contract.GiveUp();
    // At most one of the two slots is in use, so both can be cleared without asking which. Linking
    // again at once keeps the room from pointing to the job it gave up until its next step.
    room.auftragID = room.produktionsauftragID = -1;
    room.LinkJobs();
}
void CancelTask(roomScript& room) {
    if (room.task_) room.task_->Cancel();
}
// Concerns the player's consoles, not the room. An ID of -1 means none, and one of either sort is
// enough to open the menu.
void WithdrawConsole(roomScript&) {
    const bool any = mS_->myPlatform != -1 || mS_->myHandheld != -1;
    mS_->menuState = any ? MenuState::withdrawConsoleMenu : MenuState::noOwnConsole;
}
void SwitchServers(roomScript& room) {
    room.serverOffline = !room.serverOffline;
}
// Turns a method without arguments into a plain function that takes the room, which is the form
// the table stores. The method is a template argument, so nothing has to be captured.
template <auto Method> void Call(roomScript& room) {
    (room.*Method)();
}

// ---- The lists

using namespace RoomType;
using M = MenuState::Named;
using U = Unlocks;

// These three build lines that recur in several kinds of room; only the kind, and for Cancel the
// label, differs.
constexpr RoomOption Move(int typ) {
    return {typ, Busy, "Verschieben", 700, M::movingJob};
}
constexpr RoomOption EndAuto(int typ) {
    return {typ, Repeats, "EndAuto", 723, M::none, Call<&roomScript::EndRepeats>};
}
// Ends the job through task_, so it suits rooms whose work is a RoomTask. Development and console
// rooms have their own lines for cancelling.
constexpr RoomOption Cancel(int typ, int label) {
    return {typ, Busy, "Abbrechen", label, M::none, CancelTask};
}

// Options are offered in the order of these lines. One name may stand in several lines if their
// conditions or rooms differ. A null function means that the menu state does all the work, and it
// must be written out where an unlock follows.
constexpr RoomOption options[] = {
    {development, Idle, "Game", 0, M::none, NewGame},
    {development, Idle, "Engine", 1, M::engineMenu, nullptr, &U::freischaltungEngine},
    {development, Idle, "Auftragsarbeit", 2, M::contractMenu},
    {development, Idle, "Nachfolger", 729, M::sequelMenu, nullptr, &U::freischaltungNachfolger},
    {development, Idle, "GameUpdate", 506, M::updateMenu},
    {development, Idle, "SuppDevelopment", 703, M::choosingSupported},
    {development, OnProject, "ProjektAbbrechen", 52, M::none, CancelProject},
    {development, OnGame, "Infos", 53, M::none, ShowProject},
    {development, OnGame, "Platform", 633, M::none, ChangePlatforms},
    {development, OnContract, "AuftragAbbrechen", 52, M::none, GiveUpContract},
    {development, Helps, "SuppAbbrechen", 704, M::none, Call<&roomScript::DeleteSuppDev>},
    Move(development),
    EndAuto(development),

    {office, Always, "Lizenz", 50, M::licenceMenu, nullptr, &U::freischaltungLizenz},
    {office, Always, "DevKit", 51, M::devKits, nullptr, &U::freischaltungDevKits},
    {office, Always, "Kopierschutz", 57, M::copyProtections, nullptr, &U::freischaltungKopierschutz},
    {office, Always, "Engine", 69, M::engineMarket},
    {office, Always, "Publishing", 484, M::publishingOffers, nullptr, &U::freischaltungRoomProduktion},
    {office, Always, "VomMarktNehmen", 241, M::withdrawGames},
    {office, Idle, "Koordinieren", 721, M::choosingCoordinated},
    {office, Busy, "Abbrechen", 722, M::none, Call<&roomScript::DeleteKoordinieren>},

    {research, Idle, "Genre", 76, M::researchGenres},
    {research, Idle, "Feature", 77, M::researchFeatures},
    {research, Idle, "Thema", 78, M::researchTopics},
    {research, Idle, "Sonstiges", 349, M::researchMisc},
    {research, Idle, "Konsole", 567, M::researchConsoleParts},
    Cancel(research, 153),
    Move(research),
    EndAuto(research),

    {production, Idle, "Produce", 159, M::productionGames},
    {production, OnCopies, "ProduktionAbbrechen", 162, M::none, Call<&roomScript::EndProduction>},
    {production, OnContract, "AuftragAbbrechen", 394, M::none, GiveUpContract},
    Move(production),
    {production, Always, "Preis", 170, M::priceGames},
    {production, Idle, "Auftrag", 392, M::productionContracts},
    {production, Always, "Budget", 422, M::rereleaseMenu},
    EndAuto(production),

    {marketing, Idle, "Marketing", 202, M::marketingMenu},
    Cancel(marketing, 204),
    Move(marketing),
    EndAuto(marketing),

    {support, Idle, "Support", 171, M::fanCampaigns},
    Cancel(support, 175),
    Move(support),
    EndAuto(support),

    {motionCapture, Idle, "Motion", 554, M::motionStudio},
    Cancel(motionCapture, 47),
    Move(motionCapture),

    {server, Always, "AboPreis", 274, M::subscriptionPrices},
    {server, Offline, "Runterfahren", 292, M::none, SwitchServers},
    {server, Online, "Runterfahren", 293, M::none, SwitchServers},
    {server, Always, "F2P", 666, M::f2pGames},
    {server, Always, "F2P_To_MMO", 707, M::mmoToF2pGames},

    {qualityAssurance, Idle, "Bugs", 356, M::bugFixGames},
    {qualityAssurance, Idle, "Spielbericht", 362, M::reportMenu},
    {qualityAssurance, Idle, "Gameplay", 363, M::gameplayStudio},
    Cancel(qualityAssurance, 47),
    Move(qualityAssurance),
    EndAuto(qualityAssurance),

    {warehouse, Always, "RestVerkauf", 224, M::stockGames},

    {training, Idle, "Training", 191, M::training},
    Cancel(training, 193),
    Move(training),
    EndAuto(training),

    {sound, Idle, "Sound", 409, M::soundStudio},
    Cancel(sound, 47),
    Move(sound),

    {grafik, Idle, "Grafik", 468, M::graphicsStudio},
    Cancel(grafik, 47),
    Move(grafik),

    {console, Idle, "NeueKonsole", 568, M::consoleMenu},
    {console, Busy, "Abbrechen", 52, M::cancelConsole},
    Move(console),
    {console, Always, "Preis", 575, M::consolePriceMenu},
    {console, Always, "VomMarktNehmen", 681, M::none, WithdrawConsole},
};

} // namespace

// The pointers lead into the constant table and stay valid, but the choice is only true for this
// moment: a job may end while the list is shown.
std::vector<const RoomOption*> OptionsOf(const roomScript& room) {
    std::vector<const RoomOption*> offered;
    for (const RoomOption& option : options)
        if (option.typ == room.typ && option.offered(room)) offered.push_back(&option);
    return offered;
}

// A state that isn't among the research states yields the length of that list as its index, which
// must not be below ResearchKind::count. For the state at index 2 the label is followed by the
// number for kind 2 in brackets.
std::string RoomOption::Label() const {
    const auto kind = std::ranges::find(researchStates, state) - researchStates;
    return tS_->text[label] +
           (kind < ResearchKind::count ? " [" + std::to_string(GetNumForschung(int(kind))) + "]" : "");
}

// An empty result means that the option is open; otherwise it is the text that tells why not. The
// boss's office is refused as a coordinator before any unlock is looked at.
std::string_view RoomOption::Lock(const roomScript& room) const {
    if (state == M::choosingCoordinated && room.ID == roomScript::bossOffice) return tS_->text[736];
    return Condition(unlock);
}

void RoomOption::Choose(roomScript& room) const {
    // Frees slots whose job has gone since the list was made, so the conditions below judge the
    // room as it is now.
    room.LinkJobs();
    // A refused choice changes neither the menu state nor the selected room, and the options stay
    // open.
    if (!offered(room) || !Lock(room).empty()) return;
    room.showOptions = false;
    mS_->selectedRoomID = room.ID;
    if (room.typ == research) mS_->forschungsRoomID = room.ID;
    // Must come before the function, which may replace the state: for "ProjektAbbrechen" it is
    // none here and becomes a cancel dialog in CancelProject.
    mS_->menuState = state;
    if (act) act(room);
}
