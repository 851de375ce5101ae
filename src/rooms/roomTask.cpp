/*
 * Carries a room's task from its start to its end. Begin names it and puts it into a room,
 * Entwicklung adds points until the goal is reached, and the step completes it or discards it.
 */
#include "rooms/roomTask.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "rooms/jobStatus.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

void RoomTask::TakeID(int id) {
    ID = id;
    object().rename(kind().prefix, ID);
}

void RoomTask::Begin(int room) {
    // The ID comes first, because the room's slot is to hold it.
    TakeID(FreeID(kind().prefix, endOfIDs));
    EnterRoom(room);
}

// The cast passes over tagged objects whose job is no RoomTask.
static void AddTasks(std::string_view tag, std::vector<RoomTask*>& tasks) {
    for (const Object& object : world().tagged(tag))
        if (auto* task = dynamic_cast<RoomTask*>(Job::On(object).get())) tasks.push_back(task);
}

std::vector<RoomTask*> RoomTask::All() {
    std::vector<RoomTask*> all;
    for (const JobKind& kind : jobKinds)
        AddTasks(kind.tag, all);
    return all;
}

std::vector<RoomTask*> RoomTask::All(JobSlot slot) {
    std::vector<RoomTask*> all;
    AddTasks(KindOf(slot).tag, all);
    return all;
}

// A goal below 1 counts as finished, which also avoids dividing by 0; 30 of 120 points give 25.
float RoomTask::GetFortschritt() const {
    return punkteMax < 1 ? 100 : 100.0f / float(punkteMax) * float(punkte);
}

void RoomTask::Entwicklung(float speed) {
    // Fractions are dropped: 7 points and a speed of 1.6 make 8.
    punkte = int(float(punkte) + speed);
    if (punkte < punkteMax) return;
    Reached();
    LeaveRoom();
}

// A remark takes the place of the percentage and empties the bar.
void RoomTask::Describe(JobStatus& status) const {
    status.Show(Icon(), Title(), GetFortschritt(), ShowsRepeat());
    const std::string remark = Remark();
    if (remark.empty()) return;
    status.figure = remark;
    status.share = 0;
}

void RoomTask::step(float) {
    if (mS_->menuState > MenuState::none) return;
    if (!Room() || Pointless()) return Discard();
    if (!Done() && !IsInRoom()) return Discard(); // nobody would ever finish it
    if (!Done()) return;
    // The room is left before Complete runs, and the object goes last because Complete still needs
    // it.
    LeaveRoom();
    mS_->PlaySound("SoundFanfare");
    Complete();
    object().destroy();
}

void RoomTask::Announce(std::string_view text) const {
    mS_->AddWorkDoneIcon(roomID, text, DoneIcon(), automatic);
}

void RoomTask::Announce(std::string_view what, std::string_view typ, std::string_view game) const {
    const std::string line =
        Caption(typ.empty() ? "<what> finished: <game>" : "<what> finished: <game> (<typ>)");
    std::string text = Filled(Filled(line, "<what>", what), "<typ>", typ);
    // The game's name goes in last, so a placeholder inside it is not filled.
    Announce(Filled(std::move(text), "<game>", game));
}
