#include "engine/scene/world.hpp"
#include "engine/log.hpp"
#include "engine/scene/standstill.hpp"
#include <algorithm>
#include <charconv>
#include <unordered_map>

World::World() {
    // Each world starts counting where no earlier one has been, so that nothing remembered fits by chance.
    static uint64_t worlds = 0;
    mainChanges_ = ++worlds << 40;
}

World::~World() {
    for (auto& object : objects_)
        if (!object->parent()) object->destroy();
    sweep();
}

World& world() {
    return World::current();
}

// ---- Making and finding

Object& World::make(const Name& name, Object* parent) {
    if (parent && parent->gone()) throw Gone();
    auto& object = objects_.emplace_back(std::unique_ptr<Object>(new Object));
    object->slot_ = objects_.size() - 1;
    object->number_ = ++created_;
    object->name_ = name;
    enterName(*object);
    if (parent) object->moveTo(parent);
    return *object;
}

namespace {
struct Copies {
    std::unordered_map<const Object*, Object*> of;
    std::vector<Object*> made; // in creation order
};

void copyTree(World& world, const Object& from, Object* parent, Copies& copies) {
    Object& to = world.make(from.name(), parent);
    to.retag(from.tag());
    to.layer = from.layer;
    to.place(from.position());
    to.turn(from.angles());
    to.resize(from.scale());
    to.activate(from.activeSelf());
    copies.of[&from] = &to;
    copies.made.push_back(&to);
    for (const auto& [type, component] : from.parts())
        if (!component->gone()) to.attach(type->copy(*component), *type);
    for (Object* child : from.children())
        copyTree(world, *child, &to, copies);
}

void pointIntoCopy(Component& component, const Copies& copies) {
    for (const Field& field : component.type().fields) {
        if (!field.link) continue;
        void* place = field.in(component);
        for (size_t i = 0; i < field.size(place); ++i)
            if (auto inside = copies.of.find(field.linked(place, i)); inside != copies.of.end())
                field.link(place, i, inside->second);
    }
}
} // namespace

Object& World::copy(const Object& original, Object* parent) {
    Copies copies;
    copyTree(*this, original, parent, copies);
    for (Object* object : copies.made)
        for (const Object::Part& part : object->parts())
            pointIntoCopy(*part.component, copies);
    for (Object* object : copies.made)
        for (size_t i = 0; i < object->parts().size(); ++i)
            object->parts()[i].component->made();
    return *copies.made.front();
}

Ref<Object> World::find(const Name& name) const {
    return name.entry_->first;
}

Ref<Object> World::findText(std::string_view name) const {
    const Name::Entry* entry = Name::known(name);
    return entry ? entry->first : nullptr;
}

Ref<Object> World::find(std::string_view prefix, long number) const {
    char text[64];
    size_t length = prefix.copy(text, 40);
    char* end = std::to_chars(text + length, text + sizeof text, number).ptr;
    return findText({text, size_t(end - text)});
}

void World::enterName(Object& object) {
    Name::Entry& entry = *object.name_.entry_;
    // Nearly always the newest of its name, so its place is found from the end.
    Object* before = entry.last;
    while (before && before->number_ > object.number_)
        before = before->sameNameBefore_;
    Object* after = before ? before->sameNameAfter_ : entry.first;
    object.sameNameBefore_ = before;
    object.sameNameAfter_ = after;
    (before ? before->sameNameAfter_ : entry.first) = &object;
    (after ? after->sameNameBefore_ : entry.last) = &object;
}

void World::leaveName(Object& object) {
    Name::Entry& entry = *object.name_.entry_;
    Object *before = object.sameNameBefore_, *after = object.sameNameAfter_;
    (before ? before->sameNameAfter_ : entry.first) = after;
    (after ? after->sameNameBefore_ : entry.last) = before;
    object.sameNameBefore_ = object.sameNameAfter_ = nullptr;
}

namespace {
// A list that somebody is walking stays as it is; whoever comes later gets the changed copy.
ObjectList& changeable(std::shared_ptr<ObjectList>& list) {
    if (!list)
        list = std::make_shared<ObjectList>();
    else if (list.use_count() > 1)
        list = std::make_shared<ObjectList>(*list);
    return *list;
}

size_t placeOf(const ObjectList& list, const Object& object) {
    auto older = [](const Ref<Object>& one, uint64_t number) { return one && one->number() < number; };
    return size_t(std::lower_bound(list.begin(), list.end(), object.number(), older) - list.begin());
}
} // namespace

void World::enterTag(Object& object) {
    if (object.tag_.empty()) return;
    ObjectList& list = changeable(object.tag_.entry_->tagged);
    list.insert(list.begin() + long(placeOf(list, object)), object);
}

void World::leaveTag(Object& object) {
    if (object.tag_.empty()) return;
    ObjectList& list = changeable(object.tag_.entry_->tagged);
    list.erase(list.begin() + long(placeOf(list, object)));
}

// ---- The frame

// The component acts from now on: it starts, if it hasn't yet, and steps from the next frame.
void World::enter(Component& component) {
    const Type& type = *component.type_;
    component.stepsFrom_ = frames_ + 1;
    if (component.started_) return;
    if (type.starts)
        toStart_.push_back(component);
    else
        component.started_ = true;
    if (component.scheduled_) return;
    component.scheduled_ = true;
    if (type.steps) steps_.fresh.push_back({&component, type.place, component.object_->number_});
}

