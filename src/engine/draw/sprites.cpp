/*
 * Finds letters and pictures by a key packed from their number and rounded size, and draws the
 * missing ones into the atlas. When the atlas is full, everything in it is thrown out, so a
 * returned reference holds only until a later call has to clear.
 */
#include "engine/draw/sprites.hpp"
#include "engine/draw/pictureSource.hpp"
#include <cmath>

namespace {

// Pictures are made in steps of size, so that a panel that grows doesn't fill the pages with all sizes
// between.
int stepped(float size) {
    int step = 4;
    // For 100 the step grows from 4, which reaches to 64, to 8, and the result is 104.
    while (size > float(step) * 16)
        step *= 2;
    return int(std::ceil(size / float(step) - 0.01f)) * step;
}

} // namespace

const Sprites::Sprite& Sprites::keep(uint64_t key, const Image& image, glm::ivec2 at, bool colored) {
    std::optional<Atlas::Place> place = Atlas::Place{};
    if (!image.empty()) place = atlas_.add(image);
    if (!place) {
        if (beforeClear) beforeClear();
        atlas_.clear();
        sprites_.clear();
        place = atlas_.add(image);
    }
    // An image that doesn't fit into the emptied atlas either is kept with an empty place.
    return sprites_[key] = {place.value_or(Atlas::Place{}), at, colored};
}

const Sprites::Sprite& Sprites::letter(const Face& face, uint32_t glyph, float size, int quarter) {
    const auto eighths = uint64_t(std::clamp(std::lround(size * 8), 8L, 8000L));
    const uint64_t key =
        uint64_t(face.number()) << 48 | uint64_t(glyph) << 24 | eighths << 4 | uint64_t(quarter);
    const auto known = sprites_.find(key);
    if (known != sprites_.end()) return known->second;
    const Face::Drawing drawn = face.draw(glyph, float(eighths) / 8, float(quarter) / 4);
    return keep(key, drawn.image, drawn.at, face.colored());
}

const Sprites::Sprite& Sprites::picture(const Picture& picture, glm::vec2 size) {
    const glm::vec2 own = glm::max(picture.size(), glm::vec2(1));
    const int width = std::min(stepped(size.x), Atlas::pageSize - 1);
    const int height = std::clamp(int(std::lround(float(width) * own.y / own.x)), 1, Atlas::pageSize - 1);
    // The height follows from the width, so the key does without it.
    const uint64_t key = uint64_t(picture.number()) << 24 | uint64_t(width);
    const auto known = sprites_.find(key);
    if (known != sprites_.end()) return known->second;
    return keep(key, sourceOf(picture).draw(width, height), {}, true);
}
