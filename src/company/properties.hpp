#pragma once
#include <optional>
#include <string>

// The buildings that a studio can be in, by their place in the list of properties.
constexpr int propertyCount = 12;

std::string SceneOf(int property);
std::optional<int> PropertyOf(std::string_view scene); // none if it is no building
