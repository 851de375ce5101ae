/*
 * Holds the table of what rooms can be told to do, with the rules for offering, labelling, locking
 * and choosing it. OptionsOf filters the table by room type and by each entry's test. Choose
 * repeats that test, closes the room's list, sets the selected room and the menu state, and then
 * runs the entry's act if it has one. Entries with an act have M::none as their state, though some
 * acts then open a dialog themselves.
 */
#include "hud/roomOptions.hpp"
#include "company/mainScript.hpp"
#include "company/states/concept.hpp"
#include "company/states/consoles.hpp"
#include "company/states/contracts.hpp"
#include "company/states/development.hpp"
#include "company/states/office.hpp"
#include "company/states/online.hpp"
#include "company/states/refusals.hpp"
#include "company/states/release.hpp"
#include "company/states/research.hpp"
#include "company/states/rooms.hpp"
#include "contracts/contract.hpp"
#include "games/gameMenuScripts.hpp"
#include "games/gameScript.hpp"
#include "games/newGameScript.hpp"
#include "research/research.hpp"
#include "rooms/roomScript.hpp"
#include "text/condition.hpp"
#include "text/figures.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

namespace {

const Main<mainScript> mS_;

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
// The tests below for games, contracts, projects and repeats leave out a supporting room, so a
// development room that helps another is offered the end of its support and not the cancelling of
// a project.
bool Helps(Room room) {
    return room.suppDev != -1;
}
bool OnGame(Room room) {
    return !Helps(room) && room.workID != -1;
}
bool OnContract(Room room) {
    return !Helps(room) && (room.auftragID != -1 || room.produktionsauftragID != -1);
}
// The job is asked for only if OnGame holds; otherwise game is null and the answer is false.
bool OnClientsGame(Room room) {
    const Ref<gameScript> game = OnGame(room) ? room.JobAs<gameScript>() : nullptr;
    return game && game->Whose() == Owner::client;
}
// Contracts and clients' games have cancel entries of their own, so they are excluded here.
// Otherwise a development room would offer to cancel a project and a contract at once.
bool OnProject(Room room) {
    return Busy(room) && !Helps(room) && !OnContract(room) && !OnClientsGame(room);
}
bool OnCopies(Room room) {
    return room.produktionID != -1;
}
bool Repeats(Room room) {
    return !Helps(room) && room.job && room.job->automatic;
}
bool Online(Room room) {
    return !room.serverOffline;
}
bool Offline(Room room) {
    return room.serverOffline;
}

// ---- What the options do that need more than a dialog

void NewGame(roomScript& room) {
    Main<newGameScript>()->NewGame(room);
}
// Uses the game without a check, as ChangePlatforms does, and so relies on OnGame, which Choose
// tests just before the call.
void ShowProject(roomScript& room) {
    Main<gameMenuScripts>()->OpenFor(*room.JobAs<gameScript>(), MenuState::developmentReport);
}
void ChangePlatforms(roomScript& room) {
    Main<newGameScript>()->ChangePlatforms(*room.JobAs<gameScript>());
}
// Some entries offer this on IsOnWork alone, which doesn't tell whether there is a job, hence the
// check. RoomOption::Label compares act with this very function to find the options that may cost
// a penalty.
void CancelJob(roomScript& room) {
    if (room.job) room.job->Cancel();
}
// Needs no check for a job, because Repeats requires one and Choose has just tested it. The job
// itself stays in the room.
void EndRepeats(roomScript& room) {
    room.job->automatic = false;
}
void WithdrawConsole(roomScript&) {
    const bool any = mS_->myPlatform != -1 || mS_->myHandheld != -1;
    mS_->menuState = any ? MenuState::withdrawConsoleMenu : MenuState::noOwnConsole;
}
void SwitchServersOn(roomScript& room) {
    room.serverOffline = false;
}
// While any capacity is in use, this only opens the dialog and leaves serverOffline as it is.
// Unused servers go off at once.
void SwitchServersOff(roomScript& room) {
    if (room.serverVerbraucht > 0)
        mS_->menuState = MenuState::switchServersOff; // it asks first
    else
        room.serverOffline = true;
}
// Wraps a method without arguments in a plain function, since act is a function pointer and can't
// hold a pointer to a member.
template <auto Method> void Call(roomScript& room) {
    (room.*Method)();
}

// ---- The lists

using namespace RoomType;
namespace M = MenuState;
using U = Unlocks;

// The state opens the choice of another room of the same type, which roomChoice.cpp then carries
// out.
constexpr RoomOption Move(int typ) {
    return {typ, Busy, "Verschieben", "Move to another room", M::movingJob};
}
constexpr RoomOption EndAuto(int typ) {
    return {typ, Repeats, "EndAuto", "Stop repeating", M::none, EndRepeats};
}
constexpr RoomOption Cancel(int typ, std::string_view label) {
    return {typ, Busy, "Abbrechen", label, M::none, CancelJob};
}

// The order here is the order on the screen. Idle and Busy exclude each other, so a training room
// offers either its course or the cancelling and moving of it. EndAuto depends on the job's
// automatic flag instead. An entry whose act relies on a game or a job needs a test that ensures
// it.
constexpr RoomOption options[] = {
    {development, Idle, "Game", "New game project", M::none, NewGame},
    {development, Idle, "Engine", "New engine", M::engineMenu, nullptr, &U::freischaltungEngine},
    {development, Idle, "Auftragsarbeit", "Contract work", M::contractMenu},
    {development, Idle, "Nachfolger", "Sequel or remaster", M::sequelMenu, nullptr,
     &U::freischaltungNachfolger},
    {development, Idle, "GameUpdate", "Game updates", M::updateMenu},
    {development, Idle, "SuppDevelopment", "Support another room", M::choosingSupported},
    {development, OnProject, "ProjektAbbrechen", "Cancel project", M::cancelProject},
    {development, OnClientsGame, "ProjektAbbrechen", "Cancel contract", M::cancelContractGame},
    {development, OnGame, "Infos", "Project info", M::none, ShowProject},
    {development, OnGame, "Platform", "Change platforms", M::none, ChangePlatforms},
    {development, OnContract, "AuftragAbbrechen", "Cancel contract", M::none, CancelJob},
    {development, Helps, "SuppAbbrechen", "End support", M::none, Call<&roomScript::DeleteSuppDev>},
    Move(development),
    EndAuto(development),

    {office, Always, "Lizenz", "Licences", M::licenceMenu, nullptr, &U::freischaltungLizenz},
    {office, Always, "DevKit", "Dev kits", M::devKits, nullptr, &U::freischaltungDevKits},
    {office, Always, "Kopierschutz", "Copy protection", M::copyProtections, nullptr,
     &U::freischaltungKopierschutz},
    {office, Always, "Engine", "Engine market", M::engineMarket},
    {office, Always, "Publishing", "Publishing offers", M::publishingOffers, nullptr,
     &U::freischaltungRoomProduktion},
    {office, Always, "VomMarktNehmen", "Take game off sale", M::withdrawGames},
    {office, Idle, "Koordinieren", "Coordinate a room", M::choosingCoordinated},
    {office, Busy, "Abbrechen", "End coordination", M::none, Call<&roomScript::DeleteKoordinieren>},

    {research, Idle, "Genre", "Genres", M::researchGenres},
    {research, Idle, "Feature", "Features", M::researchFeatures},
    {research, Idle, "Thema", "Topics", M::researchTopics},
    {research, Idle, "Sonstiges", "Miscellaneous", M::researchMisc},
    {research, Idle, "Konsole", "Console parts", M::researchConsoleParts},
    Cancel(research, "Cancel research"),
    Move(research),
    EndAuto(research),

    {production, Idle, "Produce", "Produce copies", M::productionGames},
    {production, OnCopies, "ProduktionAbbrechen", "Cancel production", M::none,
     Call<&roomScript::EndProduction>},
    {production, OnContract, "AuftragAbbrechen", "Cancel contract", M::none, CancelJob},
    Move(production),
    {production, Always, "Preis", "Set prices", M::priceGames},
    {production, Idle, "Auftrag", "Production contract", M::productionContracts},
    {production, Always, "Budget", "Budget and bundles", M::rereleaseMenu},
    EndAuto(production),

    {marketing, Idle, "Marketing", "Marketing campaign", M::marketingMenu},
    Cancel(marketing, "Stop campaign"),
    Move(marketing),
    EndAuto(marketing),

    {support, Idle, "Support", "Fan campaign", M::fanCampaigns},
    Cancel(support, "Cancel campaign"),
    Move(support),
    EndAuto(support),

    {motionCapture, Idle, "Motion", "Motion capture", M::motionStudio},
    Cancel(motionCapture, "Cancel this job"),
    Move(motionCapture),

    {server, Always, "AboPreis", "Subscription prices", M::subscriptionPrices},
    {server, Offline, "Runterfahren", "Switch servers on", M::none, SwitchServersOn},
    {server, Online, "Runterfahren", "Switch servers off", M::none, SwitchServersOff},
    {server, Always, "F2P", "In-app purchases", M::f2pGames},
    {server, Always, "F2P_To_MMO", "Turn into free-to-play", M::mmoToF2pGames},

    {qualityAssurance, Idle, "Bugs", "Bug fixing", M::bugFixGames},
    {qualityAssurance, Idle, "Spielbericht", "Game report", M::reportMenu},
    {qualityAssurance, Idle, "Gameplay", "Gameplay polish", M::gameplayStudio},
    Cancel(qualityAssurance, "Cancel this job"),
    Move(qualityAssurance),
    EndAuto(qualityAssurance),

    {warehouse, Always, "RestVerkauf", "Sell off stock", M::stockGames},

    {training, Idle, "Training", "Training course", M::training},
    Cancel(training, "Cancel course"),
    Move(training),
    EndAuto(training),

    {sound, Idle, "Sound", "Sound polish", M::soundStudio},
    Cancel(sound, "Cancel this job"),
    Move(sound),

    {grafik, Idle, "Grafik", "Visual polish", M::graphicsStudio},
    Cancel(grafik, "Cancel this job"),
    Move(grafik),

    {console, Idle, "NeueKonsole", "New console", M::consoleMenu},
    {console, Busy, "Abbrechen", "Cancel project", M::cancelConsole},
    Move(console),
    {console, Always, "Preis", "Console price", M::consolePriceMenu},
    {console, Always, "VomMarktNehmen", "Withdraw a console", M::none, WithdrawConsole},
};

} // namespace

