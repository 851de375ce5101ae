/*
 * Steers the camera over a building, one step a frame. While a goal is set, the step does nothing
 * but glide towards it. Otherwise it pans, zooms, measures the building if that is still to do,
 * and at last puts the camera back inside the limits. That order matters: panning along the tilted
 * picture also changes the height, which Limits sets right. The static functions reach the
 * component through the object "Camera" and do nothing without it.
 */
#include "interface/cameraScript.hpp"
#include "company/mainScript.hpp"
#include "company/states/building.hpp"
#include "engine/input/input.hpp"
#include "engine/input/screen.hpp"
#include "interface/controlsBridge.hpp"
#include "interface/overWorld.hpp"
#include "interface/touchAssistant.hpp"
#include <algorithm>
#include <cmath>

static const auto known = component<cameraScript>().data<&cameraScript::moveTo, &cameraScript::moveToBool>();

namespace {

// Among furniture the wheel turns the piece.
bool amongFurniture(int state) {
    return state == MenuState::furnitureItems || state == MenuState::placingObject ||
           state == MenuState::movingObject;
}

bool anyHeld(std::initializer_list<SDL_Keycode> keys) {
    return std::any_of(keys.begin(), keys.end(), [](SDL_Keycode key) { return input().held(key); });
}

} // namespace

void cameraScript::step(float seconds) {
    if (moveToBool) return Glide(seconds);
    Pan(seconds);
    Zoom(seconds);
    SetCameraLimits();
    Limits();
}

// Covers a fifth of the way, sixty times a second.
void cameraScript::Glide(float seconds) {
    glm::vec3 place = object().position();
    const glm::vec3 goal{moveTo.x, place.y, moveTo.z};
    // Measured before the move: the first frame that begins less than one unit away makes a last
    // step and ends the glide, a little short of the goal.
    moveToBool = glm::distance(place, goal) >= 1;
    // What is left of the way shrinks by time, not by frames: 0.8 of it after 1/60 second, 0.64
    // after 1/30.
    object().place(glm::mix(goal, place, std::pow(0.8f, 60 * seconds)));
}

void cameraScript::Pan(float seconds) {
    glm::vec2 push{0};
    if (MenuState::ShowsBuilding(mS_->menuState) || amongFurniture(mS_->menuState)) {
        // The pointer's y grows upwards, so the last row is the upper edge.
        const glm::vec2 pointer = input().pointer(), last{screen().width - 1, screen().height - 1};
        const bool edges = screen().fullscreen;
        push.x += anyHeld({SDLK_d, SDLK_RIGHT}) || (edges && pointer.x >= last.x);
        push.x -= anyHeld({SDLK_a, SDLK_LEFT}) || (edges && pointer.x < 1);
        push.y += anyHeld({SDLK_w, SDLK_UP}) || (edges && pointer.y >= last.y);
        push.y -= anyHeld({SDLK_s, SDLK_DOWN}) || (edges && pointer.y < 1);
    }
    // A push adds to the speed instead of setting it: at a scrollSpeed of 1, half a second gives
    // 10 units a second.
    speed_ += push * seconds * 20.f * mS_->scrollSpeed;
    // The building follows the fingers, so the camera goes the other way.
    if (Ref<Object> fingers = world().find("TouchAssistant"))
        speed_ -= 3.f * fingers->get<TouchAssistant>()->GetDeltaMovement();

    constexpr float fastest = 50;
    // Without a push, less than a hundredth of the speed is left after one second.
    const float swing = std::pow(0.92f, 60 * seconds);
    speed_ = glm::clamp(speed_, -fastest, fastest);
    for (int axis : {0, 1})
        if (push[axis] == 0) speed_[axis] *= swing;
    // The first two columns are the camera's own right and up, so a push follows the screen and
    // not the axes of the building.
    const glm::mat4& own = object().toWorld();
    object().place(object().position() + glm::vec3(own[0] * speed_.x + own[1] * speed_.y) * seconds);
}

void cameraScript::Zoom(float seconds) {
    if (ControlsBridge::IsPointerOverUIObject() || !MenuState::ShowsBuilding(mS_->menuState) ||
        amongFurniture(mS_->menuState))
        return;
    constexpr float byKey = 60, byFingers = 12; // a second; a notch of the wheel is 1
    // A notch counts fully however long the frame was. A held key is spread over time: 60 a second
    // is 1 in a frame of 1/60 second.
    const auto push = [seconds](bool notch, std::initializer_list<SDL_Keycode> keys) {
        return notch ? 1 : anyHeld(keys) ? byKey * seconds : 0;
    };
    float size = object().get<Camera>()->size;
    size += push(input().wheel() < 0, {SDLK_y, SDLK_PAGEDOWN});
    size -= push(input().wheel() > 0, {SDLK_x, SDLK_PAGEUP});
    if (Ref<Object> fingers = world().find("TouchAssistant")) {
        const float pinch = fingers->get<TouchAssistant>()->GetDeltaPinch();
        // Only the direction of the pinch counts, not its strength. From nearest to farthest takes
        // 20 / 12, about 1.7 seconds.
        size += (pinch > 0 ? byFingers : pinch < 0 ? -byFingers : 0) * seconds;
    }
    object().get<Camera>()->size = std::clamp(size, nearest, farthest);
}

void cameraScript::Limits() {
    const glm::vec3 place = object().position();
    const glm::vec2 wanted{place.x, place.z}, allowed = glm::clamp(wanted, lowest_, highest_);
    // Otherwise speed would pile up against the border and delay the way back.
    if (allowed != wanted) speed_ = glm::vec2(0);
    object().place({allowed.x, height, allowed.y});
    object().turn({50, 45, 0});
}

// Once, as soon as there are walls.
void cameraScript::SetCameraLimits() {
    // Both at zero means not measured yet. Until a wall exists, Limits therefore holds the camera
    // at x = 0, z = 0.
    if (lowest_ != glm::vec2(0) || highest_ != glm::vec2(0)) return;
    for (const Object& wall : world().tagged("Wall")) {
        const glm::vec2 at{wall.worldPosition().x, wall.worldPosition().z};
        // The lower side gets ten units more because the camera stands at smaller x and z than
        // what it shows. Both corners start from zero, so the origin stays within the limits.
        lowest_ = glm::min(lowest_, at - 10.f);
        highest_ = glm::max(highest_, at);
    }
}

// Where the camera stands when a place is in the middle of the screen.
static glm::vec3 StandBefore(const glm::vec3& place) {
    // The same on both axes, to suit the turn of 45 degrees in Limits: for a place at x 20, z 30
    // the camera stands at 14, 24.
    constexpr float before = 6;
    return {place.x - before, cameraScript::height, place.z - before};
}

void cameraScript::GlideTo(const glm::vec3& place) {
    const Ref<Object> camera = world().find("Camera");
    if (!camera) return;
    camera->get<cameraScript>()->moveTo = StandBefore(place);
    camera->get<cameraScript>()->moveToBool = true;
}

void cameraScript::JumpTo(const glm::vec3& place) {
    if (const Ref<Object> camera = world().find("Camera")) camera->place(StandBefore(place));
}

bool cameraScript::ShowsWell(const glm::vec3& place) {
    const glm::vec2 size(screen().width, screen().height);
    // A place without a pixel counts as the corner 0, 0, which is 0.5 from the middle and so
    // fails. At a width of 1920, x passes from 384 to 1536.
    const glm::vec2 fromMiddle = glm::abs(PixelOf(place).value_or(glm::vec2(0)) / size - 0.5f);
    return std::max(fromMiddle.x, fromMiddle.y) <= 0.3f;
}
