#pragma once
#include "engine/draw/painter.hpp"
#include "engine/draw/still.hpp"
#include "engine/draw/window.hpp"
#include "engine/view/worldView.hpp"
#include <optional>

// The window, and all that draws the running game into it.
class Display {
public:
    Display();

    // The world, the blur behind a dialog, the panels: whatever of it has changed. False if the window shows
    // it all already, or nobody can see it.
    bool draw();
    // The game as it is now, as a PNG file.
    bool savePicture(const std::filesystem::path& file);

    Window window;

private:
    // What only a window with a device has.
    struct Brushes {
        Painter painter;
        Still picture;      // as the window shows it
        Still behindDialog; // the blurred building: time stands still there
    };

    bool rests();
    bool paint(bool whole);
    void lookAtWorld(Patches& changed);
    void paintWorld(const Patches& parts);

    std::optional<Brushes> brushes_;
    std::optional<WorldView> view_;  // from the first world on
    float blur_ = 0, blurShown_ = 0; // of the building behind a dialog
    bool bySoftware_ = false, rested_ = false;
};
