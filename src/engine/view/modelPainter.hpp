#pragma once
#include "engine/view/colorGrading.hpp"
#include "engine/view/drawing.hpp"
#include "engine/view/gpuList.hpp"
#include "engine/view/lightMap.hpp"
#include "engine/view/meshStore.hpp"
#include "engine/view/rimPainter.hpp"
#include "engine/view/smoothTarget.hpp"
#include "engine/view/sun.hpp"
#include "engine/view/textPainter.hpp"

// Puts models onto the screen: in sunlight, with soft shadows, darker corners and smooth edges.
class ModelPainter {
public:
    // What a picture costs the graphics card.
    struct Effort {
        int samples;          // for each pixel, for smooth edges
        int mapSize;          // of the light maps
        int sunTaps, skyTaps; // looks into them for each pixel; 0 for no shadows and no darker corners
        float detail = 1;     // shapes of fewer pixels are left out

        bool operator==(const Effort&) const = default;
    };

    // Where the pictures that models show are plugged in, if there are any.
    static constexpr int pictures = 0;

    explicit ModelPainter(const Effort& effort, bool atOnce = false);
    void effort(const Effort& effort);

    // Takes over what changed in the drawing, which must be the same one every time, and adds where the
    // picture shows that.
    void look(const Drawing& drawing, const Sight& sight, const Daylight& light, Patches& changed);
    // Draws these parts of the picture, as it was looked at last.
    void draw(const Drawing& drawing, const Patches& shown);

private:
    // What the whole picture depends on.
    struct Air {
        Sight sight{glm::mat4(0), {}};
        Daylight light;
        Grade grade;
        bool operator==(const Air&) const = default;
    };

    void upload(const Drawing& drawing);
    void uploadPalette();
    void addChanged(const Box& place, Patches& changed) const;
    void addHighlighted(const Drawing& drawing, Patches& changed);
    void setLight(const Shader& program) const;
    void shade(LightMap& map, const Drawing& drawing, const glm::vec3& way, float smallest) const;
    bool suits(const Shader& program, const Model& model) const;
    void drawAll(const Shader& program, const Drawing& drawing, std::span<const Drawing::Run> runs,
                 const glm::mat4& toScreen, float smallest, const Patches& parts) const;
    void drawHighlighted(const Drawing& drawing, glm::ivec2 picture);

    Effort effort_;
    const bool atOnce_; // once a model has changed, all is drawn
    MeshStore meshes_;
    GpuList copies_{GL_RGBA32UI}, order_{GL_R32I}, poses_{GL_RGBA32F}, palette_{GL_RGBA32F};
    Shader bare_, pictured_; // for the surfaces of models without a picture, and with one
    Shader distances_, shapes_;
    TextPainter texts_;
    RimPainter rims_;
    LightMap sunMap_, skyMap_;
    SmoothTarget target_;
    Air air_;
    Box highlighted_;             // where the last picture had rims, in its pixels
    unsigned paletteShown_ = ~0u; // its count of changes
};
