#pragma once
#include "engine/draw/atlas.hpp"
#include "engine/draw/face.hpp"
#include "engine/draw/picture.hpp"
#include <functional>
#include <unordered_map>

// Letters and pictures as the device needs them: made when they are first drawn, at exactly the size in
// pixels that is asked for, and kept.
class Sprites {
public:
    struct Sprite {
        Atlas::Place place;
        glm::ivec2 at{0};     // of a letter: its upper left corner from the pen, y upwards
        bool colored = false; // an emoji, which takes no tint
    };

    // `quarter`: by how many quarters of a pixel the letter is moved to the right, 0 to 3.
    const Sprite& letter(const Face& face, uint32_t glyph, float size, int quarter);
    // In whole pixels; may be somewhat larger than asked for. Empty if there is no such picture.
    const Sprite& picture(const Picture& picture, glm::vec2 size);

    void bind() const { atlas_.bind(); }

    // There is no room left: everything will be forgotten after this call, and made anew when needed.
    std::function<void()> beforeClear;

private:
    const Sprite& keep(uint64_t key, const Image& image, glm::ivec2 at, bool colored);

    Atlas atlas_;
    std::unordered_map<uint64_t, Sprite> sprites_;
};
