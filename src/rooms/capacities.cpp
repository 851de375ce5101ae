#include "building/objectScript.hpp"
#include "company/mainScript.hpp"
#include "rooms/roomScript.hpp"

// What the shelves of a warehouse and the servers of a server room can take, and what the servers' load costs.

// Waits for the catalogue of furniture.
void roomScript::CalcLagerplatz() {}
void roomScript::CalcServerkapazitaet() {}

void roomScript::Monatskosten_Room() {
    if (typ != RoomType::server || serverVerbraucht <= 0) return;
    mS_->AddMoney(AusgabenServer, mS_->strom > 0 ? 2 * serverVerbraucht : serverVerbraucht);
}
