#include "rooms/roomScript.hpp"

// Rooms that work together: one helps another, an office coordinates one, two exchange their jobs.

namespace {

// Makes a link fit the ID that it stands for; false if there is no such room.
bool Relink(Ref<roomScript>& link, int id) {
    if (!link || link->ID != id) link = world().find<roomScript>(id);
    return bool(link);
}

bool ShareAJob(const RoomJobs& a, const RoomJobs& b) {
    return std::ranges::any_of(
        jobKinds, [&](const JobKind& kind) { return a.*kind.slot != -1 && a.*kind.slot == b.*kind.slot; });
}

// Tells a room's jobs where they are. Those of a helper are another room's, and a game stays where it
// was made, wherever its copies are.
void ClaimJobs(roomScript& room) {
    room.LinkJobs();
    if (room.suppDev != -1) return;
    for (const JobKind& kind : jobKinds)
        if (kind.slot != &RoomJobs::produktionID)
            if (const Ref<Job> job = Job::Find(kind, room.*kind.slot)) job->roomID = room.ID;
}

} // namespace

// ---- Helping

void roomScript::SupportDevelopment(roomScript& helper) {
    static_cast<RoomJobs&>(helper) = *this;
    helper.suppDev = ID;
    helper.suppDevRoomS_ = *this;
    helper.LinkJobs();
}

void roomScript::DeleteSuppDev() {
    static_cast<RoomJobs&>(*this) = {};
    suppDev = -1;
    suppDevRoomS_ = nullptr;
    LinkJobs();
}

void roomScript::KeepSupporting() {
    if (suppDev == -1) return;
    const bool ledByAnother = Relink(suppDevRoomS_, suppDev) && suppDevRoomS_->suppDev == -1;
    const bool another = job && job->automatic && !job->NeedsWork(); // is about to follow
    if (!ledByAnother || !(another || ShareAJob(*this, *suppDevRoomS_))) DeleteSuppDev();
}

// ---- Coordinating

void roomScript::Koordinieren(roomScript& office) {
    office.koordinieren = ID;
    office.koordinierenRoomS_ = *this;
}

void roomScript::DeleteKoordinieren() {
    koordinieren = -1;
    koordinierenRoomS_ = nullptr;
}

void roomScript::KeepCoordinating() {
    if (koordinieren == -1) return;
    if (typ != RoomType::office || !Relink(koordinierenRoomS_, koordinieren)) DeleteKoordinieren();
}

// Each office serves its own room. Of two that coordinate the same one the better counts.
void roomScript::GetKoordinierenBonus_Speed() {
    koordinierenBonus_Speed = 0;
    for (const roomScript& office : Rooms())
        if (office.koordinieren == ID)
            koordinierenBonus_Speed = std::max(koordinierenBonus_Speed, office.OfficeSkill() * 0.5f);
}

// ---- Moving a job

void roomScript::TauscheArbeitMitRoom(roomScript& other) {
    std::swap<RoomJobs>(*this, other);
    std::swap(suppDev, other.suppDev);
    // An order for copies is nothing without its amount.
    std::swap(produktionsMenge, other.produktionsMenge);
    std::swap(produziert, other.produziert);
    std::swap(nachproduzieren, other.nachproduzieren);
    ClaimJobs(*this);
    ClaimJobs(other);
    FindAllSuppDevs();
}

// Helpers follow a job to its new room.
void roomScript::FindAllSuppDevs() {
    for (roomScript& helper : Rooms()) {
        helper.suppDevRoomS_ = nullptr;
        if (helper.suppDev == -1) continue;
        for (roomScript& room : Rooms()) {
            if (room.suppDev != -1 || !ShareAJob(helper, room)) continue;
            helper.suppDev = room.ID;
            helper.suppDevRoomS_ = room;
            break;
        }
    }
}
