#pragma once
#include "engine/data/problems.hpp"
#include "engine/data/tree.hpp"
#include <map>

struct TemplateEntry {
    std::string name;
    const DataFile* file = nullptr;
    const Value* content = nullptr;
    enum { Described, Building, Built } state = Described;
    ObjectTree tree;
};

// All templates that the data files declare, by name. An entry stays for good, so that components can keep a
// Template; which names count is up to the scene that is being read.
class Templates {
public:
    // For the fields that name a template: those of the scene that is being read.
    static inline Templates* reading = nullptr;

    ~Templates();
    // Another scene is read: no name is declared yet.
    void begin();
    // The files have changed: everything is built anew.
    void forget();
    // `template "Name" { an object }`
    void declare(const Value& value, const DataFile& file, Problems& problems);
    void buildAll(Problems& problems);

    TemplateEntry* find(std::string_view name);
    // What to make or to take over into another tree; none if nothing sound was described.
    const ObjectTree* treeOf(TemplateEntry& entry, Problems& problems);

private:
    // By file and name: each building has a "Ground" of its own, and keeps it while another is read.
    std::map<std::pair<std::string, std::string>, TemplateEntry> entries_;
    std::map<std::string, TemplateEntry*, std::less<>> declared_; // in the scene that is being read
};
