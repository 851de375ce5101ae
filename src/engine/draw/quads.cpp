/*
 * Draws flat things as instances of one four-cornered strip, and finds out which pixels differ
 * from the last frame. A frame goes through hold(), which collects its quads, then compare(),
 * which marks the changed patches, then draw(), which paints those patches and makes the new list
 * the old one. compare() has to come before draw(), since draw() empties the waiting list.
 */
#include "engine/draw/quads.hpp"
#include <algorithm>
#include <cstddef>
#include <cstring>

namespace {

// The corners come from gl_VertexID alone: 0 to 3 give (0,0), (1,0), (0,1), (1,1). Boxes and lines
// grow by a pixel for their soft edge, shadows by their width as well. Colours leave here
// multiplied by their alpha, as the blending in draw() expects. `frame` stays half a texel inside
// the sprite so that its neighbours on the page don't bleed in: a place of 10, 20, 30, 40 allows
// 10.5 to 39.5 and 20.5 to 59.5.
const char* const vertexText = R"(
layout(location = 0) in vec4 area;
layout(location = 1) in vec4 clip;
layout(location = 2) in vec4 place;
layout(location = 3) in vec4 color;
layout(location = 4) in vec4 below;
layout(location = 5) in vec4 border;
layout(location = 6) in vec2 page; // and opacity
layout(location = 7) in vec4 form; // radius, width, share, kind
layout(location = 8) in vec4 fade;
uniform vec2 screen;

out vec2 at;        // in pixels; of a line: along it and across it
flat out vec2 half_; // half the size; of a line: half its length
out vec2 texel;
out vec4 fill;
flat out vec4 edge, limits, frame, shape;
flat out vec2 layer;
out vec2 pixel;
out vec2 seen; // from below and from above

void main() {
    vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1);
    vec2 side = corner * 2.0 - 1.0;
    if (form.w > 2.5) {
        vec2 way = area.zw - area.xy;
        float length_ = length(way);
        vec2 along = length_ > 0.001 ? way / length_ : vec2(1, 0);
        half_ = vec2(length_ / 2.0, 0);
        at = side * vec2(half_.x + form.y / 2.0 + 1.0, form.y / 2.0 + 1.0);
        pixel = (area.xy + area.zw) / 2.0 + along * at.x + vec2(-along.y, along.x) * at.y;
    } else {
        half_ = area.zw / 2.0;
        float more = form.w < 0.5 ? 1.0 : form.w < 1.5 ? form.y + 1.0 : 0.0;
        at = side * (half_ + more);
        pixel = area.xy + half_ + at;
    }
    texel = vec2(place.x + place.z * corner.x, place.y + place.w * (1.0 - corner.y));
    fill = mix(vec4(below.rgb * below.a, below.a), vec4(color.rgb * color.a, color.a), corner.y);
    edge = vec4(border.rgb * border.a, border.a);
    limits = clip;
    frame = place + vec4(0.5, 0.5, place.xy - 0.5);
    shape = form;
    layer = page;
    seen = vec2(pixel.y - fade.x, fade.w - pixel.y) / max(fade.yw - fade.xz, 0.5);
    gl_Position = vec4(pixel / screen * 2.0 - 1.0, 0, 1);
})";

// Edges are smoothed by distance: a pixel whose middle lies right on the edge has d = 0 and is
// half covered. A share below 1 cuts a sprite like a clock face, from the top and clockwise: a
// pixel straight to the right has turn 0.25, so a share of 0.5 shows it. Lines get round ends,
// because beyond their length the distance is measured from the end point.
const char* const fragmentText = R"(
in vec2 at, texel, pixel, seen;
flat in vec2 half_;
in vec4 fill;
flat in vec4 edge, limits, frame, shape;
flat in vec2 layer;
uniform sampler2DArray pages;
out vec4 result;

