/*
 * Keeps a list in a buffer that shaders read through a buffer texture. A full write takes fresh
 * storage, a partial one changes the present storage in place.
 */
#include "engine/view/gpuList.hpp"

void GpuList::writeBytes(const void* data, size_t size) {
    glBindBuffer(GL_TEXTURE_BUFFER, buffer_);
    // Leaves room to grow: 1000 bytes reserve 1500, which size() then reports.
    if (size > size_) size_ = size + size / 2;
    // Memory of its own: the card may still be reading what was there.
    glBufferData(GL_TEXTURE_BUFFER, GLsizeiptr(size_), nullptr, GL_DYNAMIC_DRAW);
    glBufferSubData(GL_TEXTURE_BUFFER, 0, GLsizeiptr(size), data);
}

void GpuList::writeBytes(const void* data, size_t size, size_t from) {
    glBindBuffer(GL_TEXTURE_BUFFER, buffer_);
    glBufferSubData(GL_TEXTURE_BUFFER, GLintptr(from), GLsizeiptr(size), data);
}

void GpuList::bind(int unit) const {
    glActiveTexture(GL_TEXTURE0 + GLenum(unit));
    glBindTexture(GL_TEXTURE_BUFFER, texture_);
    glTexBuffer(GL_TEXTURE_BUFFER, format_, buffer_);
}
