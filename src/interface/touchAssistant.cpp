/*
 * Compares the first two touches with those of the last frame and of the contact's beginning. Each
 * step first works the on-screen control, if it is in use, and then stores the deltas; the getters
 * give them out only while their own gesture is the recognised one.
 */
#include "interface/touchAssistant.hpp"
#include "engine/input/input.hpp"
#include "engine/input/screen.hpp"
#include "engine/scene/world.hpp"
#include <cmath>

using T = TouchAssistant;
static const auto known =
    component<T>()
        .data<&T::MovementThrashold, &T::RotationThreshold, &T::MinimumDistanceForRotation,
              &T::PinchThreshold, &T::Widget, &T::UnlockTime, &T::canvas, &T::ControlButton, &T::ControlPanel,
              &T::TouchPanel, &T::cursor, &T::rotateLeft, &T::rotateRight, &T::slider>();

static float Dots(float centimetres) {
    return centimetres * screen().dotsPerInch / 2.54f;
}

// Each scene may bring one; the first stays.
void TouchAssistant::made() {
    // The lookup by name yields one object; an assistant on any other destroys itself.
    if (world().find("TouchAssistant") == &object())
        object().staysOnLoad = true;
    else
        object().destroy();
}

glm::vec2 TouchAssistant::GetDeltaMovement() const {
    return gesture_ == Moving ? deltaCentre_ : glm::vec2(0);
}

float TouchAssistant::GetDeltaPinch() const {
    return gesture_ == Pinching ? deltaRelativeDistance_ : 0;
}

float TouchAssistant::GetDeltaAngle() const {
    return gesture_ == Rotating ? deltaAngle_ : 0;
}

// Fingers that began 200 apart and are now 300 apart give 1.5.
float TouchAssistant::GetPinchValue() const {
    return gesture_ == Pinching ? last_.distance() / first_.distance() : 1;
}

void TouchAssistant::step(float seconds) {
    if (canvas) canvas->show(Widget);
    if (Widget) workControl(seconds);
    followFingers();
}

void TouchAssistant::followFingers() {
    const auto& touches = input().touches();
    if (touches.size() < 2) {
        // The next contact of two fingers then sets first_ anew.
        touching_ = false;
        gesture_ = None;
        deltaAngle_ = 0;
        return;
    }
    // Brings positions to a 1920 × 1080 screen, so that a swipe over half the width counts 960 at
    // any resolution.
    const glm::vec2 scale = glm::vec2(1920, 1080) / glm::vec2(screen().width, screen().height);
    const Contact now{touches[0].position * scale, touches[1].position * scale};
    // In the first frame all three contacts are equal, so no delta jumps.
    if (!touching_) first_ = last_ = now;
    touching_ = true;

    deltaCentre_ = (now.centre() - last_.centre()) / 100.f;
    // Measured against the beginning: from 210 to 220 after a start at 200 gives 0.05. distance()
    // is at least 1, so this never divides by zero.
    deltaRelativeDistance_ = (now.distance() - last_.distance()) / first_.distance();
    const glm::vec2 a = last_.between(), b = now.between();
    // Between fingers that nearly touch, the angle is mostly their trembling.
    if (now.distance() >= Dots(MinimumDistanceForRotation))
        deltaAngle_ = glm::degrees(std::atan2(a.x * b.y - a.y * b.x, glm::dot(a, b)));
    // Once recognised, a gesture stays until fewer than two fingers are left.
    if (gesture_ == None) recognise(now);
    last_ = now;
}

// The order decides when several thresholds are passed at once: moving goes before rotating, and
// rotating before pinching.
void TouchAssistant::recognise(const Contact& now) {
    if (glm::distance(first_.centre(), now.centre()) >= Dots(MovementThrashold))
        gesture_ = Moving;
    else if (std::abs(deltaAngle_) >= RotationThreshold)
        gesture_ = Rotating;
    else if (std::abs(first_.distance() - now.distance()) >= Dots(PinchThreshold))
        gesture_ = Pinching;
}