// How far outside a box with round corners this pixel is.
float outside() {
    vec2 d = abs(at) - half_ + shape.x;
    return length(max(d, 0.0)) + min(max(d.x, d.y), 0.0) - shape.x;
}

void main() {
    if (any(lessThan(pixel, limits.xy)) || any(greaterThan(pixel, limits.zw))) discard;
    if (shape.w < 0.5) {
        float d = outside();
        float rim = clamp(0.5 + d + shape.y, 0.0, 1.0) * step(0.01, shape.y);
        result = (fill * (1.0 - edge.a * rim) + edge * rim) * clamp(0.5 - d, 0.0, 1.0);
    } else if (shape.w < 1.5) {
        result = fill * (1.0 - smoothstep(-shape.y, shape.y, outside()));
    } else if (shape.w < 2.5) {
        vec2 inside = clamp(texel, frame.xy, frame.zw);
        result = texture(pages, vec3(inside / vec2(textureSize(pages, 0).xy), layer.x)) * fill;
        if (shape.x > 0.0) result *= clamp(0.5 - outside(), 0.0, 1.0);
        if (shape.z < 1.0) {
            float turn = fract(atan(at.x, at.y) / 6.2831853 + 1.0);
            result *= clamp((shape.z - turn) * 6.2831853 * length(at) + 0.5, 0.0, 1.0);
        }
    } else {
        float d = length(vec2(max(abs(at.x) - half_.x, 0.0), at.y)) - shape.y / 2.0;
        result = fill * clamp(0.5 - d, 0.0, 1.0);
    }
    vec2 ends = clamp(seen, 0.0, 1.0);
    result *= layer.y * ends.x * ends.y;
})";

struct Reach {
    glm::vec2 low, high;
};

// All pixels that a quad may colour.
Reach reachOf(const Quad& quad) {
    // A line has its second end where others have their size, and its ends come in no fixed order,
    // hence the min and max. A shadow at 10, 10 of 20 x 20 with width 5 reaches from 4 to 36 both
    // ways, before the clip cuts it.
    const glm::vec2 one(quad.area), size(quad.area.z, quad.area.w);
    const bool line = quad.kind == float(Quad::Line);
    const glm::vec2 other = line ? size : one + size;
    const float more = 1 + (line || quad.kind == float(Quad::Shadow) ? quad.width : 0);
    return {glm::max(glm::min(one, other) - more, glm::vec2(quad.clip)),
            glm::min(glm::max(one, other) + more, {quad.clip.z, quad.clip.w})};
}

// Compares bytes, so 0 and -0 count as different; that costs no more than a needless redraw.
bool same(const Quad& one, const Quad& other) {
    static_assert(sizeof(Quad) == 25 * sizeof(float), "no gaps, whose bytes would differ by chance");
    return std::memcmp(&one, &other, sizeof one) == 0;
}

void attribute(GLuint index, GLint parts, GLenum type, size_t offset) {
    glEnableVertexAttribArray(index);
    // Bytes arrive in the shader as 0 to 1, floats as they are.
    glVertexAttribPointer(index, parts, type, type == GL_UNSIGNED_BYTE, sizeof(Quad),
                          reinterpret_cast<const void*>(offset));
    // Moves on once per quad instead of once per corner.
    glVertexAttribDivisor(index, 1);
}

} // namespace

Quads::Quads() : shader_(vertexText, fragmentText), screenAt_(shader_.place("screen")) {
    glBindVertexArray(vertices_);
    // Must be bound before the attributes are set, as each of them remembers the buffer bound at
    // that moment.
    glBindBuffer(GL_ARRAY_BUFFER, buffer_);
    attribute(0, 4, GL_FLOAT, offsetof(Quad, area));
    attribute(1, 4, GL_FLOAT, offsetof(Quad, clip));
    attribute(2, 4, GL_FLOAT, offsetof(Quad, place));
    attribute(3, 4, GL_UNSIGNED_BYTE, offsetof(Quad, color));
    attribute(4, 4, GL_UNSIGNED_BYTE, offsetof(Quad, below));
    attribute(5, 4, GL_UNSIGNED_BYTE, offsetof(Quad, border));
    // Reads `page` and `opacity` in one go, and the next line `radius` to `kind`, so these fields
    // must stay neighbours in this order.
    attribute(6, 2, GL_FLOAT, offsetof(Quad, page));
    attribute(7, 4, GL_FLOAT, offsetof(Quad, radius));
    attribute(8, 4, GL_FLOAT, offsetof(Quad, fade));
    glBindVertexArray(0);
}

