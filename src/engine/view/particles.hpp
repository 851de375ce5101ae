#pragma once
#include "engine/scene/component.hpp"
#include "engine/view/drawing.hpp"
#include "engine/view/listed.hpp"
#include <string>

// One kind of data/models/Particles.lua: many copies of a small model that rise, fall or fly apart.
//
//     particles { "Dust", "Puff", count = 12, life = 0.9, area = { 1, 0.2, 1 }, way = { 0, 0.8, 0 } }
struct ParticleKind {
    std::string name;
    const Model* model = nullptr;
    int count = 10;
    float life = 1;    // seconds of one particle
    glm::vec3 area{0}; // in which they begin, around the object's place
    glm::vec3 way{0};  // in a second
    float apart = 0;   // and away from the middle
    float size = 1;
    bool lasting = false; // goes on, and is found wherever the camera looks: rain

    static const ParticleKind* find(std::string_view name);
};

// Lets particles rise at its object's place. Those that don't last remove the object when all are gone.
class Particles : public Component, public Listed<Particles> {
public:
    const ParticleKind* kind = nullptr;

    void show(std::string_view kind);
    bool over() const;
    // Puts all that are in the air now into the list. `middle` is what the camera looks at.
    void add(std::vector<Drawing::Copy>& copies, const glm::vec3& middle) const;

    void made() override;
    void step(float seconds) override;

private:
    struct Dice;
    struct Spot {
        glm::vec3 place{0};
        float size = 0; // 0 for not in the air
    };
    Spot flying(float age, Dice dice) const;
    Spot falling(float age, Dice dice, const glm::vec3& middle) const;

    double since_ = 0;
    uint32_t seed_ = 0; // where each particle begins and goes follows from it
};

bool readValue(const Value& value, const ParticleKind*& to);
const char* valueName(const ParticleKind* const&);
