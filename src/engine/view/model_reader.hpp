#pragma once
#include "engine/view/model.hpp"

// Everything that a model's description says, ready to be shown.
struct Model::Built {
    Mesh mesh;
    std::vector<Part> parts{{"", -1, {}}}; // the first one is the model itself
    std::vector<Clip> clips;
    Box box;
};

// The words of the files in data/models.
const std::vector<std::string>& modelWords();

// Builds what one `model { ... }` describes. Throws a DataError that names the file's line.
Model::Built buildModel(const Value& source, const std::string& file);
