#pragma once
#include "engine/current.hpp"
#include <string>
#include <vector>

// The screen as the game sees it. The game writes its wishes into it, the window carries them out after the
// frame and writes down what came of them; without a window the numbers simply stand.
struct Screen : Current<Screen> {
    struct Mode {
        int width = 0, height = 0, rate = 0;
        bool operator==(const Mode&) const = default;
    };

    int width = 1280, height = 720; // pixels
    bool fullscreen = false;
    int sync = 0;       // frames to wait for the display: 0 or 1
    int frameRate = 60; // at most
    float dotsPerInch = 96;
    std::vector<Mode> modes;     // what the display offers, largest first
    std::string language = "en"; // the device's, two letters
    bool quit = false;           // the game asked to end; it does after this frame
};

Screen& screen();
