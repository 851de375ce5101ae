#pragma once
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
        int samples;               // for each pixel, for smooth edges
        int mapSize;               // of the light maps
        int sunTaps, skyTaps;      // looks into them for each pixel; 0 for no shadows and no darker corners
        float detail = 1;          // shapes of fewer pixels are left out
        bool keepsShadows = false; // they are drawn for every second picture only

        bool operator==(const Effort&) const = default;
    };

    // Where the pictures that models show are plugged in, if there are any.
    static constexpr int pictures = 0;

    explicit ModelPainter(const Effort& effort);
    void effort(const Effort& effort);

    // Takes over what changed in the drawing, which must be the same one every time.
    void draw(const Drawing& drawing, const Sight& sight, const Daylight& light, glm::ivec2 pixels);

private:
    void upload(const Drawing& drawing);
    void uploadPalette();
    void setLight(const Shader& program, const Sight& sight, const Daylight& light) const;
    bool suits(const Shader& program, const Model& model) const;
    void drawAll(const Shader& program, std::span<const Drawing::Run> runs, const glm::mat4& toScreen,
                 float smallest) const;
    void drawHighlighted(const Drawing& drawing, const Sight& sight, glm::ivec2 pixels);

    Effort effort_;
    MeshStore meshes_;
    GpuList copies_{GL_RGBA32UI}, order_{GL_R32I}, poses_{GL_RGBA32F}, palette_{GL_RGBA32F};
    Shader bare_, pictured_; // for the surfaces of models without a picture, and with one
    Shader distances_, shapes_;
    TextPainter texts_;
    RimPainter rims_;
    LightMap sunMap_, skyMap_;
    SmoothTarget target_;
    Sight lastSight_{glm::mat4(0), {}};
    bool shadowsKept_ = false;    // the last picture had those of the one before it
    unsigned paletteShown_ = ~0u; // its count of changes
};
