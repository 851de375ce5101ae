/*
 * Keeps the tree of objects and passes changes down it: `follow` carries activity and rest,
 * `moved` carries placement and `vanishAll` carries the end. The world's lists by name and tag are
 * left before a value changes and entered after it. Components hear of changes through callbacks
 * that may change the object again, so the order of the steps matters. World matrices are worked
 * out on demand and kept until something moves.
 */
#include "engine/scene/object.hpp"
#include "engine/scene/component.hpp"
#include "engine/scene/turn.hpp"
#include "engine/scene/world.hpp"
#include <algorithm>
#include <glm/gtc/matrix_transform.hpp>
#include <utility>

namespace {
// Objects of this name raise `mainChanges_` when they gain a component or vanish; a rename raises
// it whatever the names.
const Name mainName = "Main";
}

void Object::rename(const Name& name) {
    if (name == name_ || gone()) return;
    // The world gets only the object, so the old name must still be in place here.
    world().leaveName(*this);
    name_ = name;
    world().enterName(*this);
    ++world().mainChanges_;
}

void Object::rename(std::string_view prefix, long number) {
    rename(std::string(prefix) + std::to_string(number));
}

void Object::retag(const Name& tag) {
    if (tag == tag_ || gone()) return;
    world().leaveTag(*this);
    // What changes its kind is the newest of the new one. A save brings back kind after kind, so it would be
    // after loading as well.
    if (!tag_.empty() && !tag.empty()) {
        // The name's list is ordered by number, so the object has to be out of it while its number
        // changes. A first tag, or the loss of one, keeps the number.
        world().leaveName(*this);
        number_ = ++world().created_;
        world().enterName(*this);
    }
    tag_ = tag;
    world().enterTag(*this);
}

void Object::activate(bool on) {
    if (on == activeSelf_) return;
    activeSelf_ = on;
    follow(!parent_ || parent_->active_, parent_ && parent_->rests_);
}

void Object::rest(bool resting) {
    if (resting == restsSelf_) return;
    restsSelf_ = resting;
    follow(!parent_ || parent_->active_, parent_ && parent_->rests_);
}

// Takes over what the parent's state means for this subtree.
void Object::follow(bool parentActive, bool parentRests) {
    // Activity needs the whole chain above, while one resting object is enough to rest all below
    // it.
    bool active = parentActive && activeSelf_, rests = parentRests || restsSelf_;
    // Children depend on these two values alone, so nothing below can change either.
    if (active == active_ && rests == rests_) return;
    bool switched = active != active_;
    active_ = active;
    rests_ = rests;
    // One of the components may switch the object back: then the others have been told already.
    for (size_t i = 0; switched && active_ == active && i < parts_.size(); ++i) {
        // A callback may add components and make the list grow, hence the index; the component
        // itself stays where it is on the heap.
        Component& component = *parts_[i].component;
        if (component.gone() || !component.enabled()) continue;
        if (active) world().enter(component);
        active ? component.switchedOn() : component.switchedOff();
    }
    // Passes on the members, not the locals, in case a callback has switched the object back.
    for (size_t i = 0; i < children_.size(); ++i)
        children_[i]->follow(active_, rests_);
}

void Object::destroy() {
    if (gone()) return;
    // Only the top of the subtree leaves its parent. Those below stay linked while `vanishAll`
    // walks the lists, which it empties itself.
    leaveParent();
    vanishAll();
}

void Object::vanishAll() {
    world().leaveName(*this);
    world().leaveTag(*this);
    if (name_ == mainName) ++world().mainChanges_;
    for (Part& part : parts_)
        part.component->vanish();
    vanish();
    world().doomed_.push_back(this);
    // Youngest first: it stands at the end of its tag's list, where leaving costs nothing.
    for (auto child = children_.rbegin(); child != children_.rend(); ++child)
        (*child)->vanishAll();
    children_.clear();
}

void Object::leaveParent() {
    if (!parent_) return;
    auto& siblings = parent_->children_;
    // Lists are emptied last to first: look there first.
    auto here = std::find(siblings.rbegin(), siblings.rend(), this);
    // A reverse iterator's base lies one element further on, so `next` makes it point at the
    // object itself.
    if (here != siblings.rend()) siblings.erase(std::next(here).base());
    // The link is cut before the family hears of it, so callbacks see both sides already parted.
    std::exchange(parent_, nullptr)->tellFamilyChanged();
}

