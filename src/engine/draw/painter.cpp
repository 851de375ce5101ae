/*
 * Translates painting calls from canvas units into quads in pixels, which are collected in order
 * for hold(), compare() and draw(). A stack of groups carries the current origin, scale, opacity,
 * clip and fade; pushes add a changed copy and pop() returns to the one before. canvas() must come
 * before any painting, because it lays down the bottom group that the other calls read. Pictures
 * and letters first get a place on a sprite page, and their quads refer to it. Quads that would
 * not show are dropped early.
 */
#include "engine/draw/painter.hpp"
#include "engine/draw/blur.hpp"
#include "engine/draw/quads.hpp"
#include "engine/draw/sprites.hpp"
#include <algorithm>
#include <cmath>

namespace {

// How canvas units become pixels, and what shows, between a push and its pop.
struct Group {
    glm::vec2 origin{0}; // pixels
    float scale = 1;
    float alpha = 1;
    glm::vec4 clip{0}; // pixels: left, bottom, right, top
    glm::vec4 fade = Quad().fade;

    glm::vec2 pixels(glm::vec2 point) const { return origin + point * scale; }
    // Edges on whole pixels are crisp.
    glm::vec4 pixels(const Rect& area) const {
        // Rounds the edges instead of the size, so that boxes sharing an edge meet: at scale 1.2,
        // 0 to 3 and 3 to 6 become 0 to 4 and 4 to 7.
        const glm::vec2 low = glm::round(pixels(area.at)), high = glm::round(pixels(area.at + area.size));
        return {low, high - low};
    }
    Quad quad(Quad::Kind kind, const glm::vec4& area) const {
        return {.area = area, .clip = clip, .fade = fade, .opacity = alpha, .kind = float(kind)};
    }
    // `area` is a corner and a size, while `clip` is two corners. `more` widens the area for what
    // is drawn beyond it; merely touching the clip counts as hidden.
    bool hides(const glm::vec4& area, float more = 0) const {
        return alpha <= 0 || area.x - more >= clip.z || area.y - more >= clip.w ||
               area.x + area.z + more <= clip.x || area.y + area.w + more <= clip.y;
    }
};

// The overlap of two areas given as low and high corners: 0 to 10 and 5 to 20 leave 5 to 10.
glm::vec4 common(const glm::vec4& one, const glm::vec4& other) {
    return {glm::max(glm::vec2(one), glm::vec2(other)),
            glm::min(glm::vec2(one.z, one.w), glm::vec2(other.z, other.w))};
}

} // namespace

struct Painter::State {
    Quads quads;
    Sprites sprites;
    Blur blur;
    std::vector<Group> groups;
    glm::ivec2 screen{1}; // pixels
    // Sprites are made for this scale; a group's own scale stretches them when drawn.
    float scale = 1;      // of the canvas, outside all groups

    const Group& group() const { return groups.back(); }
    void letter(const Face& face, const TextBlock::Glyph& glyph, float size, glm::vec2 pen,
                const Color& color);
};

Painter::Painter() : state_(std::make_unique<State>()) {
    // Quads hold places on the sprite pages, so they must hear of it before those pages are
    // cleared.
    state_->sprites.beforeClear = [this] { state_->quads.pagesEmptied(); };
    state_->quads.bindPages = [this] {
        // Binding affects the active texture unit, so unit 0 is chosen first.
        glActiveTexture(GL_TEXTURE0);
        state_->sprites.bind();
    };
}

Painter::~Painter() = default;

void Painter::hold(const std::function<void()>& paint) {
    state_->quads.hold(paint);
}

void Painter::compare(Patches& changed) const {
    state_->quads.compare(changed);
}

void Painter::draw(const Patches& parts) {
    state_->quads.draw(parts);
}

void Painter::canvas(glm::ivec2 pixels, float scale) {
    pixels = glm::max(pixels, glm::ivec2(1));
    state_->screen = pixels;
    state_->scale = scale;
    // Replaces the whole stack, so pushes left open on an earlier canvas don't carry over. The
    // clip starts as the full screen.
    state_->groups = {{{0, 0}, scale, 1, {0, 0, pixels.x, pixels.y}}};
}

