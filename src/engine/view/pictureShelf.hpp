#pragma once
#include "engine/draw/gl.hpp"
#include "engine/draw/picture.hpp"
#include <vector>

// The pictures that hang in the world: posters, screens, signs. All in one texture, each with a number.
class PictureShelf {
public:
    // Its number from 1 on; 0 if there is no more room, with a log line.
    uint8_t numberOf(const Picture& picture);
    void bind(int unit) const;

private:
    void open();

    GlTexture texture_;
    std::vector<Picture> pictures_;
};
