/*
 * Switches, hosts and removes components through the world, which is told before `switchedOn`
 * runs.
 */
#include "engine/scene/component.hpp"
#include "engine/scene/world.hpp"

void Component::enable(bool on) {
    if (on == enabled_) return;
    enabled_ = on;
    // Only the flag changes here; `Object::follow` reads it when the object wakes.
    if (!object_ || !object_->active()) return;
    if (on) world().enter(*this);
    on ? switchedOn() : switchedOff();
}

void Component::run(Routine routine) {
    world().host(*this, std::move(routine));
}

void Component::remove() {
    if (gone()) return;
    vanish();
    ++world().mainChanges_;
    world().shrunk_.push_back(*object_);
}
