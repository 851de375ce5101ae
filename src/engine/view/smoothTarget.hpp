#pragma once
#include "engine/draw/still.hpp"

// A place to draw with smooth edges: several samples for each pixel, brought together when it is shown.
class SmoothTarget {
public:
    // Makes it the target of drawing, with these parts empty, in this colour.
    void begin(const Patches& parts, int samples, const glm::vec3& color);
    // Copies them into another frame buffer, which is the target from then on.
    void show(GLuint onto, const Patches& parts) const;

private:
    GlPixels color_, depth_, mixed_;
    GlTarget target_, whole_;
    glm::ivec2 pixels_{0};
    int samples_ = -1;
};
