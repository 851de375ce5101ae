#pragma once
#include "engine/draw/gl.hpp"
#include "engine/draw/patches.hpp"

// A picture that lasts from frame to frame, so that only parts of it need to be drawn anew.
class Still {
public:
    bool has(glm::ivec2 size) const { return size == size_; }
    void forget() { size_ = {}; }
    // Drawing goes here from now on. Another size costs it what it showed.
    void open(glm::ivec2 size);
    // Copies parts of it to another frame buffer, which is the target of drawing from then on.
    void show(GLuint onto, const Patches& parts) const { copyPicture(target_, onto, parts); }
    operator GLuint() const { return target_; }

    static void copyPicture(GLuint from, GLuint onto, const Patches& parts);

private:
    GlPixels pixels_;
    GlTarget target_;
    glm::ivec2 size_{0};
};
