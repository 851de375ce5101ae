#pragma once
#include "engine/data/value.hpp"
#include "engine/draw/image.hpp"

// Draws models into a small picture, without the graphics card. Its recipe is
//
//     picture { 96, 96, models = { "Desk", "Lamp" }, pitch = 30, yaw = 45 }
//
// It shows them whole, or with `close = { height, reach }` only what lies that near to a point above their
// foot. `dyes` are their open colours.
Image sketchModels(const Value& recipe, int width, int height);
