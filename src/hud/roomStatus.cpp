/*
 * Works out what the panel over a room shows. Describe clears the details of the last call, then
 * takes the first case that fits: servers, warehouse, coordination, no job, copies, or a job that
 * describes itself. Support replaces the icon and title afterwards, and the check for staff comes
 * last.
 */
#include "hud/roomStatus.hpp"
#include "business/servers.hpp"
#include "company/mainScript.hpp"
#include "games/gameScript.hpp"
#include "rooms/roomScript.hpp"
#include "text/figures.hpp"
#include "text/textScript.hpp"

namespace {

const Main<mainScript> mS_;

void Copies(RoomStatus& status, const roomScript& room, const gameScript& game) {
    status.Show(Picture("Icons/production"), game.gameName, 0);
    status.ShowFilling(room.produziert, room.produktionsMenge);
    status.counts[RoomStatus::stock] = float(game.lagerbestand);
    if (room.nachproduzieren) status.stage = Caption("Repeats automatically");
}

void Servers(RoomStatus& status, const roomScript& room) {
    status.alarm = room.serverOffline;
    status.Show(mS_->spriteRooms[room.typ],
                Caption(room.serverOffline ? "Servers are off" : "Servers running"), 0);
    if (room.serverOffline)
        status.figure = Amount(room.serverkapazitaet);
    else
        status.ShowFilling(room.serverVerbraucht, room.serverkapazitaet);
    status.lacks = !room.serverOffline && room.serverVerbraucht > 0 && !HasFreeServers();
}

// Some cases set the stage or a flag only under a condition, so values from an earlier call would
// otherwise remain.
void LeaveOutDetails(RoomStatus& status) {
    status.stage.clear();
    status.stageShare = status.marketing = std::nullopt;
    status.counts = {};
    status.weeks.reset();
    status.lacks = status.alarm = status.late = status.releases = false;
}

} // namespace

bool RoomStatus::Describe(const roomScript& room) {
    LeaveOutDetails(*this);
    if (room.typ == RoomType::server) {
        Servers(*this, room);
    } else if (room.typ == RoomType::warehouse) {
        Show(mS_->spriteRooms[room.typ], Caption("In stock"), 0);
        ShowFilling(room.lagerplatzVerbraucht, room.lagerplatz);
    } else if (room.koordinierenRoomS_) {
        // Tested before the job, so that a coordinating room has a panel even without one.
        Show(Picture("Icons/coordination"), Caption("Coordinate a room"), 0);
        figure = "+" + Percent(room.koordinierenRoomS_->koordinierenBonus_Speed, 1) + " " +
                 Caption("working speed");
    } else if (!room.job) {
        // Leaves unstaffed as it was, so that field counts only after a true result.
        return false;
    } else if (room.jobKind->slot == &RoomJobs::produktionID) {
        Copies(*this, room, *room.JobAs<gameScript>());
    } else {
        room.job->Describe(*this);
    }
    if (room.suppDev != -1) {
        LeaveOutDetails(*this);
        icon = Picture("Icons/support");
        title = Caption("Support another room");
    }
    const bool hasWork = room.WorkKind() != WorkPointKind::none || room.koordinierenRoomS_;
    // Workers need desks: 3 workers and 2 desks give 2, but 3 workers without a desk give 0, which
    // counts as unstaffed.
    unstaffed = hasWork && std::min(room.amountWorkers, room.CountDesks()) == 0;
    return true;
}
