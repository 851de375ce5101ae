/*
 * Gives a room its identity and its name, finds rooms for other code, and drives each room frame
 * by frame. The step recounts staff and the coordination bonus only now and then, but capacities,
 * ties to other rooms and the job's links in every frame. Opening one room's options closes those
 * of all others.
 */
#include "rooms/roomScript.hpp"
#include "building/objectScript.hpp"
#include "company/chance.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "text/textScript.hpp"

using R = roomScript;
static const auto known = component<R>().data<&R::ID, &R::typ, &R::placed, &R::posX, &R::posZ>();

namespace {
constexpr float secondsBetweenCounts = 0.2f;
}

void roomScript::CreateNewRoom() {
    // The grid holds a room's ID in its cells, so none may look like a wall or a door.
    do
        ID = FreeID(prefix, 9999999, 2);
    while (ID == MapGrid::door);
    object().rename(prefix, ID);
}

// Until it has one of its own it is called by its kind, in the language of the moment.
const std::string& roomScript::ShownName() const {
    return roomName.empty() ? Main<textScript>()->rooms[typ] : roomName;
}

// The default name is stored as none, so a room given that name still follows a change of
// language.
void roomScript::Rename(const std::string& name) {
    roomName = name == Main<textScript>()->rooms[typ] ? std::string() : name;
}

// With posX 4 and sizeX 3 the middle lies at 5.5.
glm::vec3 roomScript::Centre() const {
    return {float(posX) + float(sizeX) / 2, 0, float(posZ) + float(sizeZ) / 2};
}

Ref<roomScript> SelectedRoom() {
    return world().find<roomScript>(Main<mainScript>()->selectedRoomID);
}

Walk<roomScript> Rooms() {
    return world().all<roomScript>();
}

int CountRooms(int typ) {
    int rooms = 0;
    for (const roomScript& room : Rooms())
        rooms += room.typ == typ;
    return rooms;
}

// Takes the first in the order of the walk; none if all of that kind are busy.
Ref<roomScript> IdleRoom(int typ) {
    for (roomScript& room : Rooms())
        if (room.typ == typ && !room.IsOnWork()) return room;
    return nullptr;
}

void roomScript::start() {
    // Rooms that were loaded together don't all count in the same frame.
    calcAmountWorkerTimer = secondsBetweenCounts * float(object().number() % 11) / 11;
    Main<logicScript>()->PutSign(*this);
}

void roomScript::step(float seconds) {
    calcAmountWorkerTimer += seconds;
    if (calcAmountWorkerTimer > secondsBetweenCounts) {
        // Starts from 0 instead of subtracting the interval, so a long frame causes one count and
        // not several in a row.
        calcAmountWorkerTimer = 0;
        GetAnzahlWorker();
        GetKoordinierenBonus_Speed();
    }
    CountCapacities();
    KeepCoordinating();
    KeepSupporting();
    LinkJobs();
    ConnectionLines();
}

void roomScript::KlickOnMainButton() {
    if (mS_->menuState != MenuState::none) return;
    // Has to be read before everything is closed, as that includes this room; otherwise a second
    // click would open the options again.
    const bool wasOpen = showOptions;
    CloseAllOptions();
    showOptions = !wasOpen;
}

void roomScript::CloseAllOptions() {
    for (roomScript& room : Rooms())
        room.showOptions = false;
}

bool roomScript::ShowsAnyOptions() {
    const auto rooms = Rooms();
    return std::any_of(rooms.begin(), rooms.end(), [](const roomScript& room) { return room.showOptions; });
}

// ---- Its staff

bool roomScript::TakesStaff() const {
    using namespace RoomType;
    // Lists the exceptions, so a new kind of room takes staff unless it is added here.
    return typ != production && typ != toilet && typ != breakRoom && typ != server && typ != warehouse;
}

int roomScript::CountDesks() const {
    // References to furniture that is gone are passed over.
    return int(std::ranges::count_if(objectScripts, [](auto& piece) { return piece && piece->isDesk; }));
}
