#include "interface/controlsBridge.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/ui.hpp"

static bool firstTouchIs(Touch::Phase phase) {
    return !input().touches().empty() && input().touches().front().phase == phase;
}

bool ControlsBridge::GetLeftClick() {
    return input().touches().size() == 1;
}
bool ControlsBridge::GetLeftClickPressed() {
    return firstTouchIs(Touch::Began);
}
bool ControlsBridge::GetLeftClickReleased() {
    return firstTouchIs(Touch::Ended);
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
