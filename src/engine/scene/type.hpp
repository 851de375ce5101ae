#pragma once
#include "engine/data/readValue.hpp"
#include "engine/scene/component.hpp"
#include <algorithm>
#include <array>
#include <optional>
#include <string_view>
#include <type_traits>
#include <utility>

// What data files may set in a component. Plain values are read into the field; references are linked to
// objects once the whole tree stands.
struct Field {
    std::string_view name;
    const char* wants;                       // for messages: "a number"
    void* (*in)(Component&);                 // the field itself
    bool (*read)(const Value&, void* field); // none for references; false when the value doesn't fit

    // References only. A list grows as needed and may have gaps; for a single reference `at` is 0.
    void (*link)(void* field, size_t at, Object* target) = nullptr;
    Object* (*linked)(void* field, size_t at) = nullptr;
    size_t (*size)(void* field) = nullptr;
    const Type* (*target)() = nullptr; // the component that the target must carry, if any
    bool list = false;
    std::optional<size_t> (*named)(std::string_view) = nullptr; // a position by its name, if it has one
};

// What a data file hands to a method: nothing, a number or a text.
struct Argument {
    enum Kind : uint8_t { Nothing, Number, Text } kind = Nothing;
    double number = 0;
    std::string text;
};

// What buttons and other widgets may call.
struct Method {
    std::string_view name;
    Argument::Kind takes;
    void (*call)(Component&, const Argument&);
};

// A component class as the world and the data files see it.
struct Type {
    std::string_view name;
    int place = 0, startPlace = 0;
    bool steps = false, starts = false, feelsMoves = false;
    std::unique_ptr<Component> (*make)() = nullptr;
    std::unique_ptr<Component> (*copy)(const Component&) = nullptr;
    std::vector<Field> fields;
    std::vector<Method> methods;

    const Field* field(std::string_view name) const;
    const Method* method(std::string_view name) const;
    // A class that data may use, by its name.
    static const Type* find(std::string_view name);
    static const std::vector<const Type*>& all();
};

namespace detail {

// The compiler knows every name: of a class, and of a member or a value given as a template argument.
template <class T> consteval std::string_view className() {
    std::string_view text = __PRETTY_FUNCTION__;
    text.remove_prefix(text.find("T = ") + 4);
    text = text.substr(0, text.find_first_of(";]"));
    size_t scope = text.rfind("::");
    return scope == text.npos ? text : text.substr(scope + 2);
}
template <auto Member> consteval std::string_view memberName() {
    std::string_view text = __PRETTY_FUNCTION__;
    text.remove_prefix(text.find("Member = ") + 9);
    text = text.substr(0, text.find_first_of(";]"));
    return text.substr(text.rfind("::") + 2);
}

// The position to which an enum gives this name.
template <class Names, size_t... At>
std::optional<size_t> positionNamed(std::string_view name, std::index_sequence<At...>) {
    static constexpr std::array names{memberName<Names(At)>()...};
    const auto found = std::ranges::find(names, name);
    return found == names.end() ? std::nullopt : std::optional(size_t(found - names.begin()));
}

template <class T> Type describe() {
    Type type;
    type.name = className<T>();
    if constexpr (requires { T::place; }) type.place = T::place;
    if constexpr (requires { T::startPlace; }) type.startPlace = T::startPlace;
    type.steps = !std::is_same_v<decltype(&T::step), void (Component::*)(float)>;
    type.starts = !std::is_same_v<decltype(&T::start), void (Component::*)()>;
    type.feelsMoves = !std::is_same_v<decltype(&T::moved), void (Component::*)()>;
    type.make = [] { return std::unique_ptr<Component>(new T()); };
    type.copy = [](const Component& from) {
        return std::unique_ptr<Component>(new T(static_cast<const T&>(from)));
    };
    return type;
}
template <class T> Type& typeRecord() {
    static Type type = describe<T>();
    return type;
}

} // namespace detail

template <class T> const Type& typeOf() {
    return detail::typeRecord<T>();
}

