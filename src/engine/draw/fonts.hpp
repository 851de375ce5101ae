#pragma once
#include <glm/glm.hpp>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

struct TextStyle {
    float size = 16; // of the letters, in canvas units
    bool bold = false;
    bool oneLine = false;  // never broken; ends in "…" where the width doesn't suffice
    float spacing = 1.35f; // from line to line, in letter sizes

    bool operator==(const TextStyle&) const = default;
};

// A text that was measured and broken into lines. It never changes, so whoever shows it may keep it.
class TextBlock {
public:
    glm::vec2 size{0}; // of all lines, in canvas units

    struct Line {
        size_t begin = 0, end = 0; // bytes of the text, without the blanks at the break
        float width = 0;
    };
    std::vector<Line> lines; // at least one

    // For text inputs: where a caret in front of this byte stands (x from the line's start), in which line,
    // and the byte that is nearest to such a place.
    float caret(size_t byte) const;
    size_t lineOf(size_t byte) const;
    size_t byteAt(size_t line, float x) const;

    TextStyle style;

private:
    friend class Fonts;
    friend class Glyphs;

    struct Glyph {
        uint32_t face = 0, number = 0; // which picture of which font
        size_t byte = 0;               // the text that it stands for begins here
        glm::vec2 at{0};               // from the line's start, on its base line, in canvas units
        float advance = 0;
        uint32_t line = 0;
    };
    std::vector<Glyph> glyphs_;
};
using Text = std::shared_ptr<const TextBlock>;

// The letters of all languages. Measuring needs no window, and its results don't depend on the scale at which
// the canvas is drawn: a panel is laid out alike on every screen.
class Fonts {
public:
    Fonts();
    ~Fonts();

    // Han characters look different from country to country: "ja", "ko", "zh" (simplified) or "zh-TW";
    // every other language gets the simplified ones.
    void language(std::string_view code);

    // Breaks at blanks, between Han, Kana and Hangul characters and at line feeds; a word that is wider than
    // `width` is broken within. A width of 0 has no limit. Asking again for the same is cheap.
    Text layout(std::string_view text, const TextStyle& style, float width = 0);

    // Forgets what nobody asked for lately. Once a frame.
    void endFrame();

private:
    friend class Glyphs;
    struct Faces;
    std::unique_ptr<Faces> faces_;
};

Fonts& fonts();
