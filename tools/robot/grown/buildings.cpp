#include "building/construction.hpp"
#include "business/immobilienScript.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"

// Sights for those who draw buildings and furniture.

namespace {

void MoveIn(RobotPlayer& player, int property) {
    player.mS->money = 2'000'000'000;
    player.mS->gameSpeedOrg = 0;
    for (int i = 0; i < 20; ++i) { // so much money unlocks things
        player.wait(0.2f);
        player.closeDialog();
    }
    if (Main<immobilienScript>()->GetImmoNum() != property) MoveTo(player, property);
    player.mS->gameSpeedOrg = 0;
    player.wait(2.5f); // until the badges of the move are gone
    SitThrough(player);
}

// Every kind of room, furnished, in four rows of four.
void Showrooms(RobotPlayer& player, bool smallest) {
    constexpr int hangar = 10, large = 8;
    MoveIn(player, hangar);
    for (int typ = 0; typ < RoomType::count; ++typ) {
        const glm::ivec2 corner = 8 + glm::ivec2(typ % 4, typ / 4) * (smallest ? 6 : 11);
        BuildRoom(player, typ, {corner, corner + (smallest ? LeastExtent(typ) : large)}, typ % 3);
    }
    player.wait(2.5f);
}

const struct Sights {
    Sights() {
        for (int property = 0; property < immobilienScript::count; ++property)
            Snapshot("property" + std::to_string(property),
                     [property](RobotPlayer& player) { MoveIn(player, property); });
        Snapshot("smallRooms", [](RobotPlayer& player) { Showrooms(player, true); });
        Snapshot("largeRooms", [](RobotPlayer& player) { Showrooms(player, false); });
    }
} sights;

} // namespace
