#include "building/objectScript.hpp"
#include "company/mainScript.hpp"
#include "record/record.hpp"
#include "rooms/roomScript.hpp"

using O = objectScript;

static const auto known =
    component<O>()
        .data<&O::typ, &O::quality, &O::isDesk, &O::isArzt, &O::isArcade, &O::isProduktion, &O::isServer,
              &O::isLagerplatz, &O::isHeizung, &O::isVentilator, &O::isTrash, &O::isPflanze,
              &O::isFeuerloescher, &O::isDrink, &O::isSessel, &O::isSchrankHigh, &O::isSchrankLow,
              &O::isFreezer, &O::isWC>();

// Waits for furniture that can be placed: until then a company that has some isn't opened without it.
static const auto saved =
    records<O>("Object")
        .packed("objekt_anzahl", "obj_")
        .ints<&O::ID, &O::roomID, &O::typ, &O::posX, &O::posZ, &O::rot, &O::workerID, &O::selObj>(8)
        .floats<&O::arbeitsfortschritt>(1)
        .valid([](const O&) { return false; })
        .make([](const O&) { return Ref<O>(); });

namespace {
struct Upkeep {
    int typ, category, amount;
};
const Upkeep upkeeps[] = {{11, AusgabenProduktion, 300}, {68, AusgabenProduktion, 400},
                          {69, AusgabenProduktion, 500}, {108, AusgabenProduktion, 1000},
                          {71, AusgabenServer, 10000},   {72, AusgabenServer, 15000},
                          {73, AusgabenServer, 20000},   {75, AusgabenServer, 25000},
                          {104, AusgabenServer, 30000},  {117, AusgabenServer, 35000}};
} // namespace

void objectScript::Monatskosten_Objekte() {
    Ref<roomScript> room = world().find<roomScript>("ROOM_", roomID);
    if (!room) return;
    for (const Upkeep& cost : upkeeps) {
        if (cost.typ != typ) continue;
        bool server = cost.category == AusgabenServer;
        if (server && room->serverOffline) return;
        mS_->AddMoney(cost.category, cost.amount * (server && mS_->strom > 0 ? 2 : 1));
    }
}

// Waits for machines that work.
bool objectScript::RenderGUI() const {
    return false;
}