void Painter::box(const Rect& area, const Surface& surface) {
    const Group& group = state_->group();
    Quad quad = group.quad(Quad::Box, group.pixels(area));
    if (group.hides(quad.area)) return;
    quad.color = packed(surface.fill);
    quad.below = surface.below ? packed(*surface.below) : quad.color;
    quad.border = packed(surface.border);
    // At most half the shorter side: a box of 450 by 120 pixels gets no more than 60, which rounds
    // its short ends fully.
    quad.radius = std::min(surface.radius * group.scale, std::min(quad.area.z, quad.area.w) / 2);
    // Whole pixels and at least one, so a border of 0.5 units at scale 1.5 doesn't vanish or blur.
    if (surface.borderWidth > 0) quad.width = std::max(std::round(surface.borderWidth * group.scale), 1.f);
    state_->quads.add(quad);
}

void Painter::shadow(const Rect& area, float radius, float softness, const Color& color) {
    const Group& group = state_->group();
    Quad quad = group.quad(Quad::Shadow, group.pixels(area));
    // For a shadow, `width` carries the softness. It is needed before the test below, as the
    // shadow reaches that far beyond its box.
    quad.width = std::max(softness * group.scale, 0.5f);
    if (group.hides(quad.area, quad.width)) return;
    quad.color = quad.below = packed(color);
    quad.radius = std::min(radius * group.scale, std::min(quad.area.z, quad.area.w) / 2);
    state_->quads.add(quad);
}

void Painter::picture(const Picture& picture, const Rect& area, const PictureStyle& style) {
    const Group& group = state_->group();
    const glm::vec2 own = picture.size();
    if (own.x <= 0 || own.y <= 0 || area.empty() || style.share <= 0) return;

    Rect shown = area;
    if (!style.stretch) {
        // The tighter direction decides: 200 by 100 in an area of 100 by 100 is shown at 100 by
        // 50.
        shown.size = own * std::min(area.size.x / own.x, area.size.y / own.y);
        shown.at = area.middle() - shown.size * 0.5f;
    }
    Quad quad = group.quad(Quad::Sprite, group.pixels(shown));
    const float share = std::min(style.share, 1.f);
    if (style.fill == PictureStyle::Round) quad.share = share;
    // Narrows the clip and not the quad, so the picture is cut instead of squeezed: a quarter of
    // 80 pixels from 100 ends at 120.
    if (style.fill == PictureStyle::FromLeft)
        quad.clip.z = std::min(quad.clip.z, quad.area.x + quad.area.z * share);
    if (group.hides(quad.area)) return;

    // Asks at the canvas scale, leaving the group's out, so a group that grows or shrinks doesn't
    // request a new size at each step.
    const Sprites::Sprite sprite = state_->sprites.picture(picture, shown.size * state_->scale);
    if (!sprite.place.width) return;
    quad.place = {sprite.place.x, sprite.place.y, sprite.place.width, sprite.place.height};
    quad.page = sprite.place.page;
    quad.color = quad.below = packed(style.tint);
    quad.radius = std::min(style.radius * group.scale, std::min(quad.area.z, quad.area.w) / 2);
    state_->quads.add(quad);
}

// `pen` in pixels, on the base line.
void Painter::State::letter(const Face& face, const TextBlock::Glyph& glyph, float size, glm::vec2 pen,
                            const Color& color) {
    const float stretch = group().scale / scale; // of a group that is shown larger or smaller for a moment
    // Letters are placed to a quarter pixel: pen 10.3 gives 41, which is pixel 10 with the sprite
    // for quarter 1. In a stretched group the sprite for quarter 0 is used at the exact pen
    // position instead, so that movement stays smooth.
    const int quarters = stretch == 1 ? int(std::floor(pen.x * 4 + 0.5f)) : int(std::floor(pen.x)) * 4;
    const Sprites::Sprite sprite = sprites.letter(face, glyph.number, size * scale, quarters & 3);
    if (!sprite.place.width) return;

    const glm::vec2 at = stretch == 1 ? glm::vec2(quarters >> 2, std::round(pen.y)) : pen;
    const glm::vec2 extent = glm::vec2(sprite.place.width, sprite.place.height) * stretch;
    // `sprite.at.y` leads from the base line to the upper edge; taking off the height gives the
    // lower one that a quad starts from.
    Quad quad = group().quad(Quad::Sprite, {at.x + float(sprite.at.x) * stretch,
                                            at.y + float(sprite.at.y) * stretch - extent.y, extent});
    if (group().hides(quad.area)) return;
    quad.place = {sprite.place.x, sprite.place.y, sprite.place.width, sprite.place.height};
    quad.page = sprite.place.page;
    // Sprites with colours of their own keep them and take just the opacity.
    quad.color = quad.below = packed(sprite.colored ? Color{1, 1, 1, color.a} : color);
    quads.add(quad);
}

