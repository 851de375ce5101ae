#pragma once
#include "engine/data/problems.hpp"
#include "engine/data/templates.hpp"
#include "engine/data/tree.hpp"
#include <filesystem>
#include <map>
#include <memory>
#include <string>

class DataReader;
class World;

// The scenes of a data folder: scenes/<name>.lua, each with the shared files that it lists. A file is read
// once, and a scene that was open before opens faster. After a change on the disk all is read anew.
class Scenes {
public:
    explicit Scenes(std::filesystem::path folder);
    ~Scenes();

    // Fills the running world. What is wrong in the data goes to the log and is left out.
    void open(const std::string& name);

    std::vector<std::string> names() const;
    // All that is wrong in a scene and its shared files, each with its place.
    const std::vector<std::string>& problems(const std::string& name) { return scene(name).problems.all(); }

private:
    struct Scene {
        ObjectTree tree;
        Problems problems;
    };
    Scene& scene(const std::string& name);
    void build(const std::string& name, Scene& scene);
    void collect(const std::filesystem::path& file, std::vector<const DataFile*>& files,
                 std::vector<const DataFile*>& seen, Problems& problems);
    const DataFile* read(const std::filesystem::path& file, Problems& problems);
    void forgetIfChanged();

    std::filesystem::path folder_;
    std::map<std::filesystem::path, std::filesystem::file_time_type> written_; // when each file was
    std::unique_ptr<DataReader> reader_;                                       // only while a scene is read
    std::map<std::filesystem::path, DataFile> files_;
    Templates templates_;
    std::map<std::string, Scene> scenes_;
};

// From now on this world opens the game's own scenes.
void openScenes(World& world);
