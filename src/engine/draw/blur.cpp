/*
 * Copies the bound framebuffer down a chain of ever smaller textures, climbs back up with a
 * smoothing shader, and blends the result over the framebuffer it came from. resize() rebuilds the
 * chain when the screen's size changes; spread() is one pass upwards. Afterwards that framebuffer
 * is bound again, but the tests stay off and blending stays on, so later drawing must set what it
 * needs.
 */
#include "engine/draw/blur.hpp"
#include <algorithm>

namespace {

constexpr int stepCount = 4; // each doubles the reach

// The mean of the surroundings, the nearest counting most.
const char* const meanText = R"(
in vec2 at;
uniform sampler2D picture;
uniform vec2 texel;
uniform float alpha;
out vec4 result;
void main() {
    vec3 sum = vec3(0);
    for (int y = -1; y <= 1; ++y)
        for (int x = -1; x <= 1; ++x)
            sum += texture(picture, at + vec2(x, y) * texel).rgb * float((2 - abs(x)) * (2 - abs(y)));
    result = vec4(sum / 16.0 * alpha, alpha);
})";

} // namespace

// The shader weighs the middle sample 4, those beside it 2 and the corners 1, which makes the 16
// it divides by.
Blur::Blur()
    : shader_(wholeTarget, meanText), texelAt_(shader_.place("texel")), alphaAt_(shader_.place("alpha")) {}

void Blur::resize(glm::ivec2 screen) {
    if (screen == screen_) return;
    screen_ = screen;
    steps_.clear();
    for (int i = 0; i < stepCount; ++i) {
        Step& step = steps_.emplace_back();
        // 1920x1080 gives 960x540, 480x270, 240x135 and 120x67.
        step.size = screen = glm::max(screen / 2, glm::ivec2(1));
        glBindTexture(GL_TEXTURE_2D, step.picture);
        glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, screen.x, screen.y, 0, GL_RGBA, GL_UNSIGNED_BYTE, nullptr);
        smoothTexture(GL_TEXTURE_2D);
        glBindFramebuffer(GL_FRAMEBUFFER, step.target);
        glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, step.picture, 0);
    }
}

void Blur::spread(const Step& from, GLuint target, glm::ivec2 size, float alpha) {
    glBindFramebuffer(GL_FRAMEBUFFER, target);
    glViewport(0, 0, size.x, size.y);
    glBindTexture(GL_TEXTURE_2D, from.picture);
    // Samples lie one pixel of the smaller source apart, not one of the target.
    glUniform2f(texelAt_, 1 / float(from.size.x), 1 / float(from.size.y));
    glUniform1f(alphaAt_, alpha);
    glDrawArrays(GL_TRIANGLES, 0, 3);
}

void Blur::draw(glm::ivec2 screen, float strength) {
    if (strength <= 0) return;
    GLint onto = 0;
    // Asked before resize(), which may bind framebuffers of its own.
    glGetIntegerv(GL_DRAW_FRAMEBUFFER_BINDING, &onto);
    resize(screen);
    // The scissor test would cut the copies too, and blending would mix in what the steps held
    // before.
    for (GLenum off : {GL_DEPTH_TEST, GL_CULL_FACE, GL_SCISSOR_TEST, GL_STENCIL_TEST, GL_BLEND})
        glDisable(off);

    GLuint from = GLuint(onto);
    glm::ivec2 size = screen;
    for (const Step& step : steps_) {
        glBindFramebuffer(GL_READ_FRAMEBUFFER, from);
        glBindFramebuffer(GL_DRAW_FRAMEBUFFER, step.target);
        glBlitFramebuffer(0, 0, size.x, size.y, 0, 0, step.size.x, step.size.y, GL_COLOR_BUFFER_BIT,
                          GL_LINEAR);
        from = step.target;
        size = step.size;
    }

    glActiveTexture(GL_TEXTURE0);
    glBindVertexArray(vertices_);
    shader_.use();
    // Runs for 3, 2 and 1; step 0 is left for the blended pass onto the screen.
    for (size_t i = steps_.size(); --i > 0;)
        spread(steps_[i], steps_[i - 1].target, steps_[i - 1].size, 1);
    glEnable(GL_BLEND);
    // The shader has already multiplied the colour by alpha. A strength of 0.25 keeps three
    // quarters of the sharp picture.
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    spread(steps_[0], GLuint(onto), screen, std::min(strength, 1.f));
    glBindVertexArray(0);
}
