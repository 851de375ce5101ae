#pragma once
#include "engine/scene/object.hpp"
#include "engine/scene/routine.hpp"

// A piece of behaviour on a scene object. Fields are public and may be set by data. Override only what the
// component needs: a step that isn't overridden costs nothing.
//
// A class states its place among the others by numbers, if it has one:
//     static constexpr int place = -10;      // steps before the components with higher numbers
//     static constexpr int startPlace = 1;   // starts after all others of a new scene
class Component : public Lived {
public:
    // Inside the call that makes the object, before its maker has set anything. For the very few that need
    // it.
    virtual void made() {}
    // Once, after the maker has set the fields, before the first step, and only while the object is active.
    virtual void start() {}
    // Once a frame while active; `seconds` is real time.
    virtual void step([[maybe_unused]] float seconds) {}
    virtual void switchedOn() {}
    virtual void switchedOff() {}
    virtual void focusChanged([[maybe_unused]] bool focused) {}
    // The object's place in the world changed, by itself or with an object above it.
    virtual void moved() {}
    // A child of the object came, went or took another place among its siblings.
    virtual void familyChanged() {}

    Component() = default;
    // A copy holds the same values, but starts a life of its own.
    Component(const Component& other) : Lived(), enabled_(other.enabled_) {}
    virtual ~Component() = default;

    Object& object() const { return *object_; }
    const Type& type() const { return *type_; }

    // A component that is switched off takes no steps; the rest of its object goes on.
    bool enabled() const { return enabled_; }
    void enable(bool on);
    // Whether it takes part in the scene: it is switched on, and so is its object. Never so for the
    // components that the data keeps to copy from, which have no object.
    bool acts() const { return object_ && !gone() && enabled_ && object_->active(); }

    // Runs a routine until its first wait, then hosts it: it ends with this component.
    void run(Routine routine);

    // Removes this component alone.
    void remove();

private:
    friend class Object;
    friend class World;

    Object* object_ = nullptr;
    const Type* type_ = nullptr;
    bool enabled_ = true;
    bool started_ = false;
    bool scheduled_ = false;
    uint64_t stepsFrom_ = 0; // the frame of its first step
};
