#pragma once
#include "engine/ui/content.hpp"

// A closed line through points of its canvas, for a shape that no box has.
class Outline : public Content {
public:
    std::vector<glm::vec2> corners;
    Color color;
    float thickness = 4;

    void draw(const Rect& area, const Rect& whole, const Brush& brush) const override;
};
