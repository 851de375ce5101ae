#include "engine/draw/typesetter.hpp"
#include "engine/utf8.hpp"
#include <algorithm>
#include <hb.h>
#include <linebreak.h>

Typesetter::Typesetter(Faces& faces, std::string_view text, const TextStyle& style, float width)
    : faces_(faces), width_(width > 0 ? width / style.size + 0.01f : 1e9f) { // a text fits into its own width
    block_.style = style;
    for (size_t byte = 0; byte < text.size();) {
        const Character next = characterAt(text, byte);
        const bool blank = next.code < 0x20 && (style.oneLine || next.code != '\n');
        characters_.push_back(blank ? ' ' : next.code);
        bytes_.push_back(byte);
        byte = next.end;
    }
    bytes_.push_back(text.size());
    findBreaks();
}

void Typesetter::findBreaks() {
    if (characters_.empty()) return;
    breaks_.resize(characters_.size());
    // The library ends the program when it meets the letters that make up flags, or U+FFFF.
    std::vector<uint32_t> known = characters_;
    const auto deadly = [](uint32_t c) { return (c >= 0x1F1E6 && c <= 0x1F1FF) || c == 0xFFFF; };
    std::replace_if(known.begin(), known.end(), deadly, 0xFFFD);
    // Korean has blanks between its words, and reads better if it is broken only there.
    const auto hangul = [](uint32_t c) { return c >= 0xAC00 && c <= 0xD7A3; };
    std::replace_if(known.begin(), known.end(), hangul, 'a');
    set_linebreaks_utf32(known.data(), known.size(), "", breaks_.data());
}

TextBlock Typesetter::set() {
    shapeAll();
    if (block_.style.oneLine)
        cut();
    else
        breakLines();
    finish();
    return std::move(block_);
}

// Neighbours from the same font are shaped together: pairs move closer, emoji join.
void Typesetter::shapeAll() {
    uint16_t face = Faces::none;
    size_t begin = 0;
    for (size_t i = 0; i < characters_.size(); ++i) {
        const char32_t next = i + 1 < characters_.size() ? characters_[i + 1] : 0;
        const uint16_t chosen = faces_.choose(characters_[i], next, block_.style.bold, face);
        if (chosen != face) {
            shape(face, begin, i);
            begin = i;
        }
        face = chosen;
    }
    shape(face, begin, characters_.size());
}

void Typesetter::shape(uint16_t number, size_t begin, size_t end) {
    if (begin == end) return;
    const Face* face = faces_.face(number);
    if (!face) { // a machine without fonts: the layout keeps about its shape
        for (size_t i = begin; i < end; ++i)
            block_.glyphs.push_back({.face = number, .byte = i, .advance = 0.5f});
        return;
    }
    static hb_buffer_t* const buffer = hb_buffer_create();
    hb_buffer_clear_contents(buffer);
    for (size_t i = begin; i < end; ++i)
        hb_buffer_add(buffer, characters_[i], unsigned(i));
    hb_buffer_set_content_type(buffer, HB_BUFFER_CONTENT_TYPE_UNICODE);
    hb_buffer_set_direction(buffer, HB_DIRECTION_LTR);
    hb_buffer_guess_segment_properties(buffer);
    hb_shape(face->shaper(), buffer, nullptr, 0);

    unsigned count = 0;
    const hb_glyph_info_t* info = hb_buffer_get_glyph_infos(buffer, &count);
    const hb_glyph_position_t* place = hb_buffer_get_glyph_positions(buffer, &count);
    const float unit = face->unit();
    for (unsigned i = 0; i < count; ++i)
        block_.glyphs.push_back({info[i].codepoint, number, info[i].cluster, 0,
                                 float(place[i].x_advance) * unit,
                                 glm::vec2(place[i].x_offset, place[i].y_offset) * unit});
}

bool Typesetter::blank(const TextBlock::Glyph& glyph) const {
    const uint32_t character = characters_[glyph.byte];
    return character == ' ' || character == '\n' || character == 0x3000;
}

void Typesetter::breakLines() {
    const auto& glyphs = block_.glyphs;
    size_t begin = 0, chance = 0; // the glyph that the line begins with, and where it could end last
    float x = 0;
    for (size_t i = 0; i < glyphs.size(); x += glyphs[i++].advance) {
        if (i == begin || glyphs[i].byte == glyphs[i - 1].byte) continue; // an accent stays with its letter
        const char kind = breaks_[glyphs[i].byte - 1];
        if (kind == LINEBREAK_ALLOWBREAK) chance = i;
        const bool must = kind == LINEBREAK_MUSTBREAK;
        if (!must && (x + glyphs[i].advance <= width_ || blank(glyphs[i]))) continue;
        block_.cramped |= !must && chance == begin;
        if (must || chance == begin) chance = i;
        addLine(begin, chance);
        i = begin = chance;
        x = 0;
    }
    addLine(begin, glyphs.size());
    // Behind a line feed at the very end there is one more line, where a caret can stand.
    if (!characters_.empty() && characters_.back() == '\n') addLine(glyphs.size(), glyphs.size());
}

// Everything in one line; what doesn't fit makes way for "…".
void Typesetter::cut() {
    auto& glyphs = block_.glyphs;
    float x = 0;
    for (const TextBlock::Glyph& glyph : glyphs)
        x += glyph.advance;
    if (x > width_) {
        block_.cramped = true;
        characters_.push_back(U'…');
        shape(faces_.choose(U'…', 0, block_.style.bold, Faces::none), characters_.size() - 1,
              characters_.size());
        TextBlock::Glyph dots = glyphs.back();
        glyphs.pop_back();
        while (!glyphs.empty() && (x + dots.advance > width_ || blank(glyphs.back()))) {
            dots.byte = glyphs.back().byte;
            x -= glyphs.back().advance;
            glyphs.pop_back();
        }
        glyphs.push_back(dots);
    }
    addLine(0, glyphs.size());
    block_.lines[0].end = bytes_.size() - 1;
}

void Typesetter::addLine(size_t begin, size_t end) {
    auto& glyphs = block_.glyphs;
    const auto characterOf = [&](size_t glyph) {
        return glyph < glyphs.size() ? glyphs[glyph].byte : bytes_.size() - 1;
    };
    TextBlock::Line line{characterOf(begin), characterOf(end), 0, begin, end};
    if (!block_.style.oneLine) // blanks at the end neither count nor move a line that is aligned to the right
        while (line.lastGlyph > begin && blank(glyphs[line.lastGlyph - 1]))
            line.end = glyphs[--line.lastGlyph].byte;
    for (size_t i = begin; i < end; ++i) {
        glyphs[i].x = i == begin ? 0 : glyphs[i - 1].x + glyphs[i - 1].advance;
        if (i < line.lastGlyph) line.width = glyphs[i].x + glyphs[i].advance;
    }
    block_.lines.push_back(line);
}

// From letter sizes to canvas units, and from characters to bytes.
void Typesetter::finish() {
    const float size = block_.style.size;
    for (TextBlock::Glyph& glyph : block_.glyphs) {
        glyph.byte = bytes_[glyph.byte];
        glyph.x *= size;
        glyph.advance *= size;
        glyph.shift *= size;
    }
    for (TextBlock::Line& line : block_.lines) {
        line.begin = bytes_[line.begin];
        line.end = bytes_[line.end];
        line.width *= size;
        block_.size.x = std::max(block_.size.x, line.width);
    }
    block_.size.y = float(block_.lines.size()) * size * block_.style.spacing;
}
