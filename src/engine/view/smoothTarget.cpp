/*
 * Lets a scene be drawn into multisampled buffers and then copies its patches to another
 * framebuffer. begin() must come before the drawing and show() after it; `whole_` holds the
 * picture in between, once its samples are mixed.
 */
#include "engine/view/smoothTarget.hpp"

void SmoothTarget::begin(const Patches& parts, int samples, const glm::vec3& color) {
    const glm::ivec2 pixels = parts.picture();
    // New storage is made only when the size or sample count changes; otherwise the areas outside
    // the patches keep their earlier picture.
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
    // Needed even after the setup above, which leaves `whole_` bound.
    glBindFramebuffer(GL_FRAMEBUFFER, target_);
    glViewport(0, 0, pixels.x, pixels.y);
    glClearColor(color.r, color.g, color.b, 1);
    for (const Patches::Patch& part : parts) {
        drawOnlyIn(part);
        glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
    }
}

// In two steps, since the window's own buffer may have another format and then takes no samples.
void SmoothTarget::show(GLuint onto, const Patches& parts) const {
    // With 0 samples `target_` already holds plain pixels and is copied directly.
    if (samples_ > 0) Still::copyPicture(target_, whole_, parts);
    Still::copyPicture(samples_ > 0 ? whole_ : target_, onto, parts);
}
