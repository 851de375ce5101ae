/*
 * Builds solids out of corner(), triangle() and quad(): box() is a prism(), tube() and ball() are
 * profiles for turned(), while pillow() and picture() lay their own corners. `place`, `material`
 * and `part` are read whenever a corner is added, so they must be set before a shape is called.
 * Faces that need different normals get corners of their own at the same spot. Indices have 16
 * bits, which bounds one mesh to 65536 corners.
 */
#include "engine/view/shapes.hpp"
#include <algorithm>
#include <cmath>
#include <numbers>

namespace {
constexpr float pi = std::numbers::pi_v<float>;
constexpr float sharpBend = 0.64f; // cosine of 50 degrees

glm::vec3 flat(glm::vec2 plan, float y) {
    return {plan.x, y, plan.y};
}
} // namespace

uint16_t Shapes::corner(const glm::vec3& at, const glm::vec3& normal) {
    Vertex vertex;
    vertex.place = place * glm::vec4(at, 1);
    // The inverse transpose keeps normals upright on the surface when `place` scales unevenly, as
    // ball() can make it do; `place` must therefore be invertible.
    glm::vec3 turned = glm::normalize(glm::transpose(glm::inverse(glm::mat3(place))) * normal) * 127.f;
    for (int axis = 0; axis < 3; ++axis)
        vertex.normal[axis] = int8_t(std::lround(turned[axis]));
    vertex.material = uint8_t(material);
    vertex.part = uint8_t(part);
    mesh_.vertices.push_back(vertex);
    return uint16_t(mesh_.vertices.size() - 1);
}

// In whatever order the corners come, the triangle faces the way its normals point.
void Shapes::triangle(uint16_t a, uint16_t b, uint16_t c) {
    const Vertex &one = mesh_.vertices[a], &two = mesh_.vertices[b], &three = mesh_.vertices[c];
    glm::vec3 facing = glm::cross(two.place - one.place, three.place - one.place), normal{0};
    // Drops triangles without area, such as those where a ring of turned() shrinks to a point or a
    // quad has two equal corners.
    if (glm::dot(facing, facing) < 1e-14f) return;
    for (int axis = 0; axis < 3; ++axis)
        normal[axis] = float(one.normal[axis] + two.normal[axis] + three.normal[axis]);
    // Swapping two corners reverses the winding, so callers need not mind it, even if `place`
    // mirrors the shape.
    if (glm::dot(facing, normal) < 0) std::swap(b, c);
    mesh_.triangles.insert(mesh_.triangles.end(), {a, b, c});
}

void Shapes::quad(uint16_t a, uint16_t b, uint16_t c, uint16_t d) {
    // The corners must go round the rim in order, since the cut runs from a to c.
    triangle(a, b, c);
    triangle(a, c, d);
}

bool Shapes::hidesUnderside() const {
    // The shape's own y axis may lean by up to about 25 degrees; tipped further, it keeps its
    // underside.
    return !closed && glm::normalize(glm::vec3(place[1])).y > 0.9f;
}

