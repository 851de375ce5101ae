/*
 * Holds the models of the program by name and looks up their parts and clips. The first lookup
 * loads them all, from the cache if it still fits, and the map never changes afterwards. So the
 * pointers that find() gives out stay good and can serve as keys elsewhere.
 */
#include "engine/view/model.hpp"
#include "engine/data/reader.hpp"
#include "engine/store/files.hpp"
#include "engine/view/modelFiles.hpp"
#include <algorithm>
#include <map>

namespace {
using Models = std::map<std::string, Model, std::less<>>;

const Models& all() {
    static const Models models = [] {
        Models byName;
        // The pair copies the name into its key before it takes over the model.
        for (Model& model : loadModels(dataFolder() / "models", cacheFolder() / "models"))
            byName.emplace(model.name, std::move(model));
        return byName;
    }();
    return models;
}
} // namespace

const Clip* Model::clip(std::string_view name) const {
    auto found = std::ranges::find(clips, name, &Clip::name);
    return found == clips.end() ? nullptr : &*found;
}

int Model::part(std::string_view name) const {
    auto found = std::ranges::find(parts, name, &Part::name);
    return found == parts.end() ? -1 : int(found - parts.begin());
}

const Model* Model::find(std::string_view name) {
    auto found = all().find(name);
    return found == all().end() ? nullptr : &found->second;
}

std::vector<std::string> Model::names() {
    std::vector<std::string> names;
    for (const auto& [name, model] : all())
        names.push_back(name);
    // In alphabetical order, as the map keeps them.
    return names;
}

bool readValue(const Value& value, const Model*& to) {
    // A failed read leaves none here, not the former model.
    to = value.kind == Value::Text ? Model::find(value.text) : nullptr;
    return to;
}

const char* valueName(const Model* const&) {
    return "a model of data/models";
}
