/*
 * Opens each font file with two libraries: FreeType tells which characters it has and draws them,
 * HarfBuzz shapes text and knows the units. open() makes both handles, draw() turns one glyph into
 * an image, and findFont() searches folders, opening candidates when any font will do. Although
 * draw() is const, it sets the size of the FreeType face and overwrites its one glyph slot, so two
 * draws of the same face must not overlap.
 */
#include "engine/draw/face.hpp"
#include <algorithm>
#include <cmath>
#include <ft2build.h>
#include <hb-ot.h>
#include FT_FREETYPE_H
#include FT_OUTLINE_H

namespace {

// Ends with the program: faces may outlive everything else.
FT_Library library() {
    static const FT_Library made = [] {
        FT_Library fresh = nullptr;
        FT_Init_FreeType(&fresh);
        return fresh;
    }();
    return made;
}

Image fromGray(const FT_Bitmap& bitmap) {
    Image image(int(bitmap.width), int(bitmap.rows));
    // All four parts get the coverage, which is white already multiplied by its opacity. Rows are
    // `pitch` bytes apart, which can be more than the width.
    for (int y = 0; y < image.height(); ++y)
        for (int x = 0; x < image.width(); ++x)
            std::fill_n(image.at(x, y), 4, bitmap.buffer[y * bitmap.pitch + x]);
    return image;
}

Image fromColored(const FT_Bitmap& bitmap) {
    Image image(int(bitmap.width), int(bitmap.rows));
    for (int y = 0; y < image.height(); ++y)
        for (int x = 0; x < image.width(); ++x) {
            const uint8_t* from = bitmap.buffer + y * bitmap.pitch + x * 4; // blue first
            uint8_t* to = image.at(x, y);
            for (int part : {2, 1, 0, 3})
                *to++ = from[part];
        }
    return image;
}

} // namespace

struct Face::Handles {
    FT_Face face = nullptr;
    hb_font_t* shaper = nullptr;

    // Also runs when open() fails and both are null; HarfBuzz accepts that by itself.
    ~Handles() {
        hb_font_destroy(shaper);
        if (face) FT_Done_Face(face);
    }
};

Face::Face() : handles_(std::make_unique<Handles>()) {
    // Faces that findFont() opens just for a look use up numbers too, so there are holes in the
    // count.
    static int last = 0;
    number_ = ++last;
}

Face::~Face() = default;

std::unique_ptr<Face> Face::open(const std::filesystem::path& file, int index) {
    std::unique_ptr<Face> made(new Face);
    if (FT_New_Face(library(), file.c_str(), index, &made->handles_->face) != 0) return nullptr;
    std::error_code missing;
    // With an error code given, a failure here yields some time instead of an exception.
    const auto written = std::filesystem::last_write_time(file, missing).time_since_epoch();
    made->source_ = file.string() + " " + std::to_string(written.count());
    hb_blob_t* blob = hb_blob_create_from_file(file.c_str());
    hb_face_t* face = hb_face_create(blob, unsigned(index));
    made->handles_->shaper = hb_font_create(face);
    // The font holds on to the face and the face to the blob, so only our own shares are given up.
    hb_face_destroy(face);
    hb_blob_destroy(blob);
    return made;
}

bool Face::has(char32_t character) const {
    return FT_Get_Char_Index(handles_->face, character) != 0;
}

bool Face::colored() const {
    return FT_HAS_COLOR(handles_->face);
}

hb_font_t* Face::shaper() const {
    return handles_->shaper;
}

float Face::unit() const {
    // A new HarfBuzz font measures in the face's own units: with 1000 of them to the letter size,
    // this is 0.001.
    return 1 / float(hb_face_get_upem(hb_font_get_face(handles_->shaper)));
}

Face::Drawing Face::draw(uint32_t glyph, float size, float shift) const {
    const FT_Face face = handles_->face;
    const FT_GlyphSlot slot = face->glyph;
    if (FT_IS_SCALABLE(face)) {
        // FreeType counts in 64ths, and at 72 dpi a point is a pixel: 12.5 becomes 800. Sizes
        // below one pixel are raised to one.
        FT_Set_Char_Size(face, 0, std::max(FT_F26Dot6(std::lround(size * 64)), FT_F26Dot6(64)), 72, 72);
        if (FT_Load_Glyph(face, glyph, FT_LOAD_TARGET_LIGHT | FT_LOAD_NO_BITMAP) != 0) return {};
        // Has to happen between loading and rendering, while the glyph is still an outline; a
        // shift of 0.25 moves it by 16 units.
        FT_Outline_Translate(&slot->outline, FT_Pos(std::lround(shift * 64)), 0);
        if (FT_Render_Glyph(slot, FT_RENDER_MODE_NORMAL) != 0) return {};
        return {fromGray(slot->bitmap), {slot->bitmap_left, slot->bitmap_top}};
    }
    // Emoji come as pictures of one size.
    if (face->num_fixed_sizes == 0 || FT_Select_Size(face, 0) != 0) return {};
    if (FT_Load_Glyph(face, glyph, FT_LOAD_COLOR) != 0 || slot->bitmap.pixel_mode != FT_PIXEL_MODE_BGRA)
        return {};
    // With pictures made for 100 pixels, size 25 gives 0.25, and an image 120 wide becomes 30.
    // `shift` has no effect on these.
    const float factor = size / float(face->size->metrics.y_ppem);
    const auto scaled = [factor](int length) { return int(std::lround(float(length) * factor)); };
    const Image image = fromColored(slot->bitmap);
    return {image.scaled(std::max(scaled(image.width()), 1), std::max(scaled(image.height()), 1)),
            {scaled(slot->bitmap_left), scaled(slot->bitmap_top)}};
}

std::filesystem::path findFont(const std::vector<std::filesystem::path>& folders, std::string_view name) {
    namespace fs = std::filesystem;
    // A given name must equal the whole file name. Without one, each .ttf or .otf file is opened
    // until one suits, which is far slower.
    const auto suits = [name](const fs::path& file) {
        if (!name.empty()) return file.filename() == name;
        if (file.extension() != ".ttf" && file.extension() != ".otf") return false;
        const auto face = Face::open(file);
        return face && face->has('A') && face->has('a') && !face->colored();
    };
    for (const fs::path& folder : folders) {
        std::error_code error; // a folder that can't be read is passed over
        fs::recursive_directory_iterator file(folder, fs::directory_options::skip_permission_denied, error);
        // An error on the way ends the search of this folder only. The first match wins, so
        // earlier folders take precedence.
        for (; !error && file != fs::recursive_directory_iterator(); file.increment(error))
            if (suits(file->path())) return file->path();
    }
    return {};
}
