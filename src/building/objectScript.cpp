/*
 * Keeps a piece of furniture in step with the world around it: its cell, its room's list, its
 * looks, its running costs and its saved form. Bought and loaded pieces come in through
 * SetObjectAtLoading, fixtures of the building through start, and both end in FindRoomScript,
 * which ties the piece to its room. TurnTo relies on that room being known. The functions at the
 * end stop or resume moving parts for one piece or for all that bear the bought pieces' tag.
 */
#include "building/objectScript.hpp"
#include "building/buildObjectScript.hpp"
#include "building/doorScript.hpp"
#include "building/floorPlan.hpp"
#include "building/walkwaysScript.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "engine/view/highlight.hpp"
#include "engine/view/modelView.hpp"
#include "interface/overWorld.hpp"
#include "interface/rotateScript.hpp"
#include "interface/tvScript.hpp"
#include "record/record.hpp"
#include "rooms/roomScript.hpp"
#include "text/textScript.hpp"

namespace {

using O = objectScript;
const auto known =
    component<O>()
        .data<&O::ID, &O::typ, &O::selObj, &O::roomID, &O::price, &O::unlocks, &O::quality, &O::bonusSpeed,
              &O::capacity, &O::upkeep>()
        .data<&O::onlyOnWall, &O::onWallFlach, &O::onFloor, &O::footprint, &O::solid>()
        .data<&O::isDesk, &O::isArzt, &O::isArcade, &O::isProduktion, &O::isServer, &O::isLagerplatz,
              &O::isHeizung, &O::isVentilator, &O::isTrash, &O::isPflanze, &O::isFeuerloescher, &O::isDrink,
              &O::isSessel, &O::isSchrankHigh, &O::isSchrankLow, &O::isFreezer, &O::isWC, &O::isSnack,
              &O::isMusic, &O::isKopierer>();

// Older files hold right angles that are a degree off.
int Snapped(int rot) {
    // For example, 89 becomes 90 and 359 becomes 360, which wraps to 0. An angle of 50 is 40 off
    // the nearest right angle and stays 50.
    const int square = (rot + 45) / 90 * 90;
    return (std::abs(rot - square) <= 1 ? square : rot) % 360;
}

void Restore(O& piece) {
    piece.workerID = -1; // everybody looks for a desk anew
    // Derived from the kind again, whatever number the file held.
    piece.selObj = piece.typ - 1;
    piece.SetObjectAtLoading(piece.posX, piece.posZ, float(Snapped(piece.rot)), piece.roomID);
}

constexpr int lastCell = floorPlan::size - 1;
// The kind picks the template that a piece is made from, so it must lie between 1 and Kinds().
// Cells are held to the floor plan's size, as they are used to look things up there.
const auto saved = records<O>()
                       .turn(RecordFamily::furniture)
                       .packed("objekt_anzahl", "obj_")
                       .ints<&O::ID, &O::roomID, Within{&O::typ, 1, [] { return O::Kinds(); }},
                             Within{&O::posX, 0, lastCell}, Within{&O::posZ, 0, lastCell},
                             Clamped{&O::rot, 0, 360}, &O::workerID, &O::selObj>(8)
                       .floats<Clamped{&O::arbeitsfortschritt, 0, 100}>(1)
                       .make([](const O& stored) { return &Main<buildObjectScript>()->Make(stored.typ); })
                       .finish(Restore);

} // namespace

int objectScript::Kinds() {
    return Main<textScript>()->objects.size();
}

// What comes with the building files itself.
void objectScript::start() {
    // Other pieces get their cell and room from SetObjectAtLoading, and count as not placed until
    // then.
    if (object().tag() != Name(tagBuiltIn)) return;
    const glm::ivec2 cell = CellOf(object().position());
    posX = cell.x;
    posZ = cell.y;
    placed = true;
    FindRoomScript();
}

void objectScript::SetObjectAtLoading(int x, int z, float rotation, int room) {
    // An ID that another piece already answers to is replaced too, because objects are found by
    // prefix and ID.
    if (ID <= 0 || world().find<objectScript>(ID)) ID = FreeID(prefix, 9999999);
    object().rename(prefix, ID);
    object().place(PlaceOf({x, z}));
    posX = x;
    posZ = z;
    roomID = room;
    placed = true;
    // Must come before the turn, which asks the room whether the piece hangs on a low wall.
    FindRoomScript();
    TurnTo(int(rotation));
    StandOut(false);
    SetAnimationsForObject(object());
    object().each<ModelView>([this](ModelView& view) {
        // Light cones are shown while it rains.
        if (view.object().tag() == Name("lightCone")) view.enable(mS_->rain);
    });
    // The path grid is merely marked as outdated here, so placing many pieces in a row doesn't
    // rebuild it for each.
    Main<walkwaysScript>()->Rescan();
}

// It belongs to its room from now on, and goes when that is torn down.
void objectScript::FindRoomScript() {
    rS_ = world().find<roomScript>(roomID);
    // Without such a room the piece stays where it is in the scene and is listed nowhere.
    if (!rS_) return;
    // References to pieces that are gone are dropped whenever one is added, so the list doesn't
    // fill up with them.
    std::erase_if(rS_->objectScripts, [](const Ref<objectScript>& piece) { return !piece; });
    rS_->objectScripts.emplace_back(*this);
    object().moveTo(&rS_->object());
}

// The walls of a room that the camera looks over are low, and so is what hangs on them.
void objectScript::TurnTo(int rotation) {
    rot = rotation;
    object().turn({0, rot, 0});
    // These are the angles that RotationAtWall gives for sides 0 and 1. Without a room nothing is
    // lowered.
    const bool low = onWallFlach && rS_ && (rot == 90 || rot == 180);
    object().child("GFX")->place({0, low ? -0.8f : 0, 0});
}

void objectScript::StandOut(bool on) const {
    // Just the child with the looks changes its layer, not the piece itself.
    setLayer(*object().child("GFX"), on ? Highlight::layer : layer);
}

void objectScript::Monatskosten_Objekte() {
    // A server that is offline costs nothing, nor does a piece without a room.
    if (!rS_ || upkeep == 0 || (isServer && rS_->serverOffline)) return;
    // With `strom` above 0 a server costs double: an upkeep of 50 becomes 100. Other machines keep
    // their plain upkeep.
    const int cost = isServer && mS_->strom > 0 ? 2 * upkeep : upkeep;
    mS_->AddMoney(isServer ? AusgabenServer : AusgabenProduktion, cost);
    if (PixelOf(object().position())) mS_->CreateFlyingMoney(object().position(), cost);
}

bool objectScript::RenderGUI() const {
    // An arcade counts while somebody uses it, even in a paused game; a machine needs the game to
    // run. Either must lie within the view.
    return ((isArcade && inUse) || (playAnim && mS_->gameSpeed > 0)) && PixelOf(object().position());
}

void SetAnimationsForObject(Object& piece) {
    Main<mainScript> mS_;
    const bool still = mS_->disableObjectAnimation || mS_->gameSpeed == 0;
    piece.each<rotateScript>([still](rotateScript& turning) { turning.deaktiviert = still; });
    piece.each<tvScript>([still](tvScript& television) { television.deaktiviert = still; });
    piece.each<ModelView>([still](ModelView& view) {
        if (!view.object().get<doorWCScript>()) view.speed(still ? 0 : 1); // that door has a pace of its own
    });
}

// Goes by the tag of bought pieces, so fixtures are not reached from here.
void SetAnimationsForObjects() {
    for (Object& piece : world().tagged(objectScript::tag))
        SetAnimationsForObject(piece);
}
