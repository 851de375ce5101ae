/*
 * Holds a square depth texture, drawn as the light sees the world, for shadows to be read from.
 * aim() fits the light's view around what the camera shows, and sets the depth that clear() fills
 * in. To draw, call aim(), open() and clear() in this order, since clear() acts on the target that
 * is bound; bind() then offers the result to shaders.
 */
#include "engine/view/lightMap.hpp"
#include "engine/view/box.hpp"

namespace {
constexpr float lowest = -0.5f, highest = 3; // between these heights lies what shadows are seen on
// Reaches 50 units to either side of the area's middle.
constexpr float depth = 100;
} // namespace

LightMap::LightMap(int size) : size_(size) {
    glBindTexture(GL_TEXTURE_2D, depths_);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_DEPTH_COMPONENT24, size, size, 0, GL_DEPTH_COMPONENT, GL_UNSIGNED_INT,
                 nullptr);
    smoothTexture(GL_TEXTURE_2D);
    // Reading the texture now compares depths and gives a lit share instead of the depth itself.
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_COMPARE_MODE, GL_COMPARE_REF_TO_TEXTURE);
    GLint before = 0;
    // Put back at the end, so that making a map doesn't redirect the drawing under way.
    glGetIntegerv(GL_DRAW_FRAMEBUFFER_BINDING, &before);
    glBindFramebuffer(GL_FRAMEBUFFER, target_);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_DEPTH_ATTACHMENT, GL_TEXTURE_2D, depths_, 0);
    glDrawBuffer(GL_NONE);
    glReadBuffer(GL_NONE);
    glBindFramebuffer(GL_FRAMEBUFFER, GLuint(before));
}

// `way` must have length 1 and not run along the camera's right axis, or nothing is left to make
// `right` from.
bool LightMap::aim(const Sight& sight, const glm::vec3& way) {
    glm::mat4 toWorld = glm::inverse(sight.fromWorld);
    glm::vec3 cameraRight = toWorld[0], cameraWay = toWorld[2];
    // Turned like the screen, it wastes the least.
    glm::vec3 right = glm::normalize(cameraRight - way * glm::dot(cameraRight, way));
    glm::mat3 turn = glm::transpose(glm::mat3(right, glm::cross(way, right), way));

    Box area;
    glm::vec2 half = sight.extent;
    for (glm::vec2 corner : {glm::vec2(-1, -1), {1, -1}, {-1, 1}, {1, 1}})
        for (float height : {lowest, highest}) {
            glm::vec3 on = toWorld * glm::vec4(corner * half, 0, 1);
            // Slides the corner along the view to this height: from y = 10 with cameraWay.y =
            // -0.5, height 3 is 14 units on. A nearly level view would meet it far off or never,
            // so there the corner stays.
            if (cameraWay.y < -0.1f) on += cameraWay * ((height - on.y) / cameraWay.y);
            area.add(turn * on);
        }
    // Half a unit of margin on each side also takes up the rounding below.
    glm::vec2 extent = glm::vec2(area.size()) * 0.5f + 0.5f;
    // In whole dots, or the shadows' edges would crawl while the camera moves.
    glm::vec2 dot = extent * 2.f / float(size_);
    // With an extent of 10 and 2000 dots, the middle moves in steps of 0.01.
    glm::vec2 middle = glm::round(glm::vec2(area.center()) / dot) * dot;
    scale_ = {1.f / extent, 2 / depth};
    glm::vec3 shift{-middle, -area.center().z};
    glm::mat4 fromWorld(turn);
    fromWorld[3] = glm::vec4(shift, 1);
    // Scales after turning and shifting, so the shift in the last column is scaled too.
    for (int i = 0; i < 4; ++i)
        fromWorld[i] = glm::vec4(glm::vec3(fromWorld[i]) * scale_, fromWorld[i].w);
    // From straight above the ground needs no drawing.
    ground_ = way.y < -0.999f ? (fromWorld * glm::vec4(0, 0, 0, 1)).z * 0.5f + 0.5f : 1;
    return std::exchange(fromWorld_, fromWorld) != fromWorld;
}

void LightMap::open() const {
    glBindFramebuffer(GL_FRAMEBUFFER, target_);
    // The caller has to set its own target and viewport again afterwards.
    glViewport(0, 0, size_, size_);
}

void LightMap::clear() const {
    glClearDepth(ground_);
    glClear(GL_DEPTH_BUFFER_BIT);
    // Back to OpenGL's default, which later clears of other targets would otherwise lose.
    glClearDepth(1);
}

void LightMap::bind(int unit) const {
    glActiveTexture(GL_TEXTURE0 + GLenum(unit));
    glBindTexture(GL_TEXTURE_2D, depths_);
}
