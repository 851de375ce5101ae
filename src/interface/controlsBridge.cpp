/*
 * Answers questions about the left click from the phase of the current press, and asks the
 * interface about the pointer.
 */
#include "interface/controlsBridge.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/ui.hpp"

bool ControlsBridge::GetLeftClick() {
    // Still true in the frame of the release.
    return input().press() != Press::None && !GetLeftClickCalledOff();
}
bool ControlsBridge::GetLeftClickPressed() {
    return input().press() == Press::Began;
}
bool ControlsBridge::GetLeftClickReleased() {
    return input().press() == Press::Ended;
}
bool ControlsBridge::GetLeftClickCalledOff() {
    return input().press() == Press::CalledOff;
}
bool ControlsBridge::IsPointerOverUIObject() {
    return ui().pointerOver();
}
