/*
 * Runs an employee through each frame and settles its pay, sickness and dismissal. A frame first
 * brings mood and room up to date, then works off the game time, then decides whether the figure
 * is seen, and only for somebody who stands on the floor looks after desk and KI. While a dialog
 * is open, work, needs and KI rest, but falling and the search for a desk in its own room go on.
 */
#include "staff/characterScript.hpp"
#include "company/chance.hpp"
#include "company/hue.hpp"
#include "company/mainScript.hpp"
#include "company/states/building.hpp"
#include "engine/view/camera.hpp"
#include "engine/view/lines.hpp"
#include "games/gameScript.hpp"
#include "interface/overWorld.hpp"
#include "rooms/roomScript.hpp"
#include "staff/overlays.hpp"
#include "staff/pathfindScript.hpp"

using C = characterScript;
static const auto known = component<C>().data<&C::ID, &C::slot, &C::female, &C::fotoSprite>();

// People would only be in the way of whoever builds and furnishes.
static bool HidesStaff(int state) {
    using namespace MenuState;
    constexpr int building[] = {roomCatalogue,  drawingRoom,        placingDoor,
                                resizingRoom,   placingResizedDoor, furnitureCatalogue,
                                furnitureItems, placingObject,      movingObject};
    return std::ranges::count(building, state) > 0;
}

void characterScript::made() {
    // Fetched here and not in start: Einstellen picks up a new employee before it has started, and
    // ChangeRoom needs the pathfinder.
    pfS_ = object().get<pathfindScript>();
    gfx = object().child("GFX");
}

void characterScript::start() {
    object().rename(prefix, ID);
    object().turn({0, 225, 0}); // towards the player
    for (Skill skill : skillFields)
        this->*skill = std::max(this->*skill, 10.0f);
    // Those who were loaded together don't all look round at once.
    kiTimer = kiInterval * float(ID % 100) / 100;
    if (mS_->InBuilding()) ShowIconsOver(*this);
}

void characterScript::step(float seconds) {
    const bool noDialog = mS_->menuState == MenuState::none;
    if (noDialog && ID != player) unzufrieden = mS_->roomQualitaet < verlangt;
    FindRoom();
    if (noDialog && !HasWork()) arbeitsfortschritt = 0; // after a break the next work point is begun anew
    // Game speed repeats the unit instead of stretching it: at speed 3 a frame of 0.02 seconds
    // counts as three units of 0.02, and Works is asked anew before each. At speed 0 nothing
    // advances.
    for (int unit = 0; noDialog && unit < mS_->gameSpeed; ++unit) {
        if (Works()) Work(seconds);
        Update_Beduerfnisse(seconds);
    }

    gfx->activate(noDialog || !HidesStaff(mS_->menuState));
    // A hidden figure counts as not seen, which also hides its icons and the money flying from it.
    seen = gfx->activeSelf() && PixelOf(object().position());
    if (showGrabGUI && rS_) DrawConnection();
    // FollowPointer places whoever is carried, so neither falling nor a desk may interfere.
    if (grabbed) return;
    // PlaceObject lets go at a height of 2, so this lasts about 0.2 seconds. Until it has landed
    // it claims no desk.
    if (object().position().y > 0) return Fall(seconds);
    SucheMeinArbeitsplatz();
    if (noDialog) KI(seconds);
}

void characterScript::Fall(float seconds) {
    constexpr float fallingSpeed = 10;
    const glm::vec3 at = object().position();
    // Stops at exactly 0, which ends the fall for the test in step.
    object().place({at.x, std::max(at.y - fallingSpeed * seconds, 0.f), at.z});
}

// A line to its room, unless that is plain to see.
void characterScript::DrawConnection() const {
    constexpr float shortest = 60; // pixels
    const auto pixel = [](const glm::vec3& place) { return glm::vec2(Camera::current()->project(place)); };
    // Measured on the screen, so the same distance in the building may draw a line from nearby and
    // none from afar.
    if (glm::distance(pixel(object().position()), pixel(rS_->Centre())) > shortest)
        WorldLine{.from = object().position(),
                  .to = rS_->Centre(),
                  .color = mS_->colors.at(Hue::fromEmployee),
                  .running = 2 * float(world().seconds())}
            .draw();
}

std::string characterScript::NameWithGroup() const {
    return group > 0 ? "(" + std::to_string(group) + ") " + characterName : characterName;
}

// ---- The calendar

void characterScript::CalcGehalt() {
    gehalt = GetSalary();
}

void characterScript::Gehalt() {
    if (ID == player) return;
    mS_->AddMoney(AusgabenPersonal, gehalt);
    if (seen) mS_->CreateFlyingMoney(object().position(), gehalt);
    // Whoever works on a game adds to what it has cost.
    if (!isOnWork || !rS_) return;
    if (const Ref<gameScript> game = rS_->JobAs<gameScript>()) game->devKosten += gehalt;
}

// Once in 400 weeks; each first-aid cabinet adds a hundred.
void characterScript::UpdateKrank() {
    // Nobody falls ill again while sick, nor in the week in which the last one runs out. With two
    // cabinets the odds are 1 in 600. A `schwierigkeit` of 2 gives 1 to 7 weeks, as the upper
    // bound of Rnd is excluded.
    if (krank > 0)
        --krank;
    else if (Rnd(0, 100 * mS_->amountArztSchrank + 400) == 1)
        krank = Rnd(1, mS_->schwierigkeit + 6);
}

void characterScript::UpdateSprechblase() {
    if (!mS_->mitarbeiterSprechblasen && world().effects.whole(0, 50) == 1) LetSpeak(*this);
}

void characterScript::Fire() {
    if (ID == player) return;
    mS_->AddMoney(AusgabenPersonal, gehalt);
    // Gives the desk back and has the room count its staff again; otherwise the desk would keep
    // the ID of somebody who is gone.
    ChangeRoom(0);
    object().destroy();
}
