#pragma once
#include "engine/scene/component.hpp"
#include "engine/view/box.hpp"
#include <vector>

// Makes its object something that the pointer can hit, on the object's layer. Hiding the object's model
// doesn't matter, switching the object off does.
class Solid : public Component {
public:
    // In the object's own space. Without any, the box of the models on the object and below it counts.
    std::vector<Box> boxes;
};

struct Hit {
    Ref<Object> object; // the one that carries the Solid
    float distance = 0;
};

// Layers as a set of bits: the layers 0 and 14 are layer(0) | layer(14).
constexpr uint32_t layer(int number) {
    return 1u << number;
}
constexpr uint32_t allLayers = ~0u;

// What a ray meets within 500 units on these layers: the nearest object, or all of them by distance.
Hit nearestHit(const Ray& ray, uint32_t layers = allLayers);
std::vector<Hit> allHits(const Ray& ray, uint32_t layers = allLayers);
