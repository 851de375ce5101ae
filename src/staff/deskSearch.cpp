#include "building/objectScript.hpp"
#include "company/mainScript.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"
#include "staff/pathfindScript.hpp"

// How an employee comes by a room and a desk.

namespace {

bool IsFreeDesk(const Ref<objectScript>& piece) {
    return piece && piece->isDesk && piece->placed && piece->workerID == -1;
}

bool HasJob(const roomScript& room) {
    return room.IsOnWork() && !room.IsGameWaiting();
}

// The one that has stood in the building longest. Locked rooms have none to give.
template <class RoomTest, class DeskTest> Ref<objectScript> FirstFreeDesk(RoomTest suits, DeskTest fits) {
    Ref<objectScript> first;
    for (const roomScript& room : Rooms()) {
        if (room.lock || !room.TakesStaff() || !suits(room)) continue;
        for (const Ref<objectScript>& piece : room.objectScripts) {
            if (!IsFreeDesk(piece) || !fits(*piece)) continue;
            if (!first || piece->object().number() < first->object().number()) first = piece;
            break;
        }
    }
    return first;
}

bool IsOrdinary(const objectScript& desk) {
    return !desk.IsTrainingDesk();
}

} // namespace

void characterScript::ChangeRoom(int room) {
    if (oS_) oS_->workerID = -1;
    oS_ = nullptr;
    arbeitsplatzID = -1;
    pfS_->RemoveTarget();

    const Ref<roomScript> left = std::exchange(rS_, world().find<roomScript>(room));
    if (rS_ && !rS_->TakesStaff()) rS_ = nullptr;
    roomID = rS_ ? room : 0;
    if (left == rS_) return;
    for (const Ref<roomScript>& changed : {left, rS_})
        if (changed) changed->GetAnzahlWorker();
}

void characterScript::FindRoom() {
    if (roomID > 0 && !rS_) ChangeRoom(roomID);
}

void characterScript::Claim(objectScript& desk) {
    ChangeRoom(desk.roomID);
    oS_ = desk;
    arbeitsplatzID = desk.ID;
    desk.workerID = ID;
}

void characterScript::SucheMeinArbeitsplatz() {
    if (!rS_) {
        roomIDmanuell = -1;
    } else if (arbeitsplatzID != -1) {
        if (!oS_) ChangeRoom(roomID); // it was sold or moved
    } else if (const auto free = std::ranges::find_if(rS_->objectScripts, IsFreeDesk);
               free != rS_->objectScripts.end()) {
        Claim(**free);
    }
}

// A seat in a course is only for those who can still learn from it.
bool characterScript::WouldWorkAt(const objectScript& desk) const {
    if (IsOrdinary(desk)) return true;
    const Skill taught = SkillTaughtIn(*desk.rS_);
    return taught && this->*taught < 100;
}

// With the player's leave, whoever has nothing to do looks for work elsewhere, and comes back when there is
// none.
void characterScript::KI(float seconds) {
    kiTimer += seconds;
    if (kiTimer < kiInterval) return;
    kiTimer = 0;
    if (!mS_->mitarbeiterKI || kiDisable || (rS_ && rS_->lock) || (oS_ && HasJob(*rS_))) return;

    Ref<objectScript> desk;
    if (rS_) desk = FirstFreeDesk(HasJob, [this](const objectScript& free) { return WouldWorkAt(free); });
    if (!desk && !oS_) desk = FirstFreeDesk([](const roomScript&) { return true; }, IsOrdinary);
    if (desk) return Claim(*desk);

    const auto isOwn = [this](const roomScript& room) { return room.ID == roomIDmanuell; };
    if (oS_ && roomID != roomIDmanuell && FirstFreeDesk(isOwn, IsOrdinary)) ChangeRoom(roomIDmanuell);
}
