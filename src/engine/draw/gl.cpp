#include "engine/draw/gl.hpp"
#include "engine/log.hpp"

namespace {

void attach(GLuint program, GLenum kind, const std::string& text) {
    const std::string whole = "#version 330 core\n" + text;
    const char* start = whole.c_str();
    const GLuint shader = glCreateShader(kind);
    glShaderSource(shader, 1, &start, nullptr);
    glCompileShader(shader);
    GLint good = 0;
    glGetShaderiv(shader, GL_COMPILE_STATUS, &good);
    if (!good) {
        char message[1000] = "";
        glGetShaderInfoLog(shader, sizeof message, nullptr, message);
        logProblem(std::string("shader: ") + message);
    }
    glAttachShader(program, shader);
    glDeleteShader(shader); // once the program goes
}

} // namespace

Shader::Shader(const std::string& vertex, const std::string& fragment) : program_(glCreateProgram()) {
    attach(program_, GL_VERTEX_SHADER, vertex);
    attach(program_, GL_FRAGMENT_SHADER, fragment);
    glLinkProgram(program_);
    GLint good = 0;
    glGetProgramiv(program_, GL_LINK_STATUS, &good);
    if (!good) logProblem("shader: its parts don't fit together");
}
