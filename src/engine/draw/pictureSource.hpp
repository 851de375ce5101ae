#pragma once
#include "engine/draw/image.hpp"
#include "engine/draw/picture.hpp"

// Where a picture comes from. "Genres/3" is one of these below data/pictures, looked for in this order:
//     Genres/3.svg, Genres/3.png
//     the fourth recipe in Genres.lua, or, for "Icons/money", the one named "money" in Icons.lua
//
// A recipe is a picture { width, height, parts ... } of
//     shape "<rect .../>"                             SVG elements
//     emoji { "🎲", x, y, size, flip = , alpha = }    a colour emoji with its middle at x, y
//     letters { "AAA", x, y, size, "#ffffff" }        bold, with their middle at x, y
// and, for the look of old machines, columns = 80, colors = { "#000000", ... }: how few pixels and colours it
// has. X counts to the right, y downwards. data/pictures/shared.lua has functions that make recipes, such as
// icon(). A recipe may also name models: see engine/view/sketch.hpp.
class PictureSource {
public:
    explicit PictureSource(std::string path) : path_(std::move(path)) {}

    const std::string& path() const { return path_; }
    bool exists() const { return found().kind != Missing; }
    glm::vec2 size() const; // 0, and a log line at the first call, if it doesn't exist
    // Drawn in this size; drawings that take long are kept in the player's cache folder.
    Image draw(int width, int height) const;

private:
    enum Kind { Unknown, Missing, Svg, Pixels, Recipe };
    struct Found {
        Kind kind = Unknown;
        std::filesystem::path file;
        const Value* recipe = nullptr;
        glm::vec2 size{0};
    };
    const Found& found() const; // looks for it at the first call
    Found find() const;

    std::string path_;
    mutable Found found_;
    mutable bool reported_ = false;
};

// Removes the kept drawings that nobody has used for three months: those of earlier descriptions, fonts and
// sizes.
void tidyDrawings(const std::filesystem::path& folder);

const PictureSource& sourceOf(const Picture& picture);
