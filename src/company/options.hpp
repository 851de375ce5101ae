#pragma once
#include "company/state/options.hpp"
#include "engine/data/value.hpp"
#include <string_view>
#include <variant>
#include <vector>

// One setting, as the preferences keep it: the key is the field's name.
struct Option {
    std::string_view key;
    std::variant<bool GameOptions::*, int GameOptions::*, float GameOptions::*> field;
    float least = 0, most = 0; // of a number: what the slider allows, and so what is believed of the file
    bool without = false;      // of a switch: its value as long as nothing is stored
    bool mirrored = false;     // of a number: the right end of its slider stands for the least
    bool atOnce = false;       // whoever changes it stores it; the pages of the options leave its key alone
};

// Every setting, in the order in which it is read.
extern const std::vector<Option> gameOptions;

// Fills the settings from the preferences; whatever is missing or makes no sense keeps its default.
void ReadOptions(GameOptions& options);
// Those that the pages of the options collect until their "OK".
void StoreOptions(const GameOptions& options);

// Data names a setting by its key.
bool readValue(const Value& value, const Option*& to);
const char* valueName(const Option* const&);
