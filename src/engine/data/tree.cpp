/*
 * Makes real objects from a tree in the order parts, components, links, stamps. Links need all
 * objects and components to exist, and made() comes last so that components find their references
 * filled in.
 */
#include "engine/data/tree.hpp"
#include "engine/scene/world.hpp"

Object& ObjectTree::make(Object* parent, const glm::vec3& position, const glm::vec3& angles) const {
    std::vector<Object*> objects(parts.size());
    std::vector<Component*> components(pieces.size());
    for (size_t i = 0; i < parts.size(); ++i) {
        const Part& part = parts[i];
        // A parent is an earlier part, so its object is there already.
        Object& object = world().make(part.name, part.parent < 0 ? parent : objects[size_t(part.parent)]);
        objects[i] = &object;
        object.retag(part.tag);
        object.layer = part.layer;
        // The caller's place counts for the first object; the others keep theirs, relative to
        // their parents.
        object.place(i ? part.position : position);
        object.turn(i ? part.angles : angles);
        object.resize(part.scale);
        object.activate(part.active);
    }
    for (size_t i = 0; i < pieces.size(); ++i) {
        const Piece& piece = pieces[i];
        // Each object gets a copy, so the model stays as the data described it.
        components[i] = &objects[size_t(piece.part)]->attach(piece.type->copy(*piece.model), *piece.type);
    }
    for (const Link& link : links)
        link.field->link(link.field->in(*components[size_t(link.piece)]), link.at,
                         objects[size_t(link.part)]);
    for (const Stamp& stamp : stamps)
        stamp.tree->make(stamp.parent < 0 ? parent : objects[size_t(stamp.parent)], stamp.position,
                         stamp.angles);
    for (Component* component : components)
        component->made();
    return *objects[0];
}
