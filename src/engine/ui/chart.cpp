/*
 * Draws a scale of numbered lines and the points over it, in the plot that remains beside the room
 * for the numbers. Values are divided by `top` and clamped, so those beyond the scale run along
 * its edge.
 */
#include "engine/ui/chart.hpp"
#include <charconv>

namespace {

constexpr int steps = 4;      // of the scale
constexpr float dotRoom = 16; // points that stand closer are only a line

// "1.25M"
std::string shortened(float number) {
    const char* suffixes[] = {"", "k", "M"};
    size_t thousands = 0;
    // 1250000 is divided twice and becomes 1.25 with "M". The bound keeps larger numbers in
    // millions.
    for (; number >= 999.5f && thousands + 1 < std::size(suffixes); ++thousands)
        number /= 1000;
    char text[32];
    char* end = std::to_chars(text, text + sizeof text, number, std::chars_format::general, 4).ptr;
    return std::string(text, end) + suffixes[thousands];
}

} // namespace

void Chart::draw(const Rect& area, const Rect&, const Brush& brush) const {
    // The points are divided by this, so a top of 0 or less counts as 1.
    const float top = this->top > 0 ? this->top : 1;
    const TextStyle letters{.size = 13};
    const float scaleWidth = 64;
    const Rect plot{area.at + glm::vec2(scaleWidth, 8), area.size - glm::vec2(scaleWidth + 8, 16)};
    for (int i = 0; i <= steps; ++i) {
        float share = float(i) / steps, y = plot.bottom() + plot.size.y * share;
        brush.painter.line({plot.left(), y}, {plot.right(), y}, 1, brush.ink.faded(0.15f));
        brush.painter.text(fonts().layout(shortened(top * share) + unit, letters),
                           {{area.left(), y - 8}, {scaleWidth - 10, 16}}, brush.ink.faded(0.7f), {1, 0.5f});
    }
    if (points.empty()) return;
    std::vector<glm::vec2> line;
    for (size_t i = 0; i < points.size(); ++i) {
        // A single point would divide by zero; it stands at the left edge.
        float x = points.size() > 1 ? float(i) / float(points.size() - 1) : 0;
        line.push_back(plot.at + plot.size * glm::vec2(x, std::clamp(points[i] / top, 0.f, 1.f)));
    }
    brush.painter.line(line, 3, theme().accent);
    // A plot 408 wide still has dots for 25 points (400), but not for 26 (416).
    if (plot.size.x < dotRoom * float(line.size())) return;
    for (glm::vec2 point : line)
        brush.painter.box({point - 4.f, {8, 8}}, {.fill = theme().accent, .radius = 4});
}

static const auto chart = component<Chart>().data<&Chart::points, &Chart::top, &Chart::unit>();
