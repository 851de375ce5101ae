#pragma once
#include "engine/store/save_format.hpp"
#include <algorithm>
#include <array>
#include <vector>

// Some elements of a list field, for `records`: Part{&gameScript::features, 0, 41}
template <class Member> struct Part {
    Member member;
    int first, count;
};

// Values that are no plain field: Through{count, get, set}, where get(object, i) gives the value of a place
// and set(object, i, value) takes it.
template <class Get, class Set> struct Through {
    int count;
    Get get;
    Set set;
};

namespace detail {

template <class F> constexpr int sizeOfField = 1;
template <class E, size_t N> constexpr int sizeOfField<std::array<E, N>> = int(N);

template <class T, auto Member> using FieldOf = std::remove_cvref_t<decltype(std::declval<T&>().*Member)>;

// How many places an item takes in its list.
template <class T, auto Item> constexpr int placesOf() {
    if constexpr (requires { Item.count; }) {
        return Item.count;
    } else {
        using Field = FieldOf<T, Item>;
        static_assert(!SaveFormat::List<Field> || sizeOfField<Field> > 1,
                      "a list that can grow needs a Part");
        return sizeOfField<Field>;
    }
}

template <auto Item, class T, class E> void savePlaces(const T& object, std::vector<E>& list, size_t at) {
    for (int i = 0; i < placesOf<T, Item>(); ++i, ++at) {
        if constexpr (requires { Item.get; }) {
            list[at] = Item.get(object, i);
        } else if constexpr (requires { Item.member; }) {
            const auto& field = object.*Item.member;
            if (size_t place = size_t(Item.first + i); place < field.size()) list[at] = E(field[place]);
        } else if constexpr (SaveFormat::List<FieldOf<T, Item>>) {
            list[at] = E((object.*Item)[size_t(i)]);
        } else {
            list[at] = E(object.*Item);
        }
    }
}

template <auto Item, class T, class E> void loadPlaces(T& object, const std::vector<E>& list, size_t at) {
    for (int i = 0; i < placesOf<T, Item>(); ++i, ++at) {
        if constexpr (requires { Item.get; }) {
            Item.set(object, i, list[at]);
        } else if constexpr (requires { Item.member; }) {
            auto& field = object.*Item.member;
            if (size_t place = size_t(Item.first + i); place < field.size()) field[place] = list[at];
        } else if constexpr (SaveFormat::List<FieldOf<T, Item>>) {
            (object.*Item)[size_t(i)] = typename FieldOf<T, Item>::value_type(list[at]);
        } else {
            object.*Item = FieldOf<T, Item>(list[at]);
        }
    }
}

// How the value of a field stands in the file: enumerations as whole numbers, any list as a vector.
template <class F> struct StoredField { using type = std::conditional_t<std::is_enum_v<F>, int, F>; };
template <SaveFormat::List F> struct StoredField<F> { using type = std::vector<typename F::value_type>; };

// A table never gets shorter than it was, and an array has one size only.
template <bool table, class F, class E> void loadList(F& field, const std::vector<E>& list) {
    if constexpr (std::is_same_v<F, std::vector<E>>)
        if (!table || list.size() > field.size()) return void(field = list);
    std::copy_n(list.begin(), std::min(list.size(), field.size()), field.begin());
}

} // namespace detail
