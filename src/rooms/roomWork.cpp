/*
 * Ties a room to its job: LinkJobs turns the IDs in the room's slot fields into `job` and
 * `jobKind`, and the two methods on copies call it after they change an ID.
 */
#include "rooms/roomScript.hpp"

// A room and its job.

bool roomScript::IsOnWork() const {
    return koordinieren != -1 ||
           std::ranges::any_of(jobKinds, [this](const JobKind& kind) { return this->*kind.slot != -1; });
}

bool roomScript::IsGameWaiting() const {
    return typ == RoomType::development && job && job->WaitsForRelease();
}

// The first slot in the order of jobKinds whose ID finds a job wins. IDs passed on the way that
// find none go back to -1, so IsOnWork stops counting them.
void roomScript::LinkJobs() {
    for (const JobKind& kind : jobKinds) {
        int& id = this->*kind.slot;
        if (id == -1) continue;
        if (jobKind == &kind && job && job->ID == id) return;
        jobKind = &kind;
        job = Job::Find(kind, id);
        if (job) return;
        id = -1;
    }
    // jobKind keeps its last value here, so it may be read only while `job` is set.
    job = nullptr;
}

int roomScript::WorkKind() const {
    return job && job->NeedsWork() ? jobKind->work : WorkPointKind::none;
}

// ---- Copies of a game

void roomScript::SetProduktion(const Job& game, int copies, bool again) {
    produktionID = game.ID;
    produktionsMenge = copies;
    produziert = 0;
    nachproduzieren = again;
    LinkJobs();
}

void roomScript::EndProduction() {
    produktionID = -1;
    produktionsMenge = produziert = 0;
    LinkJobs();
}
