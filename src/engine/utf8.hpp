#pragma once
#include <cstddef>
#include <string_view>

// The character that begins at this byte, which must lie within the text, and the byte behind it. What is no
// valid UTF-8 counts as one character U+FFFD for each byte.
struct Character {
    char32_t code = 0xFFFD;
    size_t end = 0;
};
Character characterAt(std::string_view text, size_t byte);