// The pointers lead into the constant table, so they stay valid for the whole run. They also make
// two results comparable: the option list rebuilds its rows when the pointers differ.
std::vector<const RoomOption*> OptionsOf(const roomScript& room) {
    std::vector<const RoomOption*> offered;
    for (const RoomOption& option : options)
        if (option.typ == room.typ && option.offered(room)) offered.push_back(&option);
    return offered;
}

// Only an option that runs CancelJob looks for a contract, and it shows the penalty as a negative
// sum. If the job is no contract, the plain label is used, as in cancelling research.
std::string RoomOption::Label(const roomScript& room) const {
    // What it costs to break a contract.
    if (const Ref<Contract> contract = act == CancelJob ? room.JobAs<Contract>() : nullptr)
        return Labelled(Caption(label), "-" + Dollars(contract->strafe));
    // The index in researchStates serves as the kind of research, so that array has to keep the
    // order of the kinds. If the state is at index 2 and GetNumForschung(2) returns 5, " [5]" is
    // added. A state that isn't found gives the array's length, which must not be below count, and
    // adds nothing.
    const auto kind = std::ranges::find(researchStates, state) - researchStates;
    return Caption(label) +
           (kind < ResearchKind::count ? " [" + std::to_string(GetNumForschung(int(kind))) + "]" : "");
}

// Entries without a condition pass a null unlock. The result has to be empty for them, because
// Choose refuses an option with any text here.
std::string RoomOption::Lock(const roomScript& room) const {
    if (state == M::choosingCoordinated && room.ID == roomScript::bossOffice)
        return Caption("The boss has no time to coordinate others.");
    return HowToUnlock(Condition(unlock));
}

void RoomOption::Choose(roomScript& room) const {
    // Comes before the test, because tests such as Repeats and OnClientsGame read the room's job.
    room.LinkJobs();
    // The click refers to a list made in an earlier step. If the job has ended since then, the
    // option may no longer apply, and nothing happens.
    if (!offered(room) || !Lock(room).empty()) return;
    room.showOptions = false;
    mS_->selectedRoomID = room.ID;
    if (room.typ == research) mS_->forschungsRoomID = room.ID;
    // Set before act runs, so that act can replace it. Withdrawing a console first sets none here,
    // and WithdrawConsole then sets one of its two dialogs.
    mS_->menuState = state;
    if (act) act(room);
}