// If the pages are emptied while painting, quads added earlier point at places that are gone, so
// everything is painted once more. The second painting is kept whatever happens.
void Quads::hold(const std::function<void()>& paint) {
    for (int attempt = 0; attempt < 2; ++attempt) {
        waiting_.clear();
        paint();
        if (!std::exchange(void_, false)) return;
    }
}

void Quads::pagesEmptied() {
    void_ = true;
    // Makes the next compare() mark the whole picture; draw() sets it again.
    known_ = false;
}

// What was added or left out moves all that comes after it, so the ends are compared first.
void Quads::compare(Patches& changed) const {
    if (!known_) return changed.addAll();
    // With A B C before and A X B C now, the front stops after A and the ends meet after B, so X
    // alone is redrawn.
    const auto [now, before] = std::ranges::mismatch(waiting_, drawn_, same);
    auto nowEnd = waiting_.end(), beforeEnd = drawn_.end();
    while (nowEnd != now && beforeEnd != before && same(nowEnd[-1], beforeEnd[-1]))
        --nowEnd, --beforeEnd;

    const auto add = [&changed](const Quad& quad) {
        const Reach reach = reachOf(quad);
        changed.add(reach.low, reach.high);
    };
    // With equally many left on both sides, quads are compared one by one and equal ones between
    // changed ones are left out. Otherwise the pairs mean nothing and all of them count.
    const bool paired = nowEnd - now == beforeEnd - before;
    for (auto quad = now; quad != nowEnd; ++quad)
        if (!paired || !same(*quad, before[quad - now])) add(*quad);
    // The old places count too, or what moved away would stay visible there.
    for (auto quad = before; quad != beforeEnd; ++quad)
        if (!paired || !same(*quad, now[quad - before])) add(*quad);
}

void Quads::draw(const Patches& parts) {
    if (bindPages) bindPages();
    for (GLenum off : {GL_DEPTH_TEST, GL_CULL_FACE, GL_STENCIL_TEST})
        glDisable(off);
    glEnable(GL_BLEND);
    // The source factor is one because the shader's colours are already multiplied by their alpha.
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
    glViewport(0, 0, parts.picture().x, parts.picture().y);

    shader_.use();
    glUniform2f(screenAt_, float(parts.picture().x), float(parts.picture().y));
    glBindVertexArray(vertices_);
    glBindBuffer(GL_ARRAY_BUFFER, buffer_);
    for (const Patches::Patch& part : parts) {
        within_.clear();
        // Keeps the order of painting, so later quads still cover earlier ones.
        std::ranges::copy_if(waiting_, std::back_inserter(within_), [&part](const Quad& quad) {
            const Reach reach = reachOf(quad);
            return part.meets(reach.low, reach.high);
        });
        if (within_.empty()) continue;
        drawOnlyIn(part);
        glBufferData(GL_ARRAY_BUFFER, GLsizeiptr(within_.size() * sizeof(Quad)), within_.data(),
                     GL_STREAM_DRAW);
        glDrawArraysInstanced(GL_TRIANGLE_STRIP, 0, 4, GLsizei(within_.size()));
    }
    glDisable(GL_SCISSOR_TEST);
    glBindVertexArray(0);
    // Happens even if there were no parts. Swapping lets both lists keep their memory from frame
    // to frame.
    drawn_.swap(waiting_);
    waiting_.clear();
    known_ = true;
}
