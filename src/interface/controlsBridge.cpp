#include "interface/controlsBridge.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/ui.hpp"

bool ControlsBridge::GetLeftClick() {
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
bool ControlsBridge::GetRightClick() {
    return input().mouseHeld(1);
}
bool ControlsBridge::GetRightClickPressed() {
    return input().mousePressed(1);
}
bool ControlsBridge::GetRightClickReleased() {
    return input().mouseReleased(1);
}
bool ControlsBridge::IsPointerOverUIObject() {
    return ui().pointerOver();
}
