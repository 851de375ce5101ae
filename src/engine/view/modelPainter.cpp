#include "engine/view/modelPainter.hpp"
#include "engine/view/colorGrading.hpp"
#include "engine/view/highlight.hpp"
#include "engine/view/palette.hpp"
#include "engine/view/shaders.hpp"
#include <glm/gtc/matrix_transform.hpp>

namespace {

// Where each thing that the shaders read is plugged in.
enum Unit { Copies = ModelPainter::pictures + 1, Order, Poses, Colors, SunMap, SkyMap };

constexpr glm::vec3 straightDown{0, -1, 0};
constexpr float fineDay = 0.78f;                // so that sunlit ground has the colour that the palette says
constexpr float softEdge = 0.07f;               // of shadows, in world units
constexpr float flat = 0.04f;                   // floors and rugs darken nothing
constexpr float nearest = -100, farthest = 150; // distances from the camera that are drawn

glm::vec3 asShown(const Color& color) {
    return {color.r, color.g, color.b};
}

glm::vec3 asLight(const Color& color) {
    return glm::pow(asShown(color), glm::vec3(2.2f));
}

glm::mat4 onScreen(const Sight& sight) {
    glm::vec3 scale{1.f / sight.extent, 2 / (farthest - nearest)};
    glm::mat4 toScreen = glm::scale(glm::mat4(1), scale);
    return glm::translate(toScreen, {0, 0, -(nearest + farthest) / 2}) * sight.fromWorld;
}

// What a shader is to leave out stands in it as a constant: a driver that draws by software pays for both
// sides of every branch that it can't decide beforehand.
std::string constant(const std::string& name, int value) {
    return "const int " + name + " = " + std::to_string(value) + ";";
}
std::string constant(const std::string& name, bool value) {
    return "const bool " + name + (value ? " = true;" : " = false;");
}

std::string corners(bool onlyShadows) {
    return constant("onlyShadows", onlyShadows) + shaders::model;
}

Shader surface(const ModelPainter::Effort& effort, bool withPictures) {
    return {corners(false), constant("sunTaps", effort.sunTaps) + constant("skyTaps", effort.skyTaps) +
                                constant("withPictures", withPictures) + shaders::surface};
}

void plugIn(const Shader& program) {
    program.use();
    program.set("copies", Copies);
    program.set("order", Order);
    program.set("poses", Poses);
    program.set("palette", Colors);
    program.set("sunMap", SunMap);
    program.set("skyMap", SkyMap);
    program.set("pictures", ModelPainter::pictures);
}

} // namespace

ModelPainter::ModelPainter(const Effort& effort)
    : effort_(effort), bare_(surface(effort, false)), pictured_(surface(effort, true)),
      distances_(corners(true), shaders::nothing), shapes_(corners(false), shaders::white),
      sunMap_(effort.mapSize), skyMap_(effort.mapSize / 2) {
    for (const Shader* program : {&bare_, &pictured_, &distances_, &shapes_})
        plugIn(*program);
}

void ModelPainter::effort(const Effort& effort) {
    if (effort == effort_) return;
    effort_ = effort;
    shadowsKept_ = true; // so the next picture makes them anew
    sunMap_ = LightMap(effort.mapSize);
    skyMap_ = LightMap(effort.mapSize / 2);
    bare_ = surface(effort, false);
    pictured_ = surface(effort, true);
    plugIn(bare_);
    plugIn(pictured_);
}

void ModelPainter::upload(const Drawing& drawing) {
    for (const Drawing::Run& run : drawing.runs)
        meshes_.add(*run.model);
    std::span<const Drawing::Copy> copies = drawing.copies;
    if (copies.size_bytes() > copies_.size())
        copies_.write(copies);
    else
        for (auto [first, count] : drawing.copiesChanged)
            copies_.write(copies.subspan(size_t(first), size_t(count)), size_t(first));
    if (drawing.orderChanged) order_.write(std::span(drawing.order));
    if (drawing.posesChanged) poses_.write(std::span(drawing.poses));
    if (paletteShown_ != ::palette().changes) uploadPalette();
    meshes_.bind();
    copies_.bind(Copies);
    order_.bind(Order);
    poses_.bind(Poses);
    palette_.bind(Colors);
}

void ModelPainter::uploadPalette() {
    std::vector<glm::vec4> texels;
    for (const Palette::Surface& surface : ::palette().surfaces) {
        bool lightsUp = !(surface.color == surface.second);
        texels.emplace_back(asLight(surface.color), lightsUp ? 0 : surface.glow);
        texels.emplace_back(asLight(surface.second), surface.glow);
        float blend = ::palette().surfaces[surface.leader].blend;
        texels.emplace_back(blend, float(surface.dye), surface.shine, surface.mottle);
    }
    palette_.write(std::span<const glm::vec4>(texels));
    paletteShown_ = ::palette().changes;
}

