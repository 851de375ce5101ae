#pragma once
#include "engine/draw/patches.hpp"
#include <epoxy/gl.h>
#include <glm/glm.hpp>
#include <string>
#include <utility>

// A thing of the driver's, given back with its owner. The window's context must be current for both.
template <void (**Make)(GLsizei, GLuint*), void (**Free)(GLsizei, const GLuint*)> class GlThing {
public:
    GlThing() { (*Make)(1, &name_); }
    ~GlThing() {
        if (name_) (*Free)(1, &name_);
    }
    GlThing(GlThing&& other) noexcept : name_(std::exchange(other.name_, 0)) {}
    GlThing& operator=(GlThing&& other) noexcept {
        std::swap(name_, other.name_);
        return *this;
    }
    operator GLuint() const { return name_; }

private:
    GLuint name_ = 0;
};
using GlTexture = GlThing<&epoxy_glGenTextures, &epoxy_glDeleteTextures>;
using GlBuffer = GlThing<&epoxy_glGenBuffers, &epoxy_glDeleteBuffers>;
using GlVertices = GlThing<&epoxy_glGenVertexArrays, &epoxy_glDeleteVertexArrays>;
using GlTarget = GlThing<&epoxy_glGenFramebuffers, &epoxy_glDeleteFramebuffers>;
using GlPixels = GlThing<&epoxy_glGenRenderbuffers, &epoxy_glDeleteRenderbuffers>;

// The bound texture blends its pixels, and doesn't go round at its edges.
void smoothTexture(GLenum kind);

// Until the scissor test is switched off.
void drawOnlyIn(const Patches::Patch& part);

// A program for the device, from the text of its two parts; the version line is added. What the driver
// doesn't accept ends up in the log.
class Shader {
public:
    Shader(const std::string& vertex, const std::string& fragment);
    ~Shader() { glDeleteProgram(program_); }
    Shader(Shader&& other) noexcept : program_(std::exchange(other.program_, 0)) {}
    Shader& operator=(Shader&& other) noexcept {
        std::swap(program_, other.program_);
        return *this;
    }

    void use() const { glUseProgram(program_); }
    GLint place(const char* uniform) const { return glGetUniformLocation(program_, uniform); }

    // While it is in use.
    void set(const char* uniform, int value) const { glUniform1i(place(uniform), value); }
    void set(const char* uniform, float value) const { glUniform1f(place(uniform), value); }
    void set(const char* uniform, const glm::vec2& value) const { glUniform2fv(place(uniform), 1, &value.x); }
    void set(const char* uniform, const glm::vec3& value) const { glUniform3fv(place(uniform), 1, &value.x); }
    void set(const char* uniform, const glm::mat4& value) const {
        glUniformMatrix4fv(place(uniform), 1, GL_FALSE, &value[0].x);
    }

private:
    GLuint program_;
};

// The vertex part of a shader that works on all pixels of its target: three corners around it. `at` runs from
// 0 to 1 across it.
extern const char* const wholeTarget;
