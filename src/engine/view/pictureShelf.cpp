/*
 * Keeps pictures as layers of one array texture and hands out a number for each: its layer plus
 * one, so that 0 is free to mean no picture. A number stays valid because layers are added and
 * never moved or reused.
 */
#include "engine/view/pictureShelf.hpp"
#include "engine/draw/pictureSource.hpp"
#include "engine/log.hpp"
#include <algorithm>

namespace {
constexpr int size = 256, layers = 64;
} // namespace

// Takes the memory when the first picture comes: many scenes have none.
void PictureShelf::open() {
    glBindTexture(GL_TEXTURE_2D_ARRAY, texture_);
    glTexImage3D(GL_TEXTURE_2D_ARRAY, 0, GL_RGBA8, size, size, layers, 0, GL_RGBA, GL_UNSIGNED_BYTE, nullptr);
    glTexParameteri(GL_TEXTURE_2D_ARRAY, GL_TEXTURE_MIN_FILTER, GL_LINEAR_MIPMAP_LINEAR);
    glTexParameteri(GL_TEXTURE_2D_ARRAY, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
    glGenerateMipmap(GL_TEXTURE_2D_ARRAY);
}

uint8_t PictureShelf::numberOf(const Picture& picture) {
    auto known = std::ranges::find(pictures_, picture);
    // The third picture lies in layer 2 and gets number 3; the surface shader takes the one off
    // again.
    if (known != pictures_.end()) return uint8_t(known - pictures_.begin() + 1);
    if (pictures_.size() == layers) {
        logProblem("too many pictures hang in the world: " + picture.path());
        return 0;
    }
    if (pictures_.empty()) open();
    Image image = sourceOf(picture).draw(size, size);
    // Nothing has been recorded yet, so a later call for this picture tries to draw it again.
    if (image.empty()) return 0;
    image.flip();
    glBindTexture(GL_TEXTURE_2D_ARRAY, texture_);
    glTexSubImage3D(GL_TEXTURE_2D_ARRAY, 0, 0, 0, GLint(pictures_.size()), size, size, 1, GL_RGBA,
                    GL_UNSIGNED_BYTE, image.data());
    // Distant views read the smaller levels, which would otherwise still lack the new picture.
    glGenerateMipmap(GL_TEXTURE_2D_ARRAY);
    pictures_.push_back(picture);
    return uint8_t(pictures_.size());
}

void PictureShelf::bind(int unit) const {
    glActiveTexture(GL_TEXTURE0 + GLenum(unit));
    glBindTexture(GL_TEXTURE_2D_ARRAY, texture_);
}
