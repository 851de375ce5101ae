#pragma once
#include "company/monatsScript.hpp"
#include "company/state/options.hpp"
#include "hud/hud.hpp"
#include <SDL_keycode.h>
#include <string_view>

// The buttons of the HUD by the word that each hands to its method.

// Shows or hides something in the building, and keeps that as a setting of the same name.
struct ViewSwitch {
    std::string_view word;
    bool GameOptions::*on;
    size_t button;
    SDL_Keycode key;    // with Shift
    bool hides = false; // dimmed while it is on
};
inline constexpr ViewSwitch viewSwitches[] = {
    {"mitarbeiterKI", &GameOptions::mitarbeiterKI, Hud::mitarbeiterKI, SDLK_F1},
    {"grabEmployees", &GameOptions::grabEmployees, Hud::grabEmployees, SDLK_F2},
    {"grabObjects", &GameOptions::grabObjects, Hud::grabObjects, SDLK_F3},
    {"invisWalls", &GameOptions::invisWalls, Hud::invisWalls, SDLK_F4},
    {"invisInfos", &GameOptions::invisInfos, Hud::invisInfos, SDLK_F5, true},
    {"invisConnections", &GameOptions::invisConnections, Hud::invisConnections, SDLK_F6, true},
    {"lockGames", &GameOptions::lockGames, Hud::lockGames, SDLK_UNKNOWN},
};

struct SpeedButton {
    std::string_view word;
    int speed;
    size_t button;
    SDL_Keycode key;
};
inline constexpr SpeedButton speedButtons[] = {
    {"pause", 0, Hud::pause, SDLK_1},
    {"speed1", 1, Hud::speed1, SDLK_2},
    {"speed2", 2, Hud::speed2, SDLK_3},
    {"speed3", 4, Hud::speed3, SDLK_4},
};

// Work that others offer. It needs a room that can take it on.
struct OfferButton {
    std::string_view word;
    int monatsScript::*count; // hidden while there is none
    size_t button, label;
    int roomType;
    int dialog, refusal; // states: the list of offers, and what is said without a room
};
extern const OfferButton offerButtons[4];

// The bar that leads to the large dialogs.
struct MainButton {
    std::string_view word;
    SDL_Keycode key;
    int dialog;
    size_t button;
};
extern const MainButton mainButtons[7];
