#pragma once
#include <utility>
#include <vector>

// Base of components that the view keeps track of. Every living T has a number of its own, whether it was
// made, read from data or copied, and whoever draws it learns which ones changed.
template <class T> class Listed {
public:
    // By number; none where one is gone and its number is free.
    static const std::vector<T*>& all() { return list().members; }
    // The oldest one that is switched on and fits, or none.
    template <class Fits> static T* oldest(Fits&& fits) {
        T* oldest = nullptr;
        for (T* one : all())
            if (one && one->acts() && fits(*one) &&
                (!oldest || one->object().number() < oldest->object().number()))
                oldest = one;
        return oldest;
    }
    // The numbers of those that were made, changed or removed since the last call.
    static std::vector<int> takeChanged() {
        for (int number : list().changed)
            list().marked[size_t(number)] = false;
        return std::exchange(list().changed, {});
    }
    int number() const { return number_; }

protected:
    Listed() { enter(); }
    Listed(const Listed&) { enter(); }
    Listed& operator=(const Listed&) { return *this; }
    ~Listed() {
        changed();
        list().members[size_t(number_)] = nullptr;
        list().free.push_back(number_);
    }
    void changed() {
        if (list().marked[size_t(number_)]) return;
        list().marked[size_t(number_)] = true;
        list().changed.push_back(number_);
    }

private:
    struct List {
        std::vector<T*> members;
        std::vector<bool> marked;
        std::vector<int> changed, free;
    };
    static List& list() {
        // Never ends: the data files keep components to the program's last moment.
        static List& list = *new List;
        return list;
    }
    // Keeps the address of a T that is still being made, which is no mistake here.
    __attribute__((no_sanitize("vptr"))) void enter() {
        if (list().free.empty()) {
            list().free.push_back(int(list().members.size()));
            list().members.push_back(nullptr);
            list().marked.push_back(false);
        }
        number_ = list().free.back();
        list().free.pop_back();
        list().members[size_t(number_)] = static_cast<T*>(this);
        changed();
    }

    int number_;
};
