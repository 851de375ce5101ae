/*
 * Turns a folder of model descriptions into models and keeps the result in one cache file. A stamp
 * of file names and times stands at the front of that file, and the models behind it count only if
 * the stamp matches the folder. Otherwise the descriptions are read again, and the cache is
 * replaced if none of them failed.
 */
#include "engine/view/modelFiles.hpp"
#include "engine/data/reader.hpp"
#include "engine/log.hpp"
#include "engine/store/files.hpp"
#include "engine/view/bytes.hpp"
#include "engine/view/modelReader.hpp"
#include <algorithm>
#include <set>

namespace fs = std::filesystem;

namespace {

// To be raised whenever the same descriptions give other models.
constexpr int builder = 1;

std::vector<fs::path> filesIn(const fs::path& folder) {
    std::vector<fs::path> files;
    // A folder that is missing gives an empty list instead of an exception.
    std::error_code missing;
    for (const auto& entry : fs::directory_iterator(folder, missing))
        if (entry.path().extension() == ".lua") files.push_back(entry.path());
    // A folder lists its files in no certain order, and another order would give another stamp.
    std::ranges::sort(files);
    return files;
}

// Differs after any change of the files.
std::string stampOf(const fs::path& folder) {
    std::string stamp = std::to_string(builder);
    for (const fs::path& part : {folder, folder / "shared"})
        for (const fs::path& file : filesIn(part)) {
            std::error_code missing;
            auto time = fs::last_write_time(file, missing).time_since_epoch().count();
            // This includes the palette, though it holds no models: vertices keep material
            // numbers, which shift when its lines do.
            stamp += "\n" + file.string() + " " + std::to_string(time);
        }
    return stamp;
}

// Whether all went well.
bool readFolder(const fs::path& folder, std::vector<Model>& models) {
    bool good = true;
    std::set<std::string> names;
    DataReader reader(modelWords(), filesIn(folder / "shared"));
    for (const fs::path& file : filesIn(folder)) {
        if (file.filename() == "Palette.lua" || file.filename() == "Particles.lua") continue;
        try {
            for (const Value& source : reader.read(file).items) {
                Model model = buildModel(source, dataName(file));
                if (!names.insert(model.name).second)
                    throw DataError(dataName(file) + ":" + std::to_string(source.line) +
                                    ": there are two models '" + model.name + "'");
                models.push_back(std::move(model));
            }
        } catch (const DataError& error) {
            // The rest of this file is skipped, but the models read from it so far stay.
            logProblem(error.what());
            good = false;
        }
    }
    return good;
}

} // namespace

// The fields that are kept, in their order.
static void pass(Bytes& bytes, Model::Part& part) {
    // The same calls read and write, so both agree on the order. Changed fields need a higher
    // builder too, or an old cache would still match.
    bytes(part.name), bytes(part.parent), bytes(part.pivot);
}
static void pass(Bytes& bytes, Clip::Track& track) {
    bytes(track.part), bytes(track.soft), bytes(track.keys);
}
static void pass(Bytes& bytes, Clip& clip) {
    bytes(clip.name), bytes(clip.length), bytes(clip.loops), bytes(clip.tracks);
}
static void pass(Bytes& bytes, Model& model) {
    bytes(model.name), bytes(model.parts), bytes(model.clips), bytes(model.box);
    bytes(model.mesh.vertices), bytes(model.mesh.triangles), bytes(model.mesh.shapes);
}

std::vector<Model> loadModels(const fs::path& folder, const fs::path& cache) {
    std::vector<Model> models;
    std::string stamp = stampOf(folder), known;
    Bytes kept(cache);
    kept(known);
    // The stamp is never empty, so a cache that gave none can't match it.
    if (known == stamp) kept(models);
    if (known == stamp && kept.good()) return models;

    // A cache that broke off may have left some models here.
    models.clear();
    // Nothing is kept after a failure, so the problem is logged again at the next start.
    if (!readFolder(folder, models)) return models;
    Bytes bytes;
    bytes(stamp), bytes(models);
    replaceFile(cache, bytes.written());
    return models;
}
