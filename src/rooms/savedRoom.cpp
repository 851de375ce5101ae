#include "building/buildRoomScript.hpp"
#include "engine/log.hpp"
#include "record/record.hpp"
#include "rooms/roomScript.hpp"

// How rooms stand in a save.

namespace {

using R = roomScript;

bool HasDoor(const R& room) {
    return room.doorX > 0 && room.doorZ > 0;
}

bool HasSoundDoor(const R& stored) {
    const Cells cells = CellsOf(stored);
    const glm::ivec2 door(stored.doorX, stored.doorZ), out = cells.outwards(door);
    return stored.sizeX == 0 || !HasDoor(stored) ||
           (cells.holds(door) && std::abs(out.x) + std::abs(out.y) == 1);
}

// Its projects wait for another room, and its contracts are on offer again.
void LeaveOut(int roomID) {
    logLine("Savegame: no place for room " + std::to_string(roomID));
    if (world().find<roomScript>(roomID)) return; // they are its namesake's
    for (const JobKind& kind : jobKinds)
        for (const Object& object : world().tagged(kind.tag))
            if (const Ref<Job> job = Job::On(object); job && job->roomID == roomID) job->roomID = -1;
}

// The boss's office stands in every building and takes over only what the player can set. A room for which
// the building has no place is left out.
Ref<R> Rebuild(const R& stored) {
    const Ref<R> known = world().find<R>(stored.ID);
    if (known && stored.ID == R::bossOffice) {
        known->Rename(stored.roomName);
        known->lock = stored.lock;
        known->pause = stored.pause;
        return nullptr;
    }
    if (stored.sizeX == 0) return nullptr;
    if (known || !CanBuild(stored.typ, CellsOf(stored))) {
        LeaveOut(stored.ID);
        return nullptr;
    }
    return MakeRoom(stored.typ);
}

void Build(R& room) {
    room.object().rename(roomScript::prefix, room.ID);
    room.Rename(room.roomName); // older files also name those that the player hasn't named
    if (!HasDoor(room)) room.doorX = room.doorZ = 0;
    CreateRoom(room);
}

constexpr int far = floorPlan::size, plenty = 1'000'000'000;
const auto saved =
    records<R>()
        .turn(RecordFamily::rooms)
        .packed("room_anzahl", "ro_")
        .ints<Within{&R::ID, 1, plenty}, &R::workID, Within{&R::typ, 0, RoomType::count - 1},
              Within{&R::posX, 0, far}, Within{&R::posZ, 0, far}, Within{&R::sizeX, -far, far},
              Within{&R::sizeZ, -far, far}, Clamped{&R::doorX, 0, far}, Clamped{&R::doorZ, 0, far},
              Clamped{&R::amountWorkers, 0, plenty}, &R::engineID, &R::forschenID, &R::auftragID,
              &R::produktionID, &R::fanaktionID, &R::trainingID, &R::marketingID,
              Clamped{&R::produktionsMenge, 0, plenty}, Clamped{&R::produziert, 0, plenty},
              Clamped{&R::serverVerbraucht, 0, plenty}, &R::addonID, &R::alphaID, &R::gameplayID,
              &R::produktionsauftragID, &R::soundID, &R::grafikID, &R::spielberichtID, &R::patchID,
              &R::lokalisierungID, &R::motionID, &R::consoleID>(31)
        .ints<&R::suppDev, &R::koordinieren>(10, "I2")
        .later()
        .bools<&R::serverOffline, &R::nachproduzieren>(2)
        .bools<&R::lock, &R::pause>(10, "B2")
        .later()
        .texts<&R::roomName>(5)
        .later()
        .valid(HasSoundDoor)
        .make(Rebuild)
        .finish(Build);

} // namespace
