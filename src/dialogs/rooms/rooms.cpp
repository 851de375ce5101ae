#include "building/construction.hpp"
#include "building/objectScript.hpp"
#include "dialogs/family.hpp"
#include "games/gameScript.hpp"
#include "research/engineScript.hpp"
#include "rooms/roomScript.hpp"

// The questions that a room's options lead to.
class roomQuestions : public Family {
public:
    void GUI_RoomName_Init() { Page()["Name"].text(SelectedRoom()->roomName); }

    void GUI_RoomName(Word word) {
        if (word == "JA") SelectedRoom()->roomName = Page()["Name"].text();
        if (word == "JA" || word == "NEIN") Close();
    }

    void GUI_Wirklich_Room_entfernen(Word word) {
        roomScript& room = *SelectedRoom();
        int64_t refund = 0;
        for (const Ref<objectScript>& piece : room.objectScripts)
            refund += piece ? piece->ResaleValue() : 0;
        Page()["Picture"].picture(mS_->spriteRooms[room.typ]);
        Page()["Name"].text(room.roomName);
        Page()["Refund"].text(Dollars(refund));
        if (word == "JA") {
            mS_->AddMoney(UmsatzSonstiges, refund);
            mS_->run(mS_->CO_CreateAbreissePartikel(room.sizeX, room.sizeZ, room.posX, room.posZ));
            RoomAbreissen(room);
        }
        if (word == "JA" || word == "NEIN") Close();
    }

    // Games and engines pay back the share of their cost that hasn't been worked off.
    void GUI_Wirklich_Gameprojekt_abbrechen(Word word) {
        roomScript& room = *SelectedRoom();
        const auto unspent = [](int cost, double percent) {
            return std::max<int64_t>(int64_t(cost - cost / 100 * percent), 0);
        };
        const int64_t refund = room.eS_   ? unspent(room.eS_->devKosten, room.eS_->GetFortschritt())
                               : room.gS_ ? unspent(room.gS_->devKosten, room.gS_->GetFortschritt())
                                          : 0;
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

    // The choice itself is made on the buttons over the rooms.
    void GUI_ChooseRoom(Word word) {
        if (word == "CANCEL") Back();
    }
};

using enum MenuState::Named;
using Q = roomQuestions;
static const auto known =
    family<Q>()
        .dialog<&Q::GUI_RoomName, &Q::GUI_RoomName_Init>({{renameRoom}})
        .dialog<&Q::GUI_Wirklich_Room_entfernen>({{demolishRoom}})
        .dialog<&Q::GUI_Wirklich_Gameprojekt_abbrechen>({{cancelProject}})
        .dialog<&Q::GUI_Wirklich_Auftragsspiel_abbrechen>({{cancelContractGame}})
        .dialog<&Q::GUI_ChooseRoom>(
            {{movingJob}, {choosingSupported}, {choosingCoordinated}, {sendingToRoom, staffInRoom}});