void Shapes::prism(std::span<const glm::vec2> outline, float height, float round) {
    size_t count = outline.size();
    auto next = [count](size_t i) { return (i + 1) % count; };
    auto before = [count](size_t i) { return (i + count - 1) % count; };

    // Twice the signed area: its sign tells which way round the outline runs, and so which side of
    // an edge is outside.
    float area = 0;
    for (size_t i = 0; i < count; ++i)
        area += outline[i].x * outline[next(i)].y - outline[next(i)].x * outline[i].y;
    std::vector<glm::vec2> out(count), inner(count); // of each edge; of each corner
    for (size_t i = 0; i < count; ++i) {
        glm::vec2 edge = glm::normalize(outline[next(i)] - outline[i]);
        out[i] = area > 0 ? glm::vec2(edge.y, -edge.x) : glm::vec2(-edge.y, edge.x);
    }
    for (size_t i = 0; i < count; ++i) {
        const glm::vec2 &one = out[before(i)], &other = out[i];
        // Moves the corner in by `round` from both edges. At a right angle the dot product is 0:
        // with a `round` of 0.1, (-0.5, -0.5) becomes (-0.4, -0.4).
        inner[i] = outline[i] - (one + other) * round / (1 + glm::dot(one, other));
    }

    bool open = hidesUnderside();
    // An open underside has no bevel, so the walls reach down to 0.
    float low = open ? 0 : round, high = height - round;
    // Of each edge: its beginning and end, below and above.
    std::vector<std::array<uint16_t, 4>> sides(count);
    for (size_t i = 0; i < count && height > 0; ++i) {
        glm::vec2 begin = inner[i] + out[i] * round, end = inner[next(i)] + out[i] * round;
        glm::vec3 normal = flat(out[i], 0);
        sides[i] = {corner(flat(begin, low), normal), corner(flat(end, low), normal),
                    corner(flat(begin, high), normal), corner(flat(end, high), normal)};
        quad(sides[i][0], sides[i][1], sides[i][3], sides[i][2]);
    }
    // Fills the gap between one wall and the next. It reuses their corners, so its shading runs
    // from one wall's normal to the other's.
    if (round > 0)
        for (size_t i = 0; i < count; ++i)
            quad(sides[before(i)][1], sides[i][0], sides[i][2], sides[before(i)][3]);

    for (bool top : {true, false}) {
        if (!top && (open || height <= 0)) continue;
        std::vector<uint16_t> cap(count);
        for (size_t i = 0; i < count; ++i)
            cap[i] = corner(flat(inner[i], top ? height : 0), {0, top ? 1 : -1, 0});
        // A fan from the first corner covers the cap because the outline has no inward corners.
        for (size_t i = 2; i < count; ++i)
            triangle(cap[0], cap[i - 1], cap[i]);
        if (round <= 0) continue;
        size_t row = top ? 2 : 0;
        for (size_t i = 0; i < count; ++i) {
            quad(cap[i], cap[next(i)], sides[i][row + 1], sides[i][row]);
            triangle(cap[i], sides[i][row], sides[before(i)][row + 1]);
        }
    }
}

void Shapes::box(const glm::vec3& size, float round) {
    glm::vec2 half = glm::vec2(size.x, size.z) * 0.5f;
    glm::vec2 outline[] = {{-half.x, -half.y}, {half.x, -half.y}, {half.x, half.y}, {-half.x, half.y}};
    prism(outline, size.y, round);
}

// Each side is a net of four by four corners. Those beyond the flat middle lie on a ball around its corner.
void Shapes::pillow(const glm::vec3& size, float round) {
    // `round` may be at most half the smallest size; at that value the flat middle narrows to
    // nothing in that direction.
    glm::vec3 half = size * 0.5f, inner = half - round;
    for (int side = 0; side < 6; ++side) {
        int out = side / 2, right = (out + 1) % 3, up = (out + 2) % 3;
        float sign = side % 2 ? 1.f : -1.f;
        if (out == 1 && sign < 0 && hidesUnderside()) continue;
        uint16_t net[4][4];
        for (int i = 0; i < 16; ++i) {
            // Columns 0 and 1 start from the same edge of the flat middle, as do 2 and 3, and
            // differ only in direction; rows do likewise. Along an edge the outermost lean 45
            // degrees, where the next side meets them.
            const float steps[] = {-1, 0, 0, 1}; // towards the rim
            float across = steps[i % 4], along = steps[i / 4];
            glm::vec3 middle, way{0};
            middle[out] = inner[out] * sign;
            middle[right] = i % 4 < 2 ? -inner[right] : inner[right];
            middle[up] = i / 4 < 2 ? -inner[up] : inner[up];
            way[out] = sign;
            way[right] = across;
            way[up] = along;
            way = glm::normalize(way);
            net[i / 4][i % 4] = corner(middle + way * round + glm::vec3(0, half.y, 0), way);
        }
        for (int i = 0; i < 9; ++i) {
            const uint16_t *low = &net[i / 3][i % 3], *high = &net[i / 3 + 1][i % 3];
            quad(low[0], low[1], high[1], high[0]);
        }
    }
}

