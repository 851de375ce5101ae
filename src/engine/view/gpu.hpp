#pragma once
#include <epoxy/gl.h>
#include <glm/glm.hpp>
#include <span>
#include <string>
#include <utility>

// The few things of OpenGL that the view owns. Each frees what it holds.

// A name that the driver gave out.
class GpuName {
public:
    GpuName() = default;
    GpuName(GLuint name, void (*free)(GLuint)) : name_(name), free_(free) {}
    GpuName(GpuName&& other) noexcept : name_(std::exchange(other.name_, 0)), free_(other.free_) {}
    GpuName& operator=(GpuName&& other) noexcept {
        std::swap(name_, other.name_);
        std::swap(free_, other.free_);
        return *this;
    }
    ~GpuName() {
        if (name_) free_(name_);
    }
    operator GLuint() const { return name_; }

private:
    GLuint name_ = 0;
    void (*free_)(GLuint) = nullptr;
};

GpuName makeBuffer();
GpuName makeTexture();
GpuName makeFrameBuffer();
GpuName makeRenderBuffer();
GpuName makeVertexArray();

// A pair of shaders. One that doesn't compile logs why and draws nothing.
class GpuProgram {
public:
    GpuProgram() = default;
    GpuProgram(const std::string& vertex, const std::string& fragment);

    void use() const;
    void set(const char* name, int value) const;
    void set(const char* name, float value) const;
    void set(const char* name, const glm::vec2& value) const;
    void set(const char* name, const glm::vec3& value) const;
    void set(const char* name, const glm::mat4& value) const;
    GLint place(const char* name) const;

private:
    GpuName program_;
};

// A long list that shaders read by position.
class GpuList {
public:
    explicit GpuList(GLenum format) : format_(format), buffer_(makeBuffer()), texture_(makeTexture()) {}

    size_t size() const { return size_; } // in bytes
    template <class T> void write(std::span<const T> all) { writeBytes(all.data(), all.size_bytes()); }
    // Only a part, of a list that was written before.
    template <class T> void write(std::span<const T> part, size_t from) {
        writeBytes(part.data(), part.size_bytes(), from * sizeof(T));
    }
    void bind(int unit) const;

private:
    void writeBytes(const void* data, size_t size);
    void writeBytes(const void* data, size_t size, size_t from);

    GLenum format_;
    GpuName buffer_, texture_;
    size_t size_ = 0;
};
