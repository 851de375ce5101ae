#pragma once
#include <string_view>
#include <vector>

// The method behind each dialog state. It is called every frame with an empty word, so that the dialog shows what
// is, and by its buttons with theirs.
struct DialogMethod {
    std::string_view owner, method; // a component of "Main"
    std::vector<int> states;
};

// States that stand in no row open nothing.
extern const std::vector<DialogMethod> dialogMethods;
