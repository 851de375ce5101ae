#pragma once
#include "engine/scene/component.hpp"
#include "engine/view/box.hpp"
#include "engine/view/listed.hpp"
#include <vector>

// Makes its object something that the pointer can hit, on the object's layer. That the object's model is
// hidden doesn't matter; an object that is switched off can't be hit.
class Solid : public Component, public Listed<Solid> {
public:
    // In the object's own space. Without any, the models on the object and below it give their boxes.
    std::vector<Box> boxes;

    // ---- Called by the world
    void moved() override { changed(); }
    void switchedOn() override { changed(); }
    void switchedOff() override { changed(); }
};

struct Hit {
    Ref<Object> object; // the one that carries the Solid
    float distance = 0; // along the ray
};

// Layers as a set: layer(0) | layer(11).
constexpr uint32_t layer(int number) {
    return 1u << number;
}
constexpr uint32_t allLayers = ~0u;

// The nearest object that a ray meets within 500 units on these layers, or none.
Hit nearestHit(const Ray& ray, uint32_t layers = allLayers);
