#pragma once
#include "engine/view/model.hpp"

// The words of the files in data/models.
const std::vector<std::string>& modelWords();

// Builds what one `model { ... }` describes. Throws a DataError that names the file's line.
Model buildModel(const Value& source, const std::string& file);
