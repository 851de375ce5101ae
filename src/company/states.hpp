#pragma once
#include "engine/data/value.hpp"
#include <span>
#include <string_view>

// Which dialog is open: the values of `mainScript.menuState`. Code writes MenuState::bank, data "bank". They
// are declared in the headers of company/states/.
namespace MenuState {

enum Named : int {};

struct Entry {
    Named state;
    std::string_view name;
};

// Makes a state known by its name.
struct Known {
    Known(Named state, std::string_view name);
};

// In place of a way back: to wherever the dialog was opened from.
constexpr int comesFrom = -1;

std::span<const Entry> All();             // by their numbers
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

// A state. It is there once, in however many files its header is read.
#define STATE(name, number)                                                                                  \
    namespace MenuState {                                                                                    \
    inline constexpr Named name{number};                                                                     \
    inline const Known name##Known{name, #name};                                                             \
    }

// No dialog of their own
STATE(none, 0)        // the calendar runs and the world acts
STATE(carrying, 23)   // employees or furniture hang on the pointer
STATE(starting, 9999) // a building scene is being filled
