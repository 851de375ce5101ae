#include "engine/view/model.hpp"
#include "engine/data/reader.hpp"
#include "engine/log.hpp"
#include "engine/view/model_reader.hpp"
#include <algorithm>
#include <map>

// All models by name. What can't be read is left out, with a log line.
struct Model::Files {
    std::map<std::string, Model, std::less<>> models;

    Files() {
        std::filesystem::path folder = dataFolder() / "models";
        DataReader reader(modelWords(), filesIn(folder / "shared"));
        for (const auto& file : filesIn(folder)) {
            if (file.filename() == "Palette.lua" || file.filename() == "Particles.lua") continue;
            try {
                for (Value& source : reader.read(file).items)
                    add(std::move(source), dataName(file));
            } catch (const DataError& error) {
                logProblem(error.what());
            }
        }
    }

    static std::vector<std::filesystem::path> filesIn(const std::filesystem::path& folder) {
        std::vector<std::filesystem::path> files;
        std::error_code missing;
        for (const auto& entry : std::filesystem::directory_iterator(folder, missing))
            if (entry.path().extension() == ".lua") files.push_back(entry.path());
        std::ranges::sort(files);
        return files;
    }

    void add(Value source, const std::string& file) {
        if (source.text != "model" || source.items.empty() || source.items[0].kind != Value::Text)
            throw DataError(file, source.line, "a model with a name must stand here");
        std::string name = source.items[0].text;
        Model& model = models[name];
        if (!model.name_.empty()) throw DataError(file, source.line, "there are two models '" + name + "'");
        model.name_ = name;
        model.file_ = file;
        model.source_ = std::move(source);
    }

    static Files& all() {
        static Files files;
        return files;
    }
};

const Model* Model::find(std::string_view name) {
    auto found = Files::all().models.find(name);
    return found == Files::all().models.end() ? nullptr : &found->second;
}

std::vector<std::string> Model::names() {
    std::vector<std::string> names;
    for (const auto& [name, model] : Files::all().models)
        names.push_back(name);
    return names;
}

const Model::Built& Model::built() const {
    if (built_) return *built_;
    built_ = std::make_unique<Built>();
    try {
        *built_ = buildModel(source_, file_);
    } catch (const DataError& error) {
        logProblem(error.what()); // an invisible model is better than none of them
    }
    return *built_;
}

Model::Model() = default;
Model::~Model() = default;

const std::vector<Model::Part>& Model::parts() const {
    return built().parts;
}

const Mesh& Model::mesh() const {
    return built().mesh;
}

const Box& Model::box() const {
    return built().box;
}

const Clip* Model::clip(std::string_view name) const {
    auto found = std::ranges::find(built().clips, name, &Clip::name);
    return found == built().clips.end() ? nullptr : &*found;
}

int Model::part(std::string_view name) const {
    auto found = std::ranges::find(built().parts, name, &Part::name);
    return found == built().parts.end() ? -1 : int(found - built().parts.begin());
}

bool readValue(const Value& value, const Model*& to) {
    to = value.kind == Value::Text ? Model::find(value.text) : nullptr;
    return to;
}

const char* valueName(const Model* const&) {
    return "a model of data/models";
}
