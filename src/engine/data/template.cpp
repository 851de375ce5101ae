/*
 * Connects a component's field to a template by name: the field keeps the entry and not its tree,
 * so it sees the new tree when the entry is built again.
 */
#include "engine/data/template.hpp"
#include "engine/data/templates.hpp"

const ObjectTree& Template::tree() const {
    if (!entry_ || entry_->tree.parts.empty()) throw Gone();
    return entry_->tree;
}

const Component* Template::model(const Type& type) const {
    // Part 0 is the object itself; components of objects below it aren't looked at.
    if (entry_)
        for (const ObjectTree::Piece& piece : entry_->tree.pieces)
            if (piece.part == 0 && piece.type == &type) return piece.model.get();
    return nullptr;
}

bool readValue(const Value& value, Template& to) {
    to.entry_ =
        value.kind == Value::Text && Templates::reading ? Templates::reading->find(value.text) : nullptr;
    return bool(to);
}

const char* valueName(const Template&) {
    return "the name of a template";
}
