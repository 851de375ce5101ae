#include "building/floorPlan.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "engine/input/input.hpp"
#include "engine/view/camera.hpp"
#include "engine/view/highlight.hpp"
#include "interface/controlsBridge.hpp"
#include "interface/interfaceScript.hpp"
#include "interface/overWorld.hpp"
#include "interface/page.hpp"
#include "interface/tutorialScript.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"
#include "staff/neuesPersonalScript.hpp"

// An employee in the player's hand.

void characterScript::PickUp() {
    ChangeRoom(0);
    grabbed = true;
    object().layer = 0; // the pointer reaches past it
    object().resize(glm::vec3(0.9f));
    object().turn({0, 225, 0});
    mS_->menuState = MenuState::carrying;
    mS_->mouseOff = true;
    mS_->mbLeftUp = false; // the click that picks somebody up doesn't put them down as well
}

void characterScript::FollowPointer() {
    constexpr float beforeCamera = 10;
    object().place(Camera::current()->pointAt(input().pointer(), beforeCamera));
    if (mS_->mbLeftUp && !ControlsBridge::IsPointerOverUIObject()) PlaceObject();
}

void characterScript::PlaceObject() {
    constexpr float dropHeight = 2;
    const glm::ivec2 cell = CellOf(PointedFloor());
    const floorPlan::Cell& below = Main<floorPlan>()->at(cell);
    if (!below.floor) return;

    grabbed = false;
    object().layer = layer;
    object().resize(glm::vec3(1));
    object().place(PlaceOf(cell) + glm::vec3(0, dropHeight, 0));
    mS_->PlaySound("SoundGrabChar");
    Main<neuesPersonalScript>()->EndCarrying();

    const Ref<roomScript> room = world().find<roomScript>("ROOM_", below.roomID);
    if (!room || !room->TakesStaff()) return;
    ChangeRoom(roomIDmanuell = room->ID);
    Main<tutorialScript>()->Done(12);
}

void characterScript::GUI_Grab(int marked) {
    const bool alone = marked == 1 && (grabbed || showGrabGUI);
    if (const int wanted = alone ? Highlight::layer : 0; gfx->layer != wanted) setLayer(*gfx, wanted);
    if (!alone) {
        if (!grabbed) shownSince_ = world().seconds();
        return;
    }
    Main<interfaceScript> ifS_;
    Widget& card = ifS_->personal_Objects[0];
    const bool overBuilding = mS_->menuState == MenuState::none || mS_->menuState == MenuState::carrying;
    const bool shown = overBuilding && !mS_->showRoomOptions && world().seconds() - shownSince_ > 0.5;
    if (shown && !card.shown()) card.play("open");
    card.show(shown);
    if (!shown) return;

    ShowPerson(card, *this);
    Row(card)["Name"].text(NameWithGroup());
    Row(card)["Fire"].show(grabbed && ID != player);
    if (grabbed) Main<logicScript>()->cS_Entlassen_ = *this;
}
