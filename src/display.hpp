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

    // The world, the blur behind a dialog, the panels. Without a screen it does nothing.
    void draw();
    // The game as it is now, as a PNG file.
    bool savePicture(const std::filesystem::path& file);

    Window window;

private:
    void paint();
    void paintWorld(glm::ivec2 size);

    std::optional<WorldView> view_; // from the first world on
    std::optional<Painter> painter_;
    std::optional<Still> behindDialog_; // time stands still there
    float blur_ = 0;                    // of the building behind a dialog
};
