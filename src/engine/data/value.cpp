/*
 * Finds keys of a table by binary search, so keys that are out of alphabetical order may be missed
 * though they are there.
 */
#include "engine/data/value.hpp"
#include <algorithm>

const Value* Value::operator[](std::string_view key) const {
    auto found = std::ranges::lower_bound(keys, key, {}, &Key::name);
    return found != keys.end() && found->name == key ? &found->value : nullptr;
}

// A Bool counts as 0 or 1; a value of another kind gives `otherwise`, as a missing key does.
double Value::numberOf(std::string_view key, double otherwise) const {
    const Value* value = (*this)[key];
    return value && (value->kind == Number || value->kind == Bool) ? value->number : otherwise;
}

std::string_view Value::textOf(std::string_view key, std::string_view otherwise) const {
    const Value* value = (*this)[key];
    return value && value->kind == Text ? std::string_view(value->text) : otherwise;
}
