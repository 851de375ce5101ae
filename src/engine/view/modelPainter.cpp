/*
 * Draws the models with sunlight, shadows and darker corners, then the texts and the rims of what
 * is highlighted. look() comes first in a frame: it stores sight and light in air_, uploads what
 * changed and collects the parts of the picture that need drawing. draw() then renews the light
 * maps, paints these parts into a target of its own and shows them where the caller was drawing.
 * Both rely on the same air_, and effort() empties it to force a whole picture.
 */
#include "engine/view/modelPainter.hpp"
#include "engine/view/highlight.hpp"
#include "engine/view/palette.hpp"
#include "engine/view/shaders.hpp"
#include <glm/gtc/matrix_transform.hpp>

namespace {

// Where each thing that the shaders read is plugged in.
enum Unit { Copies = ModelPainter::pictures + 1, Order, Poses, Colors, SunMap, SkyMap };

// The sky map looks along this, as if its light came from right above.
constexpr glm::vec3 straightDown{0, -1, 0};
constexpr float fineDay = 0.78f;                // so that sunlit ground has the colour that the palette says
constexpr float softEdge = 0.07f;               // of shadows, in world units
// Compared with the top of a model's box, in world units.
constexpr float flat = 0.04f;                   // floors and rugs darken nothing
constexpr float airReach = 0.75f;               // how far from a thing the corners around it are darker
constexpr float lowest = -0.5f;                 // no shadow falls farther down
constexpr float nearest = -100, farthest = 150; // distances from the camera that are drawn

glm::vec3 asShown(const Color& color) {
    return {color.r, color.g, color.b};
}

// Makes light that can be added and multiplied out of a colour as shown: 0.5 becomes about 0.22.
glm::vec3 asLight(const Color& color) {
    return glm::pow(asShown(color), glm::vec3(2.2f));
}

glm::mat4 onScreen(const Sight& sight) {
    glm::vec3 scale{1.f / sight.extent, 2 / (farthest - nearest)};
    glm::mat4 toScreen = glm::scale(glm::mat4(1), scale);
    // Depths of -100 to 150 are first moved by -25, to -125 to 125, then scaled by 2 / 250, which
    // gives -1 to 1.
    return glm::translate(toScreen, {0, 0, -(nearest + farthest) / 2}) * sight.fromWorld;
}

// A step of colour that no screen shows is no reason for another picture.
Daylight inSteps(Daylight light) {
    // 0.5 and 0.501 both become 128 / 255, so a slow dawn asks for a new picture only when a step
    // is reached.
    for (Color* color : {&light.color, &light.sky})
        for (float Color::*part : {&Color::r, &Color::g, &Color::b})
            color->*part = std::round(color->*part * 255) / 255;
    return light;
}

// `seen` lies on the screen, which is 2 wide and high.
void add(Patches& patches, const Box& seen) {
    const auto pixels = [&](const glm::vec3& corner) {
        return (glm::vec2(corner) * 0.5f + 0.5f) * glm::vec2(patches.picture());
    };
    // One pixel more on each side, for edges that touch a pixel only partly.
    patches.add(pixels(seen.low) - 1.f, pixels(seen.high) + 1.f);
}

// The shortest piece of a run that holds all its copies which reach into a part of the picture.
Drawing::Run within(const Patches::Patch& part, glm::vec2 picture, Drawing::Run run, const Drawing& drawing,
                    const glm::mat4& toScreen) {
    const auto meets = [&](int at) {
        const Box seen = drawing.boxes[size_t(drawing.order[size_t(at)])].moved(toScreen);
        return part.meets((glm::vec2(seen.low) * 0.5f + 0.5f) * picture - 1.f,
                          (glm::vec2(seen.high) * 0.5f + 0.5f) * picture + 1.f);
    };
    // Of copies 20 to 25, where only 22 and 24 meet the part, 22 to 24 remain. Number 23 is drawn
    // along, as a run has no gaps. If none meets it, the count ends at 0.
    for (; run.count > 0 && !meets(run.first); --run.count)
        ++run.first;
    while (run.count > 0 && !meets(run.first + run.count - 1))
        --run.count;
    return run;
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

// A program keeps these numbers, so once after it is built is enough. One that is built anew has
// to be plugged in again.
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

ModelPainter::ModelPainter(const Effort& effort, bool atOnce)
    : effort_(effort), atOnce_(atOnce), bare_(surface(effort, false)), pictured_(surface(effort, true)),
      distances_(corners(true), shaders::nothing), shapes_(corners(false), shaders::white),
      sunMap_(effort.mapSize), skyMap_(effort.mapSize / 2) {
    for (const Shader* program : {&bare_, &pictured_, &distances_, &shapes_})
        plugIn(*program);
}

void ModelPainter::effort(const Effort& effort) {
    if (effort == effort_) return;
    effort_ = effort;
    // Empty air differs from that of a real frame, which look() takes as a change of everything.
    air_ = {}; // so the next picture is drawn as a whole
    sunMap_ = LightMap(effort.mapSize);
    skyMap_ = LightMap(effort.mapSize / 2);
    // The other two shaders don't depend on the effort and stay.
    bare_ = surface(effort, false);
    pictured_ = surface(effort, true);
    plugIn(bare_);
    plugIn(pictured_);
}

void ModelPainter::upload(const Drawing& drawing) {
    for (const Drawing::Run& run : drawing.runs)
        meshes_.add(*run.model);
    std::span<const Drawing::Copy> copies = drawing.copies;
    // If the buffer is too small for the copies, they are written as a whole, otherwise only the
    // runs that changed.
    if (copies.size_bytes() > copies_.size())
        copies_.write(copies);
    else
        for (auto [first, count] : drawing.copiesChanged)
            copies_.write(copies.subspan(size_t(first), size_t(count)), size_t(first));
    if (drawing.orderChanged) order_.write(std::span(drawing.order));
    if (drawing.posesChanged) poses_.write(std::span(drawing.poses));
    if (paletteShown_ != ::palette().changes) uploadPalette();
}

void ModelPainter::uploadPalette() {
    std::vector<glm::vec4> texels;
    // Three texels for each surface, so number n begins at texel 3 * n.
    for (const Palette::Surface& surface : ::palette().surfaces) {
        // With a second colour, the first one gets no glow and the second gets it in full, so the
        // glow can come with the blend. With one colour, both get it.
        bool lightsUp = !(surface.color == surface.second);
        texels.emplace_back(asLight(surface.color), lightsUp ? 0 : surface.glow);
        texels.emplace_back(asLight(surface.second), surface.glow);
        float blend = ::palette().surfaces[surface.leader].blend;
        texels.emplace_back(blend, float(surface.dye), surface.shine, surface.mottle);
    }
    palette_.write(std::span<const glm::vec4>(texels));
    paletteShown_ = ::palette().changes;
}

void ModelPainter::look(const Drawing& drawing, const Sight& sight, const Daylight& light, Patches& changed) {
    const Air air{sight, inSteps(light), ColorGrading::now()};
    // Asked apart from the condition below, which would skip the call once something else has
    // changed.
    const bool texts = texts_.changed();
    if (air != air_ || texts || paletteShown_ != ::palette().changes) changed.addAll();
    // addChanged() and addHighlighted() read the new sight and light from here.
    air_ = air;
    // After the comparison above, because it marks the palette as shown and would hide the change.
    upload(drawing);
    for (const Box& place : drawing.changed)
        addChanged(place, changed);
    addHighlighted(drawing, changed);
    if (atOnce_ && !changed.empty()) changed.addAll();
}

// Something is there now, or no longer: that shows at the place itself, in its shadow, and in the corners
// around.
void ModelPainter::addChanged(const Box& place, Patches& changed) const {
    if (place.empty() || changed.all()) return;
    const glm::mat4 toScreen = onScreen(air_.sight);
    Box seen = place.moved(toScreen);
    // Light that doesn't fall downwards never reaches the lowest height, and a level way would
    // divide by zero.
    if (effort_.sunTaps && air_.light.way.y < 0) {
        // How far the light goes from the top of the box to the lowest height. A top at 2 and a
        // way of (0.5, -1, 0) give 2.5 steps, so the shadow falls (1.25, -2.5, 0) away.
        const glm::vec3 fall = air_.light.way * ((lowest - place.high.y) / air_.light.way.y);
        seen.add(Box{place.low + fall - softEdge, place.high + fall + softEdge}.moved(toScreen));
    }
    if (effort_.skyTaps) {
        // The darkening reaches down to the lowest height, while 1e9 leaves x and z as they are.
        const glm::vec3 low = glm::min(place.low, {1e9f, lowest, 1e9f});
        seen.add(Box{low - airReach, place.high + airReach}.moved(toScreen));
    }
    add(changed, seen);
}

void ModelPainter::addHighlighted(const Drawing& drawing, Patches& changed) {
    const auto rims = [&] { changed.add(highlighted_.low, highlighted_.high); };
    // The old rims go first: their place must be drawn again even if nothing is highlighted any
    // more.
    if (!highlighted_.empty()) rims();
    highlighted_ = {};
    if (!Highlight::current() || drawing.highlighted.empty()) return;
    const float more = RimPainter::width(changed.picture()) + 2;
    const auto pixels = [&](const glm::vec3& seen) {
        // This box is already as seen from the camera, so only the extent and the size of the
        // picture are left to apply.
        return glm::vec3((glm::vec2(seen) / air_.sight.extent * 0.5f + 0.5f) * glm::vec2(changed.picture()),
                         0);
    };
    highlighted_ = {pixels(drawing.aroundHighlighted.low) - more,
                    pixels(drawing.aroundHighlighted.high) + more};
    rims();
}

bool ModelPainter::suits(const Shader& program, const Model& model) const {
    // Shaders are told apart by address, so callers must pass the members themselves and no
    // copies.
    if (&program == &distances_) return model.box.high.y >= flat;
    // Shapes are drawn of any model. Of the other two shaders exactly one suits a model, so none
    // is painted twice.
    return &program == &shapes_ || (&program == &pictured_) == meshes_.showsPicture(model);
}

void ModelPainter::drawAll(const Shader& program, const Drawing& drawing, std::span<const Drawing::Run> runs,
                           const glm::mat4& toScreen, float smallest, const Patches& parts) const {
    program.use();
    program.set("toScreen", toScreen);
    GLint first = program.place("first");
    // Without boxes there is nothing to choose by, and for a whole picture it would not pay.
    const bool pick = !parts.all() && !drawing.boxes.empty();
    for (const Patches::Patch& part : parts) {
        drawOnlyIn(part);
        // Each run is a copy, so shortening it for one part leaves it whole for the next.
        for (Drawing::Run run : runs) {
            if (!suits(program, *run.model)) continue;
            if (pick) run = within(part, parts.picture(), run, drawing, toScreen);
            if (run.count == 0) continue;
            // Instances count from 0 in every draw, so the shader has to be told where the run
            // begins.
            glUniform1i(first, run.first);
            meshes_.draw(*run.model, run.count, smallest);
        }
    }
}

void ModelPainter::setLight(const Shader& program) const {
    const Daylight& light = air_.light;
    program.use();
    program.set("toSun", sunMap_.fromWorld());
    program.set("toSky", skyMap_.fromWorld());
    // Half, because the map is 2 wide but is read from 0 to 1. At a scale of 0.1 the edge is
    // 0.0035 of its width.
    program.set("softness", glm::vec2(sunMap_.scale()) * softEdge / 2.f);
    program.set("sunScale", sunMap_.scale());
    program.set("sunWay", light.way);
    program.set("sunLight", asLight(light.color) * light.intensity * fineDay);
    program.set("lookWay", air_.sight.way());
    program.set("saturation", air_.grade.saturation);
    program.set("contrast", air_.grade.contrast);
    program.set("shadeTint", asShown(air_.grade.shade));
    program.set("lightTint", asShown(air_.grade.light));
}

// As long as the map looks the same way, only those of its dots are renewed over which something has changed.
void ModelPainter::shade(LightMap& map, const Drawing& drawing, const glm::vec3& way, float smallest) const {
    Patches parts(map.size());
    // Has to come before fromWorld() is used below, as it may turn the map.
    if (map.aim(air_.sight, way)) parts.addAll();
    for (const Box& place : drawing.changed)
        if (!place.empty() && !parts.all()) add(parts, place.moved(map.fromWorld()));
    if (atOnce_ && !parts.empty()) parts.addAll();
    map.open();
    for (const Patches::Patch& part : parts) {
        drawOnlyIn(part);
        map.clear();
    }
    drawAll(distances_, drawing, drawing.runs, map.fromWorld(), smallest, parts);
}

void ModelPainter::draw(const Drawing& drawing, const Patches& shown) {
    const Patches parts = shown.wider(); // drivers may smooth the outermost pixels by what lies inside only
    // The light maps and the target are bound in between, so the caller's framebuffer is
    // remembered for the end.
    GLint onto = 0;
    glGetIntegerv(GL_DRAW_FRAMEBUFFER_BINDING, &onto);
    meshes_.bind();
    copies_.bind(Copies);
    order_.bind(Order);
    poses_.bind(Poses);
    palette_.bind(Colors);
    const glm::mat4 toScreen = onScreen(air_.sight);
    // At detail 1, an extent of 5 and a picture 1000 high, this is 0.01. Smaller shapes are left
    // out, and in the two maps those below 0.02 and 0.04.
    const float pixel = effort_.detail * 2 * air_.sight.extent.y / float(parts.picture().y); // in world units

    glDisable(GL_BLEND);
    glEnable(GL_DEPTH_TEST);
    glDepthMask(GL_TRUE);
    // Both maps must be done before setLight(), which hands their matrices to the shaders.
    if (effort_.sunTaps) shade(sunMap_, drawing, air_.light.way, 2 * pixel);
    if (effort_.skyTaps) shade(skyMap_, drawing, straightDown, 4 * pixel);

    target_.begin(parts, effort_.samples, asShown(air_.light.sky));
    sunMap_.bind(SunMap);
    skyMap_.bind(SkyMap);
    glEnable(GL_CULL_FACE);
    // Meshes are clockwise as seen from outside, against the default of OpenGL, which is set back
    // below.
    glFrontFace(GL_CW);
    for (const Shader* program : {&pictured_, &bare_}) {
        setLight(*program);
        drawAll(*program, drawing, drawing.runs, toScreen, pixel, parts);
    }
    glFrontFace(GL_CCW);
    glDisable(GL_CULL_FACE);
    texts_.draw(toScreen, parts);
    glDisable(GL_DEPTH_TEST);
    glBindVertexArray(0);
    // Only the narrower parts are shown, so the outermost pixels of the wider ones stay unseen.
    target_.show(GLuint(onto), shown);
    drawHighlighted(drawing, parts.picture());
}

void ModelPainter::drawHighlighted(const Drawing& drawing, glm::ivec2 picture) {
    constexpr float plainVeil = 0.14f, glowVeil = 0.3f, warningVeil = 0.55f;
    const Highlight* look = Highlight::current();
    if (!look || highlighted_.empty()) return;
    const auto shapes = [&] {
        // Needed again, since draw() has let go of the vertex array by now.
        meshes_.bind();
        // A smallest size of 0 keeps even the tiniest shapes, so the rim follows the full outline.
        drawAll(shapes_, drawing, drawing.highlighted, onScreen(air_.sight), 0, Patches::whole(picture));
    };
    // A warning has a fixed veil of 0.55. Otherwise it grows with the glow: 0.5 gives 0.14 + 0.15
    // = 0.29.
    rims_.draw(shapes, {glm::vec2(highlighted_.low), glm::vec2(highlighted_.high)},
               look->red ? look->warning : look->color,
               look->red ? warningVeil : plainVeil + glowVeil * look->glow, picture);
}
