#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"

// A room and the people who belong to it.

static Walk<characterScript> Staff() {
    static const Name tag = "Character";
    return world().tagged<characterScript>(tag);
}

void roomScript::GetAnzahlWorker() {
    amountWorkers = 0;
    for (const characterScript& employee : Staff())
        amountWorkers += employee.roomID == ID;
}

void roomScript::RoomZuweisen(int from) {
    for (characterScript& employee : Staff()) {
        if (employee.roomID != from) continue;
        employee.ChangeRoom(ID);
        employee.roomIDmanuell = ID; // as if the player had carried it there
    }
}

float roomScript::OfficeSkill() const {
    for (const characterScript& employee : Staff())
        if (employee.roomID == ID && employee.isOnWork) return employee.office;
    return 0;
}
