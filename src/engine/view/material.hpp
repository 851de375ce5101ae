#pragma once
#include "engine/draw/color.hpp"
#include <string_view>

// A surface of the shared palette (data/models/Palette.lua): every model names its colours from it, so a
// change shows on all that use it at once. Snow over the whole lawn is one call:
// Material("grass").blend(0.4f)
class Material {
public:
    Material() = default; // the palette's first one
    explicit Material(std::string_view name);

    // From its own colour (0) to its second one (1): snow on grass, light on a screen.
    void blend(float share);

    bool operator==(const Material&) const = default;
    int number() const { return number_; }

private:
    int number_ = 0;
};

bool readValue(const Value& value, Material& to);
const char* valueName(const Material&);
