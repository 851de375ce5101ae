/*
 * Creates OpenGL objects, builds shader programs and fills the lists that shaders read through
 * buffer textures. Each make function pairs a new name with the call that deletes its kind, and
 * the GpuName that owns it makes that call at its end. So creation, use and destruction alike need
 * a current OpenGL context.
 */
#include "engine/view/gpu.hpp"
#include "engine/log.hpp"
#include <algorithm>

GpuName makeBuffer() {
    GLuint name = 0;
    glGenBuffers(1, &name);
    // The lambda captures nothing, so it fits the plain function pointer in GpuName.
    return {name, [](GLuint old) { glDeleteBuffers(1, &old); }};
}

GpuName makeTexture() {
    GLuint name = 0;
    glGenTextures(1, &name);
    return {name, [](GLuint old) { glDeleteTextures(1, &old); }};
}

GpuName makeFrameBuffer() {
    GLuint name = 0;
    glGenFramebuffers(1, &name);
    return {name, [](GLuint old) { glDeleteFramebuffers(1, &old); }};
}

GpuName makeRenderBuffer() {
    GLuint name = 0;
    glGenRenderbuffers(1, &name);
    return {name, [](GLuint old) { glDeleteRenderbuffers(1, &old); }};
}

GpuName makeVertexArray() {
    GLuint name = 0;
    glGenVertexArrays(1, &name);
    return {name, [](GLuint old) { glDeleteVertexArrays(1, &old); }};
}

namespace {
GpuName compile(GLenum kind, const std::string& text) {
    GpuName shader{glCreateShader(kind), [](GLuint old) { glDeleteShader(old); }};
    const char* start = text.c_str();
    glShaderSource(shader, 1, &start, nullptr);
    glCompileShader(shader);
    GLint compiled = 0;
    glGetShaderiv(shader, GL_COMPILE_STATUS, &compiled);
    if (compiled) return shader;
    // The driver ends the text with a zero and cuts it to this size; what follows the zero is only
    // filling.
    std::string reason(2000, ' ');
    glGetShaderInfoLog(shader, GLsizei(reason.size()), nullptr, reason.data());
    logProblem("a shader doesn't compile: " + reason.substr(0, reason.find('\0')));
    // The empty name tells the constructor of the failure, and the shader itself is deleted on
    // leaving.
    return {};
}
} // namespace

GpuProgram::GpuProgram(const std::string& vertex, const std::string& fragment) {
    GpuName one = compile(GL_VERTEX_SHADER, vertex), other = compile(GL_FRAGMENT_SHADER, fragment);
    // Both have been compiled by now, so one run logs the problems of both. `program_` stays 0.
    if (!one || !other) return;
    program_ = {glCreateProgram(), [](GLuint old) { glDeleteProgram(old); }};
    // An attached shader outlives its GpuName: OpenGL only marks it for deletion until the program
    // lets go of it.
    glAttachShader(program_, one);
    glAttachShader(program_, other);
    glLinkProgram(program_);
    GLint linked = 0;
    glGetProgramiv(program_, GL_LINK_STATUS, &linked);
    if (!linked) logProblem("shaders don't fit together");
}

void GpuProgram::use() const {
    glUseProgram(program_);
}

GLint GpuProgram::place(const char* name) const {
    // OpenGL also gives -1 for a name that the linked shaders don't use, and setting a uniform at
    // -1 is silently ignored.
    return program_ ? glGetUniformLocation(program_, name) : -1;
}

// As with the other set() methods, the value goes to the program in use, so use() must come first.
void GpuProgram::set(const char* name, int value) const {
    glUniform1i(place(name), value);
}

void GpuProgram::set(const char* name, float value) const {
    glUniform1f(place(name), value);
}

void GpuProgram::set(const char* name, const glm::vec2& value) const {
    glUniform2fv(place(name), 1, &value.x);
}

void GpuProgram::set(const char* name, const glm::vec3& value) const {
    glUniform3fv(place(name), 1, &value.x);
}

void GpuProgram::set(const char* name, const glm::mat4& value) const {
    // No transposing: glm keeps its matrices by columns, as OpenGL expects them.
    glUniformMatrix4fv(place(name), 1, GL_FALSE, &value[0].x);
}

void GpuList::writeBytes(const void* data, size_t size) {
    glBindBuffer(GL_TEXTURE_BUFFER, buffer_);
    // The buffer never shrinks: 100 bytes after 400 still take 400, and the last 300 are then
    // undefined.
    size_ = std::max(size_, size);
    glBufferData(GL_TEXTURE_BUFFER, GLsizeiptr(size_), nullptr,
                 GL_DYNAMIC_DRAW); // the card may still read the old one
    glBufferSubData(GL_TEXTURE_BUFFER, 0, GLsizeiptr(size), data);
}

void GpuList::writeBytes(const void* data, size_t size, size_t from) {
    glBindBuffer(GL_TEXTURE_BUFFER, buffer_);
    // The range must lie within the last full write's storage; OpenGL rejects anything beyond it.
    glBufferSubData(GL_TEXTURE_BUFFER, GLintptr(from), GLsizeiptr(size), data);
}

void GpuList::bind(int unit) const {
    glActiveTexture(GL_TEXTURE0 + GLenum(unit));
    glBindTexture(GL_TEXTURE_BUFFER, texture_);
    glTexBuffer(GL_TEXTURE_BUFFER, format_, buffer_);
}
