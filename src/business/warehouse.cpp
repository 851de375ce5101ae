#include "business/warehouse.hpp"
#include "building/objectScript.hpp"
#include "company/mainScript.hpp"
#include "games/gameScript.hpp"
#include "rooms/roomScript.hpp"
#include "text/textScript.hpp"
#include <algorithm>

int64_t CopiesOf(const std::vector<gameScript*>& games) {
    int64_t copies = 0;
    for (const gameScript* game : games)
        copies += game->lagerbestand;
    return copies;
}

// A dollar and a half for each, which is less than any costs to make.
int64_t ClearanceValue(int64_t copies) {
    return copies * 3 / 2;
}

void SellOff(const std::vector<gameScript*>& games) {
    Main<mainScript>()->AddMoney(UmsatzVerkauf, ClearanceValue(CopiesOf(games)));
    for (gameScript* game : games)
        game->lagerbestand = 0;
}

void SetGamesToLager() {
    int64_t stock = 0;
    for (const gameScript& game : world().all<gameScript>())
        if (game.playerGame) stock += std::max(game.lagerbestand, 0);
    for (roomScript& room : Rooms())
        if (room.typ == RoomType::warehouse) room.lagerplatzVerbraucht = 0;
    PutOnShelves(stock);
}

// The warehouses fill in the order of the rooms; what doesn't fit stays where it is made.
void PutOnShelves(int64_t copies) {
    for (roomScript& room : Rooms()) {
        if (room.typ != RoomType::warehouse) continue;
        const int stored = int(std::min<int64_t>(copies, room.lagerplatz - room.lagerplatzVerbraucht));
        room.lagerplatzVerbraucht += stored;
        copies -= stored;
    }
}

int GetRestlicherLagerplatz() {
    int free = 0;
    for (const roomScript& room : Rooms())
        if (room.typ == RoomType::warehouse) free += room.lagerplatz - room.lagerplatzVerbraucht;
    return free;
}

std::string NeededForCopies() {
    constexpr struct {
        int room;
        bool ObjectUses::*machine;
        int smallest; // its place in the catalogue
    } needs[] = {{RoomType::production, &ObjectUses::isProduktion, 10},
                 {RoomType::warehouse, &ObjectUses::isLagerplatz, 66}};
    const Main<textScript> tS_;
    std::string missing;
    for (const auto& [typ, machine, smallest] : needs) {
        bool built = false, equipped = false;
        for (const roomScript& room : Rooms()) {
            if (room.typ != typ) continue;
            built = true;
            for (const Ref<objectScript>& piece : room.objectScripts)
                equipped |= piece && *piece.*machine;
        }
        if (equipped) continue;
        missing += (missing.empty() ? "" : " · ") + (built ? tS_->objects[smallest] : tS_->rooms[typ]);
    }
    return missing;
}
