#pragma once
#include "engine/draw/image.hpp"

// The recipe with this path ("Genres/3"), or none. Files are read when the first of their recipes is needed.
const Value* findRecipe(const std::string& path);
// The names of all recipes in a file ("Genres"): "0", "1" ... or those that they have of their own.
std::vector<std::string> recipeNames(const std::string& file);

glm::vec2 recipeSize(const Value& recipe);
Image drawRecipe(const Value& recipe, int width, int height);
// All that the look of the recipe depends on.
std::string recipeText(const Value& recipe);