void Painter::text(const Text& text, const Rect& area, const Color& color, glm::vec2 align) {
    const Group& group = state_->group();
    const float size = text->style.size, height = size * text->style.spacing;
    // Spare height is shared out by `align.y`: with 80 for a text of 40, 1 starts at the top, 0.5
    // starts 20 lower and 0 starts 40 lower.
    float top = area.top() - (area.size.y - text->size.y) * (1 - align.y);
    for (const TextBlock::Line& line : text->lines) {
        const Rect place{{area.left() + (area.size.x - line.width) * align.x, top - height},
                         {line.width, height}};
        // Moves on before the test, so that skipped lines still take up their height.
        top -= height;
        if (group.hides(group.pixels(place), height)) continue;
        // Puts the middle of the capitals on the middle of the line: at size 16 the base line lies
        // about 5.7 units below it.
        const glm::vec2 start{place.left(), place.middle().y - TextStyle::middle * size};
        for (size_t i = line.firstGlyph; i < line.lastGlyph; ++i) {
            const TextBlock::Glyph& glyph = text->glyphs[i];
            const Face* face = fonts().face(glyph);
            if (!face) continue;
            const glm::vec2 pen = group.pixels(start + glm::vec2(glyph.x, 0) + glyph.shift);
            state_->letter(*face, glyph, size, pen, color);
        }
    }
}

void Painter::line(glm::vec2 from, glm::vec2 to, float width, const Color& color) {
    const Group& group = state_->group();
    // For a line, `area` holds its two ends, unrounded, and not a corner and a size. That is why a
    // box around both is worked out for the hiding test.
    Quad quad = group.quad(Quad::Line, {group.pixels(from), group.pixels(to)});
    quad.width = std::max(width * group.scale, 1.f);
    const glm::vec2 one = quad.area, other{quad.area.z, quad.area.w};
    if (group.hides({glm::min(one, other), glm::abs(one - other)}, quad.width)) return;
    quad.color = quad.below = packed(color);
    state_->quads.add(quad);
}

void Painter::line(std::span<const glm::vec2> points, float width, const Color& color) {
    // Joins each point to the one before; fewer than two points draw nothing.
    for (size_t i = 1; i < points.size(); ++i)
        line(points[i - 1], points[i], width, color);
}

void Painter::pushClip(const Rect& area, float above, float below) {
    Group inner = state_->group();
    const glm::vec4 pixels = inner.pixels(area);
    const float low = pixels.y, high = low + pixels.w;
    inner.clip = common(inner.clip, {pixels.x, low, pixels.x + pixels.z, high});
    // Heights between which the fade runs, from bottom to top: an area from 0 to 100 with 10 below
    // gives 0, 10, 100, 100. Without lengths of its own the group keeps the surrounding fade.
    if (above > 0 || below > 0)
        inner.fade = {low, low + below * inner.scale, high - above * inner.scale, high};
    state_->groups.push_back(inner);
}

void Painter::pushGroup(float alpha, float scale, glm::vec2 about) {
    Group inner = state_->group();
    inner.alpha *= alpha;
    // Shifts the origin so that `about` stays in place: with origin 0 and scale 1, halving about
    // 100 moves the origin to 50, and 50 + 100 * 0.5 is 100 again. It needs the outer scale, so it
    // comes before the change below.
    inner.origin += about * inner.scale * (1 - scale);
    inner.scale *= scale;
    state_->groups.push_back(inner);
}

void Painter::pop() {
    // The canvas's own group stays, so a surplus pop() can't empty the stack.
    if (state_->groups.size() > 1) state_->groups.pop_back();
}

// Goes to the blur at once instead of joining the held quads, with the screen size from the last
// canvas().
void Painter::blur(float strength) {
    state_->blur.draw(state_->screen, strength);
}
