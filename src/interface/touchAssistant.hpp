#pragma once
#include "engine/scene/component.hpp"

// Recognises what two fingers do: move, turn or pinch. One contact is one of these until a finger leaves the
// screen. There is one assistant, on the object "TouchAssistant", and it outlives the scenes.
class TouchAssistant : public Component {
public:
    static constexpr int place = -15; // after the clock, before the camera

    // How far the fingers must go before it counts, in centimetres and degrees.
    float MovementThrashold = 1, RotationThreshold = 2, MinimumDistanceForRotation = 2, PinchThreshold = 1;

    // In this frame; nothing unless it is that kind of gesture.
    glm::vec2
    GetDeltaMovement() const;    // of the middle between the fingers, in hundredths of a 1920 × 1080 screen
    float GetDeltaPinch() const; // above 0 while the fingers part
    float GetDeltaAngle() const; // degrees, counter-clockwise

    void made() override;
    void step(float seconds) override;

private:
    enum Gesture { None, Moving, Rotating, Pinching };
    struct Contact {
        glm::vec2 one{0}, other{0};
        glm::vec2 centre() const { return (one + other) * 0.5f; }
        glm::vec2 between() const { return other - one; }
        float distance() const { return glm::max(glm::length(between()), 1.f); }
    };
    void recognise(const Contact& now);

    Gesture gesture_ = None;
    bool touching_ = false;
    Contact first_, last_; // where the contact began, and where it was in the last frame
    glm::vec2 deltaCentre_{0};
    float deltaAngle_ = 0, deltaRelativeDistance_ = 0;
};
