/*
 * Paints arrows as flat ribbons over the world, from four corners each and no vertex data. look()
 * compares the frame's lines with those it kept, reports the places of both where they differ, and
 * keeps a copy. draw() paints that copy into the parts it is given, so look() has to come first.
 */
#include "engine/view/linePainter.hpp"
#include <algorithm>

namespace {

// The corners reach 0.6 widths to each side and a little past both ends, which leaves room for the
// soft edge. The added 0.001 keeps normalize() from dividing by zero when both ends are the same.
const char* const corners = R"(
uniform vec2 from, to, screen; // pixels
uniform float width;
out vec2 spot; // along the line and across it, in widths
flat out float reach;

void main() {
    vec2 along = normalize(to - from + vec2(0.001, 0)), across = vec2(-along.y, along.x);
    reach = distance(from, to) / width;
    spot = vec2(gl_VertexID < 2 ? -0.6 : reach + 0.1, gl_VertexID % 2 == 0 ? -0.6 : 0.6);
    vec2 pixel = from + (along * spot.x + across * spot.y) * width;
    gl_Position = vec4(pixel / screen * 2.0 - 1.0, 0, 1);
}
)";

// Negative distances are inside. The body is 0.52 widths wide, the head 0.9 long and 0.99 wide at
// its base. Two heads fold the line at its middle, so each half runs towards its own end.
const char* const ribbon = R"(
in vec2 spot;
flat in float reach;
uniform vec4 color;
uniform float running;
uniform bool twoHeads;
out vec4 pixel;

void main() {
    float side = abs(spot.y), head = 0.9, soft = fwidth(spot.x);
    float along = twoHeads ? max(spot.x, reach - spot.x) : spot.x;
    float body = along < 0.0 ? length(spot) - 0.26 : max(side - 0.26, along - reach + head);
    float tip = max((side - (reach - along) * 0.55) * 0.87, reach - head - along);
    float inside = clamp(0.5 - min(body, tip) / soft, 0.0, 1.0);
    float stripe = smoothstep(0.4, 0.5, abs(fract((along + side) / 1.6 - running) - 0.5) * 2.0);
    pixel = vec4(mix(color.rgb, vec3(1), stripe * 0.3), color.a * inside);
}
)";

glm::vec2 pixelOf(const glm::vec3& point, const Sight& sight, glm::ivec2 picture) {
    const glm::vec2 seen = glm::vec2(sight.fromWorld * glm::vec4(point, 1)) / sight.extent;
    return (seen * 0.5f + 0.5f) * glm::vec2(picture);
}

} // namespace

LinePainter::LinePainter() : shader_(corners, ribbon) {}

void LinePainter::look(const Sight& sight, Patches& changed) {
    const auto lines = WorldLine::all();
    if (std::ranges::equal(lines, lines_)) return;
    const auto add = [&](const WorldLine& line) {
        const glm::vec2 from = pixelOf(line.from, sight, changed.picture()),
                        to = pixelOf(line.to, sight, changed.picture());
        // The corners lie less than one width from the ends, so two widths are enough.
        changed.add(glm::min(from, to) - line.width * 2, glm::max(from, to) + line.width * 2);
    };
    std::ranges::for_each(lines_, add);
    std::ranges::for_each(lines, add);
    // A copy, because the span looks into a list that is cleared for a later frame.
    lines_.assign(lines.begin(), lines.end());
}

void LinePainter::draw(const Sight& sight, const Patches& parts) const {
    if (lines_.empty()) return;
    const glm::ivec2 pixels = parts.picture();
    glEnable(GL_BLEND);
    glBlendFunc(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA);
    // The core profile draws nothing without a vertex array, even if no attribute is read.
    glBindVertexArray(none_);
    shader_.use();
    shader_.set("screen", glm::vec2(pixels));
    for (const WorldLine& line : lines_) {
        shader_.set("from", pixelOf(line.from, sight, pixels));
        shader_.set("to", pixelOf(line.to, sight, pixels));
        shader_.set("width", line.width);
        shader_.set("running", line.running);
        shader_.set("twoHeads", line.twoHeads);
        glUniform4fv(shader_.place("color"), 1, &line.color.r);
        for (const Patches::Patch& part : parts) {
            drawOnlyIn(part);
            glDrawArrays(GL_TRIANGLE_STRIP, 0, 4);
        }
    }
    glBindVertexArray(0);
    glDisable(GL_BLEND);
    glDisable(GL_SCISSOR_TEST);
}