void Object::tellFamilyChanged() {
    for (Part& part : parts_)
        if (!part.component->gone()) part.component->familyChanged();
}

Object& Object::root() {
    Object* top = this;
    while (top->parent_)
        top = top->parent_;
    return *top;
}

Ref<Object> Object::child(const Name& name) const {
    for (Object* child : children_)
        if (child->name_ == name) return child;
    return nullptr;
}

Ref<Object> Object::below(const Name& name) const {
    for (Object* child : children_) {
        // Tests a child before what lies below it, so a match there wins over one under a later
        // sibling.
        if (child->name_ == name) return child;
        if (Ref<Object> found = child->below(name)) return found;
    }
    return nullptr;
}

void Object::moveTo(Object* parent) {
    if (gone() || (parent && parent->gone())) throw Gone();
    // Even under the same parent the object leaves first and comes back as the last child.
    leaveParent();
    parent_ = parent;
    if (parent) parent->children_.push_back(this);
    if (parent) parent->tellFamilyChanged();
    // The new parent may be inactive or resting, and the world matrix depends on it, so both are
    // passed down.
    follow(!parent || parent->active_, parent && parent->rests_);
    moved();
}

void Object::toFront() {
    if (!parent_) return;
    auto& siblings = parent_->children_;
    auto here = std::find(siblings.begin(), siblings.end(), this);
    if (here + 1 == siblings.end()) return;
    // Moving b in a, b, c, d gives a, c, d, b; the others keep their order.
    std::rotate(here, here + 1, siblings.end());
    parent_->tellFamilyChanged();
}

// Has to run whenever `parts_` changes, or `find` would answer from an outdated first part.
void Object::keepFirst() {
    firstType_ = parts_.empty() ? nullptr : parts_.front().type;
    first_ = parts_.empty() ? nullptr : parts_.front().component.get();
}

Component* Object::find(const Type& type) const {
    // If the first one is gone, the list may still hold a later component of the same class.
    if (firstType_ == &type && !first_->gone()) return first_;
    for (const Part& part : parts_)
        if (part.type == &type && !part.component->gone()) return part.component.get();
    return nullptr;
}

Component& Object::attach(std::unique_ptr<Component> component, const Type& type) {
    Component& added = *component;
    added.object_ = this;
    added.type_ = &type;
    parts_.push_back({&type, std::move(component)});
    keepFirst();
    if (name_ == mainName) ++world().mainChanges_;
    // On an object that is gone the component ends at once, but the caller still gets a valid
    // reference.
    if (gone())
        added.vanish();
    else if (active_)
        world().enter(added);
    return added;
}

Component& Object::add(const Type& type) {
    Component& added = attach(type.make(), type);
    // Comes after attaching, so that `made` can already use its object.
    added.made();
    return added;
}

void Object::place(const glm::vec3& position) {
    if (position == position_) return;
    position_ = position;
    moved();
}

void Object::turn(const glm::vec3& angles) {
    if (angles == angles_) return;
    angles_ = angles;
    moved();
}

void Object::resize(const glm::vec3& scale) {
    if (scale == scale_) return;
    scale_ = scale;
    moved();
}

void Object::moved() {
    // Cleared before the callbacks, so that a component asking for its place gets the new one.
    toWorldKnown_ = false;
    for (Part& part : parts_)
        if (part.type->feelsMoves) part.component->moved();
    for (Object* child : children_)
        child->moved();
}

glm::mat4 turnBy(const glm::vec3& degrees) {
    // Each turn is multiplied on the right, so a point is turned about z first, then x, then y.
    // With y = 90 alone, (0, 0, 1) becomes (1, 0, 0).
    glm::mat4 turn = glm::rotate(glm::mat4(1), glm::radians(degrees.y), {0, 1, 0});
    turn = glm::rotate(turn, glm::radians(degrees.x), {1, 0, 0});
    return glm::rotate(turn, glm::radians(degrees.z), {0, 0, 1});
}

const glm::mat4& Object::toWorld() const {
    if (toWorldKnown_) return toWorld_;
    // A point is scaled, then turned, then shifted: at position (5, 0, 0) with scale 2 and no
    // turn, (1, 0, 0) lands at (7, 0, 0).
    const glm::mat4 local = glm::scale(glm::translate(glm::mat4(1), position_) * turnBy(angles_), scale_);
    // Asking the parent fills the matrices of all above that aren't known yet.
    toWorld_ = parent_ ? parent_->toWorld() * local : local;
    toWorldKnown_ = true;
    return toWorld_;
}
