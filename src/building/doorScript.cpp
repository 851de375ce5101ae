/*
 * Swings the doors of rooms and cubicles at the speed of the game. Approach sets `wanted_` on the
 * room doors near a place, and each door's step counts it down and shuts the door once it is used
 * up. Cubicle doors follow `occupied` of the piece they hang in.
 */
#include "building/doorScript.hpp"
#include "building/floorPlan.hpp"
#include "building/objectScript.hpp"
#include "company/mainScript.hpp"
#include "engine/view/modelView.hpp"

static const auto knownDoor = component<doorAnimScript>();
static const auto knownCubicle = component<doorWCScript>();

void SwingingDoor::Swing(bool open, std::string_view clip) {
    constexpr float length = 0.2f; // of the clips
    if (open == isOpen && speed_ == mS_->gameSpeed) return;
    ModelView& view = *object().get<ModelView>();
    speed_ = mS_->gameSpeed;
    const float speed = float(open ? speed_ : -speed_);
    // Opening and closing share one clip: closing plays it backwards from its end. If only the
    // game's speed has changed, the running clip gets the new speed and isn't started again.
    if (std::exchange(isOpen, open) != open)
        view.play(clip, speed, open ? 0 : length);
    else
        view.speed(speed);
}

void doorAnimScript::Approach(const glm::vec3& place) {
    constexpr float range = 1.5f, linger = 0.25f;
    Main<floorPlan> plan;
    // A range of 1.5 is less than two cells, so the eight neighbours are enough.
    Cells{CellOf(place), CellOf(place)}.grown(1).each([&](glm::ivec2 cell) {
        if (!plan->at(cell).doors || glm::distance(place, PlaceOf(cell)) >= range) return;
        if (const Ref<Object> door = plan->DoorAt(cell)) door->get<doorAnimScript>()->wanted_ = linger;
    });
}

void doorAnimScript::StandOut(bool on) {
    object().get<ModelView>()->tint({1, 0.85f, 0.3f, on ? 0.45f : 0});
}

void doorAnimScript::start() {
    Main<floorPlan>()->DoorAt(CellOf(object().worldPosition())) = object();
}

void doorAnimScript::step(float seconds) {
    // Stands still while the game is paused or a menu is open, so an open door doesn't shut then.
    if (Main<mainScript> mS_; mS_->gameSpeed > 0 && mS_->menuState == MenuState::none) wanted_ -= seconds;
    Swing(wanted_ > 0, "door");
}

void doorWCScript::step(float) {
    Swing(!object().above<objectScript>()->occupied, "doorWC");
}
