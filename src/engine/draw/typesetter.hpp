#pragma once
#include "engine/draw/faces.hpp"
#include "engine/draw/fonts.hpp"

// Turns one text into glyphs, and those into lines.
class Typesetter {
public:
    Typesetter(Faces& faces, std::string_view text, const TextStyle& style, float width);
    TextBlock set();

private:
    void findBreaks();
    void shapeAll();
    void shape(uint16_t face, size_t begin, size_t end);
    void breakLines();
    void cut();
    void addLine(size_t begin, size_t end);
    bool blank(const TextBlock::Glyph& glyph) const;
    void finish();

    Faces& faces_;
    const float width_; // until finish(), everything counts in letter sizes, and glyphs name their character
    std::vector<uint32_t> characters_;
    std::vector<size_t> bytes_; // where each of them begins, and the text's end
    std::vector<char> breaks_;  // whether a line must, may or can't end behind each
    TextBlock block_;
};
