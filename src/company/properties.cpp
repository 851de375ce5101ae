#include "company/properties.hpp"

// Saves know the buildings by these names, in which the first two have changed places.
std::string SceneOf(int property) {
    const int number = property < 2 ? 2 - property : property + 1;
    return (number < 10 ? "scene00" : "scene0") + std::to_string(number);
}

std::optional<int> PropertyOf(std::string_view scene) {
    for (int property = 0; property < propertyCount; ++property)
        if (SceneOf(property) == scene) return property;
    return std::nullopt;
}
