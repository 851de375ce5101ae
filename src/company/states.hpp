#pragma once
#include "engine/data/value.hpp"
#include <span>
#include <string_view>

// Which dialog is open: the values of `mainScript.menuState`, as states.def lists them.
namespace MenuState {

enum Named : int {
#define STATE(name, number) name = number,
#include "company/states.def"
#undef STATE
};

// In place of a way back: to wherever the dialog was opened from.
constexpr int comesFrom = -1;

struct Entry {
    Named state;
    std::string_view name;
};
std::span<const Entry> All();
std::string_view NameOf(int state);       // empty if it has none
const Entry* Find(std::string_view name); // none if there is no such

// False for the three states that show no dialog, and for numbers without a name.
bool IsDialog(int state);

// Whether the player looks at the building: without a dialog, or while something is placed or chosen there.
bool ShowsBuilding(int state);

// Data writes a state by its name.
bool readValue(const Value& value, Named& to);
const char* valueName(const Named&);

} // namespace MenuState
