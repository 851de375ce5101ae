#pragma once
#include "engine/draw/color.hpp"
#include "engine/scene/component.hpp"
#include "engine/view/listed.hpp"

struct Daylight {
    Color color{1, 0.95f, 0.86f};
    float intensity = 1;
    Color sky{0.93f, 0.93f, 0.9f};           // what lies behind everything
    glm::vec3 way{0.518f, -0.835f, -0.184f}; // in which it falls; of length 1

    bool operator==(const Daylight&) const = default;
};

// The daylight of the scene; it falls along its object's z axis. Weather changes its values.
class Sun : public Component, public Listed<Sun> {
public:
    Color color = Daylight().color;
    float intensity = Daylight().intensity;
    Color sky = Daylight().sky;
    Color tint; // of both: the weather, or the time of day

    // Lets the tint go towards a colour, by this share of the way in a sixtieth of a second.
    void fade(const Color& to, float share, float seconds);

    // As the oldest active sun has it; a scene without one has a fine day.
    static Daylight now();
};
