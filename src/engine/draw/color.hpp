#pragma once
#include "engine/data/value.hpp"

// A colour with opacity, each part from 0 to 1.
struct Color {
    float r = 1, g = 1, b = 1, a = 1;

    Color faded(float share) const { return {r, g, b, a * share}; }
    Color tinted(const Color& by) const { return {r * by.r, g * by.g, b * by.b, a * by.a}; }
    bool operator==(const Color&) const = default;
};

// Red, green, blue and opacity of 8 bits each, as the graphics card reads them.
uint32_t packed(const Color& color);

// Data writes "#rrggbb" or "#rrggbbaa", or the name of one of the theme's colours.
bool readValue(const Value& value, Color& to);
const char* valueName(const Color&);

// Gives a colour a name that data may use from now on; the theme does so before any panel is read.
void nameColor(std::string_view name, const Color& color);
