/*
 * Plays short stretches of the game through its own buttons and clicks, and hands back the room,
 * object or employee that came of them. Most moves first stand still behind an Unhurried guard,
 * which sets the speed to 0 and closes dialogs. The presses report no result, so a new room or
 * employee is looked up in the world afterwards. Moves that can't go on either throw or log a
 * problem.
 */
#include "robot/moves.hpp"
#include "building/buildObjectScript.hpp"
#include "building/buildRoomScript.hpp"
#include "building/construction.hpp"
#include "company/states/messages.hpp"
#include "engine/log.hpp"
#include "hud/roomButton.hpp"
#include "robot/press.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"
#include "text/textScript.hpp"

namespace {
// Takes the last one that the world lists, so it relies on new components being listed after older
// ones. Call it right after the move that makes one.
template <class T> T& Newest() {
    T* last = nullptr;
    for (T& one : world().all<T>())
        last = &one;
    return *Ref<T>(last);
}

// Spare rounds cost nothing, as closeDialog() returns at once when no dialog is open. The short
// wait gives late news the time to show up, and then it all starts over.
void CloseAll(RobotPlayer& player) {
    for (int i = 0; i < 10; ++i)
        player.closeDialog();
    player.wait(0.06f);
    if (player.mS->menuState == MenuState::unlocked) CloseAll(player); // these come at any moment
}

// Holds the calendar, so that no news get in the way.
struct Unhurried {
    // The speed is put aside before CloseAll runs, since closing dialogs lets frames pass. Guards
    // may be nested: an inner one saves 0 and puts back 0, and the outermost brings back the real
    // speed, even after an exception.
    explicit Unhurried(RobotPlayer& player)
        : player(player), speed(std::exchange(player.mS->gameSpeedOrg, 0)) {
        CloseAll(player);
    }
    ~Unhurried() { player.mS->gameSpeedOrg = speed; }
    RobotPlayer& player;
    int speed;
};

// On the first cell of the room that takes them, from its middle on.
void PutDown(RobotPlayer& player, const roomScript& room) {
    player.click(room.Centre());
    // Once a cell has taken the load the state is no longer carrying, so the remaining cells are
    // passed over.
    CellsOf(room).each([&](glm::ivec2 cell) {
        if (player.mS->menuState == MenuState::carrying) player.click(PlaceOf(cell));
    });
}
} // namespace

roomScript& BuildRoom(RobotPlayer& player, int typ, const Cells& cells, int quality) {
    const Unhurried calmly(player);
    player.press("RAUM");
    if (player.widget("Furnish").checked() != (quality >= 0)) player.press("Furnish");
    // Goes one step per press: from 0 to 2 it takes PLUS twice. The quality must be one that these
    // buttons reach, as nothing but equality ends the loop.
    while (quality >= 0 && Main<buildRoomScript>()->autoBuildQuali != quality)
        player.press(Main<buildRoomScript>()->autoBuildQuali < quality ? "PLUS" : "MINUS");
    player.press(Main<textScript>()->rooms[typ]);
    player.drag(PlaceOf(cells.low), PlaceOf(cells.high));
    player.press("JA");
    // The door goes one cell to the right of the low corner: for a low of (3, 5) the click falls
    // on (4, 5).
    player.click(PlaceOf({cells.low.x + 1, cells.low.y}));
    roomScript& room = Newest<roomScript>();
    // Had the room been refused, Newest would give some older room or one not yet placed; this
    // check tells them apart.
    if (!room.placed || room.typ != typ)
        throw std::runtime_error("the robot couldn't build " + Main<textScript>()->rooms[typ]);
    return room;
}

Ref<objectScript> Buy(RobotPlayer& player, int kind, glm::ivec2 cell) {
    const Unhurried calmly(player);
    player.press("OBJEKTE");
    player.pressRow(0);
    // Kinds count from 1 and the texts from 0, so kind 1 is objects[0].
    player.press(Main<textScript>()->objects[kind - 1]);
    player.click(PlaceOf(cell));
    // Fetched between the two clicks, so that it names this piece, whatever the builder holds
    // after the second.
    Ref<objectScript> piece = Main<buildObjectScript>()->oS_;
    player.click(PlaceOf(cell));
    CloseAll(player);
    return piece;
}

characterScript& Hire(RobotPlayer& player, const roomScript& room, const std::string& trade) {
    const Unhurried calmly(player);
    player.pressAll({"PERSONAL", "EINSTELLEN"});
    player.press(trade);
    player.pressRow(0, "Tick");
    player.press("EINSTELLEN");
    PutDown(player, room);
    CloseAll(player);
    return Newest<characterScript>();
}

void Carry(RobotPlayer& player, characterScript& employee, const roomScript& room) {
    const Unhurried calmly(player);
    player.pressAll({"PERSONAL", "ANSICHT"});
    player.press(employee.NameWithGroup());
    player.press("SELECT");
    PutDown(player, room);
}

void MoveTo(RobotPlayer& player, int property) {
    CloseAll(player);
    player.press("IMMOBILIE");
    player.pressRow(size_t(property));
    player.press("JA");
    player.untilLoaded();
}

roomScript& RoomOf(int typ, int number) {
    // The number falls only at rooms that pass the tests before it. With 1, the first match makes
    // it 0 and the second is returned.
    for (roomScript& room : Rooms())
        if (room.typ == typ && room.ID != roomScript::bossOffice && number-- == 0) return room;
    throw std::runtime_error("the company lacks a room: " + Main<textScript>()->rooms[typ]);
}

void PressOver(RobotPlayer& player, const roomScript& room, const std::string& button) {
    player.point(room.Centre());
    if (player.mS->menuState == MenuState::unlocked) player.closeDialog(); // these come at any moment
    bool pressed = false;
    // The buttons of all rooms share one canvas, so each is matched by the room it belongs to.
    player.mS->CanvasRoomButtons_->object().each<roomButton>([&](roomButton& over) {
        if (over.rS_ == &room) pressed = over.object().get<Widget>()->part(button).press();
    });
    if (!pressed) logProblem("the robot can't press " + button + " over " + room.ShownName());
    player.wait(0.2f);
}

void OpenOptions(RobotPlayer& player, const roomScript& room) {
    const Unhurried calmly(player);
    if (!room.showOptions) PressOver(player, room, "Open");
}

void ChooseOption(RobotPlayer& player, const roomScript& room, const std::string& word) {
    for (int tries = 0; tries < 3; ++tries) { // news may get in between
        // The guard inside OpenOptions has ended when it returns, so the clock may run again
        // before the press.
        OpenOptions(player, room);
        if (press(*world().find("Room Options"), word)) return player.wait(0.3f);
    }
    logProblem(room.ShownName() + " has no option " + word);
}
