#include "interface/touchAssistant.hpp"
#include "engine/input/input.hpp"
#include "engine/input/screen.hpp"
#include "engine/scene/world.hpp"
#include <cmath>

static const auto known =
    component<TouchAssistant>()
        .data<&TouchAssistant::MovementThrashold, &TouchAssistant::RotationThreshold,
              &TouchAssistant::MinimumDistanceForRotation, &TouchAssistant::PinchThreshold>();

// Each scene may bring one; the first stays.
void TouchAssistant::made() {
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

void TouchAssistant::step(float) {
    const auto& touches = input().touches();
    if (touches.size() < 2) {
        touching_ = false;
        gesture_ = None;
        return;
    }
    const glm::vec2 scale = glm::vec2(1920, 1080) / glm::vec2(screen().width, screen().height);
    const Contact now{touches[0].position * scale, touches[1].position * scale};
    if (!touching_) first_ = last_ = now;
    touching_ = true;

    deltaCentre_ = (now.centre() - last_.centre()) / 100.f;
    deltaRelativeDistance_ = (now.distance() - last_.distance()) / first_.distance();
    const glm::vec2 a = last_.between(), b = now.between();
    deltaAngle_ = glm::degrees(std::atan2(a.x * b.y - a.y * b.x, glm::dot(a, b)));
    if (gesture_ == None) recognise(now);
    last_ = now;
}

void TouchAssistant::recognise(const Contact& now) {
    const float centimetre = screen().dotsPerInch / 2.54f;
    if (glm::distance(first_.centre(), now.centre()) >= MovementThrashold * centimetre)
        gesture_ = Moving;
    else if (now.distance() >= MinimumDistanceForRotation * centimetre &&
             std::abs(deltaAngle_) >= RotationThreshold)
        gesture_ = Rotating;
    else if (std::abs(first_.distance() - now.distance()) >= PinchThreshold * centimetre)
        gesture_ = Pinching;
}
