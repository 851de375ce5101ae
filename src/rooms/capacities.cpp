#include "building/objectScript.hpp"
#include "company/mainScript.hpp"
#include "rooms/roomScript.hpp"

// Shelves count in a warehouse only, and servers in a server room.
void roomScript::CountCapacities() {
    const auto sumOf = [this](bool ObjectUses::*kind) {
        int64_t sum = 0;
        for (const Ref<objectScript>& piece : objectScripts)
            if (piece && *piece.*kind) sum += piece->capacity;
        return int(std::min<int64_t>(sum, std::numeric_limits<int>::max()));
    };
    if (typ == RoomType::warehouse) lagerplatz = sumOf(&ObjectUses::isLagerplatz);
    if (typ == RoomType::server) serverkapazitaet = sumOf(&ObjectUses::isServer);
}

// A dollar for each player whom it serves, beside the upkeep of the servers themselves.
void roomScript::Monatskosten_Room() {
    if (typ != RoomType::server || serverVerbraucht < 1) return;
    const int cost = mS_->strom > 0 ? 2 * serverVerbraucht : serverVerbraucht;
    mS_->AddMoney(AusgabenServer, cost);
    mS_->CreateFlyingMoney(Centre() + glm::vec3(0, 3, 0), cost);
}
