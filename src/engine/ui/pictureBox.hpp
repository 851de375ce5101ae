#pragma once
#include "engine/ui/content.hpp"

// A picture, or a part of it: half a star, a portrait, an icon.
class PictureBox : public Content {
public:
    Picture picture;
    Color tint;
    float share = 1; // how much of it shows
    float radius = 0;
    bool round = false; // `share` grows clockwise from the top, not from the left
    bool cover = false; // fills its area whatever its shape
    bool inked = false; // drawn in the colour of the letters around it, as plain icons are

    Want width() const override;
    float height(float width) const override;
    void draw(const Rect& area, const Rect& whole, const Brush& brush) const override;
};
