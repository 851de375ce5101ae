#include "engine/view/smoothTarget.hpp"

void SmoothTarget::begin(glm::ivec2 pixels, int samples, const glm::vec3& color) {
    if (pixels != pixels_ || samples != samples_) {
        pixels_ = pixels;
        samples_ = samples;
        auto store = [&](GLenum format, int samples) {
            GlPixels buffer;
            glBindRenderbuffer(GL_RENDERBUFFER, buffer);
            glRenderbufferStorageMultisample(GL_RENDERBUFFER, samples, format, pixels.x, pixels.y);
            return buffer;
        };
        auto attach = [](GLenum to, GLuint buffer) {
            glFramebufferRenderbuffer(GL_FRAMEBUFFER, to, GL_RENDERBUFFER, buffer);
        };
        color_ = store(GL_RGBA8, samples);
        depth_ = store(GL_DEPTH_COMPONENT24, samples);
        mixed_ = store(GL_RGBA8, 0);
        glBindFramebuffer(GL_FRAMEBUFFER, target_);
        attach(GL_COLOR_ATTACHMENT0, color_);
        attach(GL_DEPTH_ATTACHMENT, depth_);
        glBindFramebuffer(GL_FRAMEBUFFER, whole_);
        attach(GL_COLOR_ATTACHMENT0, mixed_);
    }
    glBindFramebuffer(GL_FRAMEBUFFER, target_);
    glViewport(0, 0, pixels.x, pixels.y);
    glClearColor(color.r, color.g, color.b, 1);
    glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
}

// In two steps, since the window's own buffer may have another format and then takes no samples.
void SmoothTarget::show(GLuint onto) {
    auto copy = [this](GLuint from, GLuint to) {
        glBindFramebuffer(GL_READ_FRAMEBUFFER, from);
        glBindFramebuffer(GL_DRAW_FRAMEBUFFER, to);
        glBlitFramebuffer(0, 0, pixels_.x, pixels_.y, 0, 0, pixels_.x, pixels_.y, GL_COLOR_BUFFER_BIT,
                          GL_NEAREST);
    };
    if (samples_ > 0) copy(target_, whole_);
    copy(samples_ > 0 ? whole_ : target_, onto);
    glBindFramebuffer(GL_FRAMEBUFFER, onto);
}