void Shapes::turned(std::span<const glm::vec2> profile, int sides) {
    struct Ring {
        glm::vec2 at, normal;
    };
    // Outwards for a profile that runs upwards, as long as its stretch: large faces stay flat beside small
    // ones.
    auto normal = [&](size_t i) {
        glm::vec2 along = profile[i + 1] - profile[i];
        return glm::vec2(along.y, -along.x);
    };
    auto shared = [&](size_t i, size_t j) {
        glm::vec2 own = normal(i), other = normal(j);
        bool sharp = glm::dot(own, other) < sharpBend * glm::length(own) * glm::length(other);
        return glm::normalize(sharp ? own : own + other);
    };
    // Each stretch has two rings of its own, so that a sharp bend can have two normals at one
    // height.
    std::vector<std::pair<Ring, Ring>> bands;
    for (size_t i = 0; i + 1 < profile.size(); ++i) {
        glm::vec2 own = glm::normalize(normal(i));
        if (own.y < -0.99f && hidesUnderside()) continue;
        glm::vec2 low = i > 0 ? shared(i, i - 1) : own;
        glm::vec2 high = i + 2 < profile.size() ? shared(i, i + 1) : own;
        bands.push_back({{profile[i], low}, {profile[i + 1], high}});
    }
    for (const auto& [low, high] : bands) {
        std::vector<uint16_t> below, above;
        for (int side = 0; side < sides; ++side) {
            // Half a step of offset puts four sides square to the axes, with corners at 45, 135,
            // 225 and 315 degrees.
            float angle = (float(side) + 0.5f) * 2 * pi / float(sides);
            glm::vec2 way{std::cos(angle), std::sin(angle)};
            below.push_back(corner(flat(way * low.at.x, low.at.y), flat(way * low.normal.x, low.normal.y)));
            above.push_back(
                corner(flat(way * high.at.x, high.at.y), flat(way * high.normal.x, high.normal.y)));
        }
        for (size_t side = 0, next = 1; side < below.size(); ++side, next = (side + 1) % below.size())
            quad(below[side], below[next], above[next], above[side]);
    }
}

void Shapes::tube(float radius, float top, float height, float round, int sides) {
    std::vector<glm::vec2> profile{{0, 0}};
    // A rim of two bends is gentle enough to be shaded as round.
    constexpr glm::vec2 bends[] = {{1, 0}, {0.293f, 0.293f}, {0, 1}};
    // The middle bend is the 45 degree point of a quarter circle, 1 - 0.707 = 0.293 away from both
    // lines.
    for (glm::vec2 bend : bends)
        profile.push_back({radius - bend.x * round, bend.y * round});
    for (glm::vec2 bend : {bends[2], bends[1], bends[0]})
        profile.push_back({std::max(top - bend.x * round, 0.f), height - bend.y * round});
    profile.push_back({0, height});
    // Without rounding, the bends would fall on one point, and a stretch of no length has no
    // normal.
    if (round <= 0) profile = {{0, 0}, {radius, 0}, {top, height}, {0, height}};
    turned(profile, sides);
}

void Shapes::ball(const glm::vec3& radius, int sides) {
    glm::mat4 outer = place;
    for (int axis = 0; axis < 3; ++axis)
        place[axis] *= radius[axis];
    // 24 sides give 12 rings, and the lowest then faces down so nearly that turned() can leave it
    // out as an underside.
    int rings = std::max(sides / 2, 3);
    std::vector<glm::vec2> profile;
    for (int ring = 0; ring <= rings; ++ring) {
        float angle = pi * float(ring) / float(rings);
        profile.push_back({std::sin(angle), -std::cos(angle)});
    }
    turned(profile, sides);
    place = outer;
}

void Shapes::picture(glm::vec2 size) {
    uint16_t corners[4];
    for (int i = 0; i < 4; ++i) {
        glm::vec2 share{i == 1 || i == 2, i > 1};
        corners[i] = corner({(share.x - 0.5f) * size.x, share.y * size.y, 0}, {0, 0, -1});
        // corner() has just added this one at the end.
        Vertex& vertex = mesh_.vertices.back();
        vertex.shows = 1;
        for (int axis = 0; axis < 2; ++axis)
            vertex.onPicture[axis] = uint16_t(share[axis] * 65535);
    }
    quad(corners[0], corners[1], corners[2], corners[3]);
}
