#pragma once
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

// One value of a data file, with the place it was written at. Everything in data/ arrives in this form:
// models, pictures, scenes and panels are all read by the same reader.
//
//     button { "Buy", name = "BUY", wide = true }
//
// is a table with the word "button", one item and two keys.
struct Value {
    enum Kind : uint8_t { Nothing, Bool, Number, Text, Table };
    struct Key;

    Kind kind = Nothing;
    int line = 0;
    double number = 0;        // also 0 and 1 of a Bool
    std::string text;         // a Text, or the word in front of a Table
    std::vector<Value> items; // { a, b, c }
    std::vector<Key> keys;    // { key = value }, in alphabetical order

    // The value of a key, or none.
    const Value* operator[](std::string_view key) const;

    // Shorthands for readers of small tables: the key's value, or what stands for it when it is missing.
    double numberOf(std::string_view key, double otherwise = 0) const;
    std::string_view textOf(std::string_view key, std::string_view otherwise = "") const;
};

struct Value::Key {
    std::string name;
    Value value;
};