void World::Schedule::settle() {
    std::erase_if(turns, [](const Turn& turn) { return turn.component->gone(); });
    std::erase_if(fresh, [](const Turn& turn) { return turn.component->gone(); });
    if (fresh.empty()) return;
    std::stable_sort(fresh.begin(), fresh.end());
    auto middle = long(turns.size());
    turns.insert(turns.end(), fresh.begin(), fresh.end());
    std::inplace_merge(turns.begin(), turns.begin() + middle, turns.end());
    fresh.clear();
}

template <class Action> bool World::guard(const Component& who, std::string_view doing, Action&& action) {
    try {
        action();
        return true;
    } catch (const std::exception& error) {
        logProblem(std::string(who.type().name) + " of \"" + who.object().name() + "\", " +
                   std::string(doing) + ": " + error.what());
        return false;
    }
}

void World::guarded(const Component& who, std::string_view doing, const std::function<void()>& action) {
    guard(who, doing, action);
}

void World::stepAll(float seconds) {
    for (const Turn& turn : steps_.turns) {
        Component& component = *turn.component;
        const Object& object = *component.object_;
        if (!object.active_ || object.rests_ || !component.enabled_ || !component.started_) continue;
        if (component.gone() || component.stepsFrom_ > frames_) continue;
        if (Standstill::holds(object) || (loading() && turn.place < panels)) continue;
        guard(component, "step", [&] { component.step(seconds); });
    }
}

void World::frame(float seconds) {
    if (loading() && frames_ >= loadAt_) openScene(std::exchange(requested_, {}));
    seconds = std::min(seconds, longestFrame);
    const bool timePasses = !Standstill::except;
    if (timePasses) seconds_ += seconds;
    stepAll(seconds);
    if (timePasses) resumeRoutines();
    startWaiting();
    sweep();
    ++frames_;
}

void World::startWaiting() {
    while (!toStart_.empty()) {
        starting_.swap(toStart_);
        std::stable_sort(starting_.begin(), starting_.end(),
                         [](const Ref<Component>& a, const Ref<Component>& b) {
                             return (a ? a->type().startPlace : 0) < (b ? b->type().startPlace : 0);
                         });
        for (size_t i = 0; i < starting_.size(); ++i) {
            Component* component = starting_[i].get();
            // One that was switched off meanwhile comes again when it is switched on.
            if (!component || component->started_ || !component->enabled_ || !component->object_->active_)
                continue;
            component->started_ = true;
            guard(*component, "start", [&] { component->start(); });
        }
        starting_.clear();
    }
}

void World::tellFocus(bool focused) {
    for (size_t i = 0; i < objects_.size(); ++i)
        for (size_t k = 0; k < objects_[i]->parts_.size(); ++k) {
            Component& component = *objects_[i]->parts_[k].component;
            if (!component.gone()) guard(component, "focus", [&] { component.focusChanged(focused); });
        }
}

// ---- Routines

void World::host(Component& component, Routine routine) {
    bool goesOn = false;
    guard(component, "routine", [&] { goesOn = routine.resume(); });
    if (!goesOn) return;
    const double due = seconds_ + routine.state().seconds;
    routines_.push_back({component, std::move(routine), frames_, due});
}

bool World::isDue(const Waiting& waiting) const {
    if (waiting.since >= frames_) return false;
    const auto& state = waiting.routine.state();
    if (state.wait == Routine::promise_type::ForTime) return seconds_ >= waiting.due;
    if (state.wait == Routine::promise_type::ForCondition) return state.met();
    return true;
}

// First come, first served; whoever waits again queues up behind the others.
void World::resumeRoutines() {
    size_t kept = 0, count = routines_.size();
    for (size_t i = 0; i < count; ++i) {
        Waiting waiting = std::move(routines_[i]); // the list may grow while it runs
        if (!waiting.host) continue;
        bool due = false;
        if (!guard(*waiting.host, "routine", [&] { due = isDue(waiting); })) continue;
        if (!due)
            routines_[kept++] = std::move(waiting);
        else if (waiting.host) // its condition may have ended it
            host(*waiting.host, std::move(waiting.routine));
    }
    routines_.erase(routines_.begin() + long(kept), routines_.begin() + long(count));
}

// ---- The end of things

// Only here is memory freed: first the routines, whose locals may use the components, then the rest.
void World::sweep() {
    if (doomed_.empty() && shrunk_.empty() && steps_.fresh.empty()) return;
    std::erase_if(routines_, [](const Waiting& waiting) { return !waiting.host; });
    steps_.settle();
    for (const Ref<Object>& object : shrunk_) {
        if (!object) continue;
        std::erase_if(object->parts_, [](auto& part) { return part.component->gone(); });
        object->keepFirst();
    }
    shrunk_.clear();
    for (Object* object : doomed_) {
        size_t slot = object->slot_;
        std::swap(objects_[slot], objects_.back());
        objects_[slot]->slot_ = slot;
        objects_.pop_back();
    }
    doomed_.clear();
}

void World::loadScene(const std::string& name) {
    // This frame and one more are drawn: the loading panel is on the screen by then. Asking again waits no
    // longer.
    if (!loading()) loadAt_ = frames_ + 2;
    requested_ = name;
}

void World::openScene(const std::string& name) {
    for (size_t i = objects_.size(); i-- > 0;)
        if (!objects_[i]->parent_ && !objects_[i]->staysOnLoad) objects_[i]->destroy();
    sweep();
    scene_ = name;
    requested_.clear();
    if (maker) maker(*this, name);
    startWaiting();
    sweep();
    ++frames_;
}
