#pragma once
#include "engine/scene/name.hpp"
#include "engine/scene/ref.hpp"
#include <glm/glm.hpp>
#include <memory>
#include <vector>

class Component;
struct Type;
template <class T> const Type& typeOf();

// An object of the scene: a place in a tree, with components that make it something. Made by the world.
class Object : public Lived {
public:
    const std::string& name() const { return name_.text(); }
    void rename(const Name& name);
    void rename(std::string_view prefix, long number); // "GAME_" and 12 make "GAME_12"
    const Name& tag() const { return tag_; }
    void retag(const Name& tag);
    int layer = 0;

    // An object acts only while it and all above it are switched on.
    void activate(bool on);
    bool activeSelf() const { return activeSelf_; }
    bool active() const { return active_; }
    // A resting subtree stays as it is and takes no steps: rows that are scrolled out of view.
    void rest(bool resting);

    // Gone at once for look-ups, steps, child counts and references; the memory stays until the frame's end.
    void destroy();

    Object* parent() const { return parent_; }
    Object& root();
    const std::vector<Object*>& children() const { return children_; }
    // A direct child, hidden ones too; none if there is no such child.
    Ref<Object> child(const Name& name) const;
    // Anywhere below, depth first.
    Ref<Object> below(const Name& name) const;
    // Moves under another parent (or none), keeping the local values.
    void moveTo(Object* parent);
    // Becomes the last of its siblings, which is drawn on top.
    void toFront();

    // The component of exactly this class, or none.
    template <class T> Ref<T> get() const { return static_cast<T*>(find(typeOf<T>())); }
    template <class T> T& add() { return static_cast<T&>(add(typeOf<T>())); }
    Component* find(const Type& type) const;
    Component& add(const Type& type);
    // Takes a component that is already filled. Whoever builds an object of several calls their `made`
    // when all are there; `add` does it at once.
    Component& attach(std::unique_ptr<Component> component, const Type& type);
    // The type stands beside it, so that looking for one component reads none of the others.
    struct Part {
        const Type* type;
        std::unique_ptr<Component> component;
    };
    const std::vector<Part>& parts() const { return parts_; }
    // The first component of this class on the object or above it.
    template <class T> Ref<T> above() const {
        for (const Object* o = this; o; o = o->parent_)
            if (Component* found = o->find(typeOf<T>())) return static_cast<T*>(found);
        return nullptr;
    }
    // Calls `visit` with every component of this class here and below, hidden ones too.
    template <class T, class Visit> void each(Visit&& visit) const {
        if (Component* found = find(typeOf<T>())) visit(static_cast<T&>(*found));
        for (size_t i = 0; i < children_.size(); ++i)
            children_[i]->each<T>(visit);
    }

    // Placement against the parent. Angles are kept as they were set, in degrees: first y, then x, then z.
    const glm::vec3& position() const { return position_; }
    const glm::vec3& angles() const { return angles_; }
    const glm::vec3& scale() const { return scale_; }
    void place(const glm::vec3& position);
    void turn(const glm::vec3& angles);
    void resize(const glm::vec3& scale);
    const glm::mat4& toWorld() const;
    glm::vec3 worldPosition() const { return glm::vec3(toWorld()[3]); }

    // The order in which look-ups meet objects. They are counted as they are made; one that changes from one
    // tag to another counts as new.
    uint64_t number() const { return number_; }
    // Marks a whole root object to live on when another scene replaces this one.
    bool staysOnLoad = false;

private:
    friend class World;
    friend class Component;
    Object() = default;
    void follow(bool parentActive, bool parentRests);
    void moved();
    void leaveParent();
    void tellFamilyChanged();
    void vanishAll();
    void keepFirst();

    Name name_, tag_;
    uint64_t number_ = 0;
    size_t slot_ = 0; // where the world keeps it
    Object* sameNameBefore_ = nullptr;
    Object* sameNameAfter_ = nullptr;
    Object* parent_ = nullptr;
    std::vector<Object*> children_;
    std::vector<Part> parts_;
    // The first of them once more: most look-ups are for it, and find it without reading the list.
    const Type* firstType_ = nullptr;
    Component* first_ = nullptr;
    bool activeSelf_ = true, active_ = true;
    bool restsSelf_ = false, rests_ = false;
    glm::vec3 position_{0}, angles_{0}, scale_{1};
    mutable glm::mat4 toWorld_{1};
    mutable bool toWorldKnown_ = false;
};
