#pragma once
#include "engine/draw/rect.hpp"
#include "engine/scene/component.hpp"

// The root of a tree of widgets that lies over the whole screen. Its units are pixels × width / screen width
// on both axes, so a smaller width makes everything on it larger.
class Canvas : public Component {
public:
    float width = 1324; // may change at any time
    int order = 0;      // higher ones lie in front
    bool sheer = false; // the pointer goes through whatever lies on it

    Rect area() const;
    // Lengths in pixels times this are canvas units. Both have their origin at the lower left.
    float unitsPerPixel() const;
    // Lays out whatever changed.
    void layout();

    void made() override;
};
