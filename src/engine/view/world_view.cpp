#include "engine/view/world_view.hpp"
#include "engine/input/screen.hpp"
#include "engine/view/light_map.hpp"
#include "engine/view/mesh_store.hpp"
#include "engine/view/palette.hpp"
#include "engine/view/shaders.hpp"
#include "engine/view/smooth_target.hpp"
#include "engine/view/stage.hpp"
#include "engine/view/sun.hpp"
#include <glm/gtc/matrix_transform.hpp>

namespace {

// What a quality costs.
struct Cost {
    int samples; // for each pixel
    int mapSize;
    int sunTaps, skyTaps; // looks into the light maps for each pixel
};
constexpr Cost costs[] = {{0, 256, 0, 0}, {2, 1024, 1, 0}, {4, 2048, 9, 8}, {4, 2048, 16, 12}};

// Where each thing that the shaders read is plugged in.
enum Unit { Records, Order, Poses, Colors, SunMap, SkyMap, Pictures };

constexpr glm::vec3 straightDown{0, -1, 0};
const glm::vec3 noonSun = glm::normalize(glm::vec3(0.62f, -1, -0.22f)); // for scenes without a sun
constexpr float softEdge = 0.07f;                                       // of shadows, in world units

glm::vec3 asLight(const Color& color) {
    return glm::pow(glm::vec3(color.r, color.g, color.b), glm::vec3(2.2f));
}

} // namespace

struct WorldView::Parts {
    Stage stage;
    MeshStore meshes;
    GpuList records{GL_RGBA32UI}, order{GL_R32I}, poses{GL_RGBA32F}, palette{GL_RGBA32F};
    GpuProgram surface{shaders::model, shaders::surface}, distances{shaders::model, shaders::nothing};
    Cost cost = costs[High];
    LightMap sunMap{cost.mapSize}, skyMap{cost.mapSize / 2};
    SmoothTarget target;
    unsigned paletteShown = ~0u;

    void upload() {
        for (const Stage::Run& run : stage.runs)
            meshes.add(*run.model);
        if (stage.records.size() * sizeof(Stage::Record) != records.size())
            records.write(std::span<const Stage::Record>(stage.records));
        else
            for (auto [first, count] : stage.changed)
                records.write(std::span<const Stage::Record>(&stage.records[size_t(first)], size_t(count)),
                              size_t(first));
        if (stage.orderChanged) order.write(std::span<const int>(stage.order));
        if (stage.posesChanged) poses.write(std::span<const glm::mat3x4>(stage.poses));
        if (paletteShown != ::palette().changes) writePalette();
        meshes.bind();
        records.bind(Records);
        order.bind(Order);
        poses.bind(Poses);
        palette.bind(Colors);
    }

    void writePalette() {
        std::vector<glm::vec4> texels;
        for (const Palette::Surface& s : ::palette().surfaces) {
            bool lightsUp = !(s.color == s.second);
            texels.emplace_back(asLight(s.color), lightsUp ? 0 : s.glow);
            texels.emplace_back(asLight(s.second), s.glow);
            texels.emplace_back(s.blend, float(s.dye), s.shine, 0);
        }
        palette.write(std::span<const glm::vec4>(texels));
        paletteShown = ::palette().changes;
    }

    void drawModels(const GpuProgram& program, const glm::mat4& toScreen) {
        program.use();
        program.set("records", Records);
        program.set("order", Order);
        program.set("poses", Poses);
        program.set("palette", Colors);
        program.set("toScreen", toScreen);
        program.set("onlyShadows", &program == &distances);
        GLint first = program.place("first");
        for (const Stage::Run& run : stage.runs) {
            glUniform1i(first, run.first);
            meshes.draw(*run.model, run.count);
        }
    }
};

WorldView::WorldView() : parts_(std::make_unique<Parts>()) {}
WorldView::~WorldView() = default;

void WorldView::quality(Quality quality) {
    if (parts_->cost.mapSize != costs[quality].mapSize) {
        parts_->sunMap = LightMap(costs[quality].mapSize);
        parts_->skyMap = LightMap(costs[quality].mapSize / 2);
    }
    parts_->cost = costs[quality];
}

void WorldView::draw() {
    const Camera* camera = Camera::current();
    GLint onto = 0;
    glGetIntegerv(GL_DRAW_FRAMEBUFFER_BINDING, &onto);
    const Sun* sun = Sun::current();
    Daylight light = sun ? static_cast<const Daylight&>(*sun) : Daylight();
    glm::vec3 sunWay = sun ? glm::normalize(glm::vec3(sun->object().toWorld()[2])) : noonSun;
    Parts& p = *parts_;
    if (camera) p.stage.look(*camera);
    p.upload();

    glEnable(GL_DEPTH_TEST);
    glDepthMask(GL_TRUE);
    glDisable(GL_BLEND);
    glDisable(GL_SCISSOR_TEST);
    glDisable(GL_CULL_FACE);
    if (camera && p.cost.sunTaps) {
        p.sunMap.begin(*camera, sunWay);
        p.drawModels(p.distances, p.sunMap.fromWorld());
    }
    if (camera && p.cost.skyTaps) {
        p.skyMap.begin(*camera, straightDown);
        p.drawModels(p.distances, p.skyMap.fromWorld());
    }

    p.target.begin({screen().width, screen().height}, p.cost.samples,
                   {light.sky.r, light.sky.g, light.sky.b});
    if (camera) {
        glEnable(GL_CULL_FACE);
        glFrontFace(GL_CW);
        const GpuProgram& surface = p.surface;
        surface.use();
        p.sunMap.bind(SunMap);
        p.skyMap.bind(SkyMap);
        surface.set("sunMap", SunMap);
        surface.set("skyMap", SkyMap);
        surface.set("pictures", Pictures);
        surface.set("toSun", p.sunMap.fromWorld());
        surface.set("toSky", p.skyMap.fromWorld());
        surface.set("softness", softEdge / 2.f / p.sunMap.extent());
        surface.set("sunWay", sunWay);
        surface.set("sunLight", asLight(light.color) * light.intensity);
        surface.set("lookWay", glm::vec3(camera->object().toWorld()[2]));
        surface.set("sunTaps", p.cost.sunTaps);
        surface.set("skyTaps", p.cost.skyTaps);
        // Distances from 100 behind the camera to 150 in front of it.
        glm::mat4 toScreen = glm::scale(glm::mat4(1), {1.f / camera->extent(), 1 / 125.f}) *
                             glm::translate(glm::mat4(1), {0, 0, -25});
        p.drawModels(surface, toScreen * camera->fromWorld());
        glFrontFace(GL_CCW);
        glDisable(GL_CULL_FACE);
    }
    glDisable(GL_DEPTH_TEST);
    p.target.show(GLuint(onto));
    glBindVertexArray(0);
}
