#pragma once
#include "engine/draw/fonts.hpp"
#include "engine/draw/painter.hpp"
#include "engine/draw/window.hpp"
#include "engine/input/input.hpp"
#include "engine/input/screen.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/ui.hpp"
#include "engine/view/world_view.hpp"
#include <optional>

// The running game: all parts of the engine, in the order in which they need each other.
class Program {
public:
    Program();

    // Until the player has had enough.
    void run();
    // One frame; `seconds` have passed since the last one.
    void frame(float seconds);
    bool draws = true; // frames that nobody sees are quicker without
    // The screen as it is now, as a PNG file.
    bool savePicture(const std::filesystem::path& file);

    // As the player left it; the first time a small window.
    struct StoredScreen : Screen {
        StoredScreen();
    } screen;
    Input input;
    Fonts fonts;
    Window window;
    Ui ui;
    World world;

private:
    void draw();

    std::optional<WorldView> view_; // without a display there is nothing to draw on
    std::optional<Painter> painter_;
    float blur_ = 0; // of the building behind a dialog
};
