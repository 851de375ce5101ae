#pragma once
#include "engine/data/problems.hpp"
#include "engine/data/templates.hpp"
#include "engine/data/tree.hpp"
#include <map>
#include <unordered_map>

// Turns what data files say about objects into a tree, and checks all of it. Whatever is wrong goes to the
// problems and is left out. docs/data.md shows what the files look like.
class TreeBuilder {
public:
    // A scene begins with the object "Main", whose components everybody finds. A template's object stands
    // alone.
    enum Purpose { WholeScene, OneObject };
    TreeBuilder(Purpose purpose, Templates& templates, Problems& problems);

    struct Written {
        const Value* value;
        const DataFile* file;
    };

    // Components of "Main"; before all other objects. A scene's own file may override what shared ones set.
    void addToMain(const Value& components, const DataFile& file, bool override);
    // In any order: an object may come before its parent.
    void addObjects(std::vector<Written> objects);
    // Many objects at once, drawn in characters.
    void addPlan(const Value& plan, const DataFile& file);
    // Looks up all that was named. The builder is empty afterwards.
    ObjectTree finish();

private:
    // What is known of a part besides what the tree keeps.
    struct PartNotes {
        std::vector<int> pieces;
        bool inner = false; // came with a template: its name means nothing outside of that
    };
    // A field of a piece, and the position if it is a list.
    using Spot = std::tuple<int, const Field*, size_t>;
    struct Wish {
        Spot spot;
        std::string_view name;
        DataPlace place;
    };

    int addPart(int parent);
    int addCopy(const Value& use, int parent);
    void addTree(const Value& object, int parent, std::string_view widgets);
    void setKeys(const Value& object, int part);
    void fill(const Value& object, int part, std::string_view widgets);
    void changeInside(const Value& change, int part, std::string_view widgets);

    void addComponent(const Value& component, int part, bool override = false);
    void setField(const Value& component, std::string_view key, const Value& value, int piece);
    void setReference(const Value& names, int piece, const Field& field, const DataPlace& place);

    void enterLists(const Value& object, int part, std::string_view widgets);
    void enterList(std::string_view list, const Value& position, int part, const DataPlace& place);
    void link(const Spot& spot, int part, const DataPlace& place);

    void readLegend(const Value& plan, const Value& entry, ObjectTree::Stamp stamp,
                    std::vector<ObjectTree::Stamp>& to);

    int pieceOf(int part, const Type& type) const;
    int holder(int part, const Type& type) const;
    int named(std::string_view name, int near, const DataPlace& place);
    DataPlace at(const Value& value, std::string_view key = {}) const { return {file_, value.line, key}; }

    Purpose purpose_;
    Templates& templates_;
    Problems& problems_;
    const DataFile* file_ = nullptr; // the one being read
    ObjectTree tree_;
    std::vector<PartNotes> notes_;              // for each part
    std::vector<std::vector<Written>> written_; // what set the fields of each piece
    std::unordered_map<std::string_view, std::vector<int>> named_;
    std::vector<Wish> wishes_; // objects that fields ask for by name: looked up when all stand
    std::map<Spot, DataPlace> taken_;
};
