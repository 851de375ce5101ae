#include "company/states/rooms.hpp"
#include "building/construction.hpp"
#include "building/objectScript.hpp"
#include "company/states/staff.hpp"
#include "dialogs/family.hpp"
#include "games/gameScript.hpp"
#include "research/engineScript.hpp"
#include "rooms/roomScript.hpp"

namespace {
// Games and engines pay back the share of their cost that hasn't been worked off.
int64_t RefundOfProject(const roomScript& room) {
    int64_t left = 0;
    if (const Ref<gameScript> game = room.gS_)
        left = game->devKosten - game->devKosten / 100 * game->GetFortschritt();
    if (const Ref<engineScript> engine = room.eS_)
        left = int64_t(float(engine->devKosten) - float(engine->devKosten / 100) * engine->GetFortschritt());
    return std::max<int64_t>(left, 0);
}
} // namespace

// The questions that a room's options lead to.
class roomQuestions : public Family {
public:
    void GUI_RoomName_Init() { Page()["Name"].text(SelectedRoom()->ShownName()); }

    void GUI_RoomName(Word word) {
        if (word == "JA") SelectedRoom()->Rename(Page()["Name"].text());
        if (word == "JA" || word == "NEIN") Close();
    }

    void GUI_Wirklich_Room_entfernen(Word word) {
        if (!SelectedRoom()) return Close();
        roomScript& room = *SelectedRoom();
        int64_t refund = 0;
        for (const Ref<objectScript>& piece : room.objectScripts)
            refund += piece ? piece->ResaleValue() : 0;
        Page()["Picture"].picture(mS_->spriteRooms[room.typ]);
        Page()["Name"].text(room.ShownName());
        Page()["Refund"].text(Dollars(refund));
        if (word == "JA") {
            mS_->AddMoney(UmsatzSonstiges, refund);
            mS_->run(mS_->CO_CreateAbreissePartikel(room.sizeX, room.sizeZ, room.posX, room.posZ));
            RoomAbreissen(room);
        }
        if (word == "JA" || word == "NEIN") Close();
    }

    void GUI_Wirklich_Gameprojekt_abbrechen(Word word) {
        if (!SelectedRoom()) return Close();
        roomScript& room = *SelectedRoom();
        const int64_t refund = RefundOfProject(room);
        Page()["Question"].text(tS_->text[room.eS_ ? 389 : room.gS_ ? 387 : 288]);
        Page()["Money"].show(room.eS_ || room.gS_);
        Page()["Refund"].text(Dollars(refund));
        if (word == "JA") {
            mS_->AddMoney(UmsatzSonstiges, refund);
            room.ChancelProject();
        }
        if (word == "JA" || word == "NEIN") Close();
    }

    void GUI_Wirklich_Auftragsspiel_abbrechen(Word word) {
        if (!SelectedRoom() || !SelectedRoom()->gS_) return Close();
        roomScript& room = *SelectedRoom();
        const int penalty = room.gS_->auftrag_gehalt / 4;
        Page()["Name"].text(room.gS_->gameName);
        Page()["Penalty"].text(Dollars(penalty));
        if (word == "JA") {
            mS_->AddMoney(AusgabenSonstiges, penalty);
            room.ChancelProject();
        }
        if (word == "JA" || word == "NEIN") Close();
    }
};

using namespace MenuState;
using Q = roomQuestions;
static const auto known =
    family<Q>()
        .dialog<&Q::GUI_RoomName, &Q::GUI_RoomName_Init>({{renameRoom}})
        .dialog<&Q::GUI_Wirklich_Room_entfernen>({{demolishRoom}})
        .dialog<&Q::GUI_Wirklich_Gameprojekt_abbrechen>({{cancelProject}})
        .dialog<&Q::GUI_Wirklich_Auftragsspiel_abbrechen>({{cancelContractGame}})
        // The choice itself is made on the buttons over the rooms.
        .menu({{movingJob}, {choosingSupported}, {choosingCoordinated}, {sendingToRoom, staffInRoom}});
