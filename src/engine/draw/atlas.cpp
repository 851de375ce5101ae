/*
 * Packs images into rows on the layers of one array texture. add() takes the row that suits best
 * or has newRow() open one, which calls grow() when no page has room left. Growing keeps each
 * image's position and layer, so places handed out earlier stay valid; clear() voids them all but
 * keeps the pages.
 */
#include "engine/draw/atlas.hpp"

namespace {
constexpr int mostPages = 8; // 16 MB each
constexpr int gap = 1;       // keeps neighbours from shining through
} // namespace

Atlas::Atlas() {
    grow();
}

void Atlas::bind() const {
    glBindTexture(GL_TEXTURE_2D_ARRAY, pages_);
}

// Twice the pages; what stood on the old ones is copied.
void Atlas::grow() {
    // Goes 1, 2, 4, 8: mostPages has to be one of these for the test in newRow() to stop it.
    const int count = pageCount_ ? pageCount_ * 2 : 1;
    GlTexture larger;
    glBindTexture(GL_TEXTURE_2D_ARRAY, larger);
    glTexImage3D(GL_TEXTURE_2D_ARRAY, 0, GL_RGBA8, pageSize, pageSize, count, 0, GL_RGBA, GL_UNSIGNED_BYTE,
                 nullptr);
    smoothTexture(GL_TEXTURE_2D_ARRAY);

    GlTarget from;
    glBindFramebuffer(GL_READ_FRAMEBUFFER, from);
    for (int page = 0; page < pageCount_; ++page) {
        glFramebufferTextureLayer(GL_READ_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, pages_, 0, page);
        // Reads from the attached layer of the old texture and writes to the bound one, so
        // `larger` must stay bound throughout the loop.
        glCopyTexSubImage3D(GL_TEXTURE_2D_ARRAY, 0, 0, 0, page, 0, 0, pageSize, pageSize);
    }
    glBindFramebuffer(GL_READ_FRAMEBUFFER, 0);
    pages_ = std::move(larger);
    pageCount_ = count;
    used_.resize(size_t(count));
}

Atlas::Row* Atlas::newRow(int height) {
    for (int page = 0;; ++page) {
        if (page == pageCount_) {
            if (pageCount_ == mostPages) return nullptr;
            grow();
        }
        int& used = used_[size_t(page)];
        if (used + height > pageSize) continue;
        used += height;
        // The pointer holds only until the next row is added, so add() uses it at once.
        return &rows_.emplace_back(Row{page, used - height, height});
    }
}

Atlas::Row* Atlas::rowFor(int width, int height) {
    Row* best = nullptr;
    for (Row& row : rows_) {
        // A little waste is accepted: a height of 20 goes into rows of 20 to 27.
        const bool fits =
            row.height >= height && row.height <= height + height / 4 + 2 && row.x + width <= pageSize;
        if (fits && (!best || row.height < best->height)) best = &row;
    }
    return best ? best : newRow(height);
}

std::optional<Atlas::Place> Atlas::add(const Image& image) {
    // The gap lies to the right and below, so an image may measure 2047 at most.
    const int width = image.width() + gap, height = image.height() + gap;
    if (width > pageSize || height > pageSize) return {};
    Row* row = rowFor(width, height);
    if (!row) return {};
    const Place place{uint16_t(row->x), uint16_t(row->y), uint16_t(image.width()), uint16_t(image.height()),
                      uint16_t(row->page)};
    row->x += width;
    bind();
    glPixelStorei(GL_UNPACK_ALIGNMENT, 4);
    glTexSubImage3D(GL_TEXTURE_2D_ARRAY, 0, place.x, place.y, place.page, image.width(), image.height(), 1,
                    GL_RGBA, GL_UNSIGNED_BYTE, image.data());
    return place;
}

void Atlas::clear() {
    rows_.clear();
    std::fill(used_.begin(), used_.end(), 0);
}
