#pragma once
#include "engine/ui/content.hpp"

// One line through points at equal distances, above a scale.
class Chart : public Content {
public:
    std::vector<float> points;
    float top = 1;    // the value at the upper edge
    std::string unit; // behind the numbers of the scale

    Want width() const override { return {480, 200}; }
    float height(float) const override { return 240; }
    void draw(const Rect& area, const Rect& whole, const Brush& brush) const override;
};
