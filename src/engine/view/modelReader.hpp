#pragma once
#include "engine/view/model.hpp"

// The words of the files in data/models:
//
//     model { "Lamp",
//         tube { "dark", { 0, 0, 0 }, 0.16, 0.03 },
//         part { "shade", pivot = { 0, 1.1, 0 },
//             tube { "lamp", { 0, 1.1, 0 }, 0.2, 0.3, top = 0.13 },
//         },
//         clip { "swing", loops = true, move { "shade", { 0 }, { 1, turn = { 0, 0, 8 } }, { 2 } } },
//     }
//
// A shape begins with its material (data/models/Palette.lua) and its place, the middle of its underside:
//     box { material, place, { width, height, depth }, round = }      no height: only its top
//     tube { material, place, radius, height, top = , round = }       `top` is the upper radius
//     ball { material, place, radius, squash = { x, y, z } }          the place is its middle
//     turned { material, place, { radius, y }, ... }                  a profile that runs upwards
//     slab { material, place, thickness, { x, y }, ..., round = }     an outline without inward corners
//     picture { place, { width, height }, on = material }             shows the object's picture towards -z
// All take `turn` in degrees; those that are round take `sides`; `closed` gives an underside to what turns
// over. group { at = , turn = , scale = , shapes ... } moves several at once; a plain table is a group as
// well. data/models/shared has functions that make whole parts of models.
const std::vector<std::string>& modelWords();

// Builds what one `model { ... }` describes. Throws a DataError that names the file's line.
Model buildModel(const Value& source, const std::string& file);
