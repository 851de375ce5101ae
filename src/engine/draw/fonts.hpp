#pragma once
#include "engine/current.hpp"
#include <filesystem>
#include <glm/glm.hpp>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

class Face;
class Faces;

struct TextStyle {
    float size = 16; // of the letters, in canvas units
    bool bold = false;
    bool oneLine = false;  // never broken; ends in "…" where the width doesn't suffice
    float spacing = 1.35f; // from line to line, in letter sizes

    // The middle of the capitals above the base line, in letter sizes: what looks centred to a reader.
    static constexpr float middle = 0.357f;

    bool operator==(const TextStyle&) const = default;
};

// A text that was measured and broken into lines. It never changes, so whoever shows it may keep it.
class TextBlock {
public:
    glm::vec2 size{0}; // of all lines, in canvas units
    TextStyle style;
    bool cramped = false; // it ends in "…", or a word was broken within

    struct Line {
        size_t begin = 0, end = 0; // bytes of the text, without the blanks at the break
        float width = 0;
        size_t firstGlyph = 0, lastGlyph = 0; // the last one not included
    };
    std::vector<Line> lines; // at least one

    // A letter or whatever a font has a picture for; x counts from the line's start.
    struct Glyph {
        uint32_t number = 0;
        uint16_t face = 0;
        size_t byte = 0; // where the text that it stands for begins
        float x = 0, advance = 0;
        glm::vec2 shift{0}; // from the base line and x: accents
    };
    std::vector<Glyph> glyphs;

    // For text inputs: where a caret in front of this byte stands, and the byte nearest to such a place.
    size_t lineOf(size_t byte) const;
    float caret(size_t byte) const;
    size_t byteAt(size_t line, float x) const;
};
using Text = std::shared_ptr<const TextBlock>;

// The letters of all languages. Measuring needs no window, and its results don't depend on the scale at which
// the canvas is drawn: a panel is laid out alike on every screen.
class Fonts : public Current<Fonts> {
public:
    Fonts(); // the machine's fonts
    // Those below these folders. Whatever is missing is replaced by what is there, with a log line.
    explicit Fonts(std::vector<std::filesystem::path> folders);
    ~Fonts();

    // Han characters look different from country to country: "ja", "ko" or "zh_Hant" (traditional);
    // every other language gets the simplified ones.
    void language(std::string_view code);

    // Breaks at blanks, between Han and Kana characters and at line feeds; a word that is wider than
    // `width` is broken within. A width of 0 has no limit. Asking again for the same is cheap.
    Text layout(std::string_view text, const TextStyle& style, float width = 0);

    // Forgets what nobody asked for lately. Once a frame.
    void endFrame();

    // The font that has this letter's picture; none on a machine without fonts.
    const Face* face(const TextBlock::Glyph& glyph) const;

private:
    struct Cache;
    std::unique_ptr<Faces> faces_;
    std::unique_ptr<Cache> cache_;
};

Fonts& fonts();
