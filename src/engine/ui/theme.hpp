#pragma once
#include "engine/draw/painter.hpp"
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// Letters of one kind: "title", "body", "small" ...
struct LetterStyle {
    std::string name;
    TextStyle text;
    std::optional<Color> color; // without one it is the ink of the surface below
};

// A surface of one kind: "panel", "button", "row" ...
struct SurfaceStyle {
    std::string name;
    Surface surface;
    std::optional<Color> over, pressed, off; // its fill under the mouse, held down, and not interactable
    Color ink;                               // of the letters on it
    std::optional<Color> inkOff;             // ... where it isn't interactable
    bool sheer = false;                      // the pointer goes through it
    float shadow = 0;                        // its softness; 0: none
};

// A small animation: values at equal distances of time, with straight lines between them.
struct Motion {
    std::string name;
    float seconds = 1;
    bool loop = false;
    std::vector<float> alpha, scale, x, y; // empty: as the widget is; x and y in canvas units
};

// The look of the whole interface, from data/theme.lua.
struct Theme {
    Theme();

    std::vector<LetterStyle> letters;
    std::vector<SurfaceStyle> surfaces;
    std::vector<Motion> motions;
    Color ink, accent, track, shadow; // letters, what is switched on or filled, what isn't, below surfaces
};

const Theme& theme();

// How data and components refer to the theme's entries: by name, looked up once.
struct Letters {
    const LetterStyle* style = nullptr;
};
struct Look {
    Look() = default;
    explicit Look(std::string_view name);
    explicit operator bool() const { return style; }
    const SurfaceStyle* operator->() const { return style; }
    const SurfaceStyle* style = nullptr;
};
const Motion* motionNamed(std::string_view name); // none, with a log line, if there is no such

bool readValue(const Value& value, Letters& to);
bool readValue(const Value& value, Look& to);
const char* valueName(const Letters&);
const char* valueName(const Look&);
