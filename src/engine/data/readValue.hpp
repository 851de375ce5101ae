#pragma once
#include "engine/data/value.hpp"
#include <glm/glm.hpp>
#include <optional>
#include <type_traits>
#include <vector>

// How a kind of value is read from data. A header that brings a type of its own adds its own
// `bool readValue(const Value&, Its&)` and, for messages, `const char* valueName(const Its&)`.
bool readValue(const Value& value, bool& to);
bool readValue(const Value& value, std::string& to);
bool readValue(const Value& value, glm::vec3& to);
template <class Number>
requires(std::is_arithmetic_v<Number> || std::is_enum_v<Number>) bool readValue(const Value& value,
                                                                                Number& to) {
    if (value.kind != Value::Number) return false;
    to = Number(value.number);
    return std::is_floating_point_v<Number> || double(to) == value.number;
}
template <class T> bool readValue(const Value& value, std::optional<T>& to) {
    return readValue(value, to.emplace());
}
template <class T> bool readValue(const Value& value, std::vector<T>& to) {
    if (value.kind != Value::Table || !value.keys.empty()) return false;
    to.assign(value.items.size(), T());
    for (size_t i = 0; i < to.size(); ++i) {
        if (value.items[i].kind == Value::Nothing) continue; // a gap
        T one{}; // not in place: vector<bool> has no elements to refer to
        if (!readValue(value.items[i], one)) return false;
        to[i] = std::move(one);
    }
    return true;
}
