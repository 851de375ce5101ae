#include "hud/roomStatus.hpp"
#include "company/mainScript.hpp"
#include "contracts/auftragScript.hpp"
#include "contracts/produktionsAuftragScript.hpp"
#include "games/gameMenuScripts.hpp"
#include "games/gameScript.hpp"
#include "market/platformScript.hpp"
#include "research/engineScript.hpp"
#include "rooms/roomScript.hpp"
#include "rooms/roomTask.hpp"
#include "text/figures.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

namespace {

const Main<mainScript> mS_;
const Main<textScript> tS_;

template <class... Words> void Write(std::string& line, const Words&... words) {
    line.clear();
    (line.append(words), ...);
}

float ShareOf(float part, float whole) {
    return whole > 0 ? part / whole : 0;
}

void Job(RoomStatus& status, const Picture& icon, std::string_view title, float percent,
         bool repeats = false) {
    status.icon = icon;
    repeats ? Write(status.title, tS_->text[724], Colon(), title) : Write(status.title, title);
    status.share = percent / 100;
    status.figure = Percent(percent, 1);
}

void Filling(RoomStatus& status, int part, int whole) {
    status.share = ShareOf(float(part), float(whole));
    Write(status.figure, Amount(part), " / ", Amount(whole));
}

void Game(RoomStatus& status, const gameScript& game) {
    Job(status, mS_->spriteGenres[game.maingenre], game.gameName, float(game.GetFortschritt()));
    status.counts = {game.pointsGameplay, game.pointsGrafik, game.pointsSound, game.pointsTechnik,
                     game.pointsBugs};
    if (game.auftrag)
        status.weeks = game.auftrag_wochen;
    else
        status.hype = gameMenuScripts::GetHype(game.marketing);
    status.releases = game.fertig;
    if (game.mmoAddon && !game.fertig) return;
    status.stage = game.fertig ? tS_->text[84] : tS_->features[game.aktFeature];
    status.stageShare = game.fertig ? 1 : ShareOf(game.aktFortschritt, game.needPoints);
}

// Its five parts are developed one after the other.
void Console(RoomStatus& status, const platformScript& console) {
    const int parts[] = {571, 593, 573, console.isHandheld ? 713 : 572, 574};
    const float percent = std::clamp(console.GetFortschritt(), 0.f, 100.f), fifths = percent / 20;
    Job(status, console.pic_sprite, console.platformName, percent);
    status.stage = tS_->text[parts[std::min(int(fifths), 4)]];
    status.stageShare = fifths - std::max(std::ceil(fifths) - 1, 0.f);
    status.hype = gameMenuScripts::GetHype(console.marketing);
    status.counts[RoomStatus::hardware] = console.pointsHardware;
}

void Deadline(RoomStatus& status, const Contract& contract) {
    Write(status.stage, tS_->text[227], Colon(), Weeks(contract.wochen));
    status.late = contract.wochen < 0;
}

void Task(RoomStatus& status, const RoomTask& task) {
    Job(status, task.Icon(), task.Title(), task.GetFortschritt(), task.ShowsRepeat());
    const std::string remark = task.Remark();
    if (remark.empty()) return;
    status.figure = remark;
    status.share = 0;
}

bool OwnJob(RoomStatus& status, const roomScript& room) {
    if (room.gS_) {
        Game(status, *room.gS_);
    } else if (room.eS_) {
        Job(status, mS_->bmpSprites[19], room.eS_->engineName, room.eS_->GetFortschritt());
    } else if (const auto& work = room.aS_) {
        Job(status, mS_->bmpSprites[80], tS_->auftragsarbeit[work->typ], work->GetFortschritt(),
            work->automatic);
        Deadline(status, *work);
    } else if (const auto& order = room.paS_) {
        Job(status, mS_->bmpSprites[153], order->auftraggeber, 0, order->automatic);
        Filling(status, order->auftragspunkte, order->auftragspunkteMax);
        Deadline(status, *order);
    } else if (room.pgS_) {
        Job(status, mS_->bmpSprites[153], room.pgS_->gameName, 0);
        Filling(status, room.produziert, room.produktionsMenge);
        status.counts[RoomStatus::stock] = float(room.pgS_->lagerbestand);
        if (room.nachproduzieren) status.stage = tS_->text[461];
    } else if (room.consoleS_) {
        Console(status, *room.consoleS_);
    } else if (room.task_) {
        Task(status, *room.task_);
    } else {
        return false;
    }
    return true;
}

void Servers(RoomStatus& status, const roomScript& room) {
    status.alarm = room.serverOffline;
    Job(status, mS_->spriteRooms[room.typ], tS_->text[room.serverOffline ? 294 : 271], 0);
    if (room.serverOffline)
        status.figure = Amount(room.serverkapazitaet);
    else
        Filling(status, room.serverVerbraucht, room.serverkapazitaet);
}

void LeaveOutDetails(RoomStatus& status) {
    status.stage.clear();
    status.stageShare = status.hype = std::nullopt;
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
        Job(*this, mS_->spriteRooms[room.typ], tS_->text[213], 0);
        Filling(*this, room.lagerplatzVerbraucht, room.lagerplatz);
    } else if (room.koordinierenRoomS_) {
        Job(*this, mS_->bmpSprites[35], tS_->text[721], 0);
        Write(figure, "+", Percent(room.koordinierenRoomS_->koordinierenBonus_Speed, 1), " ", tS_->text[99]);
    } else if (!OwnJob(*this, room)) {
        return false;
    } else if (room.suppDev != -1) {
        LeaveOutDetails(*this);
        icon = mS_->bmpSprites[31];
        title = tS_->text[703];
    }
    return true;
}
