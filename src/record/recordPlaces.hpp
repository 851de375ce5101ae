#pragma once
#include "engine/store/saveFormat.hpp"
#include <algorithm>
#include <array>
#include <cmath>
#include <vector>

// Some elements of a list field, for `records`: Part{&gameScript::features, 0, 41}
template <class Member> struct Part {
    Member member;
    int first, count;
};
template <class Member> Part(Member, int, int) -> Part<Member>;

// Values that are no plain field: Through{count, get, set}, where get(object, i) gives the value of a place
// and set(object, i, value) takes it.
template <class Get, class Set> struct Through {
    int count;
    Get get;
    Set set;
};
template <class Get, class Set> Through(int, Get, Set) -> Through<Get, Set>;

// A field, a Part or a Through whose values lie from `least` to `most`, both included; a file with any other
// value is refused. A limit is a whole number, or a function without arguments that gives one.
template <class Item, class Least, class Most> struct Within {
    Item item;
    Least least;
    Most most;
};
template <class Item, class Least, class Most> Within(Item, Least, Most) -> Within<Item, Least, Most>;

// The same, but any other value is taken as the nearest limit.
template <class Item, class Least, class Most> struct Clamped {
    Item item;
    Least least;
    Most most;
    static constexpr bool forgiving = true;
};
template <class Item, class Least, class Most> Clamped(Item, Least, Most) -> Clamped<Item, Least, Most>;

namespace detail {

template <auto Item>
concept Ranged = requires {
    Item.least;
};

// An item without its range.
template <auto Item> constexpr auto bare() {
    if constexpr (Ranged<Item>)
        return Item.item;
    else
        return Item;
}

template <class Limit> long limitOf(Limit limit) {
    if constexpr (std::is_invocable_v<Limit>)
        return long(limit());
    else
        return long(limit);
}

// Makes a value from a file fit for its item, or says that it can't. What is no number counts as 0.
template <auto Item, class Value> bool admit(Value& value) {
    if constexpr (std::is_floating_point_v<Value>)
        if (!std::isfinite(value)) value = 0;
    if constexpr (std::is_same_v<Value, glm::vec3>) {
        return admit<Item>(value.x) && admit<Item>(value.y) && admit<Item>(value.z);
    } else if constexpr (SaveFormat::List<Value>) {
        if constexpr (!std::is_same_v<Value, std::vector<bool>>)
            return std::ranges::all_of(value, [](auto& element) { return admit<Item>(element); });
    } else if constexpr (Ranged<Item>) {
        const Value least = Value(limitOf(Item.least)), most = Value(limitOf(Item.most));
        if constexpr (requires { Item.forgiving; }) value = std::clamp(value, least, most);
        return value >= least && value <= most;
    }
    return true;
}

template <class F> constexpr int sizeOfField = 1;
template <class E, size_t N> constexpr int sizeOfField<std::array<E, N>> = int(N);

template <class T, auto Member> using FieldOf = std::remove_cvref_t<decltype(std::declval<T&>().*Member)>;

// How many places an item takes in its list.
template <class T, auto Item> constexpr int placesOf() {
    if constexpr (Ranged<Item>) {
        return placesOf<T, Item.item>();
    } else if constexpr (requires { Item.count; }) {
        return Item.count;
    } else {
        using Field = FieldOf<T, Item>;
        static_assert(!SaveFormat::List<Field> || sizeOfField<Field> > 1,
                      "a list that can grow needs a Part");
        return sizeOfField<Field>;
    }
}

// "roomID", "features[41..47]", or "(2)" for two places that are no field.
template <auto Item> std::string placeName() {
    if constexpr (requires { Item.get; })
        return "(" + std::to_string(Item.count) + ")";
    else if constexpr (requires { Item.member; })
        return std::string(memberName<Item.member>()) + "[" + std::to_string(Item.first) + ".." +
               std::to_string(Item.first + Item.count - 1) + "]";
    else
        return std::string(memberName<Item>());
}

// Admits the places of an item from `at` on, and leaves `at` behind them.
template <class T, auto Item, class E> bool admitPlaces(std::vector<E>& list, size_t& at) {
    for (int i = 0; i < placesOf<T, Item>(); ++i, ++at)
        if constexpr (!std::is_same_v<E, bool>)
            if (!admit<Item>(list[at])) return false;
    return true;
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

// How a value stands in the file: enumerations as whole numbers, triples as vectors, any list as a plain one.
template <class V> struct InFile { using type = std::conditional_t<std::is_enum_v<V>, int, V>; };
template <> struct InFile<glm::ivec3> { using type = glm::vec3; };
template <SaveFormat::List V> struct InFile<V> {
    using type = std::vector<typename InFile<typename V::value_type>::type>;
};

// A table never gets shorter than it was, and an array has one size only.
template <bool table, class Field, class E> void loadList(Field& field, const std::vector<E>& list) {
    if constexpr (requires { field.resize(1); })
        if (!table || list.size() > field.size()) field.resize(list.size());
    for (size_t i = 0; i < std::min(list.size(), field.size()); ++i)
        field[i] = typename Field::value_type(list[i]);
}

} // namespace detail
