// The on-screen control of TouchAssistant. Its widgets are in data/always.lua.
#include "engine/input/input.hpp"
#include "engine/ui/canvas.hpp"
#include "interface/controlsBridge.hpp"
#include "interface/touchAssistant.hpp"

// The pointer is in pixels but the areas are in canvas units, hence the factor.
static glm::vec2 PointerOn(const Widget& widget) {
    return input().pointer() * widget.canvas()->unitsPerPixel();
}

// Already false in the frame of the release.
static bool Held() {
    return ControlsBridge::GetLeftClick() && !ControlsBridge::GetLeftClickReleased();
}

// On a pad 200 wide, a point 50 right of the middle gives horiz 0.5. A finger that slides off
// while held meets neither branch, so the axes keep their last values; a press that began
// elsewhere leaves them at 0.
void Axes::AxesUpdate(Widget& pad, Widget& cursor) {
    const bool held = Held();
    const Rect area = pad.area();
    const glm::vec2 point = PointerOn(pad);
    if (held && pad.visible() && area.contains(point)) {
        cursor.at(point - area.at);
        SetHoriz((point.x - area.middle().x) / (area.size.x / 2));
        SetVert((point.y - area.middle().y) / (area.size.y / 2));
        was_controlling = true;
    } else if (!held || !was_controlling) {
        *this = {};
    }
    cursor.show(was_controlling);
}

// The release must be handled before pressing_ is cleared, and the axes come last, because
// onControlReleased() still reads both pressing_ and was_controlling.
void TouchAssistant::workControl(float seconds) {
    if (ControlsBridge::GetLeftClickPressed()) onControlPressed();
    if (ControlsBridge::GetLeftClickReleased()) onControlReleased();
    if (!Held()) pressing_ = pressingLeft_ = pressingRight_ = false;
    if (pressing_) pressingTimer_ += seconds;
    if (pressing_ && pressingTimer_ >= UnlockTime) {
        ControlButton->anchor = {0.5f, 0.5f};
        ControlButton->at(PointerOn(*ControlButton));
    }
    if (TouchPanel && cursor) axes_.AxesUpdate(*TouchPanel, *cursor);
}

void TouchAssistant::onControlPressed() {
    pressing_ = ControlButton->hovered();
    pressingTimer_ = 0;
    pressingLeft_ = rotateLeft && rotateLeft->hovered();
    pressingRight_ = rotateRight && rotateRight->hovered();
}

void TouchAssistant::onControlReleased() {
    // A press that lasted UnlockTime or longer has dragged the button, so it must not toggle the
    // panel as well.
    const bool tapped = pressing_ && pressingTimer_ < UnlockTime && !axes_.was_controlling;
    if (tapped && !ControlPanel->hovered()) ControlButtonPressed();
}
