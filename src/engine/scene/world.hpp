#pragma once
#include "engine/current.hpp"
#include "engine/random.hpp"
#include "engine/scene/component.hpp"
#include "engine/scene/type.hpp"
#include <concepts>
#include <functional>
#include <iterator>
#include <string>
#include <string_view>

// The objects with one tag, by their number, as they were when the walk began. Whatever is destroyed
// meanwhile is passed over, and so are objects that lack the component asked for.
template <class T> class Walk {
public:
    explicit Walk(std::shared_ptr<ObjectList> list) : list_(std::move(list)) {}

    class Iterator {
    public:
        using iterator_category = std::input_iterator_tag;
        using difference_type = ptrdiff_t;
        using value_type = T;
        using pointer = T*;
        using reference = T&;

        Iterator(const ObjectList* list, size_t at) : list_(list), at_(at) { settle(); }
        T& operator*() const { return *here_; }
        Iterator& operator++() {
            ++at_;
            settle();
            return *this;
        }
        bool operator==(const Iterator& other) const { return at_ == other.at_; }

    private:
        void settle() {
            for (; list_ && at_ < list_->size(); ++at_)
                if ((here_ = part((*list_)[at_].get()))) return;
        }
        static T* part(Object* object) {
            if constexpr (std::is_same_v<T, Object>)
                return object;
            else
                return object ? object->get<T>().get() : nullptr;
        }
        const ObjectList* list_;
        size_t at_;
        T* here_ = nullptr;
    };

    Iterator begin() const { return {list_.get(), 0}; }
    Iterator end() const { return {list_.get(), list_ ? list_->size() : 0}; }
    // Whether no object has come or gone between the two.
    bool operator==(const Walk&) const = default;
    // How many objects bore the tag when the walk began.
    size_t size() const { return list_ ? list_->size() : 0; }

private:
    std::shared_ptr<ObjectList> list_;
};

// All objects of the running scene, and the order in which they act. There is one world at a time.
class World : public Current<World> {
public:
    World();
    ~World();

    // Places of components in a frame. Classes state theirs as `static constexpr int place`.
    static constexpr int ordinary = 0; // the objects of the world, in creation order
    static constexpr int panels = 100; // panels and back keys: after the world, and also while a scene loads

    // Makes an empty object. Its components start after its maker has returned.
    Object& make(const Name& name, Object* parent = nullptr);
    // A copy with all it holds; references between its parts point into the copy.
    Object& copy(const Object& original, Object* parent = nullptr);

    // The oldest object of this name, or none. With a number: "GAME_" and 12 find "GAME_12".
    // Looking for a text leaves no Name behind.
    Ref<Object> find(const Name& name) const;
    Ref<Object> find(const std::convertible_to<std::string_view> auto& name) const { return findText(name); }
    Ref<Object> find(std::string_view prefix, long number) const;
    // All objects with a tag; with a class, that component of each.
    template <class T = Object> Walk<T> tagged(const Name& tag) const { return Walk<T>(tag.entry_->tagged); }
    template <class T = Object> Walk<T> tagged(const std::convertible_to<std::string_view> auto& tag) const {
        const Name::Entry* known = Name::known(tag);
        return Walk<T>(known ? known->tagged : nullptr);
    }

    // A class whose objects are looked up says how they are known:
    //     static constexpr std::string_view tag = "Game", prefix = "GAME_";
    // So find<gameScript>(12) is the game of the object "GAME_12", and all<gameScript>() those tagged "Game".
    template <class T> Ref<T> find(long number) const {
        const Ref<Object> found = find(T::prefix, number);
        return found ? found->get<T>() : nullptr;
    }
    template <class T> Walk<T> all() const {
        static const Name tag = T::tag;
        return tagged<T>(tag);
    }

    // One frame, after its input events: steps, routines, late starts, removals.
    void frame(float seconds);
    // Runs whatever start steps wait; for whoever makes objects outside a frame.
    void startWaiting();
    void tellFocus(bool focused);
    // Runs a click or the like: if it uses something that is gone, it ends with a log line.
    void guarded(const Component& who, std::string_view doing, const std::function<void()>& action);

    // Replaces everything by another scene, after the loading picture has been drawn.
    void loadScene(const std::string& name);
    // The same at once; between frames only.
    void openScene(const std::string& name);
    bool loading() const { return !requested_.empty(); }
    const std::string& scene() const { return scene_; }
    // Fills the world with a scene's objects.
    std::function<void(World&, const std::string&)> maker;

    uint64_t frames() const { return frames_; }
    double seconds() const { return seconds_; } // real time since the start, as the frames saw it

    Random fate{1};    // decides the market and the company
    Random effects{2}; // weather, sounds, hints: nothing that matters

    static constexpr float longestFrame = 0.1f;

private:
    friend class Object;
    friend class Component;
    template <class T> friend class Main;

    struct Turn {
        Component* component;
        int place;
        uint64_t number;
        bool operator<(const Turn& o) const { return place != o.place ? place < o.place : number < o.number; }
    };
    // Components that take steps, in their order. New ones join when the frame is over.
    struct Schedule {
        std::vector<Turn> turns, fresh;
        void settle();
    };
    struct Waiting {
        Ref<Component> host;
        Routine routine;
        uint64_t since; // the frame in which it began to wait
        double due;     // when its seconds are over, if it waits for time
    };

    Ref<Object> findText(std::string_view name) const;
    void enter(Component& component);
    void enterName(Object& object);
    void leaveName(Object& object);
    void enterTag(Object& object);
    void leaveTag(Object& object);
    template <class Action> bool guard(const Component& who, std::string_view doing, Action&& action);
    void stepAll(float seconds);
    void host(Component& component, Routine routine);
    void resumeRoutines();
    bool isDue(const Waiting& waiting) const;
    void sweep();

    std::vector<std::unique_ptr<Object>> objects_;
    std::vector<Object*> doomed_;     // destroyed in this frame, freed at its end
    std::vector<Ref<Object>> shrunk_; // objects that lost single components
    Schedule steps_;
    std::vector<Ref<Component>> toStart_, starting_;
    std::vector<Waiting> routines_;
    std::string scene_, requested_;
    uint64_t loadAt_ = 0;
    uint64_t frames_ = 1, created_ = 0;
    double seconds_ = 0;
    uint64_t mainChanges_ = 1; // grows when the object "Main" gains or loses a component
};

// The running world.
World& world();

// The component T of the scene's object "Main". As a field it needs no setting up: it works before any code
// of the scene runs, and reads none where the scene has no such component.
template <class T> class Main {
public:
    T* get() const {
        if (known != world().mainChanges_) {
            Ref<Object> main = world().find("Main");
            found = main ? main->get<T>().get() : nullptr;
            known = world().mainChanges_;
        }
        return found;
    }
    explicit operator bool() const { return get(); }
    T& operator*() const { return *operator->(); }
    T* operator->() const {
        if (T* component = get()) return component;
        throw Gone();
    }

private:
    static inline T* found = nullptr;
    static inline uint64_t known = 0;
};
