#include "business/servers.hpp"
#include "company/logicScript.hpp"
#include "rooms/roomScript.hpp"
#include <algorithm>

void logicScript::RemoveAllAbos() {
    for (roomScript& room : Rooms())
        room.serverVerbraucht = 0;
}

float logicScript::VerteileAbos(int abos) {
    if (CountRooms(RoomType::server) == 0) return float(abos) * 0.33f;
    for (roomScript& room : Rooms()) {
        if (room.serverkapazitaet < 1 || room.serverOffline) continue;
        const int hosted = std::min(abos, room.serverkapazitaet - room.serverVerbraucht);
        room.serverVerbraucht += hosted;
        abos -= hosted;
        if (abos == 0) break;
    }
    return float(abos);
}

bool HasFreeServers() {
    for (const roomScript& room : Rooms())
        if (!room.serverOffline && room.serverVerbraucht < room.serverkapazitaet) return true;
    return false;
}
