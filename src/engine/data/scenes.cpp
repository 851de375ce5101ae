/*
 * Turns the Lua files of a data folder into scenes and makes their objects when one is opened.
 * Opening first compares the files' times with those seen before, then takes the scene from
 * scenes_ or builds it: collect gathers the files, a TreeBuilder makes one tree of them, and the
 * problems stay beside that tree. Template entries point into the values held by files_, so
 * forgetting the files has to reset them as well.
 */
#include "engine/data/scenes.hpp"
#include "engine/data/dataFiles.hpp"
#include "engine/data/reader.hpp"
#include "engine/data/treeBuilder.hpp"
#include "engine/log.hpp"
#include "engine/scene/world.hpp"
#include <algorithm>
#include <sstream>

namespace fs = std::filesystem;

namespace {

// What every file of a scene can use.
std::vector<fs::path> usedByAll(const fs::path& data) {
    std::vector<fs::path> files = luaFiles(data / "words");
    std::ranges::copy(sharedFiles(data), std::back_inserter(files));
    return files;
}

// What a file says at its top level beside objects.
constexpr std::string_view notObjects[] = {"files", "main", "plan", "template"};

// Each component type is a word of its own, so a file writes it in front of braces just like
// object.
std::vector<std::string> allWords() {
    std::vector<std::string> words = {"object", "use", "part"};
    words.insert(words.end(), std::begin(notObjects), std::end(notObjects));
    for (const Type* type : Type::all())
        words.emplace_back(type->name);
    return words;
}

} // namespace

Scenes::Scenes(fs::path folder) : folder_(std::move(folder)) {}

// Stands here because the header only declares DataReader, and unique_ptr needs the whole class to
// delete it.
Scenes::~Scenes() = default;

std::vector<std::string> Scenes::names() const {
    std::vector<std::string> names;
    // The name is the file's name without its ending; build puts ".lua" back on.
    for (const fs::path& file : luaFiles(folder_ / "scenes"))
        names.push_back(file.stem());
    return names;
}

void Scenes::open(const std::string& name) {
    forgetIfChanged();
    Scene& opened = scene(name);
    // The problems are kept with the scene, so they are logged at each opening, also when nothing
    // had to be built.
    for (const std::string& problem : opened.problems.all())
        logProblem(problem);
    opened.tree.make();
}

Scenes::Scene& Scenes::scene(const std::string& name) {
    auto [found, fresh] = scenes_.try_emplace(name);
    // A map doesn't move its elements, so the reference stays good while other scenes are added,
    // until forgetIfChanged clears the map.
    if (fresh) build(name, found->second);
    return found->second;
}

void Scenes::build(const std::string& name, Scene& scene) {
    Problems& problems = scene.problems;
    std::vector<const DataFile*> files, seen;
    collect(folder_ / "scenes" / (name + ".lua"), files, seen, problems);
    // The values live on in files_ without Lua; read makes a new reader when a later scene needs a
    // file that isn't there yet.
    reader_.reset();

    // Whatever others refer to comes first, so that it doesn't matter in which file it stands.
    auto each = [&](std::string_view word, auto&& action) {
        for (const DataFile* file : files)
            for (const Value& value : file->content.items)
                if (value.text == word) action(value, *file);
    };
    // begin makes this the set in which fields look up template names, so it comes before anything
    // is built. All templates are declared before the first is built, so one can use another from
    // a later file.
    templates_.begin();
    each("template", [&](auto& value, auto& file) { templates_.declare(value, file, problems); });
    templates_.buildAll(problems);
    TreeBuilder builder(TreeBuilder::WholeScene, templates_, problems);
    // collect puts the scene's own file last, so its main may replace what shared files have set.
    // Main is filled before the objects, since their at and into may look for a list on it.
    each("main", [&](auto& value, auto& file) { builder.addToMain(value, file, &file == files.back()); });
    std::vector<TreeBuilder::Written> objects;
    for (const DataFile* file : files)
        for (const Value& value : file->content.items)
            if (std::find(std::begin(notObjects), std::end(notObjects), value.text) == std::end(notObjects))
                objects.push_back({&value, file});
    builder.addObjects(std::move(objects));
    // Plans can name a parent, so the objects have to be in the tree by now.
    each("plan", [&](auto& value, auto& file) { builder.addPlan(value, file); });
    scene.tree = builder.finish();
}

// The file, after all that it lists: files { "tables", "panels/bank" }, folders or single files.
void Scenes::collect(const fs::path& path, std::vector<const DataFile*>& files,
                     std::vector<const DataFile*>& seen, Problems& problems) {
    const DataFile* file = read(path, problems);
    if (!file || std::find(seen.begin(), seen.end(), file) != seen.end()) return;
    // Noted before its list is followed, so files that list each other don't go round for ever.
    seen.push_back(file);
    for (const Value& value : file->content.items) {
        if (value.text != "files") continue;
        for (const Value& place : value.items) {
            std::vector<fs::path> listed = luaFiles(folder_ / place.text);
            // A place can be both: "panels/bank" takes the files of that folder and
            // panels/bank.lua too.
            if (fs::path one = folder_ / (place.text + ".lua"); fs::exists(one)) listed.push_back(one);
            if (listed.empty())
                problems.add({file, value.line}, "there is no file or folder \"" + place.text + "\"");
            // This leaves files out of this one list; another list can still bring them in.
            if (const Value* without = value["without"])
                for (const fs::path& left : luaFiles(folder_ / without->text))
                    std::erase(listed, left);
            for (const fs::path& each : listed)
                collect(each, files, seen, problems);
        }
    }
    // If a lists b and b lists c, the order is c, b, a.
    files.push_back(file);
}

const DataFile* Scenes::read(const fs::path& path, Problems& problems) {
    auto found = files_.find(path);
    if (found != files_.end()) return &found->second;
    try {
        // The reader is made inside the try, so that a DataError from the words or shared files is
        // reported too.
        if (!reader_) reader_ = std::make_unique<DataReader>(allWords(), usedByAll(folder_));
        return &files_.emplace(path, DataFile{path, reader_->read(path)}).first->second;
    } catch (const DataError& error) {
        std::istringstream lines(error.what());
        for (std::string line; std::getline(lines, line);)
            problems.add(line);
        return nullptr;
    }
}

// The newest time alone wouldn't tell: files that are written within some milliseconds get the same.
void Scenes::forgetIfChanged() {
    decltype(written_) written;
    for (const fs::path& file : luaFiles(folder_))
        written[file] = fs::last_write_time(file);
    // Whole maps are compared, so an added or removed file counts as a change as well.
    if (written == written_) return;
    written_ = std::move(written);
    scenes_.clear();
    templates_.forget();
    files_.clear();
}

void openScenes(World& world) {
    // Made at the first call and kept to the end of the program, so all worlds share what has been
    // read.
    static Scenes scenes(dataFolder());
    world.maker = [](World&, const std::string& name) { scenes.open(name); };
}
