/*
 * Keeps a drawn picture in a renderbuffer, and copies rectangles between frame buffers without
 * scaling.
 */
#include "engine/draw/still.hpp"

void Still::open(glm::ivec2 size) {
    glBindFramebuffer(GL_FRAMEBUFFER, target_);
    // With the same size the storage stays, and with it what was drawn.
    if (size == size_) return;
    size_ = size;
    glBindRenderbuffer(GL_RENDERBUFFER, pixels_);
    glRenderbufferStorage(GL_RENDERBUFFER, GL_RGBA8, size.x, size.y);
    glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_RENDERBUFFER, pixels_);
}

void Still::copyPicture(GLuint from, GLuint onto, const Patches& parts) {
    // The scissor would clip the copies as well; it stays off afterwards.
    glDisable(GL_SCISSOR_TEST);
    glBindFramebuffer(GL_READ_FRAMEBUFFER, from);
    glBindFramebuffer(GL_DRAW_FRAMEBUFFER, onto);
    for (const auto& [low, high] : parts)
        glBlitFramebuffer(low.x, low.y, high.x, high.y, low.x, low.y, high.x, high.y, GL_COLOR_BUFFER_BIT,
                          GL_NEAREST);
    glBindFramebuffer(GL_FRAMEBUFFER, onto);
}
