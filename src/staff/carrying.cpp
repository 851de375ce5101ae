#include "building/floorPlan.hpp"
#include "company/mainScript.hpp"
#include "engine/input/input.hpp"
#include "engine/view/camera.hpp"
#include "staff/characterScript.hpp"

// An employee in the player's hand.

namespace {
constexpr float carryingHeight = 2;
} // namespace

void characterScript::PickUp() {
    ChangeRoom(0);
    grabbed = true;
    object().resize(glm::vec3(0.9f));
    object().turn({0, 225, 0});
    mS_->menuState = MenuState::carrying;
    mS_->mouseOff = true;
}

// The first hangs on the pointer, above all walls, and the next ones to its right and left.
void characterScript::FollowPointer(int nth) {
    constexpr int abreast = 7;
    const Ray ray = Camera::current()->ray(input().pointer());
    const glm::vec3 pointed = ray.from + ray.along * ((carryingHeight - ray.from.y) / ray.along.y);
    const glm::vec3 aside = glm::normalize(glm::cross(ray.along, glm::vec3(0, 1, 0))) * 0.7f;
    const int steps = (nth % abreast + 1) / 2;
    object().place(pointed + aside * float(nth % 2 ? -steps : steps));
}

void characterScript::PlaceObject(glm::ivec2 cell) {
    grabbed = false;
    object().resize(glm::vec3(1));
    object().place(PlaceOf(cell) + glm::vec3(0, carryingHeight, 0));
    mS_->PlaySound("SoundGrabChar");

    ChangeRoom(Main<floorPlan>()->at(cell).roomID);
    if (!rS_) return;
    roomIDmanuell = roomID;
}
