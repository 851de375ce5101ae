#pragma once
#include "engine/draw/gl.hpp"
#include <glm/glm.hpp>

// The window's picture as it once was, for as long as it needn't be drawn anew.
class Still {
public:
    void keep(glm::ivec2 screen);
    void forget() { size_ = {}; }
    // Puts it back; false if there is none of this size.
    bool show(glm::ivec2 screen) const;

private:
    void copy(GLuint from, GLuint to) const;

    GlPixels pixels_;
    GlTarget target_;
    glm::ivec2 size_{0};
};
