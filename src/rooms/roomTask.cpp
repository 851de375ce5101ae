#include "rooms/roomTask.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "games/gameScript.hpp"
#include "rooms/roomScript.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

void RoomTask::TakeID(int id) {
    ID = id;
    object().rename(std::string(kind_->prefix) + std::to_string(ID));
}

void RoomTask::Init(int room, int game) {
    TakeID(FreeID(kind_->prefix, endOfIDs));
    roomID = room;
    gameID = game;
    if (!Room()) return;
    room_.get()->*kind_->slot = ID;
    room_->LinkJobs();
}

static RoomTask* TaskOn(const Object& object) {
    for (const Object::Part& part : object.parts())
        if (auto* task = dynamic_cast<RoomTask*>(part.component.get())) return task;
    return nullptr;
}

Ref<RoomTask> RoomTask::Find(const JobKind& kind, int id) {
    const Ref<Object> found = world().find(kind.prefix, id);
    return found ? TaskOn(*found) : nullptr;
}

std::vector<RoomTask*> RoomTask::All(JobSlot slot) {
    std::vector<RoomTask*> all;
    for (const Object& object : world().tagged(std::string(KindOf(slot).tag)))
        all.push_back(TaskOn(object));
    return all;
}

bool RoomTask::AnyFor(JobSlot slot, int gameID) {
    return std::ranges::count(All(slot), gameID, &RoomTask::gameID) > 0;
}

Ref<roomScript> RoomTask::Room() const {
    if (!room_ || room_->ID != roomID) room_ = world().find<roomScript>("ROOM_", roomID);
    return room_;
}

Ref<gameScript> RoomTask::Game() const {
    if (gameID <= 0) return nullptr;
    if (!game_ || game_->ID != gameID) game_ = world().find<gameScript>("GAME_", gameID);
    return game_;
}

std::string_view RoomTask::Title() const {
    return Game() ? std::string_view(game_->gameName) : std::string_view();
}

float RoomTask::GetFortschritt() const {
    return punkteMax < 1 ? 100 : 100.0f / float(punkteMax) * float(punkte);
}

void RoomTask::Entwicklung(float speed) {
    punkte = int(float(punkte) + speed);
    if (punkte < punkteMax) return;
    Reached();
    LeaveRoom();
}

bool RoomTask::IsInRoom() const {
    return Room() && room_.get()->*kind_->slot == ID;
}

void RoomTask::LeaveRoom() const {
    if (!IsInRoom()) return;
    room_.get()->*kind_->slot = -1;
    room_->LinkJobs();
}

void RoomTask::Cancel() {
    if (const int refund = Refund(); refund > 0) mS_->AddMoney(UmsatzSonstiges, refund);
    Discard();
}

void RoomTask::Discard() {
    LeaveRoom();
    object().destroy();
}

void RoomTask::step(float) {
    if (mS_->menuState > MenuState::none) return;
    const bool gameIsGone = (gameID > 0 || kind_->needsGame) && !Game();
    if (!Room() || gameIsGone || Pointless()) return Discard();
    if (!Done() && !IsInRoom()) return Discard(); // nobody would ever finish it
    if (!Done()) return;
    LeaveRoom();
    mS_->PlaySound("SoundFanfare");
    Complete();
    object().destroy();
}

void RoomTask::Announce(std::string_view text) const {
    mS_->AddWorkDoneIcon(roomID, text, DoneIcon());
}

void RoomTask::Announce(int line, std::string_view what, std::string_view typ, std::string_view game) const {
    std::string text = Filled(Filled(tS_->text[line], "<what>", what), "<typ>", typ);
    Announce(Filled(std::move(text), "<game>", game));
}
