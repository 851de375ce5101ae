#pragma once
#include "engine/draw/color.hpp"
#include <string>
#include <string_view>
#include <vector>

// The materials of data/models/Palette.lua, for those who build and draw models.
//
//     material { "grass", "#8fb56a", second = "#f4f6f8" }
struct Palette {
    static constexpr size_t most = 256;

    struct Surface {
        std::string name;
        Color color;
        Color second;      // what blend() leads to
        float blend = 0;   // 0 to 1
        float glow = 0;    // shines by itself, 0 to 1; if there is a second colour, only that one does
        float shine = 0;   // reflects the sun, 0 to 1
        float mottle = 0;  // how uneven it is, such as grass
        size_t leader = 0; // whose `blend` counts: mostly its own
        int dye = 0;       // 1 to 4: each object brings its own colour
    };

    Palette();
    int find(std::string_view name) const; // -1 if there is none

    std::vector<Surface> surfaces;
    unsigned changes = 0; // grows with every change of a blend

private:
    void add(const Value& line);
};

Palette& palette();
