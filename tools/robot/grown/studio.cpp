#include "building/objectScript.hpp"
#include "company/states/building.hpp"
#include "company/states/office.hpp"
#include "company/states/options.hpp"
#include "company/states/rooms.hpp"
#include "company/states/staff.hpp"
#include "robot/grown.hpp"
#include "savegame/saveScript.hpp"
#include "staff/characterScript.hpp"
#include "staff/freePersonalScript.hpp"

namespace {

using namespace RoomType;
namespace M = MenuState;

// Every kind of room, and three for development, in rows with corridors between them.
const Growth builds(Growth::rooms, [](RobotPlayer& player) {
    constexpr int tramDepot = 7;
    player.mS->AddMoney(UmsatzSonstiges, 60'000'000); // an inheritance
    MoveTo(player, tramDepot);
    for (int i = 0; i < count + 2; ++i) {
        const glm::ivec2 corner(5 + i % 6 * 10, 5 + i / 6 * 10);
        BuildRoom(player, i < count ? i : development, {corner, corner + glm::ivec2(6, 5)}, i % 3);
    }
});

const Growth hires(Growth::staff, [](RobotPlayer& player) {
    Carry(player, *world().find<characterScript>(characterScript::player), RoomOf(development));
    for (int typ : {development, development, research, qualityAssurance, sound, grafik, motionCapture,
                    marketing, support, training, console, office}) {
        for (int month = 0; month < 24 && world().all<freePersonalScript>().size() < 2; ++month)
            player.weeks(4);
        Hire(player, RoomOf(typ));
    }
    player.mS->gameSpeedOrg = 4;
    player.wait(3);
});

const Routes routes = {
    {M::roomCatalogue, M::none, {"RAUM"}},
    {M::drawingRoom,
     [](RobotPlayer& player) {
         player.pressAll({"RAUM", "#0"});
         player.drag({44, 0, 31}, {50, 0, 33});
     }},
    {M::placingDoor,
     [](RobotPlayer& player) {
         if (Reach(player, M::drawingRoom)) player.press("JA");
         player.point({44, 0, 32});
     }},
    {M::resizingRoom,
     [](RobotPlayer& player) {
         ChooseOption(player, RoomOf(toilet), "Resize");
         player.drag({5, 0, 15}, {9, 0, 21});
     }},
    {M::placingResizedDoor, M::resizingRoom, {"JA"}},
    {M::movingDoor,
     [](RobotPlayer& player) {
         player.click({RoomOf(server).doorX, 1, RoomOf(server).doorZ - 0.45f});
     }},
    {M::furnitureItems, M::furnitureCatalogue, {"#0"}},
    {M::placingObject,
     [](RobotPlayer& player) {
         if (Reach(player, M::furnitureItems)) player.pressRow(3);
         player.click({44, 0, 32});
     }},
    {M::movingObject,
     [](RobotPlayer& player) {
         player.mS->invisInfos = true; // the sign of the servers covers them
         player.wait(0.1f);
         const auto& pieces = RoomOf(server).objectScripts; // the last is a rug
         player.click(pieces[pieces.size() - 2]->Blocks().center() + glm::vec3(0, 1, 0));
     }},
    {M::renameRoom, InRoom{research, "Rename"}},
    {M::demolishRoom, InRoom{toilet, "RemoveRoom"}},
    {M::switchServersOff, InRoom{server, "Runterfahren"}},
    {M::choosingSupported, InRoom{development, "SuppDevelopment", 2}},
    {M::choosingCoordinated, InRoom{office, "Koordinieren"}},
    {M::applicant, M::applicants, {"#0"}},
    {M::employee, M::staffList, {"#4"}},
    {M::staffInRoom, InRoom{development, "Personal"}},
    {M::employeeInRoom, M::staffInRoom, {"#0"}},
    {M::sendingToRoom, M::staffInRoom, {"VERSENDEN"}},
    {M::fireEmployee, M::employee, {"ENTLASSEN"}},
    {M::buyProperty, M::properties, {"#8"}},
    {M::leaveForSave,
     [](RobotPlayer& player) {
         Main<saveScript>()->SaveBuffer(0);
         if (Reach(player, M::loadList)) player.pressRow(0);
     }},
};

const struct Rooms {
    Rooms() {
        for (int typ = 0; typ < count; ++typ)
            Snapshot("options" + std::to_string(typ),
                     [typ](RobotPlayer& player) { OpenOptions(player, RoomOf(typ)); });
    }
} rooms;

} // namespace
