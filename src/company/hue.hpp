#pragma once
#include <cstddef>

// Places in `mainScript::colors`. data/hud/hud.lua says what each looks like.
namespace Hue {
enum : size_t {
    own = 1, // what the studio has made itself
    good = 2,
    bad = 5,
    debt = 12,
    // Lines over the building
    toRoom = 8,
    fromEmployee = 9,
    sound = 10,
    grafik = 11,
    motion = 13,
    support = 15,
    coordination = 16
};
}
