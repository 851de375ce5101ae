#include "company/numbers.hpp"
#include "contracts/auftragScript.hpp"
#include "contracts/produktionsAuftragScript.hpp"
#include "games/gameScript.hpp"
#include "market/consoleDesign.hpp"
#include "research/engineScript.hpp"
#include "rooms/roomScript.hpp"
#include "rooms/roomTask.hpp"
#include <algorithm>

// A room and its job: finding it, working on it, giving it up.

namespace {

// The job, if the link is that of the slot. Between two frames of the room it may not be.
template <class Job> Job* Held(const Ref<Job>& link, int id) {
    return link && link->ID == id ? link.get() : nullptr;
}

RoomTask* HeldTask(const RoomJobs& room) {
    return room.task_ ? Held(room.task_, room.*room.task_->kind().slot) : nullptr;
}

template <class Job> void Link(RoomJobs& room, JobSlot slot, Ref<Job>& link) {
    int& id = room.*slot;
    if (id != -1 && Held(link, id)) return;
    link = id == -1 ? nullptr : world().find<Job>(KindOf(slot).prefix, id);
    if (!link) id = -1;
}

void LinkTask(RoomJobs& room) {
    if (HeldTask(room)) return;
    room.task_ = nullptr;
    for (const JobKind& kind : JobKinds()) {
        if (room.*kind.slot == -1 || kind.tag.empty()) continue;
        room.task_ = RoomTask::Find(kind, room.*kind.slot);
        if (room.task_) return;
        room.*kind.slot = -1;
    }
}

void AddToGame(gameScript& game, int kind, float amount) {
    constexpr float gameScript::*points[] = {&gameScript::pointsBugs, &gameScript::pointsGameplay,
                                             &gameScript::pointsGrafik, &gameScript::pointsSound,
                                             &gameScript::pointsTechnik};
    game.*points[kind] += amount;
    if (kind == WorkPointKind::bugs) game.pointsBugs = float(RoundEven(game.pointsBugs));
}

} // namespace

bool roomScript::IsOnWork() const {
    return koordinieren != -1 ||
           std::ranges::any_of(JobKinds(), [this](const JobKind& kind) { return this->*kind.slot != -1; });
}

bool roomScript::IsGameWaiting() const {
    const gameScript* game = Held(gS_, workID);
    return typ == RoomType::development && game && game->fertig && !game->veroeffentlicht;
}

void roomScript::LinkJobs() {
    Link(*this, &RoomJobs::workID, gS_);
    Link(*this, &RoomJobs::engineID, eS_);
    Link(*this, &RoomJobs::auftragID, aS_);
    Link(*this, &RoomJobs::produktionsauftragID, paS_);
    Link(*this, &RoomJobs::produktionID, pgS_);
    Link(*this, &RoomJobs::consoleID, consoleS_);
    LinkTask(*this);
}

// ---- Work

int roomScript::WorkKind() const {
    if (auto* game = Held(gS_, workID); game && !game->fertig) return WorkPointKind::gameplay;
    if (auto* engine = Held(eS_, engineID); engine && !engine->fertig) return WorkPointKind::engine;
    if (auto* contract = Held(aS_, auftragID); contract && !contract->fertig) return WorkPointKind::contract;
    if (Held(consoleS_, consoleID)) return WorkPointKind::console;
    const RoomTask* task = HeldTask(*this);
    return task && task->NeedsWork() ? task->kind().work : WorkPointKind::none;
}

Ref<gameScript> roomScript::GameAtWork() const {
    if (const RoomTask* task = HeldTask(*this)) return task->Game();
    return Held(gS_, workID);
}

int roomScript::WorkBonus() const {
    const RoomTask* task = HeldTask(*this);
    return task ? task->WorkBonus() : 0;
}

int roomScript::TrainedSkill() const {
    const RoomTask* task = HeldTask(*this);
    return task ? task->TrainedSkill() : -1;
}

bool roomScript::Deliver(int kind, float amount) {
    // A game still takes the points that were under way when it was finished.
    if (kind >= WorkPointKind::bugs && kind <= WorkPointKind::technik) {
        gameScript* game = Held(gS_, workID);
        if (game) AddToGame(*game, kind, amount);
        return game;
    }
    if (kind == WorkPointKind::none || kind != WorkKind()) return false;

    if (kind == WorkPointKind::engine) {
        eS_->Entwicklung(amount);
    } else if (kind == WorkPointKind::contract) {
        aS_->Entwicklung(amount);
    } else if (kind == WorkPointKind::console) {
        consoleS_->pointsHardware += amount;
        consoleS_->Entwicklung(1);
    } else {
        task_->Work(amount);
    }
    return true;
}

// ---- Ending it

bool roomScript::RepeatsJob() const {
    return (aS_ && aS_->automatic) || (paS_ && paS_->automatic) || (task_ && task_->automatic);
}

void roomScript::EndRepeats() {
    if (aS_) aS_->automatic = false;
    if (paS_) paS_->automatic = false;
    if (task_) task_->automatic = false;
}

void roomScript::SetProduktion(gameScript& game, int copies, bool again) {
    produktionID = game.ID;
    pgS_ = game;
    produktionsMenge = copies;
    produziert = 0;
    nachproduzieren = again;
}

void roomScript::EndProduction() {
    produktionID = -1;
    pgS_ = nullptr;
    produktionsMenge = produziert = 0;
}

void roomScript::ChancelProject() {
    LinkJobs();
    if (consoleS_) RemoveConsoleInWork(*consoleS_);
    for (JobSlot slot : {&RoomJobs::workID, &RoomJobs::engineID, &RoomJobs::addonID, &RoomJobs::patchID,
                         &RoomJobs::lokalisierungID, &RoomJobs::consoleID}) {
        if (this->*slot == -1) continue;
        if (Ref<Object> project = world().find(KindOf(slot).prefix, this->*slot)) project->destroy();
        this->*slot = -1;
    }
}
