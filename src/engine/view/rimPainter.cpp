/*
 * Draws the shapes into a one-channel texture of the picture's size, then lays one big triangle
 * over the target, whose shader reads that mask to blend in the rim and the veil. resize() works
 * on the texture and framebuffer that draw() has just bound.
 */
#include "engine/view/rimPainter.hpp"
#include <algorithm>

namespace {

constexpr float linesPerPixelOfRim = 300; // so it looks alike on every screen

// Twelve looks 30 degrees apart find shapes nearby: one full hit gives an alpha of 0.6, two give
// 1. Inside a shape the veil takes its place.
const char* const rim = R"(
in vec2 at;
uniform sampler2D shapes;
uniform vec2 reach;
uniform vec3 color;
uniform float veil;
out vec4 pixel;

void main() {
    float around = 0.0;
    for (int i = 0; i < 12; ++i) {
        float angle = float(i) * 0.5236;
        around += texture(shapes, at + vec2(cos(angle), sin(angle)) * reach).r;
    }
    pixel = vec4(color, mix(min(around * 0.6, 1.0), veil, texture(shapes, at).r));
}
)";

} // namespace

RimPainter::RimPainter() : shader_(wholeTarget, rim) {}

float RimPainter::width(glm::ivec2 picture) {
    // 1080 rows give 3.6 pixels; below 600 rows the floor of 2 holds.
    return std::max(2.f, float(picture.y) / linesPerPixelOfRim);
}

void RimPainter::resize(glm::ivec2 pixels) {
    if (pixels == pixels_) return;
    pixels_ = pixels;
    glTexImage2D(GL_TEXTURE_2D, 0, GL_R8, pixels.x, pixels.y, 0, GL_RED, GL_UNSIGNED_BYTE, nullptr);
    smoothTexture(GL_TEXTURE_2D);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, shapes_, 0);
}

void RimPainter::draw(const std::function<void()>& shapes, glm::vec4 area, const Color& color, float veil,
                      glm::ivec2 pixels) {
    GLint onto = 0;
    glGetIntegerv(GL_DRAW_FRAMEBUFFER_BINDING, &onto);
    // The rim shader reads unit 0 later, so `shapes` must leave this binding alone.
    glActiveTexture(GL_TEXTURE0);
    glBindTexture(GL_TEXTURE_2D, shapes_);
    glBindFramebuffer(GL_FRAMEBUFFER, target_);
    resize(pixels);
    glClearColor(0, 0, 0, 0);
    glClear(GL_COLOR_BUFFER_BIT);
    shapes();
    glBindFramebuffer(GL_FRAMEBUFFER, GLuint(onto));

    const glm::ivec2 low = glm::clamp(glm::vec2(area.x, area.y), glm::vec2(0), glm::vec2(pixels));
    const glm::ivec2 high = glm::clamp(glm::vec2(area.z, area.w), glm::vec2(0), glm::vec2(pixels));
    drawOnlyIn({low, high});
    glEnable(GL_BLEND);
    // The target's own alpha stays as it was.
    glBlendFuncSeparate(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA, GL_ZERO, GL_ONE);
    glBindVertexArray(none_);
    shader_.use();
    shader_.set("reach", width(pixels) / glm::vec2(pixels));
    shader_.set("color", glm::vec3(color.r, color.g, color.b));
    shader_.set("veil", veil);
    glDrawArrays(GL_TRIANGLES, 0, 3);
    glBindVertexArray(0);
    glDisable(GL_BLEND);
    glDisable(GL_SCISSOR_TEST);
}
