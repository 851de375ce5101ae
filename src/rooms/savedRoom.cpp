#include "record/record.hpp"
#include "rooms/roomScript.hpp"

// How rooms stand in a save.

namespace {
using R = roomScript;

// The boss's office stands in every building and only takes over what became of it.
Ref<R> Known(const R& stored) {
    return world().find<R>("ROOM_", stored.ID);
}

// Waits for rooms that can be built: until then a company that has some isn't opened without them.
bool Exists(const R& stored) {
    return stored.ID == R::bossOffice;
}

const auto saved =
    records<R>("Room")
        .packed("room_anzahl", "ro_")
        .ints<&R::ID, &R::workID, &R::typ, &R::posX, &R::posZ, &R::sizeX, &R::sizeZ, &R::doorX, &R::doorZ,
              &R::amountWorkers, &R::engineID, &R::forschenID, &R::auftragID, &R::produktionID,
              &R::fanaktionID, &R::trainingID, &R::marketingID, &R::produktionsMenge, &R::produziert,
              &R::serverVerbraucht, &R::addonID, &R::alphaID, &R::gameplayID, &R::produktionsauftragID,
              &R::soundID, &R::grafikID, &R::spielberichtID, &R::patchID, &R::lokalisierungID, &R::motionID,
              &R::consoleID>(31)
        .ints<&R::suppDev, &R::koordinieren>(10, "I2")
        .later()
        .bools<&R::serverOffline, &R::nachproduzieren>(2)
        .bools<&R::lock, &R::pause>(10, "B2")
        .later()
        .texts<&R::roomName>(5)
        .later()
        .valid(Exists)
        .make(Known);

} // namespace
