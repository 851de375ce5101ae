#pragma once
#include "engine/draw/gl.hpp"
#include "engine/draw/image.hpp"
#include <optional>

// Letters and pictures side by side on a few large pages, so that a whole screen is drawn in one go.
class Atlas {
public:
    Atlas();

    struct Place {
        uint16_t x = 0, y = 0, width = 0, height = 0; // pixels from the page's upper left
        uint16_t page = 0;
    };
    static constexpr int pageSize = 2048;

    // None when all pages are full, or the image is larger than one: then clear() makes room.
    std::optional<Place> add(const Image& image);
    void clear();
    void bind() const;

private:
    // Images stand in rows; each row is as high as the first one in it.
    struct Row {
        int page, y, height, x = 0;
    };
    Row* rowFor(int width, int height);
    Row* newRow(int height);
    void grow();

    GlTexture pages_;
    int pageCount_ = 0;
    std::vector<Row> rows_;
    std::vector<int> used_; // of each page's height
};
