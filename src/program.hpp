#pragma once
#include "display.hpp"
#include "engine/draw/fonts.hpp"
#include "engine/input/input.hpp"
#include "engine/input/screen.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/ui.hpp"

// The running game: all parts of the engine, in the order in which they need each other.
class Program {
public:
    Program();

    // Until the player has had enough.
    void run();
    // One frame; `seconds` have passed since the last one.
    void frame(float seconds);

    // As the player left it; the first time a small window.
    struct StoredScreen : Screen {
        StoredScreen();
    } screen;
    Input input;
    Fonts fonts;
    Display display;
    Ui ui;
    World world;
};
