#pragma once
#include "games/gameScript.hpp"

// What can happen to a game in development: one of its figures rises or falls.
struct DevelopmentEvent {
    float gameScript::*figure;
    bool up;
};

// By `randomTyp`, which is also the line of each in the text table `gameEvents`.
inline constexpr std::array<DevelopmentEvent, 12> developmentEvents = {{
    {&gameScript::pointsBugs, true},
    {&gameScript::pointsGrafik, false},
    {&gameScript::pointsSound, false},
    {&gameScript::pointsTechnik, false},
    {&gameScript::pointsGameplay, false},
    {&gameScript::pointsBugs, false},
    {&gameScript::pointsGrafik, true},
    {&gameScript::pointsSound, true},
    {&gameScript::pointsTechnik, true},
    {&gameScript::pointsGameplay, true},
    {&gameScript::marketing, true},
    {&gameScript::marketing, false},
}};
