#pragma once
#include "engine/scene/world.hpp"

// The order in which the game's components act in a frame. A class that isn't one of the ordinary objects of
// the world says where it belongs: `static constexpr int place = Place::controller;`
namespace Place {
constexpr int interface = -30;  // reads keys and buttons of the HUD first
constexpr int main = -20;       // the clock and the open dialog
constexpr int controller = -10; // everything else on "Main"
constexpr int panel = World::panels;
} // namespace Place
