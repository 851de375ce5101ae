/*
 * Paints each WorldText as a picture of its letters on one rectangle in the world. changed() must
 * run before draw(): it gives every text a sheet and records how it looks, and draw() goes by
 * those looks. A picture is laid out and uploaded only in draw(), when the sheet's text differs
 * from the WorldText's, so moving or recolouring costs no new picture.
 */
#include "engine/view/textPainter.hpp"
#include "engine/draw/face.hpp"
#include "engine/draw/fonts.hpp"
#include "engine/scene/type.hpp"
#include "engine/view/worldText.hpp"
#include <cmath>
#include <glm/gtc/matrix_transform.hpp>

static const auto known =
    component<WorldText>().data<&WorldText::text, &WorldText::color, &WorldText::size, &WorldText::width>();

namespace {

constexpr float letterPixels = 64, longestLine = 4000;
constexpr int margin = 8; // keeps the edge clear when the picture is shown small

// Numbers 0 to 3 give the corners (0,0), (1,0), (0,1) and (1,1); `at` is turned over because the
// picture's rows run from the top.
const char* const corners = R"(
uniform mat4 toScreen;
out vec2 at;
void main() {
    vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1);
    at = vec2(corner.x, 1.0 - corner.y);
    gl_Position = toScreen * vec4(corner - 0.5, 0, 1);
}
)";

const char* const letters = R"(
in vec2 at;
uniform sampler2D picture;
uniform vec4 color;
out vec4 pixel;
void main() { pixel = texture(picture, at, -0.7) * vec4(color.rgb, 1) * color.a; }
)";

Image pictureOf(const std::string& text) {
    const Text line =
        fonts().layout(text, {.size = letterPixels, .bold = true, .oneLine = true}, longestLine);
    Image image(int(std::ceil(line->size.x)) + 2 * margin, int(std::ceil(line->size.y)) + 2 * margin);
    const float base = float(image.height()) / 2 + TextStyle::middle * letterPixels;
    for (const TextBlock::Glyph& glyph : line->glyphs) {
        const Face* face = fonts().face(glyph);
        if (!face) continue;
        const float x = margin + glyph.x + glyph.shift.x;
        // The fraction goes into drawing the glyph and the whole part into placing it: at 12.3 it
        // is drawn for 0.3 and put at 12.
        const Face::Drawing drawn = face->draw(glyph.number, letterPixels, x - std::floor(x));
        image.draw(drawn.image, int(std::floor(x)) + drawn.at.x, int(base - glyph.shift.y) - drawn.at.y);
    }
    return image;
}

} // namespace

TextPainter::TextPainter() : shader_(corners, letters) {}

// Needs sheet.picture bound already. A picture 256 pixels wide has a size of 4 letters.
void TextPainter::write(Sheet& sheet, const std::string& text) {
    const Image image = pictureOf(text);
    sheet.text = text;
    sheet.size = glm::vec2(image.width(), image.height()) / letterPixels;
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, image.width(), image.height(), 0, GL_RGBA, GL_UNSIGNED_BYTE,
                 image.data());
    smoothTexture(GL_TEXTURE_2D);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR_MIPMAP_LINEAR);
    glGenerateMipmap(GL_TEXTURE_2D);
}

bool TextPainter::changed() {
    bool changed = false;
    sheets_.resize(WorldText::all().size());
    for (size_t i = 0; i < sheets_.size(); ++i) {
        const WorldText* text = WorldText::all()[i];
        const bool shows = text && text->acts() && !text->text.empty();
        const Look look =
            shows ? Look{text->color, text->size, text->width, text->object().toWorld()} : Look();
        // No short cut here: the looks must be exchanged for each sheet even once a change is
        // found.
        changed |= std::exchange(sheets_[i].look, look) != look || (shows && sheets_[i].text != text->text);
    }
    return changed;
}

void TextPainter::draw(const glm::mat4& toScreen, const Patches& parts) {
    glActiveTexture(GL_TEXTURE0);
    glEnable(GL_BLEND);
    // The colour comes already multiplied by its opacity, so the source isn't weighted again.
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    glDepthMask(GL_FALSE);
    glBindVertexArray(none_);
    shader_.use();
    for (size_t i = 0; i < sheets_.size(); ++i) {
        Sheet& sheet = sheets_[i];
        const Look& look = sheet.look;
        if (look == Look()) continue;
        glBindTexture(GL_TEXTURE_2D, sheet.picture);
        if (const std::string& text = WorldText::all()[i]->text; sheet.text != text) write(sheet, text);
        // A text 8 letters wide with size 0.5 and width 2 shrinks to 0.25.
        const float size = look.width > 0 ? std::min(look.size, look.width / sheet.size.x) : look.size;
        shader_.set("toScreen", glm::scale(toScreen * look.place, {sheet.size * size, 1}));
        glUniform4fv(shader_.place("color"), 1, &look.color.r);
        for (const Patches::Patch& part : parts) {
            drawOnlyIn(part);
            glDrawArrays(GL_TRIANGLE_STRIP, 0, 4);
        }
    }
    glDepthMask(GL_TRUE);
    glDisable(GL_BLEND);
}
