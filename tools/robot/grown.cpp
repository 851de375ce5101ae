/*
 * Keeps the registries of stages, routes and snapshots and plays them. Constructing a Growth,
 * Routes or Snapshot object only stores its moves; Grow later runs the stages in order, and Reach
 * follows the routes from dialog to dialog.
 */
#include "robot/grown.hpp"
#include "company/dialogTable.hpp"
#include "engine/log.hpp"
#include "interface/menuScript.hpp"
#include "robot/gameMoves.hpp"

namespace {

// A static inside a function is built at its first use, so global objects in other files can
// register whichever of them is constructed first. The multimap sorts by stage and keeps several
// entries for one stage in the order in which they came.
std::multimap<Growth::Order, Moves>& Stages() {
    static std::multimap<Growth::Order, Moves> all;
    return all;
}

std::map<int, Moves>& KnownRoutes() {
    static std::map<int, Moves> all;
    return all;
}

} // namespace

Growth::Growth(Order order, Moves moves) {
    Stages().emplace(order, std::move(moves));
}

Snapshot::Snapshot(std::string name, Moves moves) {
    // The first snapshot of a name stays; a second one is ignored.
    All().emplace(std::move(name), std::move(moves));
}

std::map<std::string, Moves>& Snapshot::All() {
    static std::map<std::string, Moves> all;
    return all;
}

Route::Route(int state, Moves moves) : state(state), moves(std::move(moves)) {}

Route::Route(int state, int from, std::vector<std::string> presses)
    : Route(state, [from, presses](RobotPlayer& player) {
          // Presses only if the earlier dialog was reached, as otherwise they would land in the
          // wrong one.
          if (Reach(player, from)) player.pressAll(presses);
      }) {}

Route::Route(int state, InRoom room, std::vector<std::string> presses)
    : Route(state, [room, presses](RobotPlayer& player) {
          ChooseOption(player, RoomOf(room.typ, room.number), room.option);
          player.pressAll(presses);
      }) {}

Routes::Routes(std::initializer_list<Route> routes) {
    // A later route to the same state replaces the earlier one.
    for (const Route& route : routes)
        KnownRoutes()[route.state] = route.moves;
}

// A rich start with everything unlocked, in the larger of the two first buildings.
void Grow(RobotPlayer& player, Growth::Order last) {
    // Set before the company is founded, so that they already hold at its start.
    player.mS->beschleunigterStart = player.mS->allesFreischalten = player.mS->keinZufall = true;
    player.found("Moonbase", "Easy", "2010");
    player.weeks(1);
    for (const auto& [order, moves] : Stages()) {
        SitThrough(player);
        // With staff as the last stage, credit, rooms, furniture and staff are played, and the
        // rest are skipped.
        if (order <= last) moves(player);
    }
    SitThrough(player);
    player.wait(0.1f);
}

bool Reach(RobotPlayer& player, int state) {
    if (const auto route = KnownRoutes().find(state); route != KnownRoutes().end()) {
        route->second(player);
    } else if (state != MenuState::none) {
        // A state of a dialog that isn't there yet can't be passed through.
        if (const int back = WayBack(state); HasPanel(back) && !Reach(player, back)) return false;
        player.open(state);
    }
    // Routes report nothing themselves, so the dialog that is really open decides.
    if (player.mS->menuState == state) return true;
    logProblem("the route to " + std::string(MenuState::NameOf(state)) + " ends in " +
               std::string(MenuState::NameOf(player.mS->menuState)));
    return false;
}
