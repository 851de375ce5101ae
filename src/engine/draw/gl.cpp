/*
 * Builds shader programs from two texts, logging what the driver rejects, and sets up texture
 * filtering and the scissor area for the drawing code.
 */
#include "engine/draw/gl.hpp"
#include "engine/log.hpp"

namespace {

void attach(GLuint program, GLenum kind, const std::string& text) {
    // GLSL wants the version ahead of all other code, so the texts passed in must not bring their
    // own.
    const std::string whole = "#version 330 core\n" + text;
    const char* start = whole.c_str();
    const GLuint shader = glCreateShader(kind);
    glShaderSource(shader, 1, &start, nullptr);
    glCompileShader(shader);
    GLint good = 0;
    glGetShaderiv(shader, GL_COMPILE_STATUS, &good);
    // Doesn't stop here: the shader is attached all the same, and linking then reports a second
    // problem.
    if (!good) {
        char message[1000] = "";
        glGetShaderInfoLog(shader, sizeof message, nullptr, message);
        logProblem(std::string("shader: ") + message);
    }
    glAttachShader(program, shader);
    glDeleteShader(shader); // once the program goes
}

} // namespace

void smoothTexture(GLenum kind) {
    for (GLenum filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER})
        glTexParameteri(kind, filter, GL_LINEAR);
    for (GLenum wrap : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T})
        glTexParameteri(kind, wrap, GL_CLAMP_TO_EDGE);
}

void drawOnlyIn(const Patches::Patch& part) {
    glEnable(GL_SCISSOR_TEST);
    glScissor(part.low.x, part.low.y, part.size().x, part.size().y);
}

Shader::Shader(const std::string& vertex, const std::string& fragment) : program_(glCreateProgram()) {
    attach(program_, GL_VERTEX_SHADER, vertex);
    attach(program_, GL_FRAGMENT_SHADER, fragment);
    glLinkProgram(program_);
    GLint good = 0;
    glGetProgramiv(program_, GL_LINK_STATUS, &good);
    if (!good) logProblem("shader: its parts don't fit together");
}

// Vertices 0, 1 and 2 get `at` (0,0), (2,0) and (0,2), thus corners (-1,-1), (3,-1) and (-1,3). No
// vertex buffer is read.
const char* const wholeTarget = R"(
out vec2 at;
void main() {
    at = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0;
    gl_Position = vec4(at * 2.0 - 1.0, 0, 1);
})";
