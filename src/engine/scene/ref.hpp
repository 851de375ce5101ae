#pragma once
#include <cstdint>
#include <stdexcept>
#include <type_traits>

// Thrown when somebody uses a reference whose target is gone. The world catches it: that click, step or
// routine ends with a log line, and the frame goes on.
struct Gone : std::runtime_error {
    Gone() : std::runtime_error("used a reference to something that is gone") {}
};

// What a Ref can point to: objects and components.
class Lived {
public:
    Lived();
    Lived(const Lived&) : Lived() {}
    Lived& operator=(const Lived&) { return *this; }
    ~Lived();

    // From now on every Ref to this reads none, though the memory stays until the frame's end.
    void vanish();
    bool gone() const { return gone_; }

private:
    template <class T> friend class Ref;
    struct Mark {
        uint32_t age = 0;
        Mark* nextFree = nullptr;
    };
    static Mark* freeMarks;

    Mark* mark_;
    bool gone_ = false;
};

// A checked reference: reads none as soon as its target is destroyed. Keep these in fields; a plain
// reference or pointer may live inside one call only.
template <class T> class Ref {
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    Ref(T* target) {
        if (target && !target->gone()) set(target, target->mark_);
    }
    Ref(T& target) : Ref(&target) {}
    template <class U>
    requires(std::is_convertible_v<U*, T*> && !std::is_same_v<U, T>) Ref(const Ref<U>& other)
        : Ref(static_cast<T*>(other.get())) {}

    T* get() const { return mark_ && mark_->age == age_ ? target_ : nullptr; }
    explicit operator bool() const { return get() != nullptr; }
    T& operator*() const { return *operator->(); }
    T* operator->() const {
        if (T* target = get()) return target;
        throw Gone();
    }
    bool operator==(const Ref& other) const { return get() == other.get(); }
    bool operator==(const T* other) const { return get() == other; }

private:
    void set(T* target, Lived::Mark* mark) {
        target_ = target;
        mark_ = mark;
        age_ = mark->age;
    }

    T* target_ = nullptr;
    Lived::Mark* mark_ = nullptr;
    uint32_t age_ = 0;
};
