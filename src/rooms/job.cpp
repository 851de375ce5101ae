/*
 * Ties a job to its room from both sides: the job holds roomID, and the room holds the job's ID in
 * the slot of that kind. EnterRoom sets both, while LeaveRoom clears only the room's side.
 */
#include "rooms/job.hpp"
#include "company/mainScript.hpp"
#include "rooms/roomScript.hpp"

Job::Job(JobSlot slot) : kind_(&KindOf(slot)) {}

Ref<Job> Job::On(const Object& object) {
    for (const Object::Part& part : object.parts())
        if (auto* job = dynamic_cast<Job*>(part.component.get())) return job;
    return nullptr;
}

Ref<Job> Job::Find(const JobKind& kind, int id) {
    const Ref<Object> found = world().find(kind.prefix, id);
    return found ? On(*found) : nullptr;
}

Ref<roomScript> Job::Room() const {
    // The room found last is kept, and looked up again once it is gone or roomID has changed.
    if (!room_ || room_->ID != roomID) room_ = world().find<roomScript>(roomID);
    return room_;
}

bool Job::IsInRoom() const {
    return Room() && (*room_).*kind_->slot == ID;
}

void Job::EnterRoom(int room) {
    roomID = room;
    if (!Room()) return;
    (*room_).*kind_->slot = ID;
    room_->LinkJobs();
}

void Job::FindRoom(int typ) {
    if (const Ref<roomScript> room = IdleRoom(typ)) EnterRoom(room->ID);
}

// The room's panel goes on showing it until the room's next step, or it would flicker between two jobs.
void Job::LeaveRoom() const {
    // Without this test, a job that has already been replaced would clear its successor's slot.
    if (IsInRoom()) (*room_).*kind_->slot = -1;
}

void Job::Cancel() {
    if (const int64_t refund = Refund(); refund > 0) Main<mainScript>()->AddMoney(UmsatzSonstiges, refund);
    Discard();
}

void Job::Discard() {
    LeaveRoom();
    object().destroy();
}

Ref<gameScript> Job::Game() const {
    return nullptr;
}
