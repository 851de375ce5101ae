#include "rooms/roomScript.hpp"
#include "company/mainScript.hpp"
#include "market/platformScript.hpp"
#include <array>
#include <utility>

static const auto known =
    component<roomScript>().data<&roomScript::ID, &roomScript::typ, &roomScript::posX, &roomScript::posZ>();

bool roomScript::IsOnWork() const {
    constexpr std::array jobs = {
        &RoomJobs::workID,         &RoomJobs::engineID,       &RoomJobs::forschenID,
        &RoomJobs::auftragID,      &RoomJobs::produktionID,   &RoomJobs::fanaktionID,
        &RoomJobs::trainingID,     &RoomJobs::marketingID,    &RoomJobs::serverID,
        &RoomJobs::addonID,        &RoomJobs::alphaID,        &RoomJobs::gameplayID,
        &RoomJobs::soundID,        &RoomJobs::grafikID,       &RoomJobs::motionID,
        &RoomJobs::spielberichtID, &RoomJobs::patchID,        &RoomJobs::produktionsauftragID,
        &RoomJobs::consoleID,      &RoomJobs::lokalisierungID};
    for (auto job : jobs)
        if (this->*job != -1) return true;
    return koordinieren != -1;
}

void roomScript::ChancelProject() {
    if (consoleID != -1)
        (consoleS_ && consoleS_->isHandheld ? mS_->myHandheldInWork : mS_->myPlatformInWork) = -1;

    constexpr std::pair<int RoomJobs::*, const char*> projects[] = {
        {&RoomJobs::workID, "GAME_"},           {&RoomJobs::engineID, "ENGINE_"},
        {&RoomJobs::addonID, "ADDON_"},         {&RoomJobs::patchID, "PATCH_"},
        {&RoomJobs::lokalisierungID, "LOKAL_"}, {&RoomJobs::consoleID, "PLATFORM_"}};
    for (auto [job, prefix] : projects) {
        if (this->*job == -1) continue;
        if (Ref<Object> project = world().find(prefix, this->*job)) project->destroy();
        this->*job = -1;
    }
    gS_ = nullptr;
    consoleS_ = nullptr;
}

void roomScript::Monatskosten_Room() {
    if (typ != RoomType::server || serverVerbraucht <= 0) return;
    mS_->AddMoney(AusgabenServer, mS_->strom > 0 ? 2 * serverVerbraucht : serverVerbraucht);
}
