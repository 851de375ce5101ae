#pragma once
#include "engine/data/tree.hpp"
#include "engine/scene/ref.hpp"

struct TemplateEntry;

// An object with all below it that can be made again and again: a row of a list, a desk, a wall. Data
// describes it once, template "Row_Game" { ... }; components keep it as a field, alone or in a list, and data
// names it there.
class Template {
public:
    Template() = default; // none

    // A new object as the last child of `parent`, where the template places it or at another place.
    Object& make(Object* parent = nullptr) const { return tree().make(parent); }
    Object& make(const glm::vec3& position, const glm::vec3& angles = {}, Object* parent = nullptr) const {
        return tree().make(parent, position, angles);
    }
    // The component that the object of each copy will carry, or none: for a look at prices and the like.
    template <class T> Ref<const T> peek() const { return static_cast<const T*>(model(typeOf<T>())); }

    explicit operator bool() const { return entry_; }
    bool operator==(const Template&) const = default;

private:
    friend bool readValue(const Value& value, Template& to);
    const ObjectTree& tree() const; // ends the click or step with a log line if there is none
    const Component* model(const Type& type) const;

    const TemplateEntry* entry_ = nullptr;
};

bool readValue(const Value& value, Template& to);
const char* valueName(const Template&);
