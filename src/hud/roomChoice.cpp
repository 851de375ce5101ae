/*
 * Ties each menu state in which the player picks another room to a line colour, a test for the
 * candidate room and the call that carries the choice out. OpenChoice finds the entry by the
 * current menuState, and MayBeChosen runs its test against the selected room. The table is
 * constant, so leaving the menu state is enough to end a choice.
 */
#include "hud/roomChoice.hpp"
#include "company/hue.hpp"
#include "company/mainScript.hpp"
#include "company/states/rooms.hpp"
#include "company/states/staff.hpp"
#include "rooms/roomScript.hpp"
#include <algorithm>

namespace {

using Room = const roomScript&;
bool SeatsStaff(Room room, Room) {
    return room.TakesStaff() && room.typ != RoomType::office;
}
bool IsAlike(Room room, Room selected) {
    return room.typ == selected.typ && room.ID != selected.ID;
}
// An idle room has nothing to be helped with, and one that is itself supporting another is passed
// over.
bool NeedsHelp(Room room, Room selected) {
    return IsAlike(room, selected) && room.IsOnWork() && room.suppDev == -1;
}

constexpr RoomChoice choices[] = {
    {MenuState::sendingToRoom, Hue::toRoom, SeatsStaff,
     [](roomScript& room, roomScript& selected) { room.RoomZuweisen(selected.ID); }},
    {MenuState::movingJob, Hue::toRoom, IsAlike,
     [](roomScript& room, roomScript& selected) { room.TauscheArbeitMitRoom(selected); }},
    {MenuState::choosingSupported, Hue::support, NeedsHelp,
     [](roomScript& room, roomScript& selected) { room.SupportDevelopment(selected); }},
    {MenuState::choosingCoordinated, Hue::coordination, SeatsStaff,
     [](roomScript& room, roomScript& selected) { room.Koordinieren(selected); }},
};

} // namespace

const RoomChoice* OpenChoice() {
    const auto* found = std::ranges::find(choices, Main<mainScript>()->menuState, &RoomChoice::state);
    return found == std::end(choices) ? nullptr : found;
}

bool MayBeChosen(const roomScript& room) {
    const RoomChoice* choice = OpenChoice();
    const Ref<roomScript> selected = SelectedRoom();
    return choice && selected && choice->suits(room, *selected);
}
