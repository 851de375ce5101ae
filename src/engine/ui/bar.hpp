/*
 * Wishes to be 160 wide, can shrink to 40, and is 14 high whatever its width.
 */
#pragma once
#include "engine/ui/content.hpp"
#include <optional>

// A progress bar.
class Bar : public Content {
public:
    float share = 0;
    std::optional<Color> color;

    Want width() const override { return {160, 40}; }
    float height(float) const override { return 14; }
    void draw(const Rect& area, const Rect& whole, const Brush& brush) const override;
};
