#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"

// A room and the people who belong to it.

void roomScript::GetAnzahlWorker() {
    amountWorkers = 0;
    for (const characterScript& employee : world().all<characterScript>())
        amountWorkers += employee.roomID == ID;
}

void roomScript::RoomZuweisen(int from) {
    for (characterScript& employee : world().all<characterScript>()) {
        if (employee.roomID != from) continue;
        employee.ChangeRoom(ID);
        employee.roomIDmanuell = ID; // as if the player had carried it there
    }
}

float roomScript::OfficeSkill() const {
    for (const characterScript& employee : world().all<characterScript>())
        if (employee.roomID == ID && employee.isOnWork) return employee.office;
    return 0;
}
