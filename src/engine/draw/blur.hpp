#pragma once
#include "engine/draw/gl.hpp"
#include <glm/glm.hpp>
#include <vector>

// Blurs the picture that is drawn on: shrinks it step by step and lays it back, smoothed on the way up. All
// but the last step work on a quarter of the pixels or fewer.
class Blur {
public:
    Blur();
    void draw(glm::ivec2 screen, float strength);

private:
    struct Step {
        GlTexture picture;
        GlTarget target;
        glm::ivec2 size{0};
    };
    void resize(glm::ivec2 screen);
    void spread(const Step& from, GLuint target, glm::ivec2 size, float alpha);

    std::vector<Step> steps_; // from half the screen's size down
    glm::ivec2 screen_{0};
    Shader shader_;
    GLint texelAt_, alphaAt_;
    GlVertices vertices_; // the driver wants some, even if the shader makes its own
};
