#include "rooms/roomTask.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "games/gameScript.hpp"
#include "rooms/roomScript.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

void RoomTask::Init(int room, int game) {
    ID = FreeID(kind_->prefix, 9999999);
    roomID = room;
    gameID = game;
    TakeName();
    if (!Room()) return;
    room_.get()->*kind_->slot = ID;
    room_->LinkJobs();
}

void RoomTask::start() {
    TakeName();
}

void RoomTask::TakeName() {
    object().rename(std::string(kind_->prefix) + std::to_string(ID));
}

static RoomTask* TaskOn(const Object& object) {
    for (const auto& component : object.components())
        if (auto* task = dynamic_cast<RoomTask*>(component.get())) return task;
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
    return punkteMax < 1 ? 0 : 100.0f / float(punkteMax) * float(punkte);
}

void RoomTask::Entwicklung(float speed) {
    punkte = int(float(punkte) + speed);
    if (punkte < punkteMax) return;
    Reached();
    LeaveRoom();
}

void RoomTask::LeaveRoom() const {
    if (!Room() || room_.get()->*kind_->slot != ID) return;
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
    if (!Room() || ((gameID > 0 || kind_->needsGame) && !Game()) || Pointless()) return Discard();
    if (!Done()) return;
    LeaveRoom();
    mS_->PlaySound("SoundFanfare");
    Complete();
    object().destroy();
}

void RoomTask::Announce(std::string_view text) const {
    mS_->AddWorkDoneIcon(roomID, text, Icon());
}

void RoomTask::Announce(int line, std::string_view what, std::string_view typ, std::string_view game) const {
    std::string text = Filled(Filled(tS_->text[line], "<what>", what), "<typ>", typ);
    Announce(Filled(std::move(text), "<game>", game));
}