namespace detail {

// For messages: what a field of this kind wants.
template <class T> const char* wanted() {
    if constexpr (requires(const T& t) { valueName(t); })
        return valueName(T());
    else if constexpr (std::is_same_v<T, bool>)
        return "true or false";
    else if constexpr (std::is_integral_v<T> || std::is_enum_v<T>)
        return "a whole number";
    else if constexpr (std::is_floating_point_v<T>)
        return "a number";
    else if constexpr (std::is_same_v<T, std::string>)
        return "a text";
    else if constexpr (std::is_same_v<T, glm::vec3>)
        return "{ x, y, z }";
    else if constexpr (std::is_same_v<T, std::optional<typename T::value_type>>)
        return wanted<typename T::value_type>();
    else {
        static const std::string text = std::string("a list, each entry ") + wanted<typename T::value_type>();
        return text.c_str();
    }
}

template <class T> struct Reference : std::false_type {};
template <class T> struct Reference<Ref<T>> : std::true_type {
    using To = T;
    static constexpr bool list = false;
    static Ref<T>& at(void* field, size_t) { return *static_cast<Ref<T>*>(field); }
    static size_t size(void*) { return 1; }
};
// A vector of references, or a class on top of one.
template <class List>
requires(std::is_base_of_v<std::vector<typename List::value_type>, List>&&
             Reference<typename List::value_type>::value) struct Reference<List> : std::true_type {
    using One = typename List::value_type;
    using To = typename Reference<One>::To;
    static constexpr bool list = true;
    static std::vector<One>& all(void* field) { return *static_cast<List*>(field); }
    static One& at(void* field, size_t i) {
        if (all(field).size() <= i) all(field).resize(i + 1);
        return all(field)[i];
    }
    static size_t size(void* field) { return all(field).size(); }
};

template <class Owner, auto Member> Field describeField() {
    using T = std::remove_cvref_t<decltype(std::declval<Owner&>().*Member)>;
    Field field{memberName<Member>(), nullptr,
                [](Component& c) -> void* { return &(static_cast<Owner&>(c).*Member); }, nullptr};
    using R = Reference<T>;
    if constexpr (R::value) {
        using To = typename R::To;
        field.wants = R::list ? "a list of names" : "the name of an object";
        field.list = R::list;
        field.size = &R::size;
        field.link = [](void* f, size_t at, Object* target) {
            if constexpr (std::is_same_v<To, Object>)
                R::at(f, at) = target;
            else
                R::at(f, at) = target ? target->get<To>() : Ref<To>();
        };
        field.linked = [](void* f, size_t at) -> Object* {
            if constexpr (std::is_same_v<To, Object>)
                return R::at(f, at).get();
            else
                return R::at(f, at) ? &R::at(f, at)->object() : nullptr;
        };
        if constexpr (!std::is_same_v<To, Object>) field.target = [] { return &typeOf<To>(); };
        if constexpr (requires { typename T::Names; })
            field.named = [](std::string_view name) {
                constexpr size_t most = 100; // positions that can have a name
                return positionNamed<typename T::Names>(name, std::make_index_sequence<most>());
            };
    } else {
        field.wants = wanted<T>();
        field.read = [](const Value& value, void* f) { return readValue(value, *static_cast<T*>(f)); };
    }
    return field;
}

template <class Owner, class Result, class... Taken>
Method describeMethod(std::string_view name, void (*call)(Component&, const Argument&),
                      Result (Owner::*)(Taken...)) {
    static_assert(sizeof...(Taken) <= 1, "data hands over one value at most");
    constexpr bool number = ((std::is_arithmetic_v<Taken> || std::is_enum_v<Taken>)&&...);
    return {name, !sizeof...(Taken) ? Argument::Nothing : number ? Argument::Number : Argument::Text, call};
}
template <class Owner, auto Member> void callMethod(Component& component, const Argument& argument) {
    auto& owner = static_cast<Owner&>(component);
    auto result =
        [&]<class Class, class Result, class... Taken>(Result (Class::*method)(Taken...)) -> Result {
        if constexpr (!sizeof...(Taken))
            return (owner.*method)();
        else if constexpr ((std::is_convertible_v<std::string, Taken> && ...))
            return (owner.*method)(argument.text);
        else
            return (owner.*method)(Taken(argument.number)...);
    };
    if constexpr (std::is_same_v<decltype(result(Member)), Routine>)
        component.run(result(Member));
    else
        result(Member);
}

void publish(Type& type);

} // namespace detail

// Opens a component class to the data files, once, in the class's own .cpp:
//
//     static const auto known = component<bankScript>()
//         .data<&bankScript::GUI_Bank_Objects, &bankScript::limit>()
//         .calls<&bankScript::GUI_Bank>();
template <class T> struct component {
    component() { detail::publish(detail::typeRecord<T>()); }
    template <auto... Members> component&& data() && {
        (detail::typeRecord<T>().fields.push_back(detail::describeField<T, Members>()), ...);
        return std::move(*this);
    }
    template <auto... Members> component&& calls() && {
        (detail::typeRecord<T>().methods.push_back(
             detail::describeMethod(detail::memberName<Members>(), &detail::callMethod<T, Members>, Members)),
         ...);
        return std::move(*this);
    }
};
