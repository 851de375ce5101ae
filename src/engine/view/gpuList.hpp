#pragma once
#include "engine/draw/gl.hpp"
#include <span>

// A long list in the graphics card's memory that shaders read by position.
class GpuList {
public:
    explicit GpuList(GLenum format) : format_(format) {}

    size_t size() const { return size_; } // in bytes
    template <class T> void write(std::span<const T> all) { writeBytes(all.data(), all.size_bytes()); }
    // Only a part, which must lie within the size.
    template <class T> void write(std::span<const T> part, size_t from) {
        writeBytes(part.data(), part.size_bytes(), from * sizeof(T));
    }
    void bind(int unit) const;

private:
    void writeBytes(const void* data, size_t size);
    void writeBytes(const void* data, size_t size, size_t from);

    GLenum format_;
    GlBuffer buffer_;
    GlTexture texture_;
    size_t size_ = 0;
};