bool ModelPainter::suits(const Shader& program, const Model& model) const {
    if (&program == &distances_) return model.box.high.y >= flat;
    return &program == &shapes_ || (&program == &pictured_) == meshes_.showsPicture(model);
}

void ModelPainter::drawAll(const Shader& program, std::span<const Drawing::Run> runs,
                           const glm::mat4& toScreen, float smallest) const {
    program.use();
    program.set("toScreen", toScreen);
    GLint first = program.place("first");
    for (const Drawing::Run& run : runs) {
        if (!suits(program, *run.model)) continue;
        glUniform1i(first, run.first);
        meshes_.draw(*run.model, run.count, smallest);
    }
}

void ModelPainter::setLight(const Shader& program, const Sight& sight, const Daylight& light) const {
    program.use();
    program.set("toSun", sunMap_.fromWorld());
    program.set("toSky", skyMap_.fromWorld());
    program.set("softness", glm::vec2(sunMap_.scale()) * softEdge / 2.f);
    program.set("sunScale", sunMap_.scale());
    program.set("sunWay", light.way);
    program.set("sunLight", asLight(light.color) * light.intensity * fineDay);
    program.set("lookWay", sight.way());
    const Grade grade = ColorGrading::now();
    program.set("saturation", grade.saturation);
    program.set("contrast", grade.contrast);
    program.set("shadeTint", asShown(grade.shade));
    program.set("lightTint", asShown(grade.light));
}

void ModelPainter::draw(const Drawing& drawing, const Sight& sight, const Daylight& light,
                        glm::ivec2 pixels) {
    GLint onto = 0;
    glGetIntegerv(GL_DRAW_FRAMEBUFFER_BINDING, &onto);
    upload(drawing);
    const float pixel = effort_.detail * 2 * sight.extent.y / float(pixels.y); // in world units

    glDisable(GL_BLEND);
    glDisable(GL_SCISSOR_TEST);
    glEnable(GL_DEPTH_TEST);
    glDepthMask(GL_TRUE);
    // Nobody sees that a shadow lags by a frame, as long as the camera rests.
    shadowsKept_ = effort_.keepsShadows && !shadowsKept_ && sight == lastSight_;
    lastSight_ = sight;
    if (effort_.sunTaps && !shadowsKept_) {
        sunMap_.begin(sight, light.way);
        drawAll(distances_, drawing.runs, sunMap_.fromWorld(), 2 * pixel);
    }
    if (effort_.skyTaps) {
        skyMap_.begin(sight, straightDown);
        drawAll(distances_, drawing.runs, skyMap_.fromWorld(), 4 * pixel);
    }

    target_.begin(pixels, effort_.samples, asShown(light.sky));
    sunMap_.bind(SunMap);
    skyMap_.bind(SkyMap);
    glEnable(GL_CULL_FACE);
    glFrontFace(GL_CW);
    for (const Shader* program : {&pictured_, &bare_}) {
        setLight(*program, sight, light);
        drawAll(*program, drawing.runs, onScreen(sight), pixel);
    }
    glFrontFace(GL_CCW);
    glDisable(GL_CULL_FACE);
    texts_.draw(onScreen(sight));
    glDisable(GL_DEPTH_TEST);
    glBindVertexArray(0);
    target_.show(GLuint(onto));
    drawHighlighted(drawing, sight, pixels);
}

void ModelPainter::drawHighlighted(const Drawing& drawing, const Sight& sight, glm::ivec2 pixels) {
    constexpr float plainVeil = 0.14f, glowVeil = 0.3f, warningVeil = 0.55f;
    const Highlight* look = Highlight::current();
    if (!look || drawing.highlighted.empty()) return;
    const auto inPixels = [&](glm::vec2 seen) {
        return (seen / sight.extent + 1.f) / 2.f * glm::vec2(pixels);
    };
    const auto shapes = [&] {
        meshes_.bind();
        drawAll(shapes_, drawing.highlighted, onScreen(sight), 0);
    };
    rims_.draw(shapes, {inPixels(drawing.aroundHighlighted.low), inPixels(drawing.aroundHighlighted.high)},
               look->red ? look->warning : look->color,
               look->red ? warningVeil : plainVeil + glowVeil * look->glow, pixels);
}
