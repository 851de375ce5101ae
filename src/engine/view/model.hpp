#pragma once
#include "engine/data/value.hpp"
#include "engine/view/clip.hpp"
#include "engine/view/mesh.hpp"
#include <memory>
#include <string>
#include <string_view>
#include <vector>

// A piece of the world's looks, as a file in data/models describes it: shapes in named parts, and the clips
// that move the parts. Read once, shared by all objects that show it.
class Model {
public:
    // A part turns about its pivot and takes the parts below it along.
    struct Part {
        std::string name;
        int parent = -1;
        glm::vec3 pivot{0};
    };

    // The model of this name, or none. The files are read at the first call, each mesh when it is first
    // needed.
    static const Model* find(std::string_view name);
    static std::vector<std::string> names();

    const std::string& name() const { return name_; }
    const std::vector<Part>& parts() const;
    const Mesh& mesh() const;
    const Box& box() const; // around all parts at rest
    const Clip* clip(std::string_view name) const;
    int part(std::string_view name) const; // its position, or -1

    Model();
    ~Model();
    struct Built;

private:
    struct Files;
    const Built& built() const;

    std::string name_;
    std::string file_;
    Value source_;
    mutable std::unique_ptr<Built> built_;
};

bool readValue(const Value& value, const Model*& to);
const char* valueName(const Model* const&);
