/*
 * Rasterizes models on the processor: the recipe's turn takes corners into view space, a box
 * around them gives the scale, fill() paints triangles against one shared depth buffer, and the
 * enlarged image is scaled down at the end. In view space x runs right, y up and z away, so a
 * smaller depth is nearer. Null models are skipped, and absent `models`, `dyes` or `close` count
 * as empty lists.
 */
#include "engine/view/sketch.hpp"
#include "engine/data/readValue.hpp"
#include "engine/scene/turn.hpp"
#include "engine/view/model.hpp"
#include "engine/view/palette.hpp"

namespace {

constexpr int finer = 3; // drawn so much larger and then scaled down, for smooth edges

struct Corner {
    glm::vec3 at; // pixels, and depth
    glm::vec3 color;
};

template <class T> T keyOf(const Value& recipe, std::string_view key) {
    T value{};
    if (recipe[key]) readValue(*recipe[key], value);
    return value;
}

glm::vec3 lit(const Vertex& vertex, const glm::mat3& toView, const std::vector<Color>& dyes) {
    const Palette::Surface& surface = palette().surfaces[vertex.material];
    // Dyes count from 1; a number beyond the recipe's list falls back to the surface's own colour.
    const bool dyed = surface.dye > 0 && size_t(surface.dye) <= dyes.size();
    const Color& color = dyed ? dyes[size_t(surface.dye - 1)] : surface.color;
    const glm::vec3 normal = toView * glm::vec3(vertex.normal[0], vertex.normal[1], vertex.normal[2]) / 127.f;
    // Runs from 0.62 in the shade to 1.08 facing the light, hence the cap below.
    const float light =
        0.62f + 0.46f * std::max(glm::dot(normal, glm::normalize(glm::vec3(-0.4f, 0.7f, -0.6f))), 0.f);
    return glm::min(glm::vec3(color.r, color.g, color.b) * light, 1.f);
}

void fill(const Corner& a, const Corner& b, const Corner& c, Image& image, std::vector<float>& depths) {
    const auto side = [](glm::vec2 from, glm::vec2 to, glm::vec2 point) {
        return (to.x - from.x) * (point.y - from.y) - (to.y - from.y) * (point.x - from.x);
    };
    // Twice the signed area. Dividing by it makes the shares positive inside for either winding,
    // so triangles that face away are filled too and depth sorts them out.
    const float area = side(a.at, b.at, c.at);
    if (area == 0) return;
    const glm::ivec2 low = glm::max(glm::ivec2(glm::min(glm::min(a.at, b.at), c.at)), 0);
    const glm::ivec2 high =
        glm::min(glm::ivec2(glm::max(glm::max(a.at, b.at), c.at)), {image.width() - 1, image.height() - 1});
    for (int y = low.y; y <= high.y; ++y)
        for (int x = low.x; x <= high.x; ++x) {
            const glm::vec2 point = glm::vec2(x, y) + 0.5f;
            const glm::vec3 share =
                glm::vec3(side(b.at, c.at, point), side(c.at, a.at, point), side(a.at, b.at, point)) / area;
            // A share of 0, right on an edge, still counts as inside.
            if (share.x < 0 || share.y < 0 || share.z < 0) continue;
            const float depth = glm::dot(share, {a.at.z, b.at.z, c.at.z});
            float& nearest = depths[size_t(y * image.width() + x)];
            // At equal depth the first one drawn stays.
            if (depth >= nearest) continue;
            nearest = depth;
            const glm::vec4 color(a.color * share.x + b.color * share.y + c.color * share.z, 1);
            for (int channel = 0; channel < 4; ++channel)
                image.at(x, y)[channel] = uint8_t(color[channel] * 255);
        }
}

} // namespace

Image sketchModels(const Value& recipe, int width, int height) {
    const auto models = keyOf<std::vector<const Model*>>(recipe, "models");
    const auto dyes = keyOf<std::vector<Color>>(recipe, "dyes");
    const auto close = keyOf<std::vector<float>>(recipe, "close");
    // A rotation's transpose is its inverse, so this turns model space into view space.
    const glm::mat3 toView = glm::transpose(turnBy({recipe.numberOf("pitch"), recipe.numberOf("yaw"), 0}));

    Box seen;
    for (const Model* model : models)
        for (size_t i = 0; model && i < model->mesh.vertices.size(); ++i)
            seen.add(toView * model->mesh.vertices[i].place);
    // With `close = { 1, 0.5 }` the box reaches 0.5 each way from a point 1 above the foot; fill()
    // cuts off what falls outside the image.
    if (close.size() == 2)
        seen = {toView * glm::vec3(0, close[0], 0) - close[1], toView * glm::vec3(0, close[0], 0) + close[1]};

    Image image(width * finer, height * finer);
    const glm::vec2 size(image.width(), image.height());
    // The tighter direction decides: 288 by 288 pixels for a box 2 wide and 1 high give a scale of
    // 144.
    const float scale = std::min(size.x / seen.size().x, size.y / seen.size().y);
    std::vector<float> depths(size_t(image.width() * image.height()), 1e9f);
    for (const Model* model : models) {
        if (!model) continue;
        std::vector<Corner> corners;
        for (const Vertex& vertex : model->mesh.vertices) {
            const glm::vec3 at = (toView * vertex.place - seen.center()) * scale;
            // Image rows run downwards, so y is turned over.
            corners.push_back({{size.x / 2 + at.x, size.y / 2 - at.y, at.z}, lit(vertex, toView, dyes)});
        }
        const std::vector<uint16_t>& triangles = model->mesh.triangles;
        for (size_t i = 0; i < triangles.size(); i += 3)
            fill(corners[triangles[i]], corners[triangles[i + 1]], corners[triangles[i + 2]], image, depths);
    }
    return image.scaled(width, height);
}
