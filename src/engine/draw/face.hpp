#pragma once
#include "engine/draw/image.hpp"
#include <filesystem>
#include <memory>
#include <string>

struct hb_font_t;

// One font file: which characters it has, how wide they are, and their pictures.
class Face {
public:
    // None if the file can't be used. Some files hold several fonts; `index` counts them.
    static std::unique_ptr<Face> open(const std::filesystem::path& file, int index = 0);
    ~Face();

    int number() const { return number_; }                // no other face has it
    const std::string& source() const { return source_; } // its file, and when that was written
    bool has(char32_t character) const;
    bool colored() const; // emoji: they keep their own colours
    hb_font_t* shaper() const;
    float unit() const; // lengths of the shaper in letter sizes

    struct Drawing {
        Image image;      // white where the letter is, or an emoji in its colours; empty for a blank
        glm::ivec2 at{0}; // its upper left corner from the pen, y upwards
    };
    // A letter of this size in pixels; `shift`, below 1, moves it to the right by a part of a pixel.
    Drawing draw(uint32_t glyph, float size, float shift) const;

private:
    Face();
    struct Handles;
    std::unique_ptr<Handles> handles_;
    int number_;
    std::string source_;
};

// The path of a font file by its name, searched for below these folders; empty if it isn't there.
// An empty name finds any font that can show Latin letters.
std::filesystem::path findFont(const std::vector<std::filesystem::path>& folders, std::string_view name);
