#pragma once

// The base of what there is one of at a time, and which everybody may ask for: the one that was made last.
//
//     class Input : public Current<Input> { ... };
//     Input& input() { return Input::current(); }
template <class T> class Current {
public:
    static T& current() { return *latest_; }

protected:
    Current() { latest_ = static_cast<T*>(this); }
    ~Current() {
        if (latest_ == this) latest_ = nullptr;
    }

private:
    static inline T* latest_ = nullptr;
};
