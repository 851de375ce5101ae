#include "rooms/roomScript.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "staff/characterScript.hpp"
#include "text/textScript.hpp"

using R = roomScript;
static const auto known = component<R>().data<&R::ID, &R::typ, &R::placed, &R::posX, &R::posZ>();

namespace {
constexpr float secondsBetweenCounts = 0.2f;
}

void roomScript::CreateNewRoom() {
    // The grid holds a room's ID in its cells, so none may look like a wall or a door.
    do
        ID = FreeID("ROOM_", 9999999, 2);
    while (ID == MapGrid::door);
    object().rename("ROOM_" + std::to_string(ID));
}

glm::vec3 roomScript::Centre() const {
    return {float(posX) + float(sizeX) / 2, 0, float(posZ) + float(sizeZ) / 2};
}

void roomScript::start() {
    if (roomName.empty()) roomName = Main<textScript>()->rooms[typ];
    // Rooms that were loaded together don't all count in the same frame.
    calcAmountWorkerTimer = secondsBetweenCounts * float(object().number() % 11) / 11;
    CreateButton();
}

void roomScript::step(float seconds) {
    calcAmountWorkerTimer += seconds;
    if (calcAmountWorkerTimer > secondsBetweenCounts) {
        calcAmountWorkerTimer = 0;
        GetAnzahlWorker();
        GetKoordinierenBonus_Speed();
    }
    if (typ == RoomType::warehouse) CalcLagerplatz();
    if (typ == RoomType::server) CalcServerkapazitaet();
    KeepCoordinating();
    KeepSupporting();
    LinkJobs();
}

void roomScript::GetAnzahlWorker() {
    static const Name tag = "Character";
    amountWorkers = 0;
    for (const characterScript& employee : world().tagged<characterScript>(tag))
        amountWorkers += employee.roomID == ID;
}

void roomScript::RoomZuweisen(int from) {
    for (characterScript& employee : world().tagged<characterScript>("Character")) {
        if (employee.roomID != from) continue;
        employee.RemoveFromArbeitsplatz();
        employee.isOnWork = false;
        employee.roomID = ID;
        employee.rS_ = *this;
    }
    for (roomScript& room : world().tagged<roomScript>("Room"))
        room.GetAnzahlWorker();
}
