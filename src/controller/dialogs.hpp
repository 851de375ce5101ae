#pragma once
#include <string>
#include <string_view>
#include <vector>

class Object;

// The method behind each dialog state. It is called every frame with an empty word, so that the dialog shows
// what is, and by its buttons with theirs.
struct DialogMethod {
    std::string_view owner, method; // a component of "Main"
    std::vector<int> states;
};

// States that stand in no row open nothing.
extern const std::vector<DialogMethod> dialogMethods;

// Whether a state stands in a row.
bool IsDialog(int state);

// Lets the dialog of a state show what is: its method, on the component of "Main" that owns it, gets an empty
// word. With the word of a button it answers the dialog. A state without a dialog, or whose owner the scene
// lacks, does nothing.
void CallDialog(Object& main, int state, const std::string& word = {});
