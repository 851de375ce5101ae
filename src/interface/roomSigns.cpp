/*
 * Works out how things drawn over the building keep clear of the signs and panels there. Past
 * gives the shift that a widget needs, Clearness how freely it stands below them, and InTheWay how
 * much it would cover. All of them only read the rects in signs, panels and cards, which must be
 * up to date and in the same canvas units as the area asked about. Upwards is positive, so a shift
 * down is negative.
 */
#include "interface/roomSigns.hpp"

static const auto known = component<roomSigns>();

namespace {

// Canvas units.
constexpr float gap = 4;                    // between a sign and whatever passes it
constexpr float steering = 40, fading = 12; // below it, where that begins to steer clear, and to fade

// Rects that merely touch count as apart.
bool Apart(const Rect& one, const Rect& other) {
    return one.right() <= other.left() || other.right() <= one.left() || one.top() <= other.bottom() ||
           other.top() <= one.bottom();
}

// To that side on which it is already.
float Aside(const Rect& area, const Rect& sign) {
    // With widths of 100 and 40, clear is 74. An area 10 to the right of the sign's middle moves
    // 64 further right, one 10 to the left moves 64 left.
    const float off = area.middle().x - sign.middle().x, clear = (area.size.x + sign.size.x) / 2 + gap;
    return std::abs(off) >= clear ? 0 : off < 0 ? -clear - off : clear - off;
}

glm::vec2 Nearest(const Rect& area, const Rect& sign) {
    // Zero unless the area, widened by the gap, really meets the sign.
    if (area.inset(-gap).common(sign).empty()) return {};
    const float down = sign.bottom() - gap - area.top(), aside = Aside(area, sign);
    // The shorter way wins. If the area reaches 10 above the lower edge of the sign it goes down
    // by 14, unless going aside takes no more than that.
    return -down < std::abs(aside) ? glm::vec2(0, down) : glm::vec2(aside, 0);
}

// Above the desks there is room on both sides of the sign itself.
glm::vec2 NearestWithDesks(const Rect& area, const Rect& sign, float size) {
    // Only a square at the top of the sign counts here, so an area may also slip into the corner
    // beside it, raised until its lower edge is no lower than the square's.
    const Rect bare{{sign.middle().x - size / 2, sign.top() - size}, glm::vec2(size)};
    const glm::vec2 past = Nearest(area, sign),
                    corner(Aside(area, bare), std::max(bare.bottom() - area.bottom(), 0.f));
    return glm::length(corner) < glm::length(past) ? corner : past;
}

glm::vec2 Around(const Rect& area, const Rect& sign) {
    // The upright distance between the two, negative where they overlap in height.
    const float between = std::max(sign.bottom() - area.top(), area.bottom() - sign.top());
    // The full shift up to a distance of 12, half of it at 26 and none from 40 on, so a moving
    // widget swerves smoothly instead of jumping.
    return {Aside(area, sign) * (1 - glm::smoothstep(fading, steering, between)), 0};
}

float Common(const Rect& area, const std::vector<Rect>& others) {
    float sum = 0;
    for (const Rect& other : others) {
        const glm::vec2 both = other.common(area).size;
        sum += both.x * both.y;
    }
    return sum;
}

} // namespace

glm::vec2 roomSigns::Past(const Rect& area, Way way) const {
    glm::vec2 farthest{0};
    const auto pass = [&](glm::vec2 past) {
        // Shifts aren't added up: of all that are called for, the longest one holds.
        if (glm::length(past) > glm::length(farthest)) farthest = past;
    };
    if (way == Way::straight || area.empty()) return farthest;
    // Widened by as much as the chosen way can react to, so that the signs beyond it are skipped
    // early.
    const Rect near = area.inset(way == Way::nearest ? -gap : -steering);
    for (const Rect& sign : signs) {
        if (Apart(near, sign)) continue;
        // Ways other than nearest and around swerve only where a small shift is enough, and
        // otherwise pass behind the sign.
        if (way == Way::nearest)
            pass(NearestWithDesks(area, sign, size));
        else if (way == Way::around || std::abs(Aside(area, sign)) <= size + gap)
            pass(Around(area, sign));
    }
    // A panel is too large to get out from far behind it.
    if (way != Way::nearest) return farthest;
    for (const Rect& panel : panels) {
        if (Apart(near, panel)) continue;
        if (const glm::vec2 past = Nearest(area, panel); glm::length(past) <= size) pass(past);
    }
    return farthest;
}

// From 1, with nothing close above, down to 0 where it touches or overlaps. An area 6 below a sign
// gets 0.5.
float roomSigns::Clearness(const Rect& area) const {
    float clear = fading;
    for (const std::vector<Rect>* kind : {&signs, &panels})
        for (const Rect& above : *kind)
            if (area.right() > above.left() && area.left() < above.right() && area.bottom() < above.top())
                clear = std::min(clear, above.bottom() - area.top());
    return std::max(clear / fading, 0.f);
}

float roomSigns::InTheWay(const Rect& area) const {
    // A weighted sum of the covered areas: a patch of 10 by 10 counts 100 on a panel, 300 on a
    // sign and 1000 on a card, so the place with the lowest sum is the least in the way.
    return Common(area, panels) + 3 * Common(area, signs) + 10 * Common(area, cards);
}
