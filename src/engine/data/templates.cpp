/*
 * Keeps the templates of all scenes and builds their trees when first needed. For each scene begin
 * empties the list of names, declare fills it and buildAll builds what isn't built yet; a template
 * that uses another has that one built on the way, through treeOf.
 */
#include "engine/data/templates.hpp"
#include "engine/data/reader.hpp"
#include "engine/data/treeBuilder.hpp"

Templates::~Templates() {
    if (reading == this) reading = nullptr;
}

void Templates::begin() {
    reading = this;
    declared_.clear();
}

void Templates::forget() {
    // The entries themselves stay, as Template fields point to them. Without content none equals a
    // newly read value, so declare has it built again.
    for (auto& [key, entry] : entries_)
        entry.content = nullptr;
}

void Templates::declare(const Value& value, const DataFile& file, Problems& problems) {
    bool fits = value.items.size() == 2 && value.items[0].kind == Value::Text && value.keys.empty();
    if (!fits)
        return problems.add({&file, value.line}, "a template is written: template \"Name\" { one object }");
    const std::string& name = value.items[0].text;
    if (const TemplateEntry* other = find(name))
        return problems.add({&file, value.line}, "the template \"" + name + "\" stands in " +
                                                     dataName(other->file->path) + " too");
    TemplateEntry& entry = entries_[{file.path, name}];
    declared_[name] = &entry;
    entry.name = name;
    entry.file = &file;
    // The same address means that the file hasn't been read again, so the finished tree still
    // holds.
    if (entry.content == &value) return; // built for an earlier scene
    entry.content = &value;
    entry.state = TemplateEntry::Described;
}

void Templates::buildAll(Problems& problems) {
    for (auto& [name, entry] : declared_)
        treeOf(*entry, problems);
}

TemplateEntry* Templates::find(std::string_view name) {
    auto found = declared_.find(name);
    return found == declared_.end() ? nullptr : found->second;
}

const ObjectTree* Templates::treeOf(TemplateEntry& entry, Problems& problems) {
    // If A uses B and B uses A, building B asks for A while it is still Building; the error ends
    // the circle.
    if (entry.state == TemplateEntry::Building) {
        problems.add({entry.file, entry.content->line}, "the template \"" + entry.name + "\" uses itself");
        return nullptr;
    }
    if (entry.state == TemplateEntry::Described) {
        entry.state = TemplateEntry::Building;
        TreeBuilder builder(TreeBuilder::OneObject, *this, problems);
        builder.addObjects({{&entry.content->items[1], entry.file}});
        entry.tree = builder.finish();
        entry.state = TemplateEntry::Built;
    }
    return entry.tree.parts.empty() ? nullptr : &entry.tree;
}
