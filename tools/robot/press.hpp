#pragma once
#include <string_view>

class Object;

// Clicks what the player would: the widget below `root` with this name, or that shows this text. False if
// there is none that takes a click now.
bool press(const Object& root, std::string_view word);
