#pragma once

// Clicks as the world understands them. The left click is the first finger, or the left mouse button.
struct ControlsBridge {
    static bool GetLeftClick(); // held, and by one finger only: two are a gesture of the camera's
    static bool GetLeftClickPressed();
    static bool GetLeftClickReleased();
    static bool GetRightClick();
    static bool GetRightClickPressed();
    static bool GetRightClickReleased();

    // Then the world ignores the pointer.
    static bool IsPointerOverUIObject();
};
