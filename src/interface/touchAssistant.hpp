#pragma once
#include "engine/ui/widget.hpp"

// The pad of the on-screen control, which turns the place of a finger into two values from -1 to 1.
struct Axes {
    void SetHoriz(float value) { horiz = glm::clamp(value, -1.f, 1.f); }
    void SetVert(float value) { vert = glm::clamp(value, -1.f, 1.f); }
    void AxesUpdate(Widget& pad, Widget& cursor);

    float horiz = 0, vert = 0;
    bool was_controlling = false; // a finger went down on the pad, and may have slid off it since
};

// Recognises what two fingers do: move, turn or pinch. One contact is one of these until a finger leaves the
// screen. It also works the on-screen control (touchControl.cpp), if data switches that on. There is one
// assistant, on the object "TouchAssistant", and it outlives the scenes.
class TouchAssistant : public Component {
public:
    static constexpr int place = -15; // after the clock, before the camera

    // How far the fingers must go before it counts, in centimetres and degrees.
    float MovementThrashold = 1, RotationThreshold = 2, MinimumDistanceForRotation = 2, PinchThreshold = 1;

    // In this frame; nothing unless it is that kind of gesture. The movement is that of the middle between
    // the fingers, in hundredths of a 1920 × 1080 screen.
    glm::vec2 GetDeltaMovement() const;
    float GetDeltaPinch() const; // above 0 while the fingers part
    float GetDeltaAngle() const; // degrees, counter-clockwise
    float GetPinchValue() const; // their distance against that at the beginning; else 1

    // ---- The on-screen control: a button that opens a panel with a pad, two rotate buttons and a slider
    bool Widget = false;     // it is in use
    float UnlockTime = 0.2f; // seconds after which its button follows the finger
    Ref<::Widget> canvas, ControlButton, ControlPanel, TouchPanel, cursor, rotateLeft, rotateRight, slider;

    glm::vec2 GetAxes() const { return {axes_.horiz, axes_.vert}; }
    float PressingLeft() const { return pressingLeft_; }
    float PressingRight() const { return pressingRight_; }
    float SliderValue() const { return slider ? slider->value() : 0; }
    void Open() { ControlPanel->show(true); }
    void Close() { ControlPanel->show(false); }
    void ControlButtonPressed() { ControlPanel->shown() ? Close() : Open(); }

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
    void followFingers();
    void recognise(const Contact& now);
    void workControl(float seconds);
    void onControlPressed();
    void onControlReleased();

    Gesture gesture_ = None;
    bool touching_ = false;
    Contact first_, last_; // where the contact began, and where it was in the last frame
    glm::vec2 deltaCentre_{0};
    float deltaAngle_ = 0, deltaRelativeDistance_ = 0;

    Axes axes_;
    bool pressing_ = false, pressingLeft_ = false, pressingRight_ = false; // the three buttons are held
    float pressingTimer_ = 0;
};
