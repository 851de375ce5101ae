/*
 * Asks the questions about a selected room and carries out the answer: renaming or demolishing it,
 * switching its servers off, or giving up its job. Most handlers fill in their page whenever they
 * are called and act only on the word "JA", so the figures shown come from the same state that the
 * action uses. Where the room or its job may have vanished in the meantime, the handler closes the
 * dialog instead.
 */
#include "company/states/rooms.hpp"
#include "building/construction.hpp"
#include "building/objectScript.hpp"
#include "company/states/staff.hpp"
#include "dialogs/family.hpp"
#include "dialogs/thingRows.hpp"
#include "games/gameScript.hpp"
#include "games/orders.hpp"
#include "hud/roomChoice.hpp"
#include "rooms/roomScript.hpp"

// The questions that a room's options lead to.
class roomQuestions : public Family {
public:
    void GUI_RoomName_Init() { Page()["Name"].text(SelectedRoom()->ShownName()); }

    void GUI_RoomName(Word word) {
        if (word == "JA") SelectedRoom()->Rename(Page()["Name"].text());
    }

    void GUI_Wirklich_Room_entfernen(Word word) {
        if (!SelectedRoom()) return Close();
        roomScript& room = *SelectedRoom();
        int64_t refund = 0;
        // The list can hold references to pieces that no longer exist, and these add nothing to
        // the refund.
        for (const Ref<objectScript>& piece : room.objectScripts)
            refund += piece ? piece->ResaleValue() : 0;
        Page()["Picture"].picture(mS_->spriteRooms[room.typ]);
        Page()["Name"].text(room.ShownName());
        Page()["Refund"].text(Dollars(refund));
        ShowOnlinePlayers(Page(), room.serverVerbraucht);
        if (word != "JA") return;
        mS_->AddMoney(UmsatzSonstiges, refund);
        // Refund and particles come before the demolition because they still need the room's
        // furniture, size and position.
        mS_->run(mS_->CO_CreateAbreissePartikel(room.sizeX, room.sizeZ, room.posX, room.posZ));
        RoomAbreissen(room);
    }

    void AskToSwitchOff(Word word) {
        if (!SelectedRoom()) return Close();
        Page()["Name"].text(SelectedRoom()->ShownName());
        ShowOnlinePlayers(Page(), SelectedRoom()->serverVerbraucht);
        if (word == "JA") SelectedRoom()->serverOffline = true;
    }

    void GUI_Wirklich_Gameprojekt_abbrechen(Word word) {
        if (!SelectedRoom() || !SelectedRoom()->job) return Close();
        const roomScript& room = *SelectedRoom();
        // An ID of -1 means none. The engine is tested first in the question below, and a job that
        // is neither engine nor game is called an update.
        const bool game = room.workID != -1, engine = room.engineID != -1;
        Page()["Question"].text(Caption(engine ? "Cancel this engine project? The work done so far is lost."
                                        : game ? "Cancel this game project? The work done so far is lost."
                                               : "Cancel this update? The work done so far is lost."));
        // Null if the job isn't a game, in which case the note about the licence stays hidden.
        const Ref<gameScript> licensed = room.JobAs<gameScript>();
        Page()["Licence"].show(licensed && licensed->lizenz >= 0 && !licensed->mmoAddon);
        // For an update the money is hidden, though the refund is still filled in below.
        Page()["Money"].show(engine || game);
        Page()["Refund"].text(Dollars(room.job->Refund()));
        if (word == "JA") room.job->Cancel();
    }

    void GUI_Wirklich_Auftragsspiel_abbrechen(Word word) {
        // A missing room and a job that isn't a game both end up as null, so one test covers them.
        const Ref<gameScript> game = SelectedRoom() ? SelectedRoom()->JobAs<gameScript>() : nullptr;
        if (!game) return Close();
        Page()["Name"].text(game->gameName);
        Page()["Penalty"].text(Dollars(PenaltyForGivingUp(*game)));
        if (word == "JA") GiveUp(*game);
    }

    // The choice itself is made on the buttons over the rooms.
    void ShowChoice() {
        bool any = false;
        for (const roomScript& room : Rooms())
            any |= MayBeChosen(room);
        // Exactly one of the two is visible: the advice if at least one room may be chosen,
        // otherwise the note that there is none.
        Page()["Advice"].show(any);
        Page()["No Room"].show(!any);
    }
};

using namespace MenuState;
using Q = roomQuestions;
// One list method serves four states, since what can be chosen is decided by MayBeChosen() and not
// here.
static const auto known =
    family<Q>()
        .question<&Q::GUI_RoomName, &Q::GUI_RoomName_Init>({{renameRoom}})
        .question<&Q::GUI_Wirklich_Room_entfernen>({{demolishRoom}})
        .question<&Q::AskToSwitchOff>({{switchServersOff}})
        .question<&Q::GUI_Wirklich_Gameprojekt_abbrechen>({{cancelProject}})
        .question<&Q::GUI_Wirklich_Auftragsspiel_abbrechen>({{cancelContractGame}})
        .list<&Q::ShowChoice>(
            {{movingJob}, {choosingSupported}, {choosingCoordinated}, {sendingToRoom, staffInRoom}});
