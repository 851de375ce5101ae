#pragma once

// Clicks as the world understands them. The left click is the first finger, or the left mouse button.
struct ControlsBridge {
    static bool GetLeftClick(); // held
    static bool GetLeftClickPressed();
    static bool GetLeftClickReleased();
    static bool GetLeftClickCalledOff(); // it will not be released, and was not meant

    // Then the world ignores the pointer.
    static bool IsPointerOverUIObject();
};
