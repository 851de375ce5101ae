#include "hud/roomStatus.hpp"
#include "company/mainScript.hpp"
#include "games/gameScript.hpp"
#include "rooms/roomScript.hpp"
#include "text/figures.hpp"
#include "text/textScript.hpp"

namespace {

const Main<mainScript> mS_;
const Main<textScript> tS_;

void Copies(RoomStatus& status, const roomScript& room, const gameScript& game) {
    status.Show(mS_->bmpSprites[153], game.gameName, 0);
    status.ShowFilling(room.produziert, room.produktionsMenge);
    status.counts[RoomStatus::stock] = float(game.lagerbestand);
    if (room.nachproduzieren) status.stage = tS_->text[461];
}

void Servers(RoomStatus& status, const roomScript& room) {
    status.alarm = room.serverOffline;
    status.Show(mS_->spriteRooms[room.typ], tS_->text[room.serverOffline ? 294 : 271], 0);
    if (room.serverOffline)
        status.figure = Amount(room.serverkapazitaet);
    else
        status.ShowFilling(room.serverVerbraucht, room.serverkapazitaet);
}

void LeaveOutDetails(RoomStatus& status) {
    status.stage.clear();
    status.stageShare = status.marketing = std::nullopt;
    status.counts = {};
    status.weeks.reset();
    status.alarm = status.late = status.releases = false;
}

} // namespace

bool RoomStatus::Describe(const roomScript& room) {
    LeaveOutDetails(*this);
    if (room.typ == RoomType::server) {
        Servers(*this, room);
    } else if (room.typ == RoomType::warehouse) {
        Show(mS_->spriteRooms[room.typ], tS_->text[213], 0);
        ShowFilling(room.lagerplatzVerbraucht, room.lagerplatz);
    } else if (room.koordinierenRoomS_) {
        Show(mS_->bmpSprites[35], tS_->text[721], 0);
        figure = "+" + Percent(room.koordinierenRoomS_->koordinierenBonus_Speed, 1) + " " + tS_->text[99];
    } else if (!room.job) {
        return false;
    } else if (room.jobKind->slot == &RoomJobs::produktionID) {
        Copies(*this, room, *room.JobAs<gameScript>());
    } else {
        room.job->Describe(*this);
    }
    if (room.suppDev != -1) {
        LeaveOutDetails(*this);
        icon = mS_->bmpSprites[31];
        title = tS_->text[703];
    }
    return true;
}
